namespace Corvane.NPlayers.AnimalTower;

/// <summary>Who moves an animal.</summary>
public enum ControlState
{
    ControlledByPlayer,
    ControlledByBot,

    /// <summary>It was dropped.</summary>
    NotControlled,
}
