namespace Corvane.Lumira.GuardieLadri;

/// <summary>Money that has ripened and lies beside its plant. The thief takes it by walking over it.</summary>
public sealed class Moneta : Component
{
    private const float FallTime = 0.4f;

    /// <summary>Height of the leaf from which it falls.</summary>
    private const float LeafHeight = 2.6f;

    /// <summary>How much a plant hides to either side of its pot, and behind it.</summary>
    private static readonly Vector2 Leaves = new(2.6f, 4.6f);

    public int Points { get; set; }

    public SceneObject Look { get; set; } = null!;

    public DepthOrder Order { get; set; } = null!;

    /// <summary>The plants in whose leaves it hangs: they don't hide it.</summary>
    public Transform[] Plants { get; set; } = [];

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
        Order.Ground = Array.Find(Plants, IsHiddenBy) ?? Transform;
        RipeSound.Play(randomPitch: 0.05f, volume: 0.5f);
        TarselTween.Valore(Owner, LeafHeight, 0, FallTime)
            .SetCurvaAnimazione(TipoCurvaAnimazione.BounceOut)
            .SetOnUpdate(height => Look.Transform.LocalPosition = new Vector3(0, height, 0));
    }

    private bool IsHiddenBy(Transform plant)
    {
        var way = Rotations.Turn(Transform.Position2D - plant.Position2D, -StaysUpright.AngleOf(Transform));
        return MathF.Abs(way.X) < Leaves.X && way.Y > 0 && way.Y < Leaves.Y;
    }
}
