using System.Collections;

namespace Corvane.Lumira.Shuriken;

/// <summary>The throwing star. Whoever has it in their half taps or flicks it; in flight, everybody's fingers bend its way.</summary>
public sealed class Shuriken : Component
{
    private const float AppearingTime = 0.4f;

    /// <summary>Seconds in which everybody looks at what it has done.</summary>
    private const float Absence = 0.5f;

    private const float Braking = 0.95f;

    /// <summary>So slow that it lies still at once; braking alone would never quite stop it.</summary>
    private const float Creeping = 0.05f;

    private const float EffectOfMovement = 100;
    private const float LargestEffect = 200;
    private const float ThrowSpeed = 30;

    /// <summary>Of the star until it is taken up, and its growth whenever it is, so that nobody catches it for ever.</summary>
    private const float FirstTopSpeed = 6.8f;
    private const float Growth = 1.07f;

    /// <summary>From the middle of the garden to where keys push it aside.</summary>
    private const float CarryWidth = 4.4f;

    private const int BurstOrder = 100;

    /// <summary>Has met a cane, and comes back in the other half.</summary>
    private bool isGone;

    /// <summary>Whoever awaits it has grabbed beside it, and has to let it pass.</summary>
    private bool isMissed;

    /// <summary>Went down in the half where the star lay, and throws it when it goes up.</summary>
    private Tocco? thrower;

    /// <summary>In whose half it has appeared last, and where it was a frame ago.</summary>
    private Side home;
    private Side lastHalf;

    private bool wasFlying;
    private float effetto;

    public ControllerShuriken controller { get; set; } = null!;

    public Body2D myRigid { get; set; } = null!;

    public LimitaVelocita Limit { get; set; } = null!;

    public Draggable scriptDraggable { get; set; } = null!;

    public Touchable scriptTouchable { get; set; } = null!;

    /// <summary>Feels all fingers, for those that bend its way.</summary>
    public Touchable WholeScreen { get; set; } = null!;

    /// <summary>The keys that bend it.</summary>
    public BendKeys[] Keys { get; set; } = [];

    public float TouchRadius { get; set; }

    /// <summary>The strongest pull of a hand, on the screen or on the keys.</summary>
    public float HandPull { get; set; }

    /// <summary>From the middle to where it appears.</summary>
    public float StartDistance { get; set; }

    /// <summary>From the middle to where hands have to stop, before their own canes.</summary>
    public float HandReach { get; set; }

    /// <summary>Slower than this it comes to rest.</summary>
    public float velocitaMinima { get; set; } = 3;

    public TrailRenderer[] Trails { get; set; } = [];

    public MotorSound scriptSuono { get; set; } = null!;

    public AudioClip ThrowSound { get; set; } = null!;

    public AudioClip suonoClang { get; set; } = null!;

    public AudioClip suonoPreso { get; set; } = null!;

    public AudioClip StumpSound { get; set; } = null!;

    /// <summary>Somebody holds it.</summary>
    public bool isRaccolto { get; private set; }

    /// <summary>It has met no cane since it appeared.</summary>
    public bool IsInPlay => !isGone;

    public bool IsFlying => !isGone && !isRaccolto && myRigid.Velocity.Length() >= velocitaMinima;

    public Side Half => myRigid.Position.Y < 0 ? Side.Red : Side.Blue;

    /// <summary>It can be thrown from that half now.</summary>
    public bool IsAtHandOf(Side side) => !isGone && !IsFlying && Half == side;

    /// <summary>Somebody has thrown it at the canes of that side.</summary>
    public bool Threatens(Side side) => IsFlying && myRigid.Velocity.Y * side.Forward < 0;

    public void Rinasci()
    {
        isGone = isRaccolto = false;
        home = lastHalf = home.Other;
        myRigid.Velocity = Vector2.Zero;
        Limit.velocitaMassima = FirstTopSpeed;
        Transform.Position2D = new Vector2(0, -home.Forward * StartDistance);
        foreach (var trail in Trails) trail.Clear();
        TarselTween.Scala(Owner, 1, AppearingTime).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    public void Prendi()
    {
        myRigid.Velocity = Vector2.Zero;
        Limit.velocitaMassima *= Growth;
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.RadialePiccolo, Transform.Position, Color.White, 0.5f, BurstOrder);
        suonoPreso.Play(randomPitch: 0.05f);
    }

    public void PrendiCPU()
    {
        isRaccolto = true;
        Prendi();
    }

    public void LanciaCPU(Vector2 way)
    {
        isRaccolto = false;
        myRigid.Velocity = way == Vector2.Zero ? way : ThrowSpeed * Vector2.Normalize(way);
    }

    /// <summary>Whoever lets go of it without a swing sends it straight on.</summary>
    public void OnRelease(Tocco finger)
    {
        if (isRaccolto && myRigid.Velocity.Y * Half.Forward < velocitaMinima) Fly(Half, Vector2.Zero);
    }

    /// <summary>The side throws it that way if it has it, or straight on if that leads nowhere.</summary>
    public void Fly(Side side, Vector2 way)
    {
        if (!scriptTouchable.Enabled || !IsAtHandOf(side)) return;
        myRigid.Velocity = ThrowSpeed * (way.Y * side.Forward > 0 ? Vector2.Normalize(way) : new Vector2(0, side.Forward));
    }

    /// <summary>Keys push it, as far as hands may.</summary>
    public void Carry(Vector2 way)
    {
        if (!scriptTouchable.Enabled) return;
        var place = Transform.Position2D + way;
        Transform.Position2D = place with { X = Math.Clamp(place.X, -CarryWidth, CarryWidth) };
        StopBeforeCanes();
    }

    public void AttivaInterazione() => scriptDraggable.Enabled = scriptTouchable.Enabled = true;

    public void DisattivaInterazione() => scriptDraggable.Enabled = scriptTouchable.Enabled = false;

    /// <summary>A finger goes down somewhere. Whoever awaits the star has one try to catch it.</summary>
    public void OnPressAnywhere(Tocco finger)
    {
        var side = Screen.SideAt(finger.posizionePixel);
        isMissed |= Threatens(side) && Vector3.Distance(finger.posizioneWorld, Transform.Position) > TouchRadius;
        if (IsAtHandOf(side.IsComputer ? side.Other : side)) thrower = finger;
    }

    /// <summary>A tap or a flick beside the star counts as one on it.</summary>
    public void OnReleaseAnywhere(Tocco finger)
    {
        if (finger == thrower && !isRaccolto) Fly(Half, finger.direzioneSwipeWorld.ToVector2());
    }

    /// <summary>The blade has come to a cane. It goes through, but sticks in a stump.</summary>
    public void Meet(CannaBamboo cane)
    {
        if (isGone) return;
        isGone = true;
        DisattivaInterazione();
        if (cane.tagliata)
        {
            myRigid.Velocity = Vector2.Zero;
            StumpSound.Play();
        }
        else
        {
            cane.Taglia();
            controller.CannaTagliata(cane.giocatore);
        }

        if (!controller.vinto) Run(ComeBack());
    }

    protected override void OnFirstFrame()
    {
        DisattivaInterazione();

        // Whoever plays against the computer has it first, and sees at once what their hands do.
        home = Side.Blue.IsComputer ? Side.Blue : Controller.Instance.GetNextStartingPlayer().Side.Other;
        Rinasci();
    }

    protected override void OnFrame()
    {
        SetHeld(scriptDraggable.numeroVincoli > 0);
        if (IsFlying && !wasFlying) ThrowSound.Play(randomPitch: 0.08f);
        wasFlying = IsFlying;
        foreach (var trail in Trails) trail.Emitting = IsFlying;
        isMissed &= IsFlying;
        if (IsFlying) thrower = null;
        scriptDraggable.vincoliMassimiSuOggetto = isMissed ? 0 : 1;
        scriptTouchable.permettiSoloTocchiVirtuali = Half.IsComputer;
        if (Half != lastHalf) scriptTouchable.CancellaTuttiTocchi();
        lastHalf = Half;
        var pull = 0f;
        foreach (var keys in Keys) pull += HandPull * keys.Way.X;
        foreach (var finger in WholeScreen.activeTouches)
            pull += Math.Clamp(EffectOfMovement * finger.deltaPosizioneWorldSmooth.X, -HandPull, HandPull);
        effetto = Math.Clamp(pull, -LargestEffect, LargestEffect);
    }

    protected override void OnPhysicsStep()
    {
        if (isRaccolto) StopBeforeCanes();
        else if (IsFlying) myRigid.AddForce(new Vector2(effetto, 0));
        else if (!isGone) myRigid.Velocity *= myRigid.Velocity.Length() < Creeping ? 0 : Braking;
    }

    protected override void OnCollisionStarted(Contact2D wall)
    {
        if (isRaccolto) return;
        suonoClang.PlayHit(wall.RelativeVelocity.Length(), loudestSpeed: 12);
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, wall.Point.ToVector3(), Color.White, 0.8f, BurstOrder);
    }

    private void SetHeld(bool value)
    {
        if (value == isRaccolto) return;
        isRaccolto = value;
        scriptSuono.IsOff = value;
    }

    private void StopBeforeCanes()
    {
        var (place, end) = (myRigid.Position, -Half.Forward * HandReach);
        if (MathF.Abs(place.Y) <= HandReach) return;
        myRigid.Position = place with { Y = end };
        myRigid.Velocity = myRigid.Velocity with { Y = 0 };
    }

    private IEnumerator ComeBack()
    {
        yield return Wait.Seconds(Absence);
        Rinasci();
        AttivaInterazione();
    }
}
