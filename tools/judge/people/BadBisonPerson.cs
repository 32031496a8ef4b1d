using Corvane.NPlayers.BadBison;

/// <summary>Jumps when the hazard is about to arrive, and stands still under the bird, unless they mistake it.</summary>
[Plays("92_BADBISON")]
internal sealed class BadBisonPerson(Seat seat) : Person(seat)
{
    /// <summary>Seconds from the jump to the moment in which something passes below.</summary>
    private const float Lead = 0.33f;

    /// <summary>How often they jump from fright though it is a bird, as a share of what they overlook.</summary>
    private const float Fright = 0.4f;

    private readonly Vector2 place = Screen.MiddleOf(seat.Side);
    private BaseEnemyBadBison? judged;
    private bool wasComing;
    private bool jumps;
    private float cameAt;

    private static ControllerBadBison Track => Game.Get<ControllerBadBison>()!;

    private PlayerBadBison Me => Side == Side.Red ? Track.playerRed : Track.playerBlue;

    protected override void Watch()
    {
        if (Track.currentEnemy is not { isAttacking: true } enemy) return;
        var sight = See(enemy);
        var (way, speed) = (Me.Transform.Position2D.X - sight.In(0).X, sight.Speed.X);
        var isComing = way * speed > 0;
        if (isComing && (!wasComing || enemy != judged))
        {
            jumps = enemy is BirdBadBison ? Overlooks() && Random.Happens(Fright) : !Overlooks();
            cameAt = Clock.Now - Skill.Reaction;
        }

        (judged, wasComing) = (enemy, isComing);
        if (!isComing || !jumps || UntilArrival(way / speed) > Lead + Slip) return;
        jumps = false;
        Tap(place);
    }

    /// <summary>There is its warning, and the thing itself.</summary>
    private bool Overlooks() => !Notices() && !Notices();

    /// <summary>Everything here starts slowly and gets ever faster, and they know.</summary>
    /// <param name="atSeenSpeed">Seconds that it would take at the speed that they saw.</param>
    private float UntilArrival(float atSeenSpeed)
    {
        var since = Clock.Now - cameAt;
        var seen = MathF.Max(Clock.FrameLength, since - Skill.Reaction);
        return MathF.Sqrt(since * since + 2 * atSeenSpeed * seen) - since;
    }
}
