using Corvane.Lumira.KnifeHit;

/// <summary>Tosses when a gap comes by, and takes narrower ones the longer it waits, in the end any.</summary>
[Plays("3_KNIFEHIT")]
internal sealed class KnifeHitPerson(Seat seat) : Person(seat)
{
    private const float FlightTime = 0.12f;

    /// <summary>Degrees between the middles of two petals that just don't touch.</summary>
    private const float Touching = 17.5f;

    private const float Wanted = 27;
    private const float Patience = 2.5f;

    private float readySince;

    public override bool CanAct => base.CanAct && Me is { CanThrow: true, Throws: > 0 };

    private KnifeHitSide Me => Side == Side.Red ? Game.Get<KnifeHitController>()!.Red : Game.Get<KnifeHitController>()!.Blue;

    protected override void Watch()
    {
        var head = Trunk.instance.wood;
        var turn = See(Trunk.instance).AngleIn(FlightTime + Slip) - Trunk.instance.Transform.Angle;
        var landing = -90 * Up;
        var gap = head.Children
            .Where(child => child.Owner.Active && child.Owner.TryGet<BoxCollider2D>(out _))
            .Select(petal => MathF.Abs(Rotations.Difference(Rotations.Of(petal.Position2D - head.Position2D) + turn, landing)))
            .DefaultIfEmpty(180)
            .Min();
        if (readySince == 0) readySince = Clock.RealNow;
        var patience = (Clock.RealNow - readySince) / Patience;
        if (patience < 2 && gap < float.Lerp(Wanted, Touching, MathF.Min(1, patience))) return;
        Tap(Pixel(Me.Figure));
        readySince = 0;
    }
}
