using System.Collections;

namespace Corvane.Lumira.Camaleonti;

/// <summary>The hunter. It sits on its side's branch, in its side's colour, and shoots its tongue at a point.</summary>
public sealed class Camaleonte : Component
{
    private const float MoveTime = 0.3f;
    private const float PitchVariation = 0.1f;
    private const float ImpactSize = 0.4f;
    private const int ImpactOrder = 100;

    /// <summary>From the beginning of the whip's sound to its crack.</summary>
    private const float SwingTime = 0.213f;

    /// <summary>Seconds in which a hunter who aims with the keys can't have taken to a finger.</summary>
    private const float HandChangeTime = 1;

    private bool hasEaten;
    private Vector2 aimedAt;
    private float aimedLast;
    private float timerFrequenzaCPU;

    /// <summary>Seconds until the tongue arrives.</summary>
    public float velocitaColpo { get; set; }

    public Curve curvaColpo { get; set; } = CurvaAnimazione.Logaritmica();

    public float velocitaRitrarre { get; set; }

    public Curve curvaRitrarre { get; set; } = CurvaAnimazione.Smooth();

    /// <summary>Keys aim less exactly than a hand: their shots go nearer to the prey by this.</summary>
    public float keyHelp { get; set; }

    /// <summary>Shots are allowed.</summary>
    public bool canLick { get; set; }

    /// <summary>Shots in this turn.</summary>
    public int tentativi { get; private set; }

    /// <summary>A shot is running.</summary>
    public bool isLinguaFuori { get; private set; }

    public Corda lingua { get; set; } = null!;

    /// <summary>All that is seen of it but its tongue.</summary>
    public SceneObject mesh { get; set; } = null!;

    public ChameleonLook look { get; set; } = null!;

    public AudioClip suonoSlurp { get; set; } = null!;

    public AudioClip suonoSchiocco { get; set; } = null!;

    public PartiDaColorare scriptColoraParti { get; set; } = null!;

    public ControllerCamaleonti controller { get; set; } = null!;

    public LibellulaCamaleonte libellula { get; set; } = null!;

    public Transform testa { get; set; } = null!;

    public Transform posizioneInizialeLingua { get; set; } = null!;

    public Transform posizioneFinaleLingua { get; set; } = null!;

    /// <summary>Where it comes from and goes.</summary>
    public PerSide<Transform> posizioneFuori { get; set; } = null!;

    /// <summary>Where it sits and hunts.</summary>
    public PerSide<Transform> posizioneDentro { get; set; } = null!;

    /// <summary>How far a live meal lifts the side's hunter before it carries it off.</summary>
    public PerSide<float> liftHeights { get; set; } = null!;

    public Touchable triggerTouchable { get; set; } = null!;

    /// <summary>Shots left in this turn.</summary>
    public Stakes shots { get; set; } = null!;

    public SceneObject aim { get; set; } = null!;

    private Side Side => controller.turnoCamaleonte.Side;

    /// <summary>Somebody touches the pool. If the rival flies by hand while the hunter aims with the keys, another finger there is the rival's.</summary>
    public void OnPress(Tocco tocco)
    {
        var point = tocco.posizioneWorld;
        if (Hands.Own(tocco.fingerId))
        {
            var way = libellula.Transform.Position - point;
            Colpisci(point + way * MathF.Min(1, keyHelp / way.Length()));
        }
        else if (!controller.isFlownByHand || Clock.Now > aimedLast + HandChangeTime)
        {
            Colpisci(point);
        }
    }

    public void Colpisci(Vector3 point)
    {
        if (controller.canTap && canLick && !isLinguaFuori) Run(ColpisciCoroutine(point));
    }

    public void Entra()
    {
        canLick = false;
        hasEaten = false;
        timerFrequenzaCPU = 0;
        tentativi = 0;
        shots.Owner.Active = true;
        shots.Left = controller.tentativiMassimi;
        scriptColoraParti.Colora(controller.turnoCamaleonte);
        mesh.Active = true;
        look.WakeUp();
        Transform.Position = posizioneFuori[Side].Position;
        posizioneFinaleLingua.Position = posizioneInizialeLingua.Position;
        TarselTween.Muovi(Owner, posizioneDentro[Side].Position, MoveTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut)
            .SetOnComplete(look.LickLips);
    }

    /// <summary>Leaves its branch: by itself, or carried off by what it has swallowed.</summary>
    public void Esci()
    {
        canLick = false;
        shots.Owner.Active = false;
        Run(Leave(posizioneFuori[Side.Other].Position, liftHeights[Side.Other]));
    }

    protected override void OnCreated()
    {
        mesh.Active = false;
        shots.Owner.Active = false;
        lingua.Owner.Active = false;
    }

    protected override void OnFrame()
    {
        var glove = controller.gloves[Side];
        if (glove.IsTouching || glove.Tip != aimedAt) (aimedAt, aimedLast) = (glove.Tip, Clock.Now);
        if (!controller.turnoCamaleonte.Side.IsComputer || !canLick || !controller.canTap) return;
        timerFrequenzaCPU += Clock.Delta;
        var strength = Math.Clamp(controller.difficoltaCalcolata, 0, 1);
        if (timerFrequenzaCPU < TarselFramework.Lerpa(controller.intervalloFrequenzaCPU, strength)) return;
        timerFrequenzaCPU = 0;
        var error = Randomness.InsideCircle(TarselFramework.Lerpa(controller.intervalloPrecisioneCPU, strength));
        var goal = libellula.Transform.Position2D + libellula.direzioneMovimento + error;
        Colpisci(TarselFramework.ClampBox(goal.ToVector3(), libellula.areaMovimento));
    }

    private IEnumerator ColpisciCoroutine(Vector3 point)
    {
        isLinguaFuori = true;
        var root = posizioneInizialeLingua.Position;
        posizioneFinaleLingua.Position = root;
        lingua.estensioneMassima = Vector3.Distance(root, point);
        lingua.Owner.Active = true;
        aim.Transform.Position = point;
        aim.Appari();
        look.Shoot();
        TurnHead(point - root);
        TarselTween.DelayedCall(
            Owner, () => suonoSchiocco.Play(randomPitch: PitchVariation, channel: 1), MathF.Max(0, velocitaColpo - SwingTime));
        TarselTween.Muovi(posizioneFinaleLingua.Owner, point, velocitaColpo).SetCurvaAnimazione(curvaColpo);
        yield return Wait.Seconds(velocitaColpo);

        aim.Scompari();
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, point, Color.Black, ImpactSize, ImpactOrder);
        if (Vector2.Distance(libellula.Transform.Position2D, point.ToVector2()) < libellula.raggio) Catch(root);
        else Miss();
        TarselTween.Muovi(posizioneFinaleLingua.Owner, root, velocitaRitrarre).SetCurvaAnimazione(curvaRitrarre);
        yield return Wait.Seconds(velocitaRitrarre);

        lingua.Owner.Active = false;
        if (hasEaten) look.Swallow();
        if (tentativi == controller.tentativiMassimi) controller.CambiaTurno();
        isLinguaFuori = false;
    }

    private void Catch(Vector3 mouth)
    {
        hasEaten = true;
        libellula.BePulled(mouth, velocitaRitrarre, curvaRitrarre);
        suonoSlurp.Play(channel: 2);
        controller.PrendiLibellula();
    }

    private void Miss()
    {
        tentativi++;
        shots.Left--;
        look.Miss();
        libellula.Tease();
        controller.ColpoMancato();
        if (controller.vinto) Run(look.Sulk());
    }

    /// <summary>Red's hunter looks up at rest, blue's looks down.</summary>
    private void TurnHead(Vector3 way)
    {
        var ahead = controller.turnoCamaleonte.IsRosso() ? 90 : -90;
        TarselTween.RuotaZ(testa.Owner, Rotations.Difference(ahead, Rotations.Of(way.ToVector2())), velocitaColpo + velocitaRitrarre)
            .SetCurvaAnimazione(CurvaAnimazione.Pulse());
    }

    private IEnumerator Leave(Vector3 outside, float liftHeight)
    {
        yield return Wait.While(() => isLinguaFuori);
        if (hasEaten)
        {
            yield return look.FlyOff(liftHeight);
        }
        else
        {
            yield return look.Sulk();
            TarselTween.Muovi(Owner, outside, MoveTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackIn);
            yield return Wait.Seconds(MoveTime);
        }

        mesh.Active = false;
    }
}
