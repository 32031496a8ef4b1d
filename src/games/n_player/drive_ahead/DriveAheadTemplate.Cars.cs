using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.DriveAhead;

/// <summary>Two cars of one shape: a dumper that faces to the right, and a forklift that faces to the left.</summary>
internal static partial class DriveAheadTemplate
{
    private const string CarLayer = "Car";
    private const float WheelRadius = 0.4f;
    private static readonly Vector2 Wheel = new(0.74f, -0.4f);
    private static readonly Vector2 HeadPlace = new(-0.28f, 1.1f);

    /// <summary>The hull of the one that faces to the right, as its picture shows it.</summary>
    private static readonly Vector2[] Hull =
    [
        new(-1.2f, -0.28f), new(0.9f, -0.3f), new(1.5f, -0.46f), new(1.54f, -0.28f), new(1.02f, 0.34f), new(0.42f, 0.36f),
        new(0.34f, 0.78f), new(-0.9f, 0.78f), new(-0.98f, 0.36f), new(-1.2f, 0.3f),
    ];

    /// <param name="start">Where it stands on its wheels.</param>
    private static DriveAheadPlayer AddCar(SceneObject arena, Player player, Vector2 start)
    {
        var way = player == Player.RED ? 1 : -1;
        var place = start + new Vector2(0, WheelRadius - Wheel.Y);
        var item = arena.AddPoint(place.X, place.Y).Owner;
        item.Layer = Layers.Get(CarLayer);
        item.AddPicture($"{Folder}/car-{ColorOf(player)}", CarOrder + 2);
        var hull = item.Add<PolygonCollider2D>(shape => shape.Outlines = [RoundedOutline.Of(Array.ConvertAll(Hull, point => point * new Vector2(way, 1)), 0.12f)]);
        var body = item.Add<Body2D>(body =>
        {
            body.Mass = 2;
            body.CenterOfMass = new Vector2(0, -0.1f);
            body.Material = new Material2D(0.3f, bounce: 0.1f);
        });
        var wheels = new[] { way, -way }.Select(side => AddWheel(arena, body, Wheel * new Vector2(side, 1))).ToArray();
        AddHead(item, player, way);
        var sound = item.Add<EngineSound>(sound =>
        {
            sound.idleSound = item.Add<AudioSource>();
            sound.accelerationSound = item.Add<AudioSource>();
        });
        var trackers = Array.ConvertAll(wheels, wheel => wheel.Owner.Add<DriveAheadWheels>(tracker => tracker.carBody = hull));
        return item.Add<DriveAheadPlayer>(car =>
        {
            car.myPlayer = player;
            car.vehicleBodyRigidbody = body;
            car.frontWheelRigidbody = wheels[0];
            car.backWheelRigidbody = wheels[1];
            car.groundMask = Layers.Mask(GroundLayer);
            car.engineSound = sound;
            car.wheelCollisions = trackers;
        });
    }

    /// <summary>The computer's driver, for the same car.</summary>
    private static void AddBot(DriveAheadPlayer car, DriveAheadArenaSettings arena) => car.Owner.Add<DriveAheadBot>(bot =>
    {
        bot.arenaSettings = arena;
        bot.myPlayer = car.myPlayer;
        bot.vehicleBodyRigidbody = car.vehicleBodyRigidbody;
        bot.frontWheelRigidbody = car.frontWheelRigidbody;
        bot.backWheelRigidbody = car.backWheelRigidbody;
        bot.groundMask = car.groundMask;
        bot.engineSound = car.engineSound;
        bot.wheelCollisions = car.wheelCollisions;
    });

    private static Body2D AddWheel(SceneObject arena, Body2D car, Vector2 place)
    {
        var at = car.Transform.Position2D + place;
        var item = arena.AddPoint(at.X, at.Y).Owner;
        item.Layer = car.Owner.Layer;
        item.AddPicture($"{Folder}/wheel", CarOrder + 3);
        item.Add<CircleCollider2D>(circle => circle.Radius = WheelRadius);
        var wheel = item.Add<Body2D>(body =>
        {
            body.Mass = 0.4f;
            body.Material = new Material2D(1.5f);
        });
        item.Add<WheelJoint2D>(joint =>
        {
            joint.ConnectedBody = car;
            joint.Frequency = 5;
            joint.Damping = 0.6f;
        });
        return wheel;
    }

    /// <summary>An egg, of two circles. The hat reaches no higher than the upper one.</summary>
    private static void AddHead(SceneObject car, Player player, int way)
    {
        var item = car.AddPoint(HeadPlace.X * way, HeadPlace.Y).Owner;
        item.AddPicture($"{Folder}/head", CarOrder);
        item.Add<CircleCollider2D>(circle => circle.Radius = 0.47f);
        item.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = 0.39f;
            circle.Offset = new Vector2(0, 0.24f);
        });
        var hat = item.AddPoint(0.08f * way, 0.56f).Owner;
        hat.Transform.Angle = -10 * way;
        hat.AddPicture($"{Folder}/hat", CarOrder + 1);
        item.Add<DriveAheadHead>(head =>
        {
            head.player = player;
            head.Driver = item.Add<Driver>(driver => driver.Eyes = item.AddPoint(0.06f * way, 0.1f).Owner.AddFace(size: 0.72f, order: CarOrder + 1));
            head.winParticles = item.AddBurst(ParticleShape.Confetti, 20, EffectOrder);
            head.winParticles.UsesRealTime = true;
            head.splashParticles = item.AddBurst(ParticleShape.Dot, 20, EffectOrder);
            head.explosionParticles = item.AddBurst(ParticleShape.Dot, 20, EffectOrder);
        });
    }

    /// <summary>Tells a car which head to hit.</summary>
    private static void MakeRivals(DriveAheadPlayer car, DriveAheadPlayer rival)
    {
        var head = rival.GetInChildren<DriveAheadHead>(includeInactive: true)!.Owner;
        var own = car.GetInChildren<DriveAheadHead>(includeInactive: true)!;
        own.opponentHead = head;
        own.Driver.Eyes.Target = head.Transform;
        foreach (var wheel in car.wheelCollisions) wheel.opponentDriverHead = head;
    }

    private static string ColorOf(Player player) => player == Player.RED ? "red" : "blue";
}
