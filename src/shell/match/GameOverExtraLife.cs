namespace Corvane.Lumira.Screens;

/// <summary>Offers an extra life for a watched ad.</summary>
public sealed class GameOverExtraLife : Component
{
    public void Show(Action<bool> completionCallback) => throw new NotImplementedException();

    public void Hide() => throw new NotImplementedException();
}
