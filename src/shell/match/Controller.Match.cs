using Corvane.Lumira.Ads;
using Corvane.Shared.NPlayers;

/// <content>What a running game asks for.</content>
public sealed partial class Controller
{
    private const float ScoreScale = 0.5f;
    private const float ScorePeakScale = 0.8f;

    public void Punto(Giocatore giocatore, long punteggio, bool lampeggia = true) =>
        UpdatePunto(giocatore.IsBlu() ? scrittaPuntiBLU : scrittaPuntiROSSO, punteggio, lampeggia);

    public void PuntoSingle(long punteggio, bool lampeggia = true) => UpdatePunto(scrittaPuntiSingle, punteggio, lampeggia);

    /// <summary>Shows whose turn it is. The other side's keys rest until theirs comes.</summary>
    public void Turno(Giocatore giocatore)
    {
        Hands.InTurn = PlayerMethods.GetSide(giocatore.ToPlayer());
        var gioco = giocoSelezionato;
        if (giocatore.IsBlu())
        {
            turnAnimations.ShowTurnBlue(playingOnlineMode, gioco.useCompactTurnAnimation, gioco.useSameSideTurnAnimation);
        }
        else
        {
            turnAnimations.ShowTurnRed(gioco.useCompactTurnAnimation);
        }
    }

    /// <summary>
    /// Plays 3-2-1-GO, or GO alone before the later rounds of a match, then calls back. During a close nothing happens, and
    /// nothing is called.
    /// </summary>
    public void AttivaCoolDown(
        bool isSinglePlayerLandscape = false,
        bool isMultiPlayerLandscape = false,
        Action? metodoDaChiamareDopoCooldown = null)
    {
        if (closingGameScene) return;
        cooldown.Play(isSinglePlayerLandscape, isMultiPlayerLandscape, metodoDaChiamareDopoCooldown, onlyGo: roundsBegun > 0);
        roundsBegun++;
    }

    public void StopCooldown() => cooldown.StopCooldown();

    public void MakeCountdownClickThrough() => cooldown.MakeCountdownClickThrough();

    public void StartTurnTimer(Player player, float turnDuration, Action onCompleted)
    {
        turnTimer.Owner.Active = true;
        turnTimer.StartTurnTimer(player, turnDuration, onCompleted, () => timerWarning.Active = true);
    }

    public void StopTurnTimer()
    {
        turnTimer.StopTurnTimer();
        timerWarning.Active = false;
    }

    public void PrepareTurnTimer()
    {
        turnTimer.Owner.Active = true;
        turnTimer.PrepareTurnTimer();
    }

    public void MettiUIPunteggioInAlto() => PlaceScore(posizionePunteggioInAlto);

    public void MettiUIPunteggioInBasso() => PlaceScore(posizionePunteggioInBasso);

    public void MettiUIPunteggioInCentro() => PlaceScore(posizionePunteggioInCentro);

    public void PlaceScoreAtTopCenter() => PlaceScore(positionScoreTopCenter);

    public void MettiUIEsciInAlto() => Place(UI_gruppoUscita, posizioneEsciInAlto);

    public void MettiUIEsciInBasso() => Place(UI_gruppoUscita, posizioneEsciInBasso);

    public void MettiUIEsciInCentro() => Place(UI_gruppoUscita, posizioneEsciInCentro);

    public void PlaceExitInBottomCenter() => Place(UI_gruppoUscita, positionExitBottomCenter);

    public void MostraUIPunteggio() => ShowUIPunteggio(true);

    public void NascondiUIPunteggio() => ShowUIPunteggio(false);

    public void ShowUIPunteggio(bool show)
    {
        var gioco = giocoSelezionato;
        var oneScore = (gioco.isSingle && !gioco.singleGameWithTwoScores) || (gioco.hasSoloMode && isSoloMode);
        UI_gruppoPunteggio.Active = show;
        UI_gruppoPunteggioSingle.Active = oneScore;
        UI_gruppoPunteggioTwo.Active = !oneScore;
    }

    public void AttivaMenu(TipoMenuUI tipoMenu = TipoMenuUI.Completo)
    {
        UI.Active = true;
        UI_gruppoPunteggio.Active = tipoMenu == TipoMenuUI.Completo;
        UI_gruppoUscita.Active = true;
    }

    public void DisattivaMenu() => UI.Active = false;

    public Color PrendiColoreGiocatore(Giocatore giocatore) => giocatore.IsRosso() ? coloreRosso : coloreBlu;

    /// <summary>The side that begins; it changes at every call.</summary>
    public Giocatore GetNextStartingPlayer() => nextStartingPlayer = nextStartingPlayer.Inverso();

    /// <summary>No banner is shown during games.</summary>
    public void ShowBannerAd()
    {
    }

    public void HideBannerAd() => AdsManager.instance.HideBanner(nameof(BannerPlacement.InGame));

    /// <summary>The wins band shows how often the side has beaten a friend.</summary>
    public void AssegnaPuntoVittoria(Giocatore giocatore) => fasciaPunteggi.Punto(giocatore, wins.Of(giocatore, againstComputer: false));

    private static void UpdatePunto(Label text, long value, bool animate = true)
    {
        text.Text = value.ToString(System.Globalization.CultureInfo.InvariantCulture);
        if (!animate) return;
        TarselTween.Cancella(text.Owner);
        TarselTween.Scala(text.Owner, ScorePeakScale, 0.25f).SetFrom(ScoreScale).SetCurvaAnimazione(TipoCurvaAnimazione.Pulse);
    }

    private void PlaceScore(RectTransform anchor)
    {
        Place(UI_gruppoPunteggio, anchor);
        var chips = UI_gruppoPunteggioTwo.Transform.Children;
        var sideBySide = anchor == positionScoreTopCenter && !Screen.Turned;
        chips[0].LocalPosition = sideBySide ? new Vector3(50, 0, 0) : new Vector3(0, 50, 0);
        chips[1].LocalPosition = sideBySide ? new Vector3(-50, 0, 0) : new Vector3(0, -58, 0);
        turnAnimations.MakeRoom(
            besideRed: anchor == posizionePunteggioInBasso, besideBlue: anchor == posizionePunteggioInAlto, aboveBlue: sideBySide);
    }

    private static void Place(SceneObject group, RectTransform anchor)
    {
        group.Transform.LocalPosition = Vector3.Zero;
        group.Transform.SetParent(anchor, keepWorldPose: false);
    }
}
