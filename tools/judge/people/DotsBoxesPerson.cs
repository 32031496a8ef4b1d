using Corvane.NPlayers.DotsBoxes;

/// <summary>Takes a box that lacks one side, and gives none away as long as that can be helped.</summary>
[Plays("40_DOTSBOXES")]
internal sealed class DotsBoxesPerson(Seat seat) : Person(seat)
{
    public override bool CanAct => base.CanAct && Match.IsInputActive && IsMine(Match._currentPlayerTurn);

    protected override float Thinking => 0.6f;

    private static DotsBoxesController Match => Game.Get<DotsBoxesController>()!;

    protected override void Choose()
    {
        var free = Match.Board.Lines.FindAll(line => !line.IsCompleted);
        var line = Random.GetItems(free.ToArray(), 1)[0];
        if (Notices() && free.Find(Closes) is { } closing) line = closing;
        else if (Notices() && free.FindAll(line => !line.BoxConnections.Exists(box => box.NumberOfLinesCompleted == 2)) is { Count: > 0 } safe) line = Random.GetItems(safe.ToArray(), 1)[0];
        Tap(Pixel(Match.Yard.PlaceOf(line.Place).ToVector2()));
    }

    private static bool Closes(BoardLine line) => line.BoxConnections.Exists(box => box.NumberOfLinesCompleted == 3);
}
