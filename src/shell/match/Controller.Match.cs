using Corvane.Lumira.Ads;
using Corvane.Shared.Loader;
using Corvane.Shared.NPlayers;

/// <content>What a running game asks for.</content>
public sealed partial class Controller
{
    private const float ScoreScale = 0.5f;
    private const float ScorePeakScale = 0.8f;

    /// <summary>The computer plays blue, and says so; a rival from afar looks like a person.</summary>
    internal bool IsBlueComputer =>
        Tournament.instance.isPlayingTournament ? Tournament.instance.againstCPU : CPU && !playingOnlineMode;

    public void Punto(Giocatore giocatore, long punteggio, bool lampeggia = true)
    {
        sounds.Score(giocatore, punteggio);
        hud.SetScore(giocatore, punteggio, lampeggia);
        if (lampeggia) Pulse(giocatore.IsBlu() ? scrittaPuntiBLU : scrittaPuntiROSSO);
    }

    public void PuntoSingle(long punteggio, bool lampeggia = true)
    {
        scrittaPuntiSingle.Text = punteggio.ToString(System.Globalization.CultureInfo.InvariantCulture);
        if (lampeggia) Pulse(scrittaPuntiSingle);
    }

    /// <summary>Shows whose turn it is. The other side's keys rest until theirs comes.</summary>
    public void Turno(Giocatore giocatore)
    {
        Hands.InTurn = PlayerMethods.GetSide(giocatore.ToPlayer());
        sounds.Turn(giocatore);
        if (giocatore.IsBlu()) turnAnimations.ShowTurnBlue(playingOnlineMode);
        else turnAnimations.ShowTurnRed();
    }

    /// <summary>Plays 3-2-1-GO, then calls back. During a close nothing happens, and nothing is called.</summary>
    public void AttivaCoolDown(
        bool isSinglePlayerLandscape = false,
        bool isMultiPlayerLandscape = false,
        Action? metodoDaChiamareDopoCooldown = null)
    {
        if (!closingGameScene) cooldown.Play(isSinglePlayerLandscape, isMultiPlayerLandscape, metodoDaChiamareDopoCooldown);
    }

    public void StopCooldown() => cooldown.StopCooldown();

    /// <summary>What is touched during the countdown is the game, also while that is still covered.</summary>
    public void MakeCountdownClickThrough()
    {
        cooldown.MakeCountdownClickThrough();
        LoaderView.instance?.loaderCoverCanvasGroup.BlocksTouches = false;
    }

    public void StartTurnTimer(Player player, float turnDuration, Action onCompleted) =>
        turnTimer.StartTurnTimer(player, turnDuration, onCompleted, () => timerWarning.Active = true);

    public void StopTurnTimer()
    {
        turnTimer.StopTurnTimer();
        timerWarning.Active = false;
    }

    public void PrepareTurnTimer() => turnTimer.PrepareTurnTimer();

    public void MostraUIPunteggio() => ShowUIPunteggio(true);

    public void NascondiUIPunteggio() => ShowUIPunteggio(false);

    public void ShowUIPunteggio(bool show)
    {
        var gioco = giocoSelezionato;
        var isForOne = gioco.isSingle && !gioco.singleGameWithTwoScores;
        var oneScore = isForOne || (gioco.hasSoloMode && isSoloMode);
        UI_gruppoPunteggio.Active = show;
        UI_gruppoPunteggioSingle.Active = oneScore;
        UI_gruppoPunteggioTwo.Active = !oneScore;
        hud.Keys.Active = !isForOne;
    }

    public void AttivaMenu(TipoMenuUI tipoMenu = TipoMenuUI.Completo)
    {
        UI.Active = true;
        UI_gruppoPunteggio.Active = tipoMenu == TipoMenuUI.Completo;
        UI_gruppoUscita.Active = true;
    }

    public void DisattivaMenu() => UI.Active = false;

    public Color PrendiColoreGiocatore(Giocatore giocatore) => giocatore.IsRosso() ? coloreRosso : coloreBlu;

    /// <summary>The side that begins. Chance decides it at first; then it changes at every call.</summary>
    public Giocatore GetNextStartingPlayer() =>
        (nextStartingPlayer = nextStartingPlayer?.Inverso() ?? (Giocatore)Randomness.Range(0, 2)).Value;

    /// <summary>The next match is begun by this side.</summary>
    public void LetBegin(Side side) => nextStartingPlayer = side.Other.Giocatore;

    /// <summary>No banner is shown during games.</summary>
    public void ShowBannerAd()
    {
    }

    public void HideBannerAd() => AdsManager.instance.HideBanner(nameof(BannerPlacement.InGame));

    /// <summary>The wins band shows how often a person has won on that side.</summary>
    public void AssegnaPuntoVittoria(Giocatore giocatore) =>
        fasciaPunteggi.Punto(giocatore, giocatore.IsRosso() ? redWinsCount : blueWinsCount - computerWins);

    private static void Pulse(Label text)
    {
        TarselTween.Cancella(text.Owner);
        TarselTween.Scala(text.Owner, ScorePeakScale, 0.25f).SetFrom(ScoreScale).SetCurvaAnimazione(TipoCurvaAnimazione.Pulse);
    }
}
