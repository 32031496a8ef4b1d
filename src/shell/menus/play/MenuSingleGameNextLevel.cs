/// <summary>Offers the next level after a won one.</summary>
public sealed class MenuSingleGameNextLevel : MenuInterfaccia
{
    private Gioco gioco = null!;

    public Image immagineBanner { get; set; } = null!;

    public Label scrittaTitolo { get; set; } = null!;

    public SceneObject levelNumber { get; set; } = null!;

    public Label levelNumberText { get; set; } = null!;

    /// <summary>
    /// Has to run before PlayPressed, which relies on the game kept here. The level badge stays
    /// hidden while the player's level is 0.
    /// </summary>
    public void Initialize(Gioco gioco)
    {
        this.gioco = gioco;
        immagineBanner.Sprite = gioco.immagineHeader;
        scrittaTitolo.Text = gioco.nome.GetStringaTradotta();
        levelNumber.ShowLevel(levelNumberText, gioco);
    }

    public void PlayPressed()
    {
        // The check comes before closing, so for a game that isn't single the popup stays open
        // when this throws.
        if (!gioco.isSingle) throw new InvalidOperationException("Unsupported game mode!");
        Chiudi();
        // The next level keeps the difficulty already set in the controller; the player isn't
        // asked again.
        Controller.Instance.GiocoPlayerVSCPU(Controller.Instance.impostazioneDifficolta);
    }

    public void ClosePressed() => Chiudi();

    public override void Chiudi() => Esci();
}
