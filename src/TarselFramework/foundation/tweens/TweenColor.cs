/// <summary>Fades the colour of one or more elements, or their alpha alone.</summary>
internal sealed class TweenColor(SceneObject target, TweenKind kind, ColoredPart[] elements, Color goal, float duration)
    : Tween(target, kind, duration)
{
    private readonly bool alphaOnly = kind == TweenKind.Alpha;
    private readonly Color[] starts = new Color[elements.Length];

    protected override void Begin()
    {
        for (var i = 0; i < elements.Length; i++)
        {
            starts[i] = elements[i].Color;
            if (From is { } from) starts[i] = alphaOnly ? starts[i].WithAlpha(from.X) : ToColor(from).WithAlpha(starts[i].A);
        }
    }

    protected override Vector4 Apply(float share)
    {
        share = Math.Clamp(share, 0, 1);
        var shown = goal;
        for (var i = elements.Length - 1; i >= 0; i--)
        {
            shown = Color.Lerp(starts[i], goal, share);
            if (alphaOnly) shown = elements[i].Color.WithAlpha(shown.A);
            elements[i].Color = shown;
        }

        return alphaOnly ? new Vector4(shown.A) : ToVector(shown);
    }
}
