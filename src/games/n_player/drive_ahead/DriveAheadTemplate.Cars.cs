using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.DriveAhead;

internal static partial class DriveAheadTemplate
{
    private const string CarLayer = "Car";
    private const float WheelRadius = 0.4f;
    private const float HeadRadius = 0.46f;
    private static readonly Vector2 Wheel = new(0.74f, -0.4f);
    private static readonly Vector2 HeadPlace = new(-0.25f, 1.13f);

    /// <summary>The hull of a car that faces to the right.</summary>
    private static readonly Vector2[] Hull =
    [
        new(-1.15f, -0.25f), new(0.95f, -0.3f), new(1.4f, -0.42f), new(1.48f, -0.3f), new(1.05f, 0.3f), new(0.4f, 0.35f),
        new(0.3f, 0.75f), new(-0.8f, 0.75f), new(-0.9f, 0.3f), new(-1.15f, 0.2f),
    ];

    /// <param name="start">Where it stands on its wheels.</param>
    private static DriveAheadPlayer AddCar(SceneObject arena, Player player, Vector2 start)
    {
        var way = player == Player.RED ? 1 : -1;
        var place = start + new Vector2(0, WheelRadius - Wheel.Y);
        var item = arena.AddPoint(place.X, place.Y).Owner;
        item.Layer = Layers.Get(CarLayer);
        var outline = Array.ConvertAll(Hull, point => new Vector2(point.X * way, point.Y));
        var hull = item.Add<PolygonCollider2D>(shape => shape.Outlines = [outline]);
        item.Add<PolygonRenderer>(shape =>
        {
            shape.Outlines = [outline];
            shape.Color = PlayerMethods.GetColor(player);
            shape.SortingOrder = CarOrder;
        });
        var body = item.Add<Body2D>(body =>
        {
            body.Mass = 2;
            body.CenterOfMass = new Vector2(0, -0.1f);
            body.Material = new Material2D(0.3f, bounce: 0.1f);
        });
        var wheels = new[] { way, -way }.Select(side => AddWheel(arena, body, new Vector2(Wheel.X * side, Wheel.Y))).ToArray();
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
        item.Add<CircleCollider2D>(circle => circle.Radius = WheelRadius);
        item.Add<PolygonRenderer>(shape =>
        {
            shape.Outlines = [[.. Enumerable.Range(0, 12).Select(i => Rotations.Direction(30 * i) * (i == 0 ? 0.1f : WheelRadius))]];
            shape.Color = Palette.Ink;
            shape.SortingOrder = CarOrder + 1;
        });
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

    private static void AddHead(SceneObject car, Player player, int way)
    {
        var item = car.AddPoint(HeadPlace.X * way, HeadPlace.Y).Owner;
        item.Add<CircleCollider2D>(circle => circle.Radius = HeadRadius);
        item.Add<PolygonRenderer>(shape =>
        {
            shape.Outlines = [[.. Enumerable.Range(0, 24).Select(i => Rotations.Direction(15 * i) * HeadRadius)]];
            shape.Color = Palette.Shell.Base;
            shape.SortingOrder = CarOrder + 2;
        });
        item.Add<DriveAheadHead>(head =>
        {
            head.player = player;
            head.Driver = item.Add<Driver>(driver => driver.Eyes = item.AddFace(size: 0.8f, order: CarOrder + 3));
            head.winParticles = item.AddBurst(ParticleShape.Confetti, 20, EffectOrder);
            head.splashParticles = item.AddBurst(ParticleShape.Dot, 20, EffectOrder);
            head.explosionParticles = item.AddBurst(ParticleShape.Dot, 20, EffectOrder);
        });
    }

    /// <summary>Tells a car which head to hit.</summary>
    private static void MakeRivals(DriveAheadPlayer car, DriveAheadPlayer rival)
    {
        var head = rival.GetInChildren<DriveAheadHead>(includeInactive: true)!.Get<CircleCollider2D>()!;
        car.GetInChildren<DriveAheadHead>(includeInactive: true)!.opponentHeadCollider = head;
        foreach (var wheel in car.wheelCollisions) wheel.opponentDriverHead = head;
    }
}
