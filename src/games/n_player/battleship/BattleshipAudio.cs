/*
 * Holds the sounds of the battleship game; each is required, so an initializer that leaves one out
 * doesn't compile.
 */
namespace Corvane.NPlayers.Battleship;

public sealed record BattleshipAudio
{
    public required AudioClip Hit { get; init; }

    public required AudioClip Miss { get; init; }

    public required AudioClip ShipDestroyed { get; init; }

    public required AudioClip DragShip { get; init; }

    public required AudioClip PlaceShip { get; init; }

    public required AudioClip RotateShip { get; init; }
}
