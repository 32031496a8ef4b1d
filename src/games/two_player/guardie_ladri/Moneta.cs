namespace Corvane.Lumira.GuardieLadri;

/// <summary>Money that has ripened and lies beside its plant. The thief takes it by walking over it.</summary>
public sealed class Moneta : Component
{
    private const float FallTime = 0.4f;

    /// <summary>Of the leaf from which it falls.</summary>
    private const float LeafHeight = 2.6f;

    public int Points { get; set; }

    public SceneObject Look { get; set; } = null!;

    public AudioClip RipeSound { get; set; } = null!;

    /// <summary>Nobody has taken it yet.</summary>
    public bool IsThere { get; private set; }

    public void Prendi()
    {
        IsThere = false;
        Owner.Scompari();
    }

    protected override void OnEnabled()
    {
        IsThere = true;
        RipeSound.Play(randomPitch: 0.05f, volume: 0.5f);
        TarselTween.Valore(Owner, LeafHeight, 0, FallTime)
            .SetCurvaAnimazione(TipoCurvaAnimazione.BounceOut)
            .SetOnUpdate(height => Look.Transform.LocalPosition = new Vector3(0, height, 0));
    }
}
