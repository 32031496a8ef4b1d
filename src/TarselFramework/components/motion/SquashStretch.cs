/// <summary>Squashes and stretches its object, which keeps its volume. Put the object's pivot at its feet.</summary>
public sealed class SquashStretch : Component
{
    private static readonly Curve Landing = Curve.Smooth((0, 0), (1 / 3f, -1), (2 / 3f, 0.5f), (1, 0));

    private Vector3? ownScale;
    private Tween? playing;

    /// <summary>Share by which the object is higher than its own height; below 0 it is squashed.</summary>
    public float stretch
    {
        get;
        set
        {
            field = value;
            ownScale ??= Transform.LocalScale;
            var height = MathF.Max(1 + value, 0.05f);
            Transform.LocalScale = ownScale.Value * new Vector3(1 / height, height, 1);
        }
    }

    /// <summary>How far a cycle squashes.</summary>
    public float intensita { get; set; } = 0.16f;

    public float tempo { get; set; } = 0.3f;

    /// <summary>Squashed, stretched, at rest.</summary>
    public void PlayOneShot()
    {
        TarselTween.Cancella(playing);
        playing = TarselTween.Valore(Owner, 0f, intensita, tempo).SetCurvaAnimazione(Landing).SetOnUpdate((float value) => stretch = value);
    }
}
