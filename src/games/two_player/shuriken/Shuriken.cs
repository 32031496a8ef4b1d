namespace Corvane.Lumira.Shuriken;

/// <summary>The throwing star. Whoever has it in their half flicks it; in flight, fingers that move sideways bend its way.</summary>
public sealed class Shuriken : Component
{
    private const float AppearingTime = 0.4f;

    private const float Braking = 0.95f;

    /// <summary>Speed below which it lies still at once; braking alone would never quite stop it.</summary>
    private const float Creeping = 0.05f;

    private const float EffectOfMovement = 100;
    private const float LargestEffect = 200;

    /// <summary>Speed of a throw by those who don't swing it. A rival can just catch what keys throw.</summary>
    private const float ComputersThrow = 30;
    private const float KeysThrow = 27;

    /// <summary>From the middle of the garden to where keys push it aside.</summary>
    private const float CarryWidth = 4.4f;

    private const int BurstOrder = 100;

    /// <summary>In whose half it has appeared last, and where it was a frame ago.</summary>
    private Side home;
    private Side lastHalf;

    private bool wasFlying;
    private float effetto;

    public ControllerShuriken controller { get; set; } = null!;

    public Body2D myRigid { get; set; } = null!;

    public Draggable scriptDraggable { get; set; } = null!;

    public Touchable scriptTouchable { get; set; } = null!;

    /// <summary>Feels all fingers, for those that bend its way.</summary>
    public Touchable WholeScreen { get; set; } = null!;

    /// <summary>The keys that bend it.</summary>
    public BendKeys[] Keys { get; set; } = [];

    /// <summary>How strongly the keys bend its way.</summary>
    public float KeyPull { get; set; }

    /// <summary>From the middle to where it appears.</summary>
    public float StartDistance { get; set; }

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

    public bool IsFlying => !isRaccolto && myRigid.Velocity.Length() >= velocitaMinima;

    public Side Half => myRigid.Position.Y < 0 ? Side.Red : Side.Blue;

    /// <summary>It can be thrown from that half now.</summary>
    public bool IsAtHandOf(Side side) => !IsFlying && Half == side;

    /// <summary>Somebody has thrown it at the canes of that side.</summary>
    public bool Threatens(Side side) => IsFlying && myRigid.Velocity.Y * side.Forward < 0;

    public void Rinasci()
    {
        isRaccolto = false;
        home = home.Other;
        myRigid.Velocity = Vector2.Zero;
        Transform.Position2D = new Vector2(0, -home.Forward * StartDistance);
        foreach (var trail in Trails) trail.Clear();
        TarselTween.Scala(Owner, 1, AppearingTime).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    public void Prendi()
    {
        myRigid.Velocity = Vector2.Zero;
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
        myRigid.Velocity = way == Vector2.Zero ? way : ComputersThrow * Vector2.Normalize(way);
    }

    /// <summary>Keys throw it straight on.</summary>
    public void Fly(Side side)
    {
        if (scriptTouchable.Enabled && IsAtHandOf(side)) myRigid.Velocity = new Vector2(0, side.Forward * KeysThrow);
    }

    /// <summary>Keys push it aside.</summary>
    public void Carry(float way)
    {
        if (!scriptTouchable.Enabled) return;
        var place = Transform.Position2D;
        Transform.Position2D = place with { X = Math.Clamp(place.X + way, -CarryWidth, CarryWidth) };
    }

    public void AttivaInterazione() => scriptDraggable.Enabled = scriptTouchable.Enabled = true;

    public void DisattivaInterazione() => scriptDraggable.Enabled = scriptTouchable.Enabled = false;

    /// <summary>It has come to a cane. One that nobody holds cuts it, unless it is a stump; then it is the other half's turn.</summary>
    public void Meet(CannaBamboo cane)
    {
        if (isRaccolto || cane.tagliata)
        {
            StumpSound.Play();
        }
        else
        {
            cane.Taglia();
            controller.CannaTagliata(cane.giocatore);
        }

        Rinasci();
    }

    protected override void OnFirstFrame()
    {
        DisattivaInterazione();
        home = controller.ChooseWhoBegins(computerToo: true).Other;
        Rinasci();
    }

    protected override void OnFrame()
    {
        SetHeld(scriptDraggable.numeroVincoli > 0);
        if (IsFlying && !wasFlying) ThrowSound.Play(randomPitch: 0.08f);
        wasFlying = IsFlying;
        foreach (var trail in Trails) trail.Emitting = IsFlying;
        scriptTouchable.permettiSoloTocchiVirtuali = Half.IsComputer;
        if (Half != lastHalf) scriptTouchable.CancellaTuttiTocchi();
        lastHalf = Half;
        effetto = 0;
        foreach (var keys in Keys) effetto += KeyPull * keys.Way.X;
        foreach (var finger in WholeScreen.activeTouches) effetto += EffectOfMovement * finger.deltaPosizioneWorldSmooth.X;
        effetto = Math.Clamp(effetto, -LargestEffect, LargestEffect);
    }

    protected override void OnPhysicsStep()
    {
        if (isRaccolto) return;
        if (IsFlying) myRigid.AddForce(new Vector2(effetto, 0));
        else myRigid.Velocity *= myRigid.Velocity.Length() < Creeping ? 0 : Braking;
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
}
