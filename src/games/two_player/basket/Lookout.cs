using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Basket;

/// <summary>Startles the computer's moose when a ball comes over the middle, the more often the stronger the computer is.</summary>
public sealed class Lookout : Component
{
    /// <summary>The share of throws that the strongest one sees in time.</summary>
    private const float Attention = 0.65f;

    private bool wasThreatened;

    public ControllerBasket Game { get; set; } = null!;

    protected override void OnFrame()
    {
        var isThreatened = Game.lancioPalla == ControllerBasket.LancioPalla.PallaLanciataDalRosso;
        if (isThreatened && !wasThreatened && Randomness.Value < Attention * Game.difficultyCalculated) Game.Dodge(Player.BLUE);
        wasThreatened = isThreatened;
    }
}
