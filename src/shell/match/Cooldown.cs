using Corvane.Shared.NPlayers;

/// <summary>Plays 3-2-1-GO over a starting match, for one reader or for two.</summary>
public sealed class Cooldown : Component
{
    private CooldownBase? actualCooldown;

    public CooldownBase cooldownBot { get; set; } = null!;

    public CooldownBase cooldown2P { get; set; } = null!;

    public bool isPlaying => actualCooldown is { isPlaying: true };

    /// <summary>Seconds until GO.</summary>
    public float TimeLeft => actualCooldown?.TimeLeft ?? 0;

    /// <summary>Calls back at GO. While one plays, another is ignored.</summary>
    public void Play(bool isSinglePlayerLandscape = false, bool isMultiPlayerLandscape = false, Action? callback = null)
    {
        if (isPlaying) return;
        var forOne = GameView.instance.playingAgainstBot || GameView.instance.playingSoloMode;
        actualCooldown = forOne ? cooldownBot : cooldown2P;
        actualCooldown.Owner.Active = true;
        Run(actualCooldown.PlayAnimation(forOne ? isSinglePlayerLandscape : isMultiPlayerLandscape, callback));
    }

    /// <summary>Ends it without its callback, and clears away what GO leaves for a moment.</summary>
    public void StopCooldown() => actualCooldown?.StopAnimation();

    /// <summary>Lets the game have the fingers already: whoever holds something holds it when play begins.</summary>
    public void MakeCountdownClickThrough() => actualCooldown?.MakeCountdownClickThrough();

    public float GetDurataComplessiva() => actualCooldown?.GetDurataComplessiva() ?? 0;
}
