/// <summary>Proposes one of our own games where there is no ad. It can be left at once.</summary>
public sealed class MenuHouseAd : MenuInterfaccia
{
    private Action? callback;
    private Action<Gioco>? chosen;

    public Label title { get; set; } = null!;

    /// <summary>The large tile.</summary>
    public Image card { get; set; } = null!;

    public Image picture { get; set; } = null!;

    public Label gameName { get; set; } = null!;

    public Button closeButton { get; set; } = null!;

    public Label closeText { get; set; } = null!;

    public SceneObject playButton { get; set; } = null!;

    public Gioco? shown { get; private set; }

    /// <param name="chosen">
    /// Gets the game shown when the person wants to play it. Without it nobody can choose: the picture stands in for an ad that
    /// somebody wanted to watch.
    /// </param>
    public void Open(Action callback, Action<Gioco>? chosen = null)
    {
        this.callback = callback;
        this.chosen = chosen;
        playButton.Active = chosen is not null;
        title.Text = chosen is null ? Texts.NoAdToday : Texts.PlayedThisOne;
        closeText.Text = chosen is null ? Texts.PlayOn : Texts.Back;
        Show(LeastRecentlyNoticed());
        Entra();
    }

    public void ClosePressed()
    {
        var closed = callback;
        callback = null;
        chosen = null;
        closed?.Invoke();
        Esci();
    }

    public override void Chiudi() => ClosePressed();

    public void GamePressed()
    {
        if (chosen is null) return;
        chosen(shown!);
        ClosePressed();
    }

    private static Gioco LeastRecentlyNoticed() => Catalogue.ForTwo
        .OrderBy(gioco => GameUser.FindOrInitialize(gioco.id).noticedAt)
        .ThenBy(_ => Randomness.Value)
        .First();

    private void Show(Gioco gioco)
    {
        shown = gioco;
        GameUser.FindOrInitialize(gioco.id).Notice();
        var floor = Palette.Floors.Of(gioco.coloreSfondoGioco);
        card.Color = floor.Base;
        card.LipColor = floor.Lip;
        picture.Sprite = gioco.immagineHeader;
        gameName.Text = gioco.nome.GetStringaTradotta();
    }
}
