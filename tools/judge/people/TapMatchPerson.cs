/*
 * Taps the free tile that Worth rates highest by its matches in the stack and among the free
 * tiles, or the last button of the game over view once that is active.
 */
using Corvane.Lumira.TapMatch;

/// <summary>Looks for toys that bring a triple nearest, and uses no powers but those that are being presented.</summary>
[Plays("64_TAPMATCH")]
internal sealed class TapMatchPerson(Seat seat) : Person(seat)
{
    private const int Triple = 3;

    private static LevelView View => LevelView.instance;

    protected override void Choose()
    {
        var game = TapMatchController.instance!;
        if (game.gameOver.Owner.Active)
        {
            if (game.gameOver.Owner.GetAllInChildren<Button>() is [.., var giveUp]) Tap(Pixel(giveUp));
            return;
        }

        if (PowerView.FindAll().FirstOrDefault(power => power.tutorialRunning) is { } presented) Tap(Pixel(presented.button));
        var free = View.FreeTileViews.Select(view => view.tile).ToList();
        if (free.Count > 0) Tap(Pixel(View.FindTileView(Best(free, tile => Worth(tile, free)))!));
    }

    private static float Worth(Tile tile, List<Tile> free)
    {
        var waiting = View.level!.stack.tiles.Where(other => !other.solved).ToList();
        var held = waiting.Count(other => other.iconNumber == tile.iconNumber);
        var seen = free.Count(other => other.iconNumber == tile.iconNumber);
        // The tiles still missing must fit on the stack: with one held and two seen, two more have
        // to find room beside all that wait there. The tile itself counts as seen.
        var completes = held + seen >= Triple && waiting.Count + Triple - held <= LevelStack.SIZE;
        return (completes ? 10 : 0) + 2 * held + seen;
    }
}
