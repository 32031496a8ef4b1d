namespace Corvane.Lumira.Bowling;

/// <summary>A view onto the lane.</summary>
/// <param name="Middle">What it looks at.</param>
/// <param name="Tilt">In degrees: 90 looks straight down.</param>
public readonly record struct LaneShot(Vector3 Middle, float Tilt, float Distance)
{
    public static LaneShot Between(LaneShot from, LaneShot to, float share) => new(
        Vector3.Lerp(from.Middle, to.Middle, share), float.Lerp(from.Tilt, to.Tilt, share), float.Lerp(from.Distance, to.Distance, share));
}
