using Corvane.NPlayers.Reversi;

/// <summary>Likes corners, hates the squares beside them, and turns many.</summary>
[Plays("42_REVERSI")]
internal sealed class ReversiPerson(Seat seat) : Person(seat)
{
    public override bool CanAct => base.CanAct && Match.Choices.Any() && IsMine(Match.CurrentPlayer);

    protected override float Thinking => 1;

    private static ControllerReversi Match => Game.Get<ControllerReversi>()!;

    protected override void Choose()
    {
        var state = Match.State;
        Tap(Pixel(Match.Hints[Best(Match.Choices, ValueOf)]));

        float ValueOf(Position place)
        {
            if (place.IsCorner) return 100;
            var isEdge = place.Row is 0 or 7 || place.Col is 0 or 7;
            var isBesideCorner = place.Row is 0 or 1 or 6 or 7 && place.Col is 0 or 1 or 6 or 7;
            return state.Board.Outflanked(place, state.CurrentPlayer).Count + (isBesideCorner ? -20 : isEdge ? 6 : 0);
        }
    }
}
