using System.Collections;
using System.Globalization;

/// <summary>Shows one of our own games where there is no ad. Only its button closes it, and that comes after a countdown.</summary>
public sealed class MenuHouseAd : MenuInterfaccia
{
    private const int UsualPromotions = 2;

    private int counter;
    private Action? callback;
    private int currentIndex;
    private int videoPlayerFrameOnClose;
    private GiocoMoreGames gameToPromote = null!;

    /// <summary>Our other games, which take turns. The third one takes part only when the remote configuration wants it.</summary>
    public IReadOnlyList<GiocoMoreGames> promotions { get; set; } = [];

    public VideoStreaming video { get; set; } = null!;

    public Label gameName { get; set; } = null!;

    public SceneObject secondsTextWrapper { get; set; } = null!;

    public Label secondsText { get; set; } = null!;

    public SceneObject closeButton { get; set; } = null!;

    /// <summary>For games that can be had somewhere else.</summary>
    public SceneObject storeButton { get; set; } = null!;

    /// <param name="countdown">Seconds until it can be closed.</param>
    public void Open(int countdown, Action callback)
    {
        counter = countdown;
        this.callback = callback;
        Entra();
        secondsTextWrapper.Active = true;
        closeButton.Active = false;
        ShowNextPromotion();
        UpdateCounter();
        Run(CountDownCo());
    }

    public void ClosePressed()
    {
        videoPlayerFrameOnClose = video.videoPlayer.Frame;
        var closed = callback;
        callback = null;
        closed?.Invoke();
        Esci();
    }

    public void OpenStorePage() => ApplicationUtil.OpenURL(gameToPromote.linkAndroid);

    private void ShowNextPromotion()
    {
        var withThird = RemoteConfigModel.instance.crossPromoStillmark;
        currentIndex += currentIndex == 0 && withThird ? 2 : 1;
        gameToPromote = promotions[currentIndex % Math.Min(withThird ? UsualPromotions + 1 : UsualPromotions, promotions.Count)];
        if (gameToPromote.bundleId == Controller.Instance.giocoSelezionato?.id) gameToPromote = promotions[^1];
        gameName.Text = gameToPromote.title;
        storeButton.Active = gameToPromote.linkAndroid.Length > 0;
        video.thumbnail = gameToPromote.thumbnail;
        video.ApplicaThumbnail();
        video.videoPlayer.Url = gameToPromote.video;
        if (gameToPromote.video.Length == 0) return;
        video.videoPlayer.Frame = videoPlayerFrameOnClose;
        video.videoPlayer.Prepare();
        video.videoPlayer.Play();
    }

    private void UpdateCounter() => secondsText.Text = counter.ToString(CultureInfo.InvariantCulture);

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
}
