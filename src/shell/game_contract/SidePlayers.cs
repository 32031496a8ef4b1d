using Corvane.Shared.NPlayers;

/// <summary>Leads from one name of a side to the other, and tells who plays it.</summary>
public static class SidePlayers
{
    extension(Player player)
    {
        public Side Side => PlayerMethods.GetSide(player);
    }

    extension(Giocatore giocatore)
    {
        public Side Side => (Side)giocatore;
    }

    extension(Side side)
    {
        public Player Player => side == Side.Red ? Player.RED : Player.BLUE;

        public Giocatore Giocatore => (Giocatore)side;

        public bool IsComputer => side == Side.Blue && GameView.instance.playingAgainstBot;

        private bool IsPerson => side == Side.Red || GameView.instance is { playingAgainstBot: false, playingSoloMode: false };

        /// <summary>A person plays it and may act now: play is on, and in a game of turns it is theirs.</summary>
        public bool CanAct => side.IsPerson && !GameView.instance.finished && GameBase.Current is { Destroyed: false, canTap: true } game && game.IsInTurn(side);
    }
}
