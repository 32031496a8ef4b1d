using Corvane.NPlayers.Ludo;
using Corvane.Shared.NPlayers;

/// <summary>Catches whom they can, flees from whoever is close behind, and otherwise brings the foremost jack home.</summary>
[Plays("56_LUDO")]
internal sealed class LudoPerson(Seat seat) : Person(seat)
{
    private static LudoController Match => Game.Get<LudoController>()!;

    protected override void Choose()
    {
        var jacks = Match.Movable.ToList();
        if (jacks.Count == 0) Tap(Match.Choices.Select(Pixel));
        else Tap(Pixel(Best(jacks, ValueOf).Mouth));
    }

    private static float ValueOf(Piece jack)
    {
        var value = Match.dice.Value;
        var target = jack.GetSlotAfterMove(value)!;
        if (target.isFinal) return float.PositiveInfinity;
        if (jack.isLocked) return 0;
        var stepsToHome = Enumerable.Range(1, 100).First(steps => jack.GetSlotAfterMove(steps) is { isFinal: true });
        return 5 * jack.GetKilledPiece(value).Count + Danger(jack, jack.currentSlot!) - Danger(jack, target) + 3 - stepsToHome / 10f;
    }

    /// <summary>Rivals who could land there with their next throw.</summary>
    private static int Danger(Piece jack, Slot slot) => slot.isSafePlace ? 0 : Match.GetPieces(PlayerMethods.Invert(jack.player))
        .Count(rival => !rival.isLocked && Enumerable.Range(1, 6).Any(value => rival.GetSlotAfterMove(value) == slot));
}
