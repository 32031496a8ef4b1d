namespace Corvane.NPlayers.SlotCars;

/// <summary>A ring with a slot for each car. Places on it are shares of its length, counted from its first point.</summary>
public sealed class RaceTrack
{
    /// <summary>Between its two slots.</summary>
    public required SplinePath TrackSpline { get; init; }

    /// <summary>Where start and finish lie.</summary>
    public required float StartPoint { get; init; }

    /// <summary>In the order in which they come.</summary>
    public required RaceTrackCurve[] Curves { get; init; }

    /// <summary>Where it passes over itself.</summary>
    public (float Start, float End)? Bridge { get; init; }

    /// <summary>The soup waits there.</summary>
    public required Vector2 Tureen { get; init; }

    public required Vector2 Plate { get; init; }

    public RaceTrackCurve? CurveAt(float share) => NextCurve(share) is { Distance: 0 } here ? here.Curve : null;

    /// <summary>The bend at that place, or the next one, and how far away it is.</summary>
    public (RaceTrackCurve Curve, float Distance) NextCurve(float share)
    {
        foreach (var curve in Curves)
        {
            if (share <= curve.End) return (curve, MathF.Max(0, curve.Start - share));
        }

        return (Curves[0], Curves[0].Start + 1 - share);
    }

    /// <param name="length">From a car's pin, which is at that place, to its tail. The bridge carries all of it.</param>
    public bool IsOnBridge(float share, float length)
    {
        if (Bridge is not { } bridge) return false;
        var sinceStart = (share - bridge.Start + 1) % 1;
        return sinceStart <= bridge.End - bridge.Start + length / TrackSpline.Length;
    }
}
