using Corvane.Shared.NPlayers;

/// <summary>Stands for the program around a match. There is no countdown, and red begins.</summary>
internal sealed class OpenView : GameView
{
    /// <summary>Play begins with the next frame, not within the game's first one.</summary>
    public bool BeginsLater { get; set; }

    /// <summary>None after a tie.</summary>
    public Side? Winner { get; private set; }

    public override void Decide(Side? winner)
    {
        base.Decide(winner);
        Winner = winner;
    }

    public override Player GetNextStartingPlayer() => Player.RED;

    public override bool IsPlayerPlaying(Player player) => player is Player.RED or Player.BLUE;

    public override void ShowCountdown(float gameRotation, Action initialize)
    {
        if (BeginsLater) TarselTween.DelayedCall(Owner, initialize, 0);
        else initialize();
    }

    public override void MakeCountdownClickThrough()
    {
    }

    public override void ChangeTurn(Player player)
    {
    }

    public override void ShowBannerAd()
    {
    }

    public override void ShowCloseButton(bool show)
    {
    }

    public override void ShowVictoryScreen()
    {
    }
}
