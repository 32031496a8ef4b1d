namespace Corvane.Shared.NPlayers;

/// <summary>Switches the turn banners of all players of a game.</summary>
public sealed class GameTurnManager : Component
{
    private GameTurnView? _currentPlayerTurn;

    public static GameTurnManager? Instance { get; private set; }

    public Dictionary<Player, GameTurnView> _playerTurnObjects { get; set; } = [];

    protected override void OnCreated() => Instance = this;

    protected override void OnDestroyed()
    {
        if (Instance == this) Instance = null;
    }

    public void ChangeTurn(Player playerTurn)
    {
        _currentPlayerTurn?.Hide();
        _currentPlayerTurn = _playerTurnObjects.GetValueOrDefault(playerTurn);
        _currentPlayerTurn?.Show();
    }

    public void ChangeTeamTurn(Player teamTurn)
    {
        var side = PlayerMethods.Normalize(teamTurn);
        if (side is not (Player.RED or Player.BLUE)) return;
        foreach (var (player, view) in _playerTurnObjects)
        {
            if (PlayerMethods.Normalize(player) == side) view.Show();
            else view.Hide();
        }
    }

    /// <summary>Left-handed players get their team mate's banner place.</summary>
    public void SetLeftHanded(bool redLeftHanded, bool blueLeftHanded)
    {
        if (redLeftHanded) _playerTurnObjects[Player.RED] = _playerTurnObjects[Player.RED2];
        if (blueLeftHanded) _playerTurnObjects[Player.BLUE] = _playerTurnObjects[Player.BLUE2];
    }
}
