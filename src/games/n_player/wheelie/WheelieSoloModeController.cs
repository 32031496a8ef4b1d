using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wheelie;

/// <summary>The time that somebody has who plays alone.</summary>
public sealed class WheelieSoloModeController : Component
{
    private bool hasInited;
    private bool hasAnimatedTimer;
    private bool isOver;

    public WheelieController game { get; set; } = null!;

    public WheelieEntity bike { get; set; } = null!;

    public TextRenderer countdownText { get; set; } = null!;

    /// <summary>What is of no use any more when the time is up.</summary>
    public SceneObject buttons { get; set; } = null!;

    /// <summary>Seconds left.</summary>
    public float duration { get; private set; }

    protected override void OnCreated()
    {
        duration = game.settings.soloModeSecondsDuration;
        Show();
        countdownText.Color = countdownText.Color.WithAlpha(0);
        game.OnGameInited += FadeIn;
    }

    protected override void OnDestroyed() => game.OnGameInited -= FadeIn;

    protected override void OnFrame()
    {
        if (!hasAnimatedTimer || isOver) return;
        duration = MathF.Max(duration - Clock.Delta, 0);
        Show();
        if (duration == 0) End();
    }

    private void FadeIn()
    {
        if (hasInited) return;
        hasInited = true;
        TarselTween.Alpha(countdownText, 1, game.settings.soloModeFadeInDuration).SetOnComplete(() => hasAnimatedTimer = true);
    }

    private void End()
    {
        isOver = true;
        game.GameFinishedSingle(GameFinishedState.SINGLE_GAME_OVER);
        bike.OnSoloGameEnd();
        buttons.Active = false;
    }

    private void Show() => countdownText.Text = $"{MathF.Ceiling(duration)}";
}
