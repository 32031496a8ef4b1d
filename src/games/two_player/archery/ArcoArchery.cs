using System.Collections;

namespace Corvane.Lumira.Archery;

/// <summary>A side's bow. It points away from the finger that draws it, and shoots when that lets go.</summary>
public sealed class ArcoArchery : Component
{
    private const float FillingTime = 0.3f;
    private const float StringReturn = 0.1f;
    private const float HintTime = 1.1f;

    /// <summary>A finger that is nearer to the middle shows no direction.</summary>
    private const float LeastPull = 0.2f;

    private float pressHeight;

    private Vector3 restingString;
    private Tween? tweenRitornoCorda;
    private Sequence? nocking;

    public Giocatore giocatore { get; set; }

    public ControllerArchery controller { get; set; } = null!;

    /// <summary>Seconds for which an arrow flies.</summary>
    public float velocitaThrow { get; set; } = 10;

    /// <summary>How quickly the bow follows the finger.</summary>
    public float lerpRotazione { get; set; } = 5;

    /// <summary>How far a unit of the finger's way draws the string: 1 is fully.</summary>
    public float sensibilitaCaricamento { get; set; }

    /// <summary>How far the string goes back at full draw.</summary>
    public float tensioneMassimaCorda { get; set; } = 1.5f;

    /// <summary>Seconds before the next arrow lies on the string.</summary>
    public float secondiCooldown { get; set; } = 0.5f;

    public LineRenderer corda { get; set; } = null!;

    /// <summary>The middle of the string, with the hand that holds it.</summary>
    public Transform ancoraCordaCentrale { get; set; } = null!;

    public Touchable triggerTouchable { get; set; } = null!;

    public PoolSystem poolFrecce { get; set; } = null!;

    /// <summary>The arrows that are not on the string yet.</summary>
    public Stakes faretra { get; set; } = null!;

    public AudioClip[] suonoFrecciaLanciata { get; set; } = [];

    public AudioClip suonoCordaVuota { get; set; } = null!;

    /// <summary>Stands behind the bow.</summary>
    public Figure Archer { get; set; } = null!;

    /// <summary>From the middle of the bow to whoever holds it.</summary>
    public float ArcherDistance { get; set; }

    /// <summary>Shows where the arrow will go.</summary>
    public SceneObject Aim { get; set; } = null!;

    /// <summary>Shows at the start of the match how the string is drawn.</summary>
    public SceneObject Glove { get; set; } = null!;

    public bool CPU { get; private set; }

    /// <summary>Arrows left for these hens.</summary>
    public int munizioni { get; private set; }

    /// <summary>How far the string is drawn, from 0 to 1.</summary>
    public float caricamento { get; private set; }

    public FrecciaArchery? frecciaIncoccata { get; private set; }

    public bool isDitoDown { get; private set; }

    private int Up => giocatore.Side.Forward;

    public void ImpostaCPU()
    {
        CPU = true;
        triggerTouchable.Owner.Active = false;
    }

    public void OnPress(Tocco tocco)
    {
        if (!controller.canTap || munizioni == 0) return;
        isDitoDown = true;
        Glove.Active = false;
        TarselTween.Cancella(tweenRitornoCorda);
        pressHeight = Transform.ToLocal(tocco.posizioneWorld).Y;
        controller.schemaAttivo!.Watch(Archer.Transform);
    }

    public void OnKeep(Tocco tocco)
    {
        if (!isDitoDown || !controller.canTap) return;
        var pull = tocco.posizioneWorld.ToVector2() - Transform.Position2D;
        if (pull.Length() > LeastPull) AimAt(new Vector2(-pull.X, Up * MathF.Abs(pull.Y)), lerpRotazione);
        Draw(Math.Clamp((pressHeight - Transform.ToLocal(tocco.posizioneWorld).Y) * sensibilitaCaricamento, 0, 1));
    }

    public void OnRelease(Tocco tocco)
    {
        if (tocco.wasTakenAway) ReturnString();
        else if (isDitoDown && controller.canTap) LanciaFreccia();
        isDitoDown = false;
    }

    public void LasciaTouchable()
    {
        triggerTouchable.CancellaTuttiTocchi();
        isDitoDown = false;
    }

    /// <summary>Turns towards a direction, by the share of the way that the rate gives.</summary>
    public void AimAt(Vector2 direzione, float rate) =>
        Transform.Angle += Rotations.Difference(Transform.Angle, Rotations.Of(direzione) - 90) * MathF.Min(1, rate * Clock.Delta);

    /// <summary>Draws the string, and the arrow with it.</summary>
    public void Draw(float valore)
    {
        caricamento = valore;
        corda.Points[1] = ancoraCordaCentrale.LocalPosition = restingString - new Vector3(0, valore * tensioneMassimaCorda, 0);
    }

    public void LanciaFreccia()
    {
        ReturnString();
        if (frecciaIncoccata is not { } freccia)
        {
            suonoCordaVuota.Play(randomPitch: 0.1f, volume: 0.3f);
            return;
        }

        suonoFrecciaLanciata.Play();
        munizioni--;
        frecciaIncoccata = null;
        freccia.Transform.SetParent(poolFrecce.Transform);
        freccia.Lancia(velocitaThrow);
        if (munizioni > 0) SpawnaFreccia();
        else TarselTween.RuotaZ(Owner, 0, 0.15f).SetDelay(0.1f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    public void RiempiFaretra(int arrows)
    {
        munizioni = arrows;
        faretra.Left = arrows;
        nocking = Run(SpawnaFrecciaCoroutine(FillingTime));
    }

    /// <summary>No arrow is left, also none that was about to be put on the string.</summary>
    public void SvuotaFaretra()
    {
        nocking?.Stop();
        ReturnString();
        munizioni = 0;
        faretra.Left = 0;
        frecciaIncoccata?.transizione.Scompari();
        frecciaIncoccata = null;
    }

    /// <summary>A glove draws the string once, until somebody does.</summary>
    public void ShowHowToDraw()
    {
        Glove.Active = true;
        tweenRitornoCorda = TarselTween.Valore(Owner, 0f, 1f, HintTime)
            .SetCurvaAnimazione(TipoCurvaAnimazione.Smooth)
            .SetOnUpdate(Draw)
            .SetOnComplete(() =>
            {
                Glove.Active = false;
                ReturnString();
            });
    }

    protected override void OnCreated() => restingString = ancoraCordaCentrale.LocalPosition;

    protected override void OnLateFrame()
    {
        Aim.Active = isDitoDown && frecciaIncoccata is not null;
        Archer.Owner.Transform.Parent!.Position = Transform.Position - Transform.Up * (ArcherDistance + 0.2f * caricamento);
    }

    private void ReturnString() => tweenRitornoCorda = TarselTween.Valore(Owner, caricamento, 0f, StringReturn)
        .SetCurvaAnimazione(TipoCurvaAnimazione.BackOut)
        .SetOnUpdate(Draw);

    private void SpawnaFreccia() => nocking = Run(SpawnaFrecciaCoroutine(0));

    private IEnumerator SpawnaFrecciaCoroutine(float pause)
    {
        yield return Wait.PlaySeconds(pause);
        faretra.Left--;
        yield return Wait.PlaySeconds(secondiCooldown);
        var freccia = poolFrecce.Istanzia(Transform.Position)!.Get<FrecciaArchery>()!;
        freccia.Transform.SetParent(ancoraCordaCentrale);
        freccia.Transform.LocalPosition = Vector3.Zero;
        freccia.Transform.LocalAngle = 0;
        freccia.transizione.Appari();
        frecciaIncoccata = freccia;
    }
}
