using Corvane.NPlayers.Yazy;

/// <summary>Keeps the most frequent face and rolls again, then takes the row that gets more than it usually does.</summary>
[Plays("4_YAZY")]
internal sealed class YazyPerson(Seat seat) : Person(seat)
{
    /// <summary>What a hand usually brings in each category.</summary>
    private static readonly int[] Usual = [2, 5, 8, 12, 15, 19, 20, 12, 18, 20, 12];

    private static YazyController Yazy => Game.Get<YazyController>()!;

    protected override float Thinking => 0.8f;

    protected override void Choose()
    {
        var rows = Yazy.rows.Where(row => row.Button.interactable).ToList();
        if (rows.Count == 0)
        {
            Tap(Pixel(Yazy.RollGrip));
            return;
        }

        var best = Best(rows, row => row.previewScore - Usual[(int)row.score]);
        var kept = Best(Yazy.dicePlaces.GroupBy(die => die.currentDiceValue), face => face.Count() + face.Key / 10f);
        if (Yazy.turns == 0 || kept.Count() == 5 || (best.score >= Score.FULLHOUSE && best.previewScore > 0))
        {
            Tap(Pixel(best));
            return;
        }

        Tap(Yazy.dicePlaces.Where(die => die.isSelected != kept.Contains(die)).Select(Pixel));
        Tap(Pixel(Yazy.RollGrip));
    }
}
