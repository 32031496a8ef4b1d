namespace Corvane.Lumira.Pool;

/// <summary>Sees how the white ball can send another one into a pocket.</summary>
public sealed class ShotSearch(TagPallaBiliardo white, IReadOnlyList<TagPallaBiliardo> balls)
{
    private const float Touching = 2 * Table.BallRadius;

    /// <summary>Thinner cuts are beyond anybody.</summary>
    private const float ThinnestCut = 0.2f;

    /// <summary>From a pocket's middle to the place on the table that a ball is sent to.</summary>
    private const float Inside = 2.2f;

    /// <summary>How much a way's length counts against it.</summary>
    private const float Far = 0.02f;

    public IReadOnlyList<TagPallaBiliardo> Balls => balls;

    /// <summary>The ball that is easiest to pot; else one with a free way, else the nearest.</summary>
    public TagPallaBiliardo? Choose(IEnumerable<TagPallaBiliardo> own)
    {
        var left = own.Where(static ball => ball.IsOnTable).ToList();
        if (left.Count == 0) return null;
        var easiest = left.MaxBy(ball => FindPocket(ball).Value)!;
        if (FindPocket(easiest).Value > 0) return easiest;
        return left.Find(ball => IsFree(white.Place, ball.Place, ball)) ?? left.MinBy(ball => Vector2.Distance(white.Place, ball.Place));
    }

    /// <summary>Where the white ball has to be when it meets the other one. Without a way into a pocket it hits it in the middle.</summary>
    public Vector2 FindMeeting(TagPallaBiliardo ball) =>
        FindPocket(ball) is { Value: > 0 } best ? GetMeeting(ball, best.Pocket) : ball.Place;

    /// <summary>The easiest pocket, worth more the straighter and shorter the ways are, and 0 when there is none.</summary>
    public (Vector2 Pocket, float Value) FindPocket(TagPallaBiliardo ball) =>
        Table.Pockets.Select(pocket => pocket - Inside * Table.WayInto(pocket)).Select(place => (place, Rate(ball, place))).MaxBy(static choice => choice.Item2);

    public static Vector2 GetMeeting(TagPallaBiliardo ball, Vector2 pocket) => ball.Place - Touching * Vector2.Normalize(pocket - ball.Place);

    private float Rate(TagPallaBiliardo ball, Vector2 pocket)
    {
        var meeting = GetMeeting(ball, pocket);
        var (toBall, toPocket) = (meeting - white.Place, pocket - ball.Place);
        var cut = Vector2.Dot(Vector2.Normalize(toBall), Vector2.Normalize(toPocket));
        if (cut < ThinnestCut || !IsFree(white.Place, meeting, ball) || !IsFree(ball.Place, pocket, ball)) return 0;
        var opening = Vector2.Dot(Vector2.Normalize(toPocket), Table.WayInto(pocket));
        return cut * opening / (1 + Far * (toBall.Length() + toPocket.Length()));
    }

    /// <summary>No other ball is in the way.</summary>
    private bool IsFree(Vector2 from, Vector2 to, TagPallaBiliardo target)
    {
        var way = to - from;
        foreach (var other in balls)
        {
            if (other == white || other == target || !other.IsOnTable) continue;
            var share = Math.Clamp(Vector2.Dot(other.Place - from, way) / way.LengthSquared(), 0, 1);
            if (Vector2.Distance(from + share * way, other.Place) < Touching) return false;
        }

        return true;
    }
}
