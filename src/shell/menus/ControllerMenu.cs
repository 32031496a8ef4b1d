/// <summary>Knows the open screen, switches the menu's input, and answers the back key.</summary>
public sealed class ControllerMenu : Singleton<ControllerMenu>
{
    /// <summary>A match is open.</summary>
    public bool isInGioco { get; set; }

    public MenuGiocoSelezionato menuGiocoSelezionato { get; set; } = null!;
    public MenuGiocoSelezionato menuGiocoSingle { get; set; } = null!;
    public MenuSelettoreDifficolta menuSelettoreDifficolta { get; set; } = null!;
    public MenuSingleGameNextLevel menuSingleGameNextLevel { get; set; } = null!;
    public MenuHouseAd menuHouseAd { get; set; } = null!;
    public MenuUpdateRequired menuUpdateRequired { get; set; } = null!;
    public MenuPremiumGame menuPremiumGame { get; set; } = null!;
    public MenuRateAppV5 menuRateAppV5 { get; set; } = null!;

    public void ImpostaMenuAperto(MenuInterfaccia? menu) => throw new NotImplementedException();

    public void SetInterazioneAttiva(bool valore) => throw new NotImplementedException();

    public void SetSfondoAttivo(bool valore) => throw new NotImplementedException();
}
