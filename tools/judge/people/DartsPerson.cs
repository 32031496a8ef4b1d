using Corvane.NPlayers.Darts;

/// <summary>Picks the best field that is not too much, and stops each line where it crosses the field's middle.</summary>
[Plays("46_DARTS")]
internal sealed class DartsPerson(Seat seat) : Person(seat)
{
    private const float FrameOfTheTouch = 0.02f;
    private const float Tolerance = 0.06f;

    private int aimedWith;
    private Vector2 target;

    private static ControllerDarts Match => Game.Get<ControllerDarts>()!;

    protected override void Watch()
    {
        var left = (int)Match.GetPlayerScore(Match._currentPlayer);
        if (aimedWith != left)
        {
            aimedWith = left;
            var score = Best(DartsTarget.Scores.Where(score => score <= left), score => score);
            target = Match.Board.Transform.Position2D + DartsTarget.GetPlaces(score).First() * Match.BoardRadius;
        }

        var line = Match._horizontalSlider.IsPlaying ? Match._horizontalSlider : Match._verticalSlider;
        var miss = See(line).In(FrameOfTheTouch + Slip) - target;
        if (MathF.Abs(line.IsHorizontal ? miss.X : miss.Y) < Tolerance) Hand.Tap(Pixel(Match.Board));
    }
}
