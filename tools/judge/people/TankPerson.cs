using Corvane.Lumira.Tank;

/// <summary>Drives where the barrel still reaches the rival, but out of the way of corks and of what stands there.</summary>
[Plays("72_TANK")]
internal sealed class TankPerson(Seat seat) : Person(seat)
{
    private const float StickReach = 100;
    private const int Ways = 12;

    /// <summary>Seconds that they think ahead.</summary>
    private const float Foresight = 0.9f;

    private const float Speed = 1.5f;
    private const float TankSize = 0.7f;

    /// <summary>A cork that passes nearer hits.</summary>
    private const float Miss = 0.55f;

    private Vector2 way;

    private Tank Tank
    {
        get
        {
            var game = Game.Get<ControllerTank>()!;
            return Side == Side.Red ? game.tankRosso : game.tankBlu;
        }
    }

    protected override void Choose()
    {
        var threats = Tank.poolSystemProiettiliAvversari.oggettiPool.Where(shell => shell.Active && Notices()).ToList();
        way = Enumerable.Range(0, Ways).Select(static i => Rotations.Direction(360f * i / Ways)).MaxBy(choice => Rate(choice, threats));
    }

    protected override void Watch()
    {
        var stick = Tank.joystick.Owner;
        if (way != Vector2.Zero) Hand.Steer(stick, Pixel(stick) + StickReach * way);
    }

    private float Rate(Vector2 choice, List<SceneObject> threats)
    {
        var place = Tank.myRigid.Position;
        var rating = Random.NextSingle() / 2 + Vector2.Dot(choice, way);
        if (Tank.AtRival(choice) != choice) rating += 2;
        if (Physics2D.OverlapCircleAll(place + choice * TankSize, TankSize / 2).Exists(static thing => thing.Owner.Tag == "Muro")) rating -= 3;
        if (IsCovered(place + 2 * choice * TankSize)) rating -= 2;
        foreach (var shell in threats)
        {
            // As seen from the cork, the tank goes that way.
            var flight = Speed * choice - shell.Get<ProiettileTank>()!.velocita * shell.Transform.Up.ToVector2();
            var apart = place - shell.Transform.Position2D;
            var meeting = Math.Clamp(-Vector2.Dot(apart, flight) / flight.LengthSquared(), 0, Foresight);
            if ((apart + meeting * flight).Length() < Miss) rating -= 4;
        }

        return rating;
    }

    /// <summary>A house or a tree stands between that place and the rival.</summary>
    private bool IsCovered(Vector2 place)
    {
        var rival = See(Tank.nemico).In(0) - place;
        return Physics2D.RaycastAll(place, Vector2.Normalize(rival), rival.Length())
            .Exists(static hit => hit.Collider.Owner is { Tag: "Muro", Layer: 0 });
    }
}
