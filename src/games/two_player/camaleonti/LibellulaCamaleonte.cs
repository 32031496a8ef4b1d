namespace Corvane.Lumira.Camaleonti;

/// <summary>The prey, in the colour of the side that flies it.</summary>
public sealed class LibellulaCamaleonte : Component
{
    /// <summary>Seconds of its way back to the middle.</summary>
    public const float ReturnTime = 0.3f;

    private const float TurnQuickness = 20;

    /// <summary>It fits into a mouth.</summary>
    private const float SwallowedSize = 0.3f;

    private float timerFrequenzaCPU;

    /// <summary>Units a second.</summary>
    public float velocita { get; set; }

    /// <summary>A tongue that lands nearer than this catches it.</summary>
    public float raggio { get; set; }

    public Transizione transizione { get; set; } = null!;

    public ControllerCamaleonti controller { get; set; } = null!;

    public Box areaMovimento { get; set; } = null!;

    public Transform ombra { get; set; } = null!;

    /// <summary>What turns into the wind: tail and wings.</summary>
    public Transform mesh { get; set; } = null!;

    public Figure head { get; set; } = null!;

    public PartiDaColorare colors { get; set; } = null!;

    public AudioClip laugh { get; set; } = null!;

    /// <summary>Where it flies now; length 1 at most.</summary>
    public Vector2 direzioneMovimento { get; private set; }

    public void OnMuovi(Vector2 direction)
    {
        if (!controller.canTap) return;
        var way = direction.ToVector3() * (Clock.Delta * velocita);
        Transform.Position = TarselFramework.ClampBox(Transform.Position + way, areaMovimento);
        direzioneMovimento = direction;
    }

    public void Colora(Giocatore side) => colors.Colora(side);

    /// <summary>Begins anew, for the side that flies now.</summary>
    public void TornaAlCentro()
    {
        timerFrequenzaCPU = 0;
        direzioneMovimento = Vector2.Zero;
        Colora(controller.turnoLibellula);
        if (transizione.Owner.Active)
        {
            TarselTween.Muovi(Owner, Vector3.Zero, ReturnTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
            return;
        }

        Transform.Position = Vector3.Zero;
        Transform.LocalScale = Vector3.One;
        transizione.Appari();
    }

    /// <summary>Sticks to a tongue.</summary>
    public void BePulled(Vector3 mouth, float seconds, Curve curve)
    {
        head.Eyes.Show(Mood.Ouch, 2 * seconds);
        TarselTween.Scala(Owner, SwallowedSize, seconds).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
        TarselTween.Muovi(Owner, mouth, seconds).SetCurvaAnimazione(curve).SetOnComplete(() => transizione.Owner.Active = false);
    }

    /// <summary>Laughs at a tongue that has missed.</summary>
    public void Tease()
    {
        head.Squash();
        head.Eyes.Show(Mood.Hooray);
        laugh.Play(randomPitch: 0.04f);
    }

    public void Rejoice() => head.Rejoice();

    protected override void OnFrame()
    {
        if (!controller.turnoCamaleonte.Side.Other.IsComputer || !controller.canTap) return;
        timerFrequenzaCPU += Clock.Delta;
        var pause = TarselFramework.Lerpa(controller.intervalloFrequenzaCPULibellula, Math.Clamp(controller.difficoltaCalcolata, 0, 1));
        if (timerFrequenzaCPU >= pause)
        {
            timerFrequenzaCPU = 0;
            direzioneMovimento = Randomness.InsideCircle();
        }

        OnMuovi(direzioneMovimento);
    }

    protected override void OnLateFrame()
    {
        ombra.Owner.Active = transizione.Owner.Active;
        if (!controller.canTap) return;
        var goal = direzioneMovimento == Vector2.Zero ? 0 : Rotations.Of(direzioneMovimento) - StaysUpright.AngleOf(Transform);
        mesh.LocalAngle += Rotations.Difference(mesh.LocalAngle, goal) * MathF.Min(1, Clock.Delta * TurnQuickness);
        ombra.LocalAngle = mesh.LocalAngle;
    }
}
