using Corvane.NPlayers.GolfFootball;

/// <summary>Stops the arrow where the hole should be when the ball gets there, and lets go of a ring that is nearly full.</summary>
[Plays("45_GOLFFOOTBALL")]
internal sealed class GolfFootballPerson(Seat seat) : Person(seat)
{
    private const float FrameOfTheTouch = 0.02f;
    private const float EnoughPower = 0.85f;

    /// <summary>Loading and flight.</summary>
    private const float SecondsToTheHole = 1.1f;

    private const float Tolerance = 0.25f;

    public override bool CanAct => base.CanAct && Kicker.IsReady;

    private static ControllerGolfFootball Match => Game.Get<ControllerGolfFootball>()!;

    private PlayerGolfFootball Kicker => Side == Side.Red ? Match.playerRed : Match.playerBlue;

    protected override void Watch()
    {
        var ball = Kicker.ballSpawnPos.Position2D;
        var way = Rotations.Direction(90 + See(Kicker.arrow).AngleIn(FrameOfTheTouch + Slip));
        var hole = Vector2.Lerp(See(Match.Green).Place, See(Match.Green).In(SecondsToTheHole), 0.5f);
        var miss = ball.X + way.X / way.Y * (hole.Y - ball.Y) - hole.X;
        if (MathF.Abs(miss) < Tolerance) Hand.Hold(Pixel(Kicker), () => !Kicker.IsReady || (Kicker.isAiming && Kicker.powerBarAmount > EnoughPower));
    }
}
