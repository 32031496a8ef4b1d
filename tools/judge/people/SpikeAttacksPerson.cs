using Corvane.NPlayers.SpikeAttacks;

/// <summary>Runs behind a present as soon as they know which hedgehog woke up. Now and then they take it for another one.</summary>
[Plays("97_SPIKEATTACKS")]
internal sealed class SpikeAttacksPerson(Seat seat) : Person(seat)
{
    private const float StickReach = 100;

    /// <summary>As near to a place as makes no difference.</summary>
    private const float Near = 0.25f;

    private SpikesController? awake;
    private float knowsAt;
    private Vector2? refuge;

    public override bool CanAct => base.CanAct && !Me.isKnockedOut;

    private static ControllerSpikeAttacks Match => Game.Get<ControllerSpikeAttacks>()!;

    private PlayerSpikeAttacks Me => Match.playerList[Side];

    protected override void Look()
    {
        var now = Match.spikes.FirstOrDefault(static spikes => spikes.Hedgehog.WantsHug);
        if (now == awake) return;
        awake = now;
        refuge = null;
        knowsAt = Clock.RealNow + Random.Time(Skill.Choice);
    }

    protected override void Choose()
    {
        if (awake is null || Clock.RealNow < knowsAt || (refuge is { } place && awake.safeNodes.Contains(place))) return;
        var feared = Notices() ? awake : Random.Pick(Match.spikes);
        refuge = Best(feared.safeNodes, node => -Vector2.Distance(node, Me.Place));
    }

    protected override void Watch()
    {
        var stick = Me.Stick.Owner;
        if (refuge is not { } place || Vector2.Distance(place, Me.Place) < Near) Hand.LetGo();
        else Hand.Steer(stick, Pixel(stick) + StickReach * Me.Ground.Towards(Me.Place, place));
    }
}
