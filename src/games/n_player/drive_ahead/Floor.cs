namespace Corvane.NPlayers.DriveAhead;

/// <summary>What the cars of an arena stand on.</summary>
/// <param name="Colors">Of what it is made of.</param>
/// <param name="Profile">Its upper side from the middle to the right.</param>
/// <param name="Thickness">Down from there.</param>
/// <param name="Rounding">From a corner to where it begins to be round.</param>
internal sealed record Floor(ColorRamp Colors, Vector2[] Profile, float Thickness, float Rounding)
{
    private const float FarAway = 20;

    /// <summary>From the middle to where its upper storey ends; none when all of it is one.</summary>
    public float? Storey { get; init; }

    /// <summary>Degrees by which it tips to both sides when it lies on its middle like a seesaw.</summary>
    public float? Swing { get; init; }

    public Vector2[][] Outline
    {
        get
        {
            Vector2[] top = [.. Profile.Reverse().Select(point => point * new Vector2(-1, 1)), .. Profile.Where(point => point.X > 0)];
            return [RoundedOutline.Of([.. top, .. top.Reverse().Select(point => point - new Vector2(0, Thickness))], Rounding)];
        }
    }

    /// <summary>The parts that are storeys of their own, the lower ones first.</summary>
    public IEnumerable<(IReadOnlyList<Vector2[]> Outline, int Height)> Storeys
    {
        get
        {
            var whole = Outline;
            if (Storey is not { } end) return [(whole, 0)];
            return
            [
                (Outlines.Without(whole, Band(-end, FarAway)), 0),
                (Outlines.Without(whole, Band(-FarAway, end)), 0),
                (Outlines.Without(whole, Band(-FarAway, -end), Band(end, FarAway)), 1),
            ];
        }
    }

    /// <summary>How high its upper side is there.</summary>
    public float HeightAt(float x)
    {
        var next = Array.FindIndex(Profile, point => point.X >= x);
        if (next == 0) return Profile[0].Y;
        var (a, b) = (Profile[next - 1], Profile[next]);
        return float.Lerp(a.Y, b.Y, (x - a.X) / (b.X - a.X));
    }

    /// <summary>Degrees by which it rises to the right there, for something that stands on it as wide as that to both sides.</summary>
    public float SlopeAt(float x, float reach) => Rotations.Of(new Vector2(2 * reach, HeightAt(x + reach) - HeightAt(x - reach)));

    private static Vector2[] Band(float from, float to) => [new(from, -FarAway), new(to, -FarAway), new(to, FarAway), new(from, FarAway)];
}
