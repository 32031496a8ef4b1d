namespace Engine;

/// <summary>The course of one value.</summary>
internal sealed record AnimationTrack(Curve Curve, Func<float> Get, Action<float> Set, bool IsAngle = false);
