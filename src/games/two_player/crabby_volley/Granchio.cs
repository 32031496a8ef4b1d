namespace Corvane.Lumira.CrabbyVolley;

/// <summary>A crab. It scuttles towards the finger of its side, and whatever ball comes low enough bounces off it.</summary>
public sealed class Granchio : Component
{
    private const float FadeTime = 0.3f;

    /// <summary>The running clip's speed while the crab creeps.</summary>
    private const float SlowestClip = 0.3f;

    /// <summary>How far the body shifts ahead, and how fast.</summary>
    private const float Lean = 0.3f;

    private const float LeanRate = 10;

    private const float StepVolume = 0.15f;
    private const float DustSize = 0.8f;

    private Vector3 posizioneVoluta;
    private Vector3 posizioneIniziale;
    private Tocco? finger;

    public Giocatore giocatore { get; set; }

    public ControllerCrabbyVolley controller { get; set; } = null!;

    public ClipPlayer animazione { get; set; } = null!;

    public string animazioneCorsa { get; set; } = "";

    public string animazioneIdle { get; set; } = "";

    /// <summary>Units that the wanted place moves in a frame, with the finger a unit away or more.</summary>
    public float velocita { get; set; } = 0.5f;

    /// <summary>How fast the crab follows the wanted place, per second.</summary>
    public float velocitaLerp { get; set; } = 100;

    public float sogliaMovimento { get; set; } = 0.1f;

    public float velocitaRotazioneChele { get; set; } = 10;

    /// <summary>Its body, with all that is on it.</summary>
    public Figure corpo { get; set; } = null!;

    public Transform braccioSx { get; set; } = null!;

    public Transform braccioDx { get; set; } = null!;

    /// <summary>How the arms are turned when the crab runs to the left.</summary>
    public Quaternion rotazioneCheleDestra { get; set; }

    /// <summary>How the arms are turned when the crab runs to the right.</summary>
    public Quaternion rotazioneCheleSinistra { get; set; }

    public Box boxMovimento { get; set; } = null!;

    public AudioClip StepSound { get; set; } = null!;

    /// <summary>All that is seen of it.</summary>
    public SceneObject Look { get; set; } = null!;

    /// <summary>All that is seen of it but its shadow.</summary>
    public SceneObject Shell { get; set; } = null!;

    /// <summary>How far a ball's middle may be when they touch.</summary>
    public float Reach { get; set; }

    public Stato stato { get; private set; }

    public Vector2 direzioneJoystick { get; private set; }

    /// <summary>From here to a place; length 1 at most.</summary>
    public Vector2 WayTo(Vector2 place)
    {
        var way = place - Transform.Position2D;
        return way / MathF.Max(1, way.Length());
    }

    /// <summary>Lets a finger lead it: of several, the first one.</summary>
    public void OnKeep(Tocco tocco)
    {
        finger ??= tocco;
        if (finger == tocco) Muovi(WayTo(tocco.posizioneWorld.ToVector2()));
    }

    public void OnRelease(Tocco tocco)
    {
        if (finger != tocco) return;
        finger = null;
        Ferma();
    }

    /// <summary>To be called in every frame. The ball that this side has struck is bent the same way.</summary>
    /// <param name="direzione">Length 1 at most.</param>
    public void Muovi(Vector2 direzione)
    {
        if (!controller.canTap) return;
        var length = direzione.Length();
        if (length > sogliaMovimento)
        {
            posizioneVoluta = TarselFramework.ClampBox(posizioneVoluta + direzione.ToVector3() * velocita, boxMovimento);
            direzioneJoystick = direzione;
            CambiaStato(Stato.Corri);
            animazione.Speed = float.Lerp(SlowestClip, 1, length);
        }
        else
        {
            CambiaStato(Stato.Idle);
        }

        controller.EffettoPalla(direzione, giocatore);
    }

    public void Ferma()
    {
        direzioneJoystick = Vector2.Zero;
        CambiaStato(Stato.Idle);
    }

    /// <summary>Back to where it stood at first. It is seen tumbling there.</summary>
    public void Resetta(float seconds)
    {
        Look.Transform.LocalPosition = Transform.Position - posizioneIniziale;
        Transform.Position = posizioneVoluta = posizioneIniziale;
        Tumble(Vector2.Zero, seconds);
    }

    /// <summary>The sea carries what is seen of it that far from its place.</summary>
    public void Tumble(Vector2 way, float seconds)
    {
        TarselTween.Muovi(Look, way.ToVector3(), seconds).SetLocalCoordinate().SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        TarselTween.RuotaZ(Shell, -360, seconds).SetAdditivo();
    }

    public void Step()
    {
        StepSound.Play(randomPitch: 0.04f, volume: StepVolume);
        Effects.Dust(Transform.Position, Palette.Floors.Butter.Lip, DustSize, order: 3);
    }

    public void CambiaStato(Stato value)
    {
        if (stato == value) return;
        stato = value;
        animazione.Speed = 1;
        animazione.Play(value == Stato.Corri ? animazioneCorsa : animazioneIdle, FadeTime);
    }

    protected override void OnFirstFrame()
    {
        posizioneIniziale = posizioneVoluta = Transform.Position;
        animazione.Play(animazioneIdle);
    }

    protected override void OnFrame()
    {
        if (controller.canTap) Transform.Position = Vector3.Lerp(Transform.Position, posizioneVoluta, MathF.Min(1, velocitaLerp * Clock.Delta));

        var way = Rotations.Turn(direzioneJoystick, -StaysUpright.AngleOf(Look.Transform)).X;
        var place = corpo.Transform.LocalPosition;
        corpo.Transform.LocalPosition = place with { X = float.Lerp(place.X, way * Lean, MathF.Min(1, LeanRate * Clock.Delta)) };
        var goal = Quaternion.Slerp(rotazioneCheleDestra, rotazioneCheleSinistra, (way + 1) / 2);
        foreach (var arm in (ReadOnlySpan<Transform>)[braccioSx, braccioDx])
        {
            arm.LocalRotation = Quaternion.Slerp(arm.LocalRotation, goal, MathF.Min(1, velocitaRotazioneChele * Clock.Delta));
        }
    }
}
