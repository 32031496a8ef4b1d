using System.Collections;
using System.Globalization;

/// <summary>Shows one of our own games where there is no ad. Only its button closes it, and that comes after a countdown.</summary>
public sealed class MenuHouseAd : MenuInterfaccia
{
    private const int UsualPromotions = 2;

    private int counter;
    private Action? callback;
    private int currentIndex;
    private float positionOnClose;
    private HousePromotion shown = null!;

    /// <summary>They take turns. The third one takes part only when the remote configuration wants it.</summary>
    public IReadOnlyList<HousePromotion> promotions { get; set; } = [];

    /// <summary>The large tile.</summary>
    public Image card { get; set; } = null!;

    public Image picture { get; set; } = null!;

    /// <summary>Moves the picture.</summary>
    public ClipPlayer film { get; set; } = null!;

    public Label gameName { get; set; } = null!;

    public SceneObject secondsTextWrapper { get; set; } = null!;

    public Label secondsText { get; set; } = null!;

    public SceneObject closeButton { get; set; } = null!;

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
        positionOnClose = film.NormalizedTime;
        var closed = callback;
        callback = null;
        closed?.Invoke();
        Esci();
    }

    public void OpenStorePage() => ApplicationUtil.OpenURL(shown.Address);

    private void ShowNextPromotion()
    {
        var withThird = RemoteConfigModel.instance.crossPromoStillmark;
        currentIndex += currentIndex == 0 && withThird ? 2 : 1;
        shown = promotions[currentIndex % Math.Min(withThird ? UsualPromotions + 1 : UsualPromotions, promotions.Count)];
        card.Color = shown.Floor;
        card.LipColor = Palette.Floors.Of(shown.Floor).Lip;
        picture.Sprite = shown.Picture;
        gameName.Text = shown.Title;
        storeButton.Active = shown.Address.Length > 0;
        film.Play();
        film.NormalizedTime = positionOnClose;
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
