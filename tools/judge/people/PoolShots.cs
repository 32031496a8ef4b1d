using Corvane.Lumira.Pool;

/// <summary>Sees how the white ball can send another one into a pocket.</summary>
internal sealed class PoolShots(ControllerPool pool)
{
    private const float Touching = 2;

    /// <summary>Thinner cuts are beyond anybody.</summary>
    private const float ThinnestCut = 0.2f;

    /// <summary>From a pocket's middle to the place on the table that a ball is sent to.</summary>
    private const float Inside = 2.2f;

    /// <summary>How much a way's length counts against it.</summary>
    private const float Far = 0.02f;

    private readonly TagPallaBiliardo white = pool.pallaBianca.Get<TagPallaBiliardo>()!;

    /// <summary>Where the white ball has to be when it meets the other one. Without a way into a pocket it hits it in the middle.</summary>
    public Vector2 FindMeeting(TagPallaBiliardo ball) =>
        FindPocket(ball) is { Value: > 0 } best ? GetMeeting(ball, best.Pocket) : ball.Place;

    /// <summary>The easiest pocket, worth more the straighter and shorter the ways are, and 0 when there is none.</summary>
    public (Vector2 Pocket, float Value) FindPocket(TagPallaBiliardo ball) =>
        pool.Kangaroos.Select(kangaroo => Rate(ball, kangaroo.Transform.Position2D)).MaxBy(static choice => choice.Value);

    private static Vector2 GetMeeting(TagPallaBiliardo ball, Vector2 pocket) => ball.Place - Touching * Vector2.Normalize(pocket - ball.Place);

    private (Vector2 Pocket, float Value) Rate(TagPallaBiliardo ball, Vector2 hole)
    {
        var wayIn = Vector2.Normalize(new Vector2(MathF.Sign(hole.X), MathF.Sign(hole.Y)));
        var pocket = hole - Inside * wayIn;
        var meeting = GetMeeting(ball, pocket);
        var (toBall, toPocket) = (meeting - white.Place, pocket - ball.Place);
        var cut = Vector2.Dot(Vector2.Normalize(toBall), Vector2.Normalize(toPocket));
        if (cut < ThinnestCut || !IsFree(white.Place, meeting, ball) || !IsFree(ball.Place, pocket, ball)) return (pocket, 0);
        var opening = Vector2.Dot(Vector2.Normalize(toPocket), wayIn);
        return (pocket, cut * opening / (1 + Far * (toBall.Length() + toPocket.Length())));
    }

    /// <summary>No other ball is in the way.</summary>
    private bool IsFree(Vector2 from, Vector2 to, TagPallaBiliardo target)
    {
        var way = to - from;
        foreach (var other in pool.Balls)
        {
            if (other == white || other == target || !other.IsOnTable) continue;
            var share = Math.Clamp(Vector2.Dot(other.Place - from, way) / way.LengthSquared(), 0, 1);
            if (Vector2.Distance(from + share * way, other.Place) < Touching) return false;
        }

        return true;
    }
}
