using Corvane.NPlayers.Archery2;

/// <summary>Judges by the cloud how far to aim beside the middle, steers there, and lets go when the aim rests.</summary>
[Plays("47_ARCHERY2")]
internal sealed class Archery2Person(Seat seat) : Person(seat)
{
    /// <summary>Pixels that they drag for each unit that is missing, and at most.</summary>
    private const float Eagerness = 270;
    private const float LongestDrag = 200;

    /// <summary>Units a second: nobody lets go while the aim races past.</summary>
    private const float Calm = 0.5f;

    /// <summary>Seconds until they know where a new aim is, once they see it.</summary>
    private const float Glance = 0.1f;

    private bool hasUnderstood;
    private float seenFrom;
    private float slip;
    private Vector2? goal;

    public override bool CanAct => base.CanAct && IsMine(Match.CurrentPlayer);

    private static ControllerArchery2 Match => Game.Get<ControllerArchery2>()!;

    protected override void Look()
    {
        if (CanAct) return;
        Hand.LetGo();
        goal = null;
    }

    protected override void Watch()
    {
        goal ??= Judge();
        var aim = See(Match.Aim);
        if (!Match.Aim.Owner.Active) seenFrom = Clock.RealNow + Skill.Reaction + Glance;
        var missing = Clock.RealNow < seenFrom ? Vector2.Zero : goal.Value - aim.In(slip);
        if (Match.Aim.IsDelayCompleted && missing.Length() * Game.PixelsPerUnit() < Skill.Scatter && aim.Speed.Length() < Calm)
        {
            Hand.LetGo();
            return;
        }

        var drag = missing * Eagerness;
        Hand.Steer(Match._bow.Owner, Pixel(Match._bow) + drag * MathF.Min(1, LongestDrag / MathF.Max(1, drag.Length())));
    }

    /// <summary>At first some only see the rings.</summary>
    private Vector2 Judge()
    {
        slip = Random.Normal(Skill.Timing);
        hasUnderstood |= Notices();
        var drift = hasUnderstood ? Match.WindDirection : Vector2.Zero;
        return Match.Target.Transform.Position2D - Random.Around(drift, 2 * Skill.Misjudges * Match.WindDirection.Length());
    }
}
