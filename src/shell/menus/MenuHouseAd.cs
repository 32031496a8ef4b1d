using System.Collections;

/// <summary>Shows one of our own games where there is no ad. It can be closed when its countdown is over.</summary>
public sealed class MenuHouseAd : MenuInterfaccia
{
    private int counter;
    private Action? callback;
    private int currentIndex;
    private float positionOnClose;
    private Promotion? shown;

    public SceneObject secondsTextWrapper { get; set; } = null!;

    public Label secondsText { get; set; } = null!;

    public SceneObject closeButton { get; set; } = null!;

    /// <summary>They take turns; the third one only when the remote configuration wants it.</summary>
    public IReadOnlyList<Promotion> promotions { get; set; } = [];

    /// <param name="countdown">Seconds until it can be closed.</param>
    public void Open(int countdown, Action callback)
    {
        (counter, this.callback) = (countdown, callback);
        Entra();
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
        closed?.Invoke();
        Esci();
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

    /// <param name="Film">Moves over the game's picture.</param>
    public sealed record Promotion(GiocoMoreGames Game, SceneObject Container, ClipPlayer Film);
}
