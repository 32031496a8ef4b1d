namespace Corvane.NPlayers.Battleship;

/// <summary>What a bath toy says.</summary>
internal static class BattleshipSounds
{
    /// <summary>It circles the plug hole and is gone.</summary>
    public static Recipe DownThePlugHole() =>
        Things.Squeak().And(Elements.Bubbles(), 0.15f, 0.8f)
            .And(Things.Squeak().Pitched(0.9f), 0.5f, 0.6f)
            .And(Things.Squeak().Pitched(0.78f), 0.9f, 0.4f)
            .And(Voices.Gulp(), 1.4f);
}
