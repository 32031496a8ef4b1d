namespace Corvane.Lumira.Minigolf;

/// <summary>The armadillo's bed.</summary>
public sealed class Burrow : Component
{
    private const float SlamTime = 0.14f;
    private const float SignTime = 0.3f;

    /// <summary>How little is seen of a door on which somebody sleeps. The bed below it is hidden.</summary>
    private const float Faded = 0.35f;

    /// <summary>How high the open door looks, which stands on its edge.</summary>
    private const float EdgeOn = 0.4f;

    /// <summary>How slowly time runs while he is so near that everybody holds their breath.</summary>
    private const float Suspense = 0.4f;
    private const float Near = 2.4f;

    private bool isNear;

    public ControllerMinigolf Game { get; set; } = null!;

    public SceneObject Look { get; set; } = null!;

    public SceneObject Door { get; set; } = null!;

    /// <summary>Where the open door lies.</summary>
    public Vector3 DoorPlace { get; set; }

    public SceneObject Sign { get; set; } = null!;

    public AudioClip Slam { get; set; } = null!;

    public CircleCollider2D Hole { get; set; } = null!;

    /// <summary>Shows where to go.</summary>
    public SceneObject Glow { get; set; } = null!;

    /// <summary>Somebody is awaited here.</summary>
    public void Open()
    {
        Hole.Enabled = true;
        Glow.Active = true;
        Sign.Active = false;
        TarselTween.Cancella(Door);
        Fade(look: 1, door: 1);
        TarselTween.Muovi(Door, DoorPlace, SlamTime).SetLocalCoordinate();
        TarselTween.ScalaY(Door, EdgeOn, SlamTime);
    }

    /// <summary>Somebody sleeps on the door.</summary>
    public void Close()
    {
        Hole.Enabled = false;
        Glow.Active = false;
        Sign.Active = false;
        ShutDoor(0);
        Fade(look: 0, door: Faded);
    }

    /// <summary>The door slams, and a sign swings.</summary>
    public void Shut()
    {
        ShutDoor(Armadillo.FallTime).SetOnComplete(() =>
        {
            Slam.Play(randomPitch: 0.05f);
            Effects.Dust(Transform.Position, Palette.Floors.Mint.Lip, 4);
            Camera.Main!.Shake(0.5f);
            Glow.Active = false;
            Sign.Active = true;
            TarselTween.Scala(Sign, 1, SignTime).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        });
    }

    protected override void OnFrame()
    {
        var wasNear = isNear;
        isNear = Hole.Enabled && Game.IsRolling && Vector2.Distance(Game.pallinaRigid.Position, Transform.Position2D) < Near;
        if (isNear == wasNear) return;
        if (isNear) SlowMotion.Start(Suspense);
        else SlowMotion.End();
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Get<Armadillo>() is not null) Game.PallaInBuca();
    }

    private void Fade(float look, float door)
    {
        TarselTween.Alpha(Look, look, SlamTime);
        TarselTween.Alpha(Door, door, SlamTime);
    }

    private Tween ShutDoor(float delay)
    {
        TarselTween.Cancella(Door);
        TarselTween.Scala(Door, 1, SlamTime).SetDelay(delay);
        return TarselTween.Muovi(Door, Vector3.Zero, SlamTime).SetLocalCoordinate().SetDelay(delay);
    }
}
