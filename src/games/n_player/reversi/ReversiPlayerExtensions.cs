namespace Corvane.NPlayers.Reversi;

public static class ReversiPlayerExtensions
{
    public static ReversiPlayer Opponent(this ReversiPlayer player) => player switch
    {
        ReversiPlayer.Black => ReversiPlayer.White,
        ReversiPlayer.White => ReversiPlayer.Black,
        _ => ReversiPlayer.None,
    };
}
