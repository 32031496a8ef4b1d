using Corvane.Lumira.RedHands;

/// <summary>Slaps after a pause that nobody can foresee, and pulls away on seeing the other paw move, or out of nerves.</summary>
[Plays("11_REDHANDS")]
internal sealed class RedHandsPerson(Seat seat) : Person(seat)
{
    /// <summary>What can be seen of a movement, in the world's units.</summary>
    private const float Visible = 0.06f;

    private const float LongestPause = 1.2f;
    private const float NervesPerSecond = 0.25f;

    private float? actAt;

    public override bool CanAct => base.CanAct && Slaps._touchCanvas.Active;

    private static ControllerRedHands Slaps => Game.Get<ControllerRedHands>()!;

    protected override void Watch()
    {
        var attacks = IsMine(Slaps.GiacatoreTurn);
        var attacker = Slaps.GiacatoreTurn.Side;
        var isMoving = Vector2.Distance(See(Slaps._hands[attacker]).Place, Slaps._handPoses[attacker].ToVector2()) > Visible;
        if (attacks && !isMoving) actAt ??= Clock.RealNow + LongestPause * Random.NextSingle();
        else if (!attacks && isMoving) actAt ??= Clock.RealNow + MathF.Max(0, Slip);
        else if (!attacks) actAt = Random.Happens(NervesPerSecond * Clock.FrameLength) && !Notices() ? Clock.RealNow : null;

        if (Clock.RealNow < actAt || actAt is null) return;
        Tap(OwnHalf);
        actAt = null;
    }
}
