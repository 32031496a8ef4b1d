using Corvane.Lumira.Model;
using Corvane.Lumira.Screens;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Views;

/// <summary>Serves the newer games through the match controller, for RED and BLUE.</summary>
public sealed class LumiraGameView : GameView
{
    private Action? onPlayerStartCallback;

    public GameOver gameOverScreen { get; set; } = null!;

    public GameOverExtraLife gameOverExtraLife { get; set; } = null!;

    private static Controller controller => Controller.Instance;

    private TemporalHighscores Records => TemporalHighscores.FindOrInitialize(gameId!, (int)difficulty);

    public override Difficulty difficulty => (Difficulty)controller.impostazioneDifficolta;

    public override Goal goal { get => controller.hud.Goal; set => controller.hud.Goal = value; }

    public override bool playingAgainstBot => controller.CPU;

    public override bool playingSoloMode => controller.isSoloMode;

    /// <summary>Where nobody has said before who has won, the scores do.</summary>
    public override bool finished
    {
        get => controller.vinto;
        set
        {
            var lead = scores.Get(Player.RED).CompareTo(scores.Get(Player.BLUE));
            if (value) controller.Decide(lead == 0 ? null : lead > 0 ? Giocatore.ROSSO : Giocatore.BLU);
            else controller.vinto = false;
        }
    }

    public override int playersCount
    {
        get => controller.CPU ? 1 : 2;
        set => throw new InvalidOperationException("Setting playersCount is not allowed!");
    }

    public override string? gameId => controller.giocoSelezionato?.id;

    public override bool IsPlayerBot(Player player) => controller.CPU && player == Player.BLUE;

    public override bool IsPlayerPlaying(Player player) => player is Player.RED or Player.BLUE;

    public override Player GetNextStartingPlayer() => controller.GetNextStartingPlayer().ToPlayer();

    public override void ShowBannerAd() => controller.ShowBannerAd();

    public override void HideBannerAd() => controller.HideBannerAd();

    public override bool IsRewardedAdReady() => controller.IsRewardedAdReady();

    public override void ShowInterstitialMaybe(Action callback) => controller.ShowInGameInterstitialAd(callback);

    public override void AnnounceBreak(float seconds) => controller.controllerMenu.menuToast.Open(Texts.BreakForLife, seconds);

    /// <summary>It may have been announced just before the match was left. Then nobody waits for it.</summary>
    public override void ShowRewardedAd(Action<bool, string?> callback)
    {
        if (!controller.closingGameScene) controller.ShowRewardedAd(callback);
    }

    public override void ShowHouseAd(int countdownSeconds, Action callback) => controller.OpenHouseAd(countdownSeconds, callback);

    public override void ShowCloseButton(bool show) => controller.UI_gruppoUscita.Active = show;

    public override void ShowCountdown(float gameRotation, Action initialize)
    {
        if (Math.Abs(gameRotation) > float.Epsilon)
        {
            throw new ArgumentException($"Game rotation must be zero. Actual gameRotation: {gameRotation}");
        }

        var gioco = controller.giocoSelezionato;
        controller.AttivaCoolDown(gioco.isSinglePlayerLandscape, gioco.isMultiPlayerLandscape, () =>
        {
            initialize();
            var announceStart = onPlayerStartCallback;
            onPlayerStartCallback = null;
            announceStart?.Invoke();
        });

        // Whoever waits with a stick held moves as soon as play begins.
        if (Scenes.FindAll<HandBinding>().Exists(static hand => hand.Gesture == HandGesture.Steer)) MakeCountdownClickThrough();
    }

    public override void StopCountdown() => controller.StopCooldown();

    public override void MakeCountdownClickThrough() => controller.MakeCountdownClickThrough();

    /// <summary>The starting side is told right after the countdown.</summary>
    public override void ShowPlayerStartSelection(Action<Player> onPlayerSelect)
    {
        if (!controller.closingGameScene) onPlayerStartCallback = () => onPlayerSelect(GetNextStartingPlayer());
    }

    public override void ShowVictoryScreen()
    {
        finished = true;
        controller.Vittoria(controller.Winner);
        controller.turnAnimations.DisableTurnBotInfo();
    }

    public override void ShowVictoryScreenSinglePlayer(GameFinishedState gameFinishedState)
    {
        if (playingSoloMode) ShowGameOverScreen();
        else controller.GameFinishedSingle(gameFinishedState);
    }

    public override void ShowGameOverExtraLifePopup(Action<bool> onExtraLifeGranted)
    {
        if (controller.closingGameScene)
        {
            Log.Info("LumiraGameView.ShowExtraLifeScreen already closingGameScene - not showing");
            return;
        }

        gameOverExtraLife.Show(granted =>
        {
            onExtraLifeGranted(granted);
            if (!granted) ShowGameOverScreen();
        });
    }

    public override void Exit() => controller.ChiudiScena();

    public override void UpdateScore(Player player, double score)
    {
        base.UpdateScore(player, score);
        controller.Punto(player.ToGiocatore(), (long)score);
    }

    /// <summary>A record is kept at once, also for whoever leaves before the end.</summary>
    public override void UpdateScoreSingle(double score)
    {
        base.UpdateScoreSingle(score);
        controller.PuntoSingle((long)score);
        if (playingSoloMode) Records.TrackScore(score);
    }

    public override void ChangeTurn(Player player) => controller.Turno(player.ToGiocatore());

    public override void Decide(Side? winner) => controller.Decide(winner?.Giocatore);

    public override void StartTurnTimer(Player player, float duration, Action onCompleted) =>
        controller.StartTurnTimer(player, duration, onCompleted);

    public override void StopTurnTimer() => controller.StopTurnTimer();

    public override void PrepareTurnTimer() => controller.PrepareTurnTimer();

    public override void ShowUIScore(bool show) => controller.ShowUIPunteggio(show);

    /// <summary>The match closes: what it still waited for never comes.</summary>
    internal void LeaveMatch()
    {
        onPlayerStartCallback = null;
        gameOverExtraLife.Hide();
        gameOverScreen.Hide();
    }

    private void ShowGameOverScreen()
    {
        if (controller.closingGameScene)
        {
            Log.Info("LumiraGameView.ShowGameOverScreen already closingGameScene - not showing");
            return;
        }

        var score = scores.GetAsDouble(Player.RED);
        Records.TrackScore(score);
        Records.Save();
        gameOverScreen.FillScores(score, Records, difficulty);
        controller.controllerMenu.Rest();
        gameOverScreen.Show(AfterGameOver);
    }

    private void AfterGameOver(bool playAgain)
    {
        var game = controller.gameScene?.GetInChildren<LevelController>(includeInactive: true);
        if (game is null)
        {
            Log.Error("LevelController not found");
            Exit();
            return;
        }

        if (playAgain && game.CanRestart()) ShowInterstitialMaybe(game.DoRestart);
        else Exit();
        gameOverScreen.Owner.Active = false;
    }
}
