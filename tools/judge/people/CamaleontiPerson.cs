using Corvane.Lumira.Camaleonti;

/// <summary>
/// Hunts by tapping where the dragonfly will be when the tongue arrives. Flies about without a plan that could be foreseen,
/// and away from a tongue on seeing where it goes.
/// </summary>
[Plays("22_CAMALEONTI")]
internal sealed class CamaleontiPerson(Seat seat) : Person(seat)
{
    private const float StickReach = 100;
    private const float ShortestFlight = 0.35f;
    private const float LongestFlight = 1;
    private const float Pause = 0.5f;
    private const float Threat = 1.2f;
    private const float EscapeTime = 0.3f;

    private Vector2 goal;
    private float goalEnd;
    private float shootAt;

    public override bool CanAct => base.CanAct && (!Hunts || Hunter.canLick);

    private static ControllerCamaleonti Hunt => Game.Get<ControllerCamaleonti>()!;

    private static Camaleonte Hunter => Hunt.camaleonte;

    private static LibellulaCamaleonte Prey => Hunt.libellulaCamaleonte;

    private bool Hunts => IsMine(Hunt.turnoCamaleonte);

    protected override void Watch()
    {
        if (Hunts) Shoot();
        else Fly();
    }

    /// <summary>Follows the dragonfly with the hand, and shoots when nobody expects it.</summary>
    private void Shoot()
    {
        var area = Prey.areaMovimento;
        var place = See(Prey).In(Hunter.velocitaColpo / 2);
        place = Vector2.Clamp(place, new Vector2(area.xMinima, area.yMinima), new Vector2(area.xMassima, area.yMassima));
        if (Hunter.isLinguaFuori) shootAt = Clock.RealNow + Random.Time(Pause);
        if (Clock.RealNow < shootAt) Hand.Hover(Pixel(place));
        else Tap(Pixel(place));
    }

    private void Fly()
    {
        var here = Prey.Transform.Position2D;
        var tip = See(Hunter.aim);
        if (Hunter.isLinguaFuori && Vector2.Distance(tip.Place, here) < Threat && Clock.RealNow > goalEnd)
        {
            goal = here + Vector2.Normalize(here - tip.Place + new Vector2(0.01f)) * 3;
            goalEnd = Clock.RealNow + EscapeTime;
        }
        else if (Clock.RealNow > goalEnd)
        {
            goal = new Vector2(Random.NextSingle() - 0.5f, Random.NextSingle() - 0.5f) * 4;
            goalEnd = Clock.RealNow + float.Lerp(ShortestFlight, LongestFlight, Random.NextSingle());
        }

        var way = goal - here;
        var stick = Hunt.PrendiJoystick().Owner;
        Hand.Steer(stick, Pixel(stick) + Vector2.Normalize(way) * StickReach * MathF.Min(1, way.Length()));
    }
}
