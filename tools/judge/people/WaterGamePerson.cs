using Corvane.Lumira.WaterGame;

/// <summary>
/// Lifts balls, then follows one that is above the hoop: pushes it back when it will miss, and keeps the hands still when it
/// will fall in.
/// </summary>
[Plays("70_WATERGAME")]
internal sealed class WaterGamePerson(Seat seat) : Person(seat)
{
    /// <summary>Height of the rim above the middle of the tank.</summary>
    private const float Rim = 0.1f;

    /// <summary>From the middle of the hoop to where a ball still falls in.</summary>
    private const float Reach = 0.3f;

    /// <summary>How far ahead they think.</summary>
    private const float Foresight = 0.3f;

    /// <summary>They look what the last press does.</summary>
    protected override float Thinking => 0.25f;

    private WaterContainer Tank => Side == Side.Red ? Game.redWaterContainer : Game.blueWaterContainer;

    private static new ControllerWaterGame Game => Person.Game.Get<ControllerWaterGame>()!;

    protected override void Choose()
    {
        var middle = Tank.Transform.Position2D;
        var balls = Game.ballsPublic.Where(ball => ball.Side == Side).Select(See).ToList();
        var above = balls.Where(ball => ball.In(Foresight).Y > middle.Y + Rim).ToList();
        if (above.Count == 0)
        {
            Press(left: balls.Count(ball => ball.Place.X < middle.X) >= balls.Count / 2f);
            return;
        }

        var way = above.Select(ball => ball.In(Foresight).X - middle.X).MinBy(MathF.Abs);
        if (MathF.Abs(way) > Reach) Press(left: way > 0);
    }

    private void Press(bool left) => Tap(Pixel(left ? Tank.LeftPump : Tank.RightPump));
}
