namespace Corvane.Lumira.Bowling;

/// <summary>A bird in a side's scarf, which watches from beside the lane and jumps for joy.</summary>
public sealed class Fan : Component
{
    private const float JumpHeight = 0.7f;
    private const float JumpTime = 0.35f;

    public Side Side { get; set; }

    public void Jump(float delay = 0) =>
        TarselTween.MuoviY(Owner, Lane.FloorHeight + JumpHeight, JumpTime)
            .SetFrom(Lane.FloorHeight).SetCurvaAnimazione(TipoCurvaAnimazione.Pulse).SetDelay(delay);
}
