namespace Corvane.Lumira.Minigolf;

/// <summary>The armadillo's bed. Whoever comes too fast hops over it.</summary>
public sealed class Burrow : Component
{
    /// <summary>From the armadillo's fall into bed to the next turn.</summary>
    public const float QuietTime = 1;

    private const float SlamTime = 0.14f;
    private const float SignTime = 0.3f;

    /// <summary>How high the open door looks, which stands on its edge.</summary>
    private const float EdgeOn = 0.4f;

    public ControllerMinigolf Game { get; set; } = null!;

    /// <summary>Faster balls don't fall in.</summary>
    public float TopSpeed { get; set; }

    public SceneObject Door { get; set; } = null!;

    /// <summary>Where the open door lies.</summary>
    public Vector3 DoorPlace { get; set; }

    public SceneObject Sign { get; set; } = null!;

    public AudioClip Slam { get; set; } = null!;

    public void Open()
    {
        TarselTween.Cancella(Door);
        Door.Transform.LocalPosition = DoorPlace;
        Door.Transform.LocalScale = new Vector3(1, EdgeOn, 1);
        Sign.Active = false;
    }

    /// <summary>The door slams, and a sign swings.</summary>
    public void Shut()
    {
        TarselTween.Scala(Door, 1, SlamTime).SetDelay(Armadillo.FallTime);
        TarselTween.Muovi(Door, Vector3.Zero, SlamTime).SetLocalCoordinate().SetDelay(Armadillo.FallTime).SetOnComplete(() =>
        {
            Slam.Play(randomPitch: 0.05f);
            Effects.Dust(Transform.Position, Palette.Floors.Mint.Lip, 4);
            Camera.Main!.Shake(0.5f);
            Sign.Active = true;
            TarselTween.Scala(Sign, 1, SignTime).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        });
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Get<Armadillo>() is { } armadillo && Game.IsRolling && !CanFall(armadillo)) armadillo.Hop();
    }

    protected override void OnTriggerStayed(Collider2D other)
    {
        if (other.Owner.Get<Armadillo>() is { } armadillo && CanFall(armadillo)) Game.PallaInBuca();
    }

    private bool CanFall(Armadillo armadillo) => armadillo.Body.Velocity.Length() <= TopSpeed;
}
