using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wrestle;

/// <summary>A stream of air, upwards from its object. It takes a wrestler along, however many limbs are in it.</summary>
public sealed class WrestlePipe : Component
{
    private readonly Dictionary<Player, int> playersOnTrigger = [];

    public float pipeAirForce { get; set; }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.GetInParents<WrestlerEntity>() is not { } wrestler) return;
        var limbs = playersOnTrigger[wrestler.myPlayer] = playersOnTrigger.GetValueOrDefault(wrestler.myPlayer) + 1;
        if (limbs > 1) return;
        wrestler.lastPipeAirForce = pipeAirForce;
        wrestler.lastPipeAirDirection = Transform.Up.ToVector2();
        wrestler.pipesCollidingCount++;
    }

    protected override void OnTriggerLeft(Collider2D other)
    {
        if (other.Owner.GetInParents<WrestlerEntity>() is not { } wrestler) return;
        if (--playersOnTrigger[wrestler.myPlayer] == 0) wrestler.pipesCollidingCount--;
    }
}
