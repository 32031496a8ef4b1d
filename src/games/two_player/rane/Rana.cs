using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Rane;

/// <summary>A frog, which hates water.</summary>
public sealed class Rana : Component
{
    private const float TimeUnderWater = 1;
    private const float ShrinkTime = 0.3f;
    private const float HitProtection = 0.1f;
    private const int ImpactOrder = 100;

    private Tween? tweenSalto;
    private Collider2D? ninfeaSopra;
    private float timerAzioneCPU;
    private float sogliaAzioneCPU;
    private float timerAttesa;
    private bool subisciCollisione;

    public ControllerRane controller { get; set; } = null!;

    public Player player { get; set; }

    /// <summary>The computer's.</summary>
    public bool cpu { get; set; }

    public ulong layerMaskNinfee { get; set; }

    public ulong layerMaskInsetti { get; set; }

    public float distanzaMassimaSalto { get; set; } = 5;

    /// <summary>Seconds.</summary>
    public float velocitaSalto { get; set; } = 0.3f;

    /// <summary>How wide it looks for a pad.</summary>
    public float raggioRana { get; set; } = 1;

    /// <summary>How wide the computer's does.</summary>
    public float ComputerRadius { get; set; } = 1;

    public Curve curvaSalto { get; set; } = CurvaAnimazione.Smooth();

    /// <summary>Seconds without a jump after which the computer's frog does without an insect.</summary>
    public float sogliaAttesa { get; set; } = 3;

    public Collider2D myCollider { get; set; } = null!;

    /// <summary>Where jumps begin.</summary>
    public Transform posizioneBocca { get; set; } = null!;

    public Rotazione scriptRotazione { get; set; } = null!;

    /// <summary>Under water, before its first pad.</summary>
    public Transform posizioneNascostaSpawn { get; set; } = null!;

    public FrogLook Look { get; set; } = null!;

    public bool isJumping { get; private set; }

    public bool isMorto { get; private set; }

    /// <summary>It sits on a pad and turns.</summary>
    public bool IsReady => !isMorto && !isJumping;

    private FrogLook Rival => controller.FrogOf(PlayerMethods.Invert(player)).Look;

    private Vector2 Ahead => Rotations.Direction(90 + Transform.Angle);

    public void Salta()
    {
        if (controller.canTap && IsReady) Run(SaltaCoroutine());
    }

    public void Eat(SceneObject insect)
    {
        var points = insect.Tag == RaneTemplate.DragonflyTag ? 5 : 1;
        insect.Active = false;
        Look.Eat(insect.Transform.Position, points);
        if (points > 1) Rival.Watch(Mood.Ouch);
        if (controller.AddPoints(player.Side, points)) controller.EndMatch();
    }

    protected override void OnFirstFrame()
    {
        isMorto = true;
        Transform.LocalScale = Vector3.Zero;
        if (cpu) raggioRana = ComputerRadius;
        ImpostaSogliaCPU();
        Run(Rinasci());
    }

    protected override void OnFrame()
    {
        if (ninfeaSopra is not null && scriptRotazione.isPlaying) ninfeaSopra.Transform.Angle = Transform.Angle;
        if (!cpu) return;
        timerAzioneCPU += Clock.Delta;
        timerAttesa += Clock.Delta;
        if (timerAzioneCPU <= sogliaAzioneCPU) return;
        timerAzioneCPU %= sogliaAzioneCPU;
        ImpostaSogliaCPU();
        var seesInsect = Physics2D.CircleCast(posizioneBocca.Position2D, raggioRana, Ahead, distanzaMassimaSalto, layerMaskInsetti) is not null;
        if (FindPad() is not null && (seesInsect || timerAttesa >= sogliaAttesa)) Salta();
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (isMorto) return;
        var thing = other.Body?.Owner ?? other.Owner;
        if (thing.Tag is RaneTemplate.FlyTag or RaneTemplate.DragonflyTag) controller.Catch(this, thing);
        else if (thing.Get<Rana>() is { } rival && !subisciCollisione) Bump(rival);
    }

    /// <summary>In the air both fall into the water; whoever sits is knocked off.</summary>
    private void Bump(Rana rival)
    {
        rival.Subisci();
        if (!isJumping && !rival.isJumping) return;
        var middle = (Transform.Position + rival.Transform.Position) / 2;
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.RadialePiccolo, middle, Color.White, 1, ImpactOrder);
        Effects.Sparkles(middle, Palette.Sun.Light);
        Look.Bump();
        if (isJumping && rival.isJumping)
        {
            Muori();
            rival.Muori();
            return;
        }

        var (jumper, sitter) = isJumping ? (this, rival) : (rival, this);
        sitter.Transform.Angle = jumper.Transform.Angle;
        sitter.Salta();
    }

    private void Subisci()
    {
        subisciCollisione = true;
        TarselTween.DelayedCall(Owner, () => subisciCollisione = false, HitProtection);
    }

    private IEnumerator SaltaCoroutine()
    {
        isJumping = true;
        timerAttesa = 0;
        scriptRotazione.isPlaying = false;
        scriptRotazione.rotazione = -scriptRotazione.rotazione;
        Look.Jump(velocitaSalto);
        if (ninfeaSopra is not null) TarselTween.Punch(ninfeaSopra.Owner, 1.1f, tempo: 0.2f);

        var pad = FindPad();
        ninfeaSopra = null;
        var target = pad?.Transform.Position2D ?? posizioneBocca.Position2D + Ahead * distanzaMassimaSalto;
        tweenSalto = TarselTween.Muovi(Owner, target.ToVector3(), velocitaSalto).SetCurvaAnimazione(curvaSalto);
        yield return Wait.Seconds(velocitaSalto);
        if (isMorto) yield break;
        isJumping = false;
        if (pad is null)
        {
            Muori();
            Rival.Watch(Mood.Hooray);
            yield break;
        }

        ninfeaSopra = pad;
        scriptRotazione.isPlaying = true;
        Look.Land(pad.Owner);
    }

    private void Muori()
    {
        controller.DecreasePlayerScore(player);
        TarselTween.Cancella(tweenSalto);
        ninfeaSopra = null;
        isMorto = true;
        isJumping = false;
        Look.Sink();
        TarselTween.Scala(Owner, 0, ShrinkTime);
        Run(Rinasci());
    }

    /// <summary>Jumps out of the water onto its first pad.</summary>
    private IEnumerator Rinasci()
    {
        yield return null;
        myCollider.Enabled = false;
        yield return Wait.Seconds(TimeUnderWater);
        isMorto = false;
        isJumping = true;
        Transform.Position = posizioneNascostaSpawn.Position;
        Transform.LocalScale = Vector3.One;
        Transform.Angle = player.Side.Angle;
        myCollider.Enabled = true;
        yield return null;
        Run(SaltaCoroutine());
    }

    /// <summary>The pad that a jump would reach now.</summary>
    private Collider2D? FindPad() =>
        Physics2D.CircleCastAll(posizioneBocca.Position2D, raggioRana, Ahead, distanzaMassimaSalto, layerMaskNinfee)
            .Find(hit => hit.Collider != ninfeaSopra).Collider;

    private void ImpostaSogliaCPU() =>
        sogliaAzioneCPU = controller.valoreSogliaCPU.GetValue(controller.difficultySetting) * Randomness.Range(0.9f, 1.1f);
}
