namespace Corvane.NPlayers.Tennis;

/// <summary>A clipped tree, which shakes when a ball flies into it. The last one fells it.</summary>
public sealed class Tree : Component
{
    private const float FallTime = 0.8f;
    private const float FallAngle = 84;
    private const float FlagsAngle = 30;

    /// <summary>Of the fall, when the tree touches the ground.</summary>
    private const float LandingShare = 0.8f;

    private static readonly Curve Toppling = Curve.Smooth((0, 0), (0.25f, 0.04f), (LandingShare, 1), (0.9f, 0.95f), (1, 1));

    public SquashStretch Sway { get; set; } = null!;

    public Particles Leaves { get; set; } = null!;

    /// <summary>They are tied to the tops of both trees.</summary>
    public Transform Flags { get; set; } = null!;

    /// <summary>Where the other tree goes on holding them.</summary>
    public Transform FarEnd { get; set; } = null!;

    public AudioClip Rustle { get; set; } = null!;

    public AudioClip Crack { get; set; } = null!;

    public AudioClip Landing { get; set; } = null!;

    public void Catch(Vector2 place)
    {
        Rustle.Play();
        Sway.PlayOneShot();
        Leaves.Transform.Position = place.ToVector3();
        Leaves.Play();
    }

    /// <param name="way">1 to the right, -1 to the left.</param>
    public void Fall(int way)
    {
        Crack.Play();
        TarselTween.DelayedCall(Owner, () => Landing.Play(), LandingShare * FallTime);
        Topple(Owner, FallAngle);
        Flags.SetParent(FarEnd);
        Topple(FarEnd.Owner, FlagsAngle);

        void Topple(SceneObject item, float angle) => TarselTween.RuotaZ(item, -way * angle, FallTime).SetCurvaAnimazione(Toppling);
    }
}
