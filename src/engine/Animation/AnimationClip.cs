namespace Engine;

/// <summary>
/// Changes properties over time along curves in seconds, and calls methods at set times. What it does not
/// name stays as it is.
/// </summary>
public sealed class AnimationClip(string name, float length)
{
    private readonly List<AnimationTrack> tracks = [];

    public string Name { get; } = name;

    /// <summary>Seconds.</summary>
    public float Length { get; } = length;

    public bool Loops { get; set; }

    public float Speed { get; set; } = 1;

    internal TimedActions Actions { get; } = new();

    internal int TrackCount => tracks.Count;

    public AnimationClip X(Transform part, Curve curve) => Animate(
        curve, () => part.LocalPosition.X, value => part.LocalPosition = part.LocalPosition with { X = value });

    public AnimationClip Y(Transform part, Curve curve) => Animate(
        curve, () => part.LocalPosition.Y, value => part.LocalPosition = part.LocalPosition with { Y = value });

    /// <summary>Moves through the points, resting at each.</summary>
    public AnimationClip Position(Transform part, params (float Time, Vector2 Position)[] points) =>
        X(part, Curve.Smooth([.. points.Select(point => (point.Time, point.Position.X))]))
            .Y(part, Curve.Smooth([.. points.Select(point => (point.Time, point.Position.Y))]));

    /// <summary>Turn in the picture plane, in degrees.</summary>
    public AnimationClip Angle(Transform part, Curve curve)
    {
        tracks.Add(new AnimationTrack(curve, () => part.LocalAngle, value => part.LocalAngle = value, IsAngle: true));
        return this;
    }

    /// <summary>Width and height together.</summary>
    public AnimationClip Scale(Transform part, Curve curve) => ScaleX(part, curve).ScaleY(part, curve);

    public AnimationClip ScaleX(Transform part, Curve curve) => Animate(
        curve, () => part.LocalScale.X, value => part.LocalScale = part.LocalScale with { X = value });

    public AnimationClip ScaleY(Transform part, Curve curve) => Animate(
        curve, () => part.LocalScale.Y, value => part.LocalScale = part.LocalScale with { Y = value });

    public AnimationClip Alpha(Graphic part, Curve curve) => Animate(
        curve, () => part.Color.A, value => part.Color = part.Color.WithAlpha(value));

    public AnimationClip Alpha(CanvasGroup part, Curve curve) => Animate(
        curve, () => part.Alpha, value => part.Alpha = value);

    /// <summary>Passes from colour to colour; the opacity stays.</summary>
    public AnimationClip Color(Graphic part, params (float Time, Color Color)[] colors) =>
        Animate(Course(colors, color => color.R), () => part.Color.R, value => part.Color = part.Color with { R = value })
            .Animate(Course(colors, color => color.G), () => part.Color.G, value => part.Color = part.Color with { G = value })
            .Animate(Course(colors, color => color.B), () => part.Color.B, value => part.Color = part.Color with { B = value });

    /// <summary>Changes any value. It is read when the clip fades in from what was shown before.</summary>
    public AnimationClip Animate(Curve curve, Func<float> get, Action<float> set)
    {
        tracks.Add(new AnimationTrack(curve, get, set));
        return this;
    }

    /// <summary>Calls a method whenever playing passes that time.</summary>
    public AnimationClip At(float time, Action action)
    {
        Actions.Add(time, action);
        return this;
    }

    /// <summary>Reads the present values of all that the clip changes.</summary>
    internal void Read(Span<float> values)
    {
        for (var i = 0; i < tracks.Count; i++) values[i] = tracks[i].Get();
    }

    /// <summary>Shows the clip at a time.</summary>
    internal void Show(float time)
    {
        foreach (var track in tracks) track.Set(track.Curve.Evaluate(time));
    }

    /// <summary>Shows a mixture of earlier values and the clip, from 0 to 1.</summary>
    internal void Show(float time, ReadOnlySpan<float> earlier, float share)
    {
        for (var i = 0; i < tracks.Count; i++)
        {
            var track = tracks[i];
            var goal = track.Curve.Evaluate(time);
            var way = track.IsAngle ? Rotations.Difference(earlier[i], goal) : goal - earlier[i];
            track.Set(earlier[i] + way * share);
        }
    }

    private static Curve Course((float Time, Color Color)[] colors, Func<Color, float> part) =>
        Curve.Through([.. colors.Select(color => (color.Time, part(color.Color)))]);
}
