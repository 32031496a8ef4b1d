namespace Corvane.NPlayers.AnimalTower;

/// <summary>Tells everybody that the animal is let go.</summary>
public sealed class AnimalTowerDropHandler : Component
{
    public static event Action? onDropClicked;

    /// <summary>For the computer player.</summary>
    public static void Drop() => onDropClicked?.Invoke();

    /// <summary>For the button.</summary>
    public void OnClick_Drop() => Drop();

    protected override void OnDestroyed() => onDropClicked = null;
}
