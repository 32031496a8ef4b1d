using Corvane.NPlayers.Throw;

/// <summary>
/// Pulls as far as seems right for the distance. The ring where they let go last time helps with the next throw, as long as
/// nobody has been thrown somewhere else.
/// </summary>
[Plays("50_THROW")]
internal sealed class ThrowPerson(Seat seat) : Person(seat)
{
    /// <summary>How wrong the first throw's speed is, in shares of a judged speed's error.</summary>
    private const float FirstGuess = 1.4f;

    /// <summary>How wrong the speed is when somebody stands elsewhere since the last throw, in shares of a judged speed's error.</summary>
    private const float NewGuess = 0.7f;

    /// <summary>The share of an error that is left after one has seen it.</summary>
    private const float Unlearned = 0.35f;

    private const float Angle = 52;
    private const float AimingTime = 1.1f;

    /// <summary>From the thrower's middle to where the ball leaves him, when he throws to the right.</summary>
    private static readonly Vector2 RaisedHand = new(-0.8f, 0.8f);

    /// <summary>The share of a throw by which they change what they think of their hand.</summary>
    private const float Doubt = 0.35f;

    /// <summary>Where the hand was sent last time, and by how much it usually misses that, in full pulls.</summary>
    private Vector2? sentTo;
    private Vector2 slip;

    private float? bias;
    private float lastDistance;

    public override bool CanAct => base.CanAct && IsMine(Match.currentPlayer.Player);

    protected override float Thinking => 0.6f;

    private static ThrowController Match => Game.Get<ThrowController>()!;

    protected override void Choose()
    {
        var (me, input) = (Match.currentPlayer, Match.gameInput);
        var way = Match.opposingPlayer.GetBodyPosition() - me.GetBodyPosition();
        if (bias is null) bias = Random.Normal(FirstGuess * Skill.Misjudges);
        else if (MathF.Abs(way.X - lastDistance) > 0.2f) bias += Random.Normal(NewGuess * Skill.Misjudges);
        lastDistance = way.X;

        var speed = FindSpeed(way - RaisedHand * new Vector2(MathF.Sign(way.X), 1)) * (1 + bias.Value);
        var pull = (speed - input.ThrowForceRange.X) / (input.ThrowForceRange.Y - input.ThrowForceRange.X);
        if (sentTo is { } before) slip = Vector2.Lerp(slip, me.Pull.Handle.Transform.LocalPosition.ToVector2() / me.Pull.Reach - before, Doubt);
        var back = Rotations.Direction(Angle) * new Vector2(-MathF.Sign(way.X), -1) * Math.Clamp(pull, 0.15f, 1) - slip;
        sentTo = back;
        var from = Pixel(me.torso);
        var full = input.screenDragPercentageForMaxForce * Screen.Height;

        // The picture lies on its side.
        Hand.Drag(from, from + full * Rotations.Turn(back, 90), AimingTime);
        bias *= Unlearned;
    }

    private static float FindSpeed(Vector2 way)
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(Angle));
        var distance = MathF.Abs(way.X);
        return distance / cosine * MathF.Sqrt(-Physics2D.Gravity.Y / (2 * (distance * sine / cosine - way.Y)));
    }
}
