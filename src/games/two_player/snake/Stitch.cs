using System.Runtime.InteropServices;

namespace Corvane.Lumira.Snake;

/// <summary>A piece of a scarf. It lies where the piece before it has crawled, and grows until it is as long as the others.</summary>
public sealed class Stitch : Component
{
    /// <summary>How many steps of its way are as good as one for whoever bites it.</summary>
    private const int Stride = 3;

    private readonly List<Vector2> shown = [];

    public SeguiCatenaFisso Follower { get; set; } = null!;

    public Knitting Shadow { get; set; } = null!;

    public Knitting Lip { get; set; } = null!;

    public Knitting Wool { get; set; } = null!;

    public Field Field { get; set; }

    /// <summary>It has a way to lie on.</summary>
    public bool IsSeen => shown.Count > 1;

    /// <summary>Where it ends, and how it is turned there.</summary>
    public (Vector2 Place, float Angle) End => (Field.Wrap(shown[^2]), Rotations.Of(shown[^2] - shown[^1]) - 90);

    public bool IsNear(Vector2 place, float distance)
    {
        for (var i = Math.Min(Follower.Way.Count - 1, Follower.frameDiDistacco); i >= 0; i -= Stride)
        {
            if (Field.Way(place, Follower.Way[i].ToVector2()).LengthSquared() < distance * distance) return true;
        }

        return false;
    }

    /// <param name="share">What is left of it, from its front end.</param>
    public void Show(float share)
    {
        shown.Clear();
        var count = share == 0 ? 0 : Math.Min(Follower.Way.Count, (int)(share * Follower.frameDiDistacco) + 2);
        for (var i = 0; i < count; i++)
        {
            // It doesn't break where it lies across an edge: the field is seen again beyond each of them.
            var place = Follower.Way[i].ToVector2();
            if (i > 0) place = shown[^1] + Field.Way(shown[^1], place);

            // The piece before it may have lain still.
            if (i == 0 || place != shown[^1]) shown.Add(place);
        }

        // Each piece covers the seam to the next one, but two shadows would be darker there.
        var way = CollectionsMarshal.AsSpan(shown);
        Shadow.SetWay(way, endsEarly: true);
        Lip.SetWay(way);
        Wool.SetWay(way);
    }
}
