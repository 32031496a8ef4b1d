namespace Corvane.NPlayers.AnimalTower;

/// <summary>Where a turn stands. Whoever finishes a state moves the game on to the next one in this order.</summary>
public enum AnimalTowerGameState : byte
{
    None,
    PreparingCamera = 2,
    AfterCameraPrepared,
    SpawningAnimal,
    ControllingAnimal,
    WaitingForStabilization,
    AfterSuccessfulMove,
    ChangingTurn,

    /// <summary>Alone only: an animal has fallen.</summary>
    UpdatingHighScore,

    WaitingForExtraLife,
    GameOver,
    Restart,
}
