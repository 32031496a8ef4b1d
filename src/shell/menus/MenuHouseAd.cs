using System.Collections;

/// <summary>Shows one of our own games where there is no ad. It can be closed when its countdown is over.</summary>
public sealed class MenuHouseAd : MenuInterfaccia
{
    private int counter;
    private Action? callback;
    private Action<Gioco>? chosen;
    private int currentIndex;
    private float positionOnClose;
    private Promotion? shown;

    public SceneObject secondsTextWrapper { get; set; } = null!;

    public Label secondsText { get; set; } = null!;

    public SceneObject closeButton { get; set; } = null!;

    public SceneObject playButton { get; set; } = null!;

    /// <summary>They take turns; the third one only when the remote configuration wants it.</summary>
    public IReadOnlyList<Promotion> promotions { get; set; } = [];

    /// <param name="countdown">Seconds until it can be closed.</param>
    /// <param name="chosen">Gets the game shown when the person wants to play it; without it, nobody can choose.</param>
    public void Open(int countdown, Action callback, Action<Gioco>? chosen = null)
    {
        counter = countdown;
        this.callback = callback;
        this.chosen = chosen;
        Entra();
        playButton.Active = chosen is not null;
        closeButton.Get<Button>()!.IsMain = chosen is null;
        secondsTextWrapper.Active = true;
        closeButton.Active = false;
        ShowNextPromotion();
        UpdateCounter();
        Run(CountDownCo());
    }

    public void ClosePressed()
    {
        if (shown is not null) positionOnClose = shown.Film.NormalizedTime;
        var closed = callback;
        callback = null;
        chosen = null;
        closed?.Invoke();
        Esci();
    }

    /// <summary>The back key, too, has to wait for the countdown.</summary>
    public override void Chiudi()
    {
        if (closeButton.Active) ClosePressed();
    }

    public void GamePressed()
    {
        if (chosen is null) return;
        chosen(shown!.Gioco);
        ClosePressed();
    }

    public void OpenStorePage() => ApplicationUtil.OpenURL(shown!.Game.linkAndroid);

    private void ShowNextPromotion()
    {
        var withThird = RemoteConfigModel.instance.crossPromoStillmark;
        currentIndex += currentIndex == 0 && withThird ? 2 : 1;
        var slots = Math.Min(withThird ? 3 : 2, promotions.Count);
        shown = slots == 0 ? null : promotions[currentIndex % slots];
        foreach (var promotion in promotions) promotion.Container.Active = promotion == shown;
        if (shown is null) return;
        shown.Film.Play();
        shown.Film.NormalizedTime = positionOnClose;
    }

    private void UpdateCounter() => secondsText.Text = counter.ToString(System.Globalization.CultureInfo.InvariantCulture);

    private IEnumerator CountDownCo()
    {
        while (counter >= 1)
        {
            yield return Wait.RealSeconds(1);
            counter--;
            UpdateCounter();
        }

        closeButton.Active = true;
        yield return Wait.RealSeconds(1);
        secondsTextWrapper.Active = false;
    }

    /// <param name="Game">Where others get it.</param>
    /// <param name="Film">Moves over the game's picture.</param>
    public sealed record Promotion(Gioco Gioco, GiocoMoreGames Game, SceneObject Container, ClipPlayer Film);
}
