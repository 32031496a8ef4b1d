namespace Corvane.Shared.NPlayers;

public static class PlayerMethods
{
    /// <summary>The first player of the side.</summary>
    public static Player Normalize(Player player) => player switch
    {
        Player.RED2 => Player.RED,
        Player.BLUE2 => Player.BLUE,
        _ => player,
    };

    public static Player Invert(Player player) => player switch
    {
        Player.RED => Player.BLUE,
        Player.BLUE => Player.RED,
        _ => throw new ArgumentException($"Cannot invert player {player}"),
    };

    /// <summary>Whose keys the player has.</summary>
    public static Side GetSide(Player player) => Normalize(player) == Player.RED ? Side.Red : Side.Blue;

    public static bool IsSecond(Player player) => player > Player.YELLOW;

    public static Color GetColor(Player player)
    {
        var view = GameView.instance;
        return Normalize(player) switch
        {
            Player.RED => view.redColor,
            Player.BLUE => view.blueColor,
            Player.GREEN => view.greenColor,
            Player.YELLOW => view.yellowColor,
            _ => Color.Black,
        };
    }

    public static Color GetBackgroundColor(Player player)
    {
        var view = GameView.instance;
        return Normalize(player) switch
        {
            Player.RED => view.redBackgroundColor,
            Player.BLUE => view.blueBackgroundColor,
            Player.GREEN => view.greenBackgroundColor,
            Player.YELLOW => view.yellowBackgroundColor,
            _ => Color.Black,
        };
    }
}
