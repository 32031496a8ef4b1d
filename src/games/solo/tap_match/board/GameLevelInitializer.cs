namespace Corvane.Lumira.TapMatch;

/// <summary>Deals the pictures so that the tray can take them.</summary>
public sealed class GameLevelInitializer(TileSet tileSet) : LevelInitializer(tileSet)
{
    protected override int GetAdjustedMaxStackSize(int maxStackSize) => LevelStack.SIZE;
}
