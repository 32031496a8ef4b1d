using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Bowling;

/// <summary>
/// Ten pins, two throws a frame, RED and BLUE in turns on one lane, as many frames each. The view takes the pose of the side whose frame it is.
/// </summary>
public sealed partial class ControllerBowling : ControllerLivello
{
    private int throwingFinger;
    private Vector2 fingerPixel;

    public int matchNecessari { get; set; } = 10;
    public int punteggioStrike { get; set; } = 14;
    public int punteggioSpare { get; set; } = 12;

    /// <summary>Sideways force for each unit that the finger moves while the ball rolls.</summary>
    public float potenzaEffetto { get; set; }

    public float potenzaEffettoMassima { get; set; }

    /// <summary>Force that keeps the ball rolling down the lane.</summary>
    public float spintaCostante { get; set; } = 10;

    /// <summary>The fastest sideways speed of a throw.</summary>
    public float massimaAmpiezzaOrizzontale { get; set; } = 1;

    /// <summary>How fast the held ball follows the finger.</summary>
    public float velocitaLerpPalla { get; set; } = 10;

    /// <summary>Speed of a throw for each unit between ball and finger.</summary>
    public float potenzaLancio { get; set; } = 10;

    /// <summary>The ball's speed at which its holes spin fastest.</summary>
    public float velocitaRaggiuntaMassima { get; set; } = 10;

    public float velocitaRotazioneBuchiMassima { get; set; } = 10;

    /// <summary>Slowest and fastest throw.</summary>
    public Vector2 intervalloPotenzaLancio { get; set; }

    /// <summary>How the computer's aim errs: from a random 0…1 to 0, far left, … 1, far right.</summary>
    public Curve curvaEasy { get; set; } = new();

    public Curve curvaMedium { get; set; } = new();
    public Curve curvaHard { get; set; } = new();

    /// <summary>The side whose frame it is.</summary>
    public Giocatore turno => Turn.Giocatore;

    /// <summary>Frames finished, both players counted.</summary>
    public int match { get; private set; }

    /// <summary>0 on the first throw of a frame, 1 on the second.</summary>
    public int tiro { get; private set; }

    public bool pallaPresa { get; private set; }

    public bool pallaLanciata { get; private set; }

    /// <summary>Where fingers play; off while the computer bowls.</summary>
    public SceneObject trigger { get; set; } = null!;

    public Transform miraCorrettaCPU { get; set; } = null!;

    /// <summary>As far to the side as the computer may err.</summary>
    public Transform miraSbagliataCPU { get; set; } = null!;

    /// <summary>The lane's marks in the colour of the side in turn.</summary>
    public SceneObject materialeStrisciaBirilli { get; set; } = null!;

    public Body3D pallaRigid { get; set; } = null!;
    public Rotazione rotazioneBuchi { get; set; } = null!;
    public Transform posizionePallaIniziale { get; set; } = null!;
    public Transform lineaLancio { get; set; } = null!;
    public Transform lineaFineLancio { get; set; } = null!;
    public Transform fugaSinistra { get; set; } = null!;
    public Transform fugaDestra { get; set; } = null!;
    public Transform rotazioneBlu { get; set; } = null!;
    public Transform rotazioneRossa { get; set; } = null!;
    public SceneObject pernoRotazione { get; set; } = null!;
    public AudioClip[] suoniPallaToccaTerra { get; set; } = [];
    public Pin[] birilli { get; set; } = [];

    /// <summary>The players' hands on the keyboard.</summary>
    public PointerKeys[] Hands { get; set; } = [];

    public LaneEffects LaneEffects { get; set; } = null!;

    public PerSide<ResultSign[]> FrameSigns { get; set; } = null!;

    public Fan[] Fans { get; set; } = [];

    /// <summary>How many frames each side has for sure.</summary>
    public int FramesOfOne => matchNecessari / 2;

    /// <summary>The sign of the frame that is played. Frames after the last begin the row anew.</summary>
    private ResultSign Sign => FrameSigns[Turn][match / 2 % FramesOfOne];

    private Transform Pose => turno.IsRosso() ? rotazioneRossa : rotazioneBlu;

    private ColorRamp Colors => Turn.Colors;

    private Vector3 BallPlace => pallaRigid.Transform.Position;

    protected override Goal goal => new(GoalKind.Most);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        ShowTurn(ChooseWhoBegins(), 0);
        pallaRigid.IsKinematic = true;
        foreach (var pin in birilli)
        {
            pin.Transform.Rotation = Pose.Rotation;
            pin.Body.CenterOfMass = new Vector3(0, 0.5f, 0);
            pin.Body.SleepThreshold = 0;
            pin.StartPlace = pin.Transform.Position;
        }
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        OpenThrow();
    }

    public void OnPress(Tocco tocco)
    {
        if (canTap && !pallaLanciata) pallaPresa = true;
    }

    /// <summary>Slides the held ball, throws it once the finger passes the line, and bends its way afterwards.</summary>
    public void OnKeep(Tocco tocco)
    {
        if (!canTap) return;
        if (pallaLanciata)
        {
            if (tocco.fingerId != throwingFinger) return;
            var force = potenzaEffetto * (tocco.posizioneWorld.X - LaneEffects.OnFloor(fingerPixel).X);
            fingerPixel = tocco.posizionePixel;
            pallaRigid.AddForce(new Vector3(TarselFramework.Clamp(force, -potenzaEffettoMassima, potenzaEffettoMassima), 0, 0));
            return;
        }

        var line = lineaLancio.Position.Z;
        if (!pallaPresa || tocco.posizioneInizialeWorld.Z >= line) return;
        var finger = tocco.posizioneWorld;
        var place = posizionePallaIniziale.Position with { X = TarselFramework.Clamp(finger.X, fugaSinistra.Position.X, fugaDestra.Position.X) };
        pallaRigid.Transform.Position = Vector3.Lerp(BallPlace, place, MathF.Min(Clock.Delta * velocitaLerpPalla, 1));
        if (finger.Z <= line) return;
        throwingFinger = tocco.fingerId;
        fingerPixel = tocco.posizionePixel;
        Lancia(finger - BallPlace);
    }

    /// <summary>The last finger that lets go behind the line has thought better of it. The keys throw straight ahead.</summary>
    public void OnRelease(Tocco tocco)
    {
        if (pallaPresa && !tocco.wasTakenAway && Engine.Hands.Own(tocco.fingerId)) Lancia(Vector3.UnitZ);
        pallaPresa &= trigger.Get<Touchable>()!.activeTouches.Count > 0;
    }

    /// <summary>A side's birds are beside themselves.</summary>
    public void Cheer(Side side)
    {
        for (var i = 0; i < Fans.Length; i++)
        {
            if (Fans[i].Side == side) Fans[i].Jump(0.08f * i);
        }
    }

    public void Lancia(Vector3 direction)
    {
        if (pallaLanciata) return;
        pallaPresa = false;
        pallaLanciata = true;
        pallaRigid.IsKinematic = false;
        var sideways = TarselFramework.Clamp(direction.X * potenzaLancio, -massimaAmpiezzaOrizzontale, massimaAmpiezzaOrizzontale);
        var velocity = new Vector3(sideways, 0, direction.Z * potenzaLancio);
        var speed = velocity.Length();
        if (speed > 0) velocity *= TarselFramework.Clamp(speed, intervalloPotenzaLancio.X, intervalloPotenzaLancio.Y) / speed;
        pallaRigid.Velocity = velocity;
        suoniPallaToccaTerra.Play();
        Run(CoroutinePostLancio());
    }

    public void LanciaCPU(Vector3 target)
    {
        var widest = miraSbagliataCPU.Position.X;
        target.X += -widest + PrendiCurvaDifficolta().Evaluate(Randomness.Value) * 2 * widest;
        Lancia(Vector3.Normalize(target - posizionePallaIniziale.Position));
    }

    public Curve PrendiCurvaDifficolta() => impostazioneDifficolta.Pick(curvaEasy, curvaMedium, curvaHard);

    public List<Pin> PrendiBirilliInPiedi() => [.. birilli.Where(pin => pin.IsInPiedi)];

    public int NumeroBirilliInPiedi() => birilli.Count(pin => pin.IsInPiedi);

    protected override void OnPhysicsStep()
    {
        if (!pallaLanciata) return;
        pallaRigid.AddForce(new Vector3(0, 0, spintaCostante));
        var x = BallPlace.X;
        if (x > fugaDestra.Position.X || x < fugaSinistra.Position.X) pallaRigid.Velocity = pallaRigid.Velocity with { X = 0 };
    }

    protected override void OnFrame()
    {
        var velocity = pallaRigid.Velocity;
        var spin = TarselFramework.Remappa(velocity.Length(), 0, velocitaRaggiuntaMassima, 0, velocitaRotazioneBuchiMassima);
        rotazioneBuchi.rotazione = new Vector3(0, velocity.X < 0 ? -spin : spin, 0);
    }
}
