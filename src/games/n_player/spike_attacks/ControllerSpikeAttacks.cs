using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SpikeAttacks;

/// <summary>
/// Two balloon dogs on a table between four hedgehogs. One after the other bristles, ever faster; whoever doesn't stand behind
/// a present then loses a life.
/// </summary>
public sealed class ControllerSpikeAttacks : LevelController
{
    /// <summary>From the choice of a hedgehog to its first warning.</summary>
    private const float LeadTime = 1.4f;

    /// <summary>How long its shadow falls at first, and from there to when the computer knows, and to when it stays.</summary>
    private const float FlashTime = 0.2f;
    private const float KnownAfter = 0.25f;
    private const float SteadyAfter = 0.5f;

    /// <summary>From the prick that takes the last life to when that dog lies on the table.</summary>
    private const float BeforeCheers = PlayerSpikeAttacks.LastFlight;

    /// <summary>Between places that the computer knows.</summary>
    private const float NodeDistance = 0.5f;

    /// <summary>From a safe place to the next quill.</summary>
    private const float Caution = 0.25f;

    private float timeTillNextAttack;

    public SpikeTimes TimesEasy { get; set; } = null!;

    public SpikeTimes TimesMedium { get; set; } = null!;

    public SpikeTimes TimesHard { get; set; } = null!;

    /// <summary>How long everything takes at the match's present pace.</summary>
    public SpikeTimes Times { get; set; } = null!;

    public int livesPerPlayer { get; set; }

    /// <summary>Seconds from the last prick to the victory screen.</summary>
    public float delayBeforeGameEndsLumira { get; set; }

    /// <summary>The one that will strike next, as soon as the computer may know, or that strikes now.</summary>
    public SpikesController? attackingSpike { get; private set; }

    /// <summary>Presents, in one of several layouts.</summary>
    public SceneObject[] obstaclesAndPlayersParents { get; set; } = [];

    public PerSide<PlayerSpikeAttacks> playerList { get; set; } = null!;

    /// <summary>From the right, from above, from the left and from below, as the world lies.</summary>
    public SpikesController[] spikes { get; set; } = [];

    /// <summary>Where somebody's middle may be.</summary>
    public Rect Table { get; set; }

    /// <summary>The layer of what stands on it.</summary>
    public ulong Presents { get; set; }

    /// <summary>Places on the table where somebody may stand.</summary>
    public IReadOnlyList<Vector2> nodeList { get; private set; } = [];

    public Camera Camera { get; set; } = null!;

    public AudioClip spikeHitObstacleSoundEffect { get; set; } = null!;

    protected override Goal goal => new(GoalKind.Keep, livesPerPlayer);

    /// <summary>Quills have hit a present.</summary>
    public void PlayCameraEffects()
    {
        Camera.Shake(strength: 0.15f);
        spikeHitObstacleSoundEffect.Play(randomPitch: 0.1f, volume: 0.7f);
    }

    /// <summary>Somebody is pricked. Whoever is, too, in this frame has lost, as well.</summary>
    public void Prick(Side side)
    {
        if (LoseLife(side)) EndMatchAfterFrame(LastMoment());
    }

    public void UpdateCrownsAndSweats()
    {
        var top = playerList.Max(static player => player.Lives);
        foreach (var player in playerList)
        {
            player.Look.Crown.Active = player.Lives == top;
            if (player.Lives == 1) player.Look.Sweat.Play();
        }
    }

    /// <summary>Brings one layout to the table.</summary>
    public void Lay(SceneObject layout)
    {
        foreach (var other in obstaclesAndPlayersParents) other.Active = other == layout;
        var radius = playerList[Side.Red].Radius;
        nodeList = [.. FindNodes(radius)];
        foreach (var spike in spikes) spike.Measure(Presents, nodeList, radius + Caution);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Lay(TarselFramework.RandomElemento(obstaclesAndPlayersParents)!);
        Times = difficultySetting.Pick(TimesEasy, TimesMedium, TimesHard);
    }

    protected override void OnFrame()
    {
        if (!inited || gameWon) return;
        timeTillNextAttack -= Clock.Delta;
        if (timeTillNextAttack > 0) return;
        ChooseSpike();
        timeTillNextAttack = Times.delayBetweenEachAttack + Times.spikeMoveDuration + Times.spikeStayDuration + Times.spikeRetreatDuration;
    }

    /// <summary>Places to go to, which lie in rows, one of them through the middle of the table.</summary>
    private IEnumerable<Vector2> FindNodes(float radius)
    {
        var (columns, rows) = ((int)(Table.Right / NodeDistance), (int)(Table.Top / NodeDistance));
        return from row in Enumerable.Range(-rows, 2 * rows + 1)
               from column in Enumerable.Range(-columns, 2 * columns + 1)
               let place = NodeDistance * new Vector2(column, row)
               where Physics2D.OverlapCircle(place, radius, Presents, triggers: false) is null
               select place;
    }

    private void ChooseSpike()
    {
        var target = TarselFramework.RandomElemento(spikes)!;
        var untilStrike = Times.delayBetweenWarningAndAttack;
        After(0, () =>
        {
            target.StartWarning(FlashTime, stayOn: false);
            foreach (var player in playerList) player.Look.Figure.Eyes.Target = target.Hedgehog.Eyes.Transform;
        });
        After(KnownAfter, () => attackingSpike = target);
        After(SteadyAfter, () => target.StartWarning(untilStrike - SteadyAfter, stayOn: true));
        After(untilStrike, () => target.Attack(Times.spikeMoveDuration, Times.spikeStayDuration, Times.spikeRetreatDuration, () =>
        {
            attackingSpike = null;
            Times = Times.AfterAttack();
        }));

        void After(float seconds, Action step) => TarselTween.DelayedCall(Owner, () =>
        {
            if (!gameWon) step();
        }, LeadTime + seconds);
    }

    private IEnumerator LastMoment()
    {
        foreach (var spike in spikes) spike.Hedgehog.Stare(playerList.First(static player => player.Lives == 0).Look.Limp.Transform);
        yield return Wait.Seconds(BeforeCheers);
        Celebrate(Leader);
        if (Leader is { } winner) Effects.Confetti(playerList[winner].Transform.Position, size: 5);
        yield return Wait.Seconds(delayBeforeGameEndsLumira - BeforeCheers);
    }
}
