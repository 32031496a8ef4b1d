namespace Corvane.Lumira.Screens;

/// <summary>Says who won.</summary>
public sealed class VictoryScreen : Component
{
    public void Activate(Giocatore? giocatore, bool showButtons = true) => throw new NotImplementedException();

    public void ActivateForOnlineMode(Giocatore? giocatore, bool showButtons = true) => throw new NotImplementedException();

    public void ActivateForSingleMode(bool showPlayNextLevelButton = true) => throw new NotImplementedException();

    public void Deactivate() => throw new NotImplementedException();
}
