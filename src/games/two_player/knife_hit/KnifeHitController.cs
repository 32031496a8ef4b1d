using System.Collections;

namespace Corvane.Lumira.KnifeHit;

/// <summary>
/// A duel at a rotating target: both sides throw at it at will. What sticks scores; what touches another knife bounces
/// off. When both have thrown all knives of the round, a new target comes.
/// </summary>
public sealed class KnifeHitController : ControllerLivello
{
    /// <summary>Lets the last throw be seen before the target leaves.</summary>
    private const float RoundEndPause = 1;

    /// <summary>Seconds for which whoever has the last petals may keep them.</summary>
    private const float Patience = 10;

    private int round;
    private float lastThrowAt;

    public static KnifeHitController instance { get; private set; } = null!;

    public KnifeHitSide Red { get; set; } = null!;

    public KnifeHitSide Blue { get; set; } = null!;

    public KnifeHitBot bot { get; set; } = null!;

    /// <summary>Knives a side has in each round.</summary>
    public int throwCount { get; set; }

    /// <summary>Seconds in which a new knife comes into its place.</summary>
    public float spawnTime { get; set; }

    public float flyTime { get; set; }

    /// <summary>Seconds between a throw and the next knife.</summary>
    public float respawnCooldown { get; set; }

    /// <summary>Seconds between a new target and the first knives.</summary>
    public float resetCooldown { get; set; }

    public Vector2 knifeBounceMinMaxVelocity { get; set; }

    /// <summary>In degrees a second.</summary>
    public Vector2 knifeBounceMinMaxRotation { get; set; }

    public Rotator easyRotation { get; set; } = null!;

    public Rotator mediumRotation { get; set; } = null!;

    public Rotator hardRotation { get; set; } = null!;

    public Rotator currentRotator { get; private set; } = null!;

    public KnifeChoice knivesEasy { get; set; } = null!;

    public KnifeChoice knivesMedium { get; set; } = null!;

    public KnifeChoice knivesHard { get; set; } = null!;

    public KnifeChoice knivesPVP { get; set; } = null!;

    public KnifeChoice currentKnives { get; private set; } = null!;

    /// <summary>The knives that may stand in the target when a round begins.</summary>
    public SceneObject[] defaultKnives { get; set; } = [];

    /// <summary>The knives that may stand in the target that comes next.</summary>
    public SceneObject[] placeholderKnives { get; set; } = [];

    public Particles trunkFullEffect { get; set; } = null!;

    public AudioClip throwSound { get; set; } = null!;

    public AudioClip scoreSound { get; set; } = null!;

    public AudioClip missSound { get; set; } = null!;

    public AudioClip trunkFlySound { get; set; } = null!;

    /// <summary>One side has thrown everything, and the other one doesn't.</summary>
    private bool IsStalled => (Red.Throws == 0 || Blue.Throws == 0) && Clock.Now > lastThrowAt + Patience;

    public void ThrowRed() => Throw(Red);

    public void ThrowBlue() => Throw(Blue);

    /// <summary>A finger went down in a side's half. Whoever plays alone has the whole screen.</summary>
    public void Press(Side side)
    {
        if (!inizializzato || !canTap) return;
        if (Side.Blue.IsComputer || side == Side.Red) ThrowRed();
        else ThrowBlue();
    }

    /// <summary>Copies the layout of the incoming target onto the one that stays.</summary>
    public void TransferKnives()
    {
        for (var i = 0; i < defaultKnives.Length; i++) defaultKnives[i].Active = placeholderKnives[i].Active;
    }

    public void ShowMiss(Giocatore giocatore)
    {
        var side = giocatore.IsRosso() ? Red : Blue;
        side.MissEffect.Play();
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.RadialePiccolo, side.DestinyPoint, Color.White, 0.7f, 30);
        side.Eyes.Show(Mood.Ouch);
        missSound.Play(randomPitch: 0.1f);
    }

    protected override void OnCreated() => instance = this;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        var strength = Side.Blue.IsComputer ? impostazioneDifficolta : Difficolta.Medium;
        currentRotator = strength.Pick(easyRotation, mediumRotation, hardRotation);
        currentKnives = Side.Blue.IsComputer ? strength.Pick(knivesEasy, knivesMedium, knivesHard) : knivesPVP;
        Show(defaultKnives, currentKnives.GetKnives(round));
        canTap = false;
    }

    /// <summary>The target begins to turn; play begins when both sides have their first knife.</summary>
    protected override void Inizializza()
    {
        Trunk.instance.Setup();
        Run(InitialSpawn());
    }

    protected override void OnMatchEnded(Side? winner)
    {
        trunkFullEffect.Play();
        Celebrate(winner, height: 0.4f);
    }

    protected override void OnDestroyed()
    {
        Knife.ClearKnifeList();
        instance = null!;
    }

    private static void Show(SceneObject[] slots, IEnumerable<int> knives)
    {
        foreach (var slot in slots) slot.Active = false;
        foreach (var knife in knives) slots[knife].Active = true;
    }

    private IEnumerator InitialSpawn()
    {
        SetUpRound(Red);
        SetUpRound(Blue);
        Run(Spawn(Red, 0));
        yield return Spawn(Blue, 0);
        while (controller.cooldown.isPlaying) yield return null;
        Run(WaitEndRoundRoutine());
        inizializzato = true;
        canTap = true;
        bot.Setup(Side.Blue.IsComputer, currentRotator);
    }

    private void SetUpRound(KnifeHitSide side)
    {
        side.Throws = throwCount;
        foreach (var dot in side.Dots) dot.Appari();
        foreach (var result in side.Accepts.Concat(side.Misses)) result.Scompari();
    }

    private IEnumerator Spawn(KnifeHitSide side, float cooldown)
    {
        yield return Wait.Seconds(cooldown);
        if (side.Throws < 1) yield break;
        var knife = side.KnifeTemplate.Instantiate(side.PreSpawnPoint).Get<Knife>()!;
        side.KnifeInstance = knife;
        TarselTween.Scala(knife.Picture, 1, spawnTime).SetFrom(0.5f);
        for (var t = 0f; t < 1; t += Clock.Delta / spawnTime)
        {
            knife.Transform.Position = Vector3.Lerp(side.PreSpawnPoint, side.SpawnPoint, MathF.Sin(t * MathF.PI / 2));
            yield return null;
        }

        knife.Transform.Position = side.SpawnPoint;
        side.CanThrow = true;
    }

    private void Throw(KnifeHitSide side)
    {
        if (!side.CanThrow || side.Throws < 1) return;
        side.Throws--;
        side.CanThrow = false;
        lastThrowAt = Clock.Now;
        throwSound.Play(randomPitch: 0.1f);
        side.Figure.Squash();
        Trunk.instance.Eyes.Target = side.Figure.Transform;
        Run(ThrowRoutine(side, side.KnifeInstance!, throwCount - side.Throws - 1));
        Run(Spawn(side, respawnCooldown));
    }

    private IEnumerator ThrowRoutine(KnifeHitSide side, Knife knife, int number)
    {
        Knife.SetLayerRecursively(knife.Transform);
        knife.Trail.Emitting = true;
        for (var t = 0f; t < 1;)
        {
            t = MathF.Min(1, t + Clock.Delta / flyTime);
            knife.Transform.Position = Vector3.Lerp(side.SpawnPoint, side.DestinyPoint, t);
            yield return null;
        }

        // What it touches there shows only after a physics step.
        yield return Wait.PhysicsStep;
        yield return null;
        if (!knife.alreadyCollided) Stick(side, knife);
        side.Dots[number].Scompari();
        (knife.alreadyCollided ? side.Misses : side.Accepts)[number].Appari();
        if (side.Throws == 0) side.Eyes.Mood = Mood.Asleep;
    }

    private void Stick(KnifeHitSide side, Knife knife)
    {
        side.ScoreEffect.Play();
        side.Eyes.Show(Mood.Hooray);
        scoreSound.Play();
        Trunk.instance.Parent(knife.Transform);
        knife.SetColliderAsNonTrigger();
        TakeInRandomOrder(() =>
        {
            if (AddPoints(side.Player.Side)) EndMatch();
        });
    }

    private IEnumerator WaitEndRoundRoutine()
    {
        yield return Wait.Until(() => Red.Throws + Blue.Throws == 0 || IsStalled);
        yield return Wait.Seconds(RoundEndPause);
        if (vinto) yield break;
        inizializzato = false;
        yield return ResetGameRoutine();
    }

    private IEnumerator ResetGameRoutine()
    {
        round++;
        trunkFullEffect.Play();
        foreach (var side in new[] { Red, Blue })
        {
            side.Throws = 0;
            side.CanThrow = false;
            side.Eyes.Mood = Mood.Awake;
        }

        Show(placeholderKnives, currentKnives.GetKnives(round));
        yield return Trunk.instance.EndGameRoutine();
        yield return Wait.Seconds(resetCooldown);
        yield return InitialSpawn();
    }
}
