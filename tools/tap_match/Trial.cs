namespace Corvane.Lumira.TapMatch.Making;

/// <summary>Plays a level with pictures dealt anew each time.</summary>
internal static class Trial
{
    private const int GamesOfDeal = 4;

    private static readonly TileSet AllIcons = new() { otherIconNumbers = [.. Enumerable.Range(1, Level.ICON_NUMBERS_COUNT)] };

    public static Level Deal(LevelJson level) => LevelLoader.LoadLevel(level, new GameLevelInitializer(AllIcons));

    /// <summary>How often a casual player loses, from 0 to 1.</summary>
    public static float Losses(LevelJson level, int deals)
    {
        var losses = 0;
        for (var deal = 0; deal < deals; deal++)
        {
            var board = new Board(Deal(level));
            for (var game = 0; game < GamesOfDeal; game++)
            {
                if (!CasualPlayer.Wins(board)) losses++;
            }
        }

        return losses / (float)(deals * GamesOfDeal);
    }
}
