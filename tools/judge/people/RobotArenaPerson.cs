using Corvane.Lumira.Robot;

/// <summary>Drives to a place where nothing hurts; among such places, to one near the rival.</summary>
[Plays("79_ROBOTARENA")]
internal sealed class RobotArenaPerson(Seat seat) : Person(seat)
{
    private const float StickReach = 100;

    /// <summary>As near to a place as makes no difference.</summary>
    private const float Close = 0.5f;

    /// <summary>What a unit of distance from the rival is worth, against 10 for the middle of a blender.</summary>
    private const float Boldness = 0.1f;

    private const float BladeRoom = 2.2f;
    private const float BeamRoom = 1.5f;
    private const float ToastRoom = 1.8f;

    /// <summary>How far away they look for a better place than theirs, in units of the world.</summary>
    private static readonly float[] Distances = [0, 2.5f, 5];

    /// <summary>From the middle of the mat to where they feel its edge.</summary>
    private static readonly Vector2 Edge = new(4, 8.6f);

    private Vector2? goal;

    private static ControllerRobotArena Arena => Game.Get<ControllerRobotArena>()!;

    private Robot Me => Side == Side.Red ? Arena.robotRosso : Arena.robotBlu;

    private Robot Rival => Side == Side.Red ? Arena.robotBlu : Arena.robotRosso;

    protected override void Choose()
    {
        var (place, rival) = (See(Me).In(0), See(Rival).In(0));
        var ways = Distances.SelectMany(distance => Enumerable.Range(0, 8).Select(i => distance * Rotations.Direction(i * 45f)));
        goal = place + Best(ways, way => Value(place + way / 2, rival) + Value(place + way, rival));
    }

    protected override void Watch()
    {
        var stick = Me.joystick.Owner;
        var now = See(Me).In(0);
        if (goal is not { } place || Vector2.Distance(place, now) < Close) Hand.LetGo();
        else Hand.Steer(stick, Pixel(stick) + StickReach * Vector2.Normalize(place - now));
    }

    private static float Value(Vector2 place, Vector2 rival)
    {
        var beyond = Vector2.Max(Vector2.Abs(place) - Edge, Vector2.Zero).Length();
        return -10 * Danger(place) - 5 * beyond - Boldness * Vector2.Distance(place, rival);
    }

    private static float Danger(Vector2 place)
    {
        return Arena.lame.Where(blade => blade.lame.Active).Sum(blade => Near(blade.Transform.Position2D, BladeRoom * blade.Transform.LocalScale.X + 0.5f))
            + Arena.laser.Where(torch => torch.raggio.Active || torch.Aim.Active).Sum(torch => NearBeam(torch.Transform, place))
            + Arena.Owner.GetAllInChildren<ProiettileTorrettaCannone>().Sum(toast => Near(toast.Transform.Position2D + 2 * toast.Way, ToastRoom));

        float Near(Vector2 hazard, float room) => MathF.Max(0, 1 - Vector2.Distance(hazard, place) / room);
    }

    private static float NearBeam(Transform torch, Vector2 place)
    {
        var local = torch.ToLocal(place.ToVector3());
        return local.Y > 0 ? MathF.Max(0, 1 - MathF.Abs(local.X) / BeamRoom) : 0;
    }
}
