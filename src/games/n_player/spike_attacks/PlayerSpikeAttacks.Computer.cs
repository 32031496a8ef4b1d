namespace Corvane.NPlayers.SpikeAttacks;

/// <content>The computer strolls about until it knows which hedgehog will strike. Then it runs behind a present, or just away.</content>
public sealed partial class PlayerSpikeAttacks
{
    /// <summary>Nearer than that to its goal, it has arrived.</summary>
    private const float Arrived = 0.15f;

    /// <summary>From here on it slows down.</summary>
    private const float Near = 0.8f;

    private Vector2? targetNode;
    private bool isLookingForSafeNode;

    /// <summary>Leads it around presents.</summary>
    public WalkableGround Ground { get; set; } = null!;

    /// <summary>To be called once a physics step. Gives the direction in which it runs.</summary>
    private Vector2 PlayCpu()
    {
        var spike = gameController.attackingSpike;
        if (spike is not null && !isLookingForSafeNode) targetNode = Escape(spike);
        else if (spike is null && (isLookingForSafeNode || targetNode is null)) targetNode = TarselFramework.RandomElemento(gameController.nodeList);
        isLookingForSafeNode = spike is not null;

        var distance = Vector2.Distance(Place, targetNode!.Value);
        if (distance > Arrived) return MathF.Min(1, distance / Near) * Ground.Towards(Place, targetNode.Value);
        if (spike is null) targetNode = null;
        return Vector2.Zero;
    }

    /// <summary>The stronger it is, the more rarely it panics.</summary>
    private Vector2 Escape(SpikesController spike) => Randomness.Value <= gameController.difficultyCalculated
        ? spike.safeNodes.MinBy(node => Vector2.Distance(node, Place))
        : gameController.nodeList.MaxBy(node => Vector2.Distance(node, Place));
}
