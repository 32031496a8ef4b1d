namespace Corvane.NPlayers.AnimalTower;

/// <summary>Tells everybody that the animal is let go.</summary>
public sealed class AnimalTowerDropHandler : Component
{
    public static event Action? onDropClicked;

    /// <summary>Lets the animal fall, for the computer player.</summary>
    public static void Drop() => onDropClicked?.Invoke();

    /// <summary>Lets the animal fall when the button is pressed.</summary>
    public void OnClick_Drop() => Drop();

    protected override void OnDestroyed() => onDropClicked = null;
}
