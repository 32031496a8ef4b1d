using Corvane.NPlayers.Backgammon;

/// <summary>Throws out whom they can, lies down beside others, and leaves nobody alone where a rival can reach them.</summary>
[Plays("58_BACKGAMMON")]
internal sealed class BackgammonPerson(Seat seat) : Person(seat)
{
    private const int Reach = 6;

    private static BackgammonController Match => Game.Get<BackgammonController>()!;

    protected override float Thinking => 0.6f;

    protected override void Choose()
    {
        var pieces = Match.Movable.ToList();
        if (pieces.Count == 0)
        {
            // The dice, or the button that ends the turn.
            Tap(Match.Choices.Take(1).Select(Pixel));
            return;
        }

        var lineup = Match._board.GetLineup(Side);
        var play = Best(lineup.GetPlays(Match._dices.Left), play => ValueOf(lineup, play));
        if (!Match.OpenGoals.Any(goal => goal.Play!.Origin == play.Origin)) Tap(Pixel(Match._board.SpotOf(Side, play.Origin).GetTop(Side)!));
        Tap(Pixel(Match._board.SpotOf(Side, play.Destiny).NextPlace.ToVector2()));
    }

    private float ValueOf(Lineup before, BackgammonPlayData play)
    {
        var after = before.After(play);
        var value = 3 * (after.Own[Lineup.Home] - before.Own[Lineup.Home]) + 0.1f * (before.StepsLeft - after.StepsLeft);
        if (Notices()) value += 8 * before.CountVictims(play);
        if (Notices()) value += Danger(before) - Danger(after);
        if (Notices()) value += 2 * (Shelters(after) - Shelters(before));
        return value;
    }

    /// <summary>Steps that could be lost with those who lie alone in a rival's reach.</summary>
    private static float Danger(Lineup lineup) => Enumerable.Range(1, Lineup.Camel - 1)
        .Where(place => lineup.Own[place] == 1 && lineup.Rivals.Take(place).TakeLast(Reach).Any(count => count > 0))
        .Sum(place => (Lineup.Camel - place) * 0.4f);

    /// <summary>Tents that rivals can't enter.</summary>
    private static int Shelters(Lineup lineup) => lineup.Own.Take(Lineup.Camel).Skip(1).Count(count => count > 1);
}
