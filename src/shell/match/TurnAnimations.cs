using Corvane.Shared.NPlayers;

namespace Corvane.Lumira;

/// <summary>Shows whose turn it is: that side's lamps shine, and the other side naps.</summary>
public sealed class TurnAnimations : Component
{
    public MatchHud hud { get; set; } = null!;

    /// <summary>Lies on blue's figure while the computer has the turn, and answers taps.</summary>
    public SceneObject _turnBlueBotMode { get; set; } = null!;

    /// <summary>Lies over the game while a rival from afar has the turn.</summary>
    public SceneObject _turnBlueOnlineMode { get; set; } = null!;

    public void ShowTurnRed()
    {
        DisableTurnBlue();
        hud.ShowTurn(Side.Red);
    }

    public void ShowTurnBlue(bool isOnline)
    {
        hud.Blue.Lamps.Thinks = !isOnline && GameView.instance.playingAgainstBot;
        _turnBlueOnlineMode.Active = isOnline;
        _turnBlueBotMode.Active = hud.Blue.Lamps.Thinks;
        hud.ShowTurn(Side.Blue);
    }

    public void DisableTurnRed()
    {
        if (hud.Red.IsInTurn) hud.ShowTurn(null);
    }

    public void DisableTurnBlue()
    {
        _turnBlueOnlineMode.Active = false;
        DisableTurnBotInfo();
        if (hud.Blue.IsInTurn) hud.ShowTurn(null);
    }

    public void DisableTurnBotInfo() => _turnBlueBotMode.Active = false;
}
