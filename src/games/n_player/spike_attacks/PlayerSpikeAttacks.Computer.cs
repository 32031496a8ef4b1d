namespace Corvane.NPlayers.SpikeAttacks;

/// <content>The computer strolls about until it knows which hedgehog will strike. Then it runs behind a present, or just away.</content>
public sealed partial class PlayerSpikeAttacks
{
    /// <summary>How fast the computer strolls, as a share of a person's speed.</summary>
    private const float Pace = 0.8f;

    /// <summary>Nearer than that to its goal, it has arrived.</summary>
    private const float Arrived = 0.15f;

    /// <summary>From here on it slows down, and looks where it runs no more.</summary>
    private const float Near = 0.8f;

    /// <summary>Seconds from one look at its way to the next.</summary>
    private const float LookPause = 0.1f;

    private Vector2? targetNode;
    private SpikesController? feared;
    private Vector2 way;
    private float looksUpAt;

    /// <summary>Leads it around presents.</summary>
    public WalkableGround Ground { get; set; } = null!;

    /// <summary>To be called once a physics step. Gives the direction in which it runs.</summary>
    private Vector2 PlayCpu()
    {
        var spike = gameController.attackingSpike;
        if (spike != feared) targetNode = spike is null ? null : Escape(spike);
        feared = spike;
        var goal = targetNode ??= TarselFramework.RandomElemento(gameController.nodeList);
        var rest = goal - Place;
        if (rest.Length() < Arrived && spike is null) targetNode = null;
        return rest.Length() < Near ? rest / Near : Follow(goal);
    }

    private Vector2 Follow(Vector2 goal)
    {
        if (Clock.Now < looksUpAt) return way;
        looksUpAt = Clock.Now + LookPause;
        return way = Ground.Towards(Place, goal);
    }

    /// <summary>The more lives it has left than its rival, the more rarely it panics.</summary>
    private Vector2 Escape(SpikesController spike)
    {
        var interval = gameController.GetDifficultyInterval();
        var calm = float.Lerp(interval.X, interval.Y, gameController.difficultyCalculatedInverse);
        return Randomness.Value <= calm
            ? spike.safeNodes.MinBy(node => Vector2.Distance(node, Place))
            : gameController.nodeList.MaxBy(node => Vector2.Distance(node, Place));
    }
}
