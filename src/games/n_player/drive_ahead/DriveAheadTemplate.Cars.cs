/*
 * Puts a car together from a hull, two wheels, a head with its driver, and the components that
 * steer it. Sizes are given for a car that faces right, and multiplying X by way, 1 or -1, mirrors
 * them for the other. AddCar makes the body first, because the wheels are joined to it, and
 * DriveAheadPlayer last, because it needs references to them all. AddBot then lends the same parts
 * to the computer's driver, and MakeRivals links two finished cars to each other.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.DriveAhead;

/// <summary>Two cars of one shape: a dumper that faces to the right, and a forklift that faces to the left.</summary>
internal static partial class DriveAheadTemplate
{
    public const string CarLayer = "Car";
    private const float WheelRadius = 0.4f;
    /// <summary>
    /// Place of the front wheel, seen from the body's middle; the back wheel has the opposite X.
    /// </summary>
    private static readonly Vector2 Wheel = new(0.74f, -0.4f);
    private static readonly Vector2 HeadPlace = new(-0.28f, 1.1f);

    /// <summary>The hull of the one that faces to the right, as its picture shows it.</summary>
    private static readonly Vector2[] Hull =
    [
        new(-1.2f, -0.28f), new(0.9f, -0.3f), new(1.46f, -0.4f), new(1.54f, -0.22f), new(1.04f, 0.36f), new(0.44f, 0.38f),
        new(0.34f, 0.78f), new(-0.9f, 0.78f), new(-0.98f, 0.36f), new(-1.2f, 0.3f),
    ];

    private static DriveAheadPlayer AddCar(SceneObject arena, ArenaPlan plan, Player player)
    {
        var way = player.Side.Forward;
        // The plan describes one side, and the sign mirrors its slope for the other. HeightAt
        // below is likewise asked at the same Start for both cars, so a floor must be symmetrical
        // about its middle.
        var slope = -way * plan.Floor.SlopeAt(plan.Start, Wheel.X);
        // Lifts the body 0.8 off the floor, at a right angle to the slope and not straight up, so
        // that the wheels rest on a slanted floor too. With way 1 and Start 5 the car begins
        // around X -5, facing the middle.
        var place = new Vector2(-way * plan.Start, plan.Floor.HeightAt(plan.Start)) + Rotations.Turn(new Vector2(0, WheelRadius - Wheel.Y), slope);
        var item = arena.AddItem(place.X, place.Y);
        item.Transform.Angle = slope;
        item.Layer = Layers.Get(CarLayer);
        item.AddPicture($"{Folder}/car-{player.Side.Name}", CarOrder + 3);
        var hull = item.Add<PolygonCollider2D>(shape => shape.Outlines = [RoundedOutline.Of(Array.ConvertAll(Hull, point => point * new Vector2(way, 1)), 0.12f)]);
        var body = item.Add<Body2D>(body =>
        {
            body.Mass = 2;
            // Lies below the middle of the hull, which makes the car harder to tip over.
            body.CenterOfMass = new Vector2(0, -0.15f);
            body.Material = new Material2D(0.15f, bounce: 0.1f);
        });
        // The front wheel comes first, and the indices below rely on that. ToArray makes both
        // wheels here, once, so that the trackers and the car share the same bodies.
        var wheels = new[] { way, -way }.Select(side => AddWheel(arena, body, Wheel * new Vector2(side, 1))).ToArray();
        AddHead(item, player, way);
        var sound = item.Add<EngineSound>(sound => sound.Pitch = player == Player.RED ? 0.9f : 1.1f);
        var trackers = Array.ConvertAll(wheels, wheel => wheel.Owner.Add<DriveAheadWheels>(tracker => tracker.carBody = hull));
        // OnCreated of the car reads its player and makes its body kinematic, so both must be set
        // here.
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
        // A wheel is a child of the arena, not of the car, so its place has to be turned and moved
        // by hand. For a level car at (-5, 1) that faces right, the front wheel lands at (-4.26,
        // 0.6).
        var at = car.Transform.Position2D + Rotations.Turn(place, car.Transform.Angle);
        var item = arena.AddItem(at.X, at.Y);
        item.Layer = car.Owner.Layer;
        item.AddPicture($"{Folder}/wheel", CarOrder + 4);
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
        var item = car.AddItem(HeadPlace.X * way, HeadPlace.Y);
        item.AddPicture($"{Folder}/head", CarOrder);
        // The lower circle ends 0.47 above the head's middle, the upper one at 0.24 + 0.39 = 0.63.
        item.Add<CircleCollider2D>(circle => circle.Radius = 0.47f);
        item.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = 0.39f;
            circle.Offset = new Vector2(0, 0.24f);
        });
        var crack = AddPart(item, "crack", 0, 0, CarOrder + 1);
        // Crack and glove start hidden, and the driver below receives both.
        crack.Active = false;
        var hat = AddPart(item, "hat", 0.08f * way, 0.56f, CarOrder + 1);
        hat.Transform.Angle = -10 * way;
        var glove = AddPart(item, $"glove-{player.Side.Name}", -0.1f * way, 0.95f, CarOrder + 5);
        glove.Active = false;
        item.Add<DriveAheadHead>(head =>
        {
            head.player = player;
            head.Driver = item.Add<Driver>(driver =>
            {
                driver.player = player;
                driver.Way = way;
                driver.Eyes = item.AddItem(0.06f * way, 0.08f).AddFace(size: 0.72f, order: CarOrder + 2);
                driver.Eyes.Head = player.Side.Head;
                driver.Crack = crack;
                driver.Plasters = [AddPlaster(item, -0.2f * way, 0.42f, 35 * way), AddPlaster(item, -0.34f * way, 0.02f, 80 * way)];
                driver.Glove = glove;
                driver.Hat = hat.Add<Hat>(hat => hat.Ring = SmallPan());
            });
            head.winParticles = item.AddBurst(ParticleShape.Confetti, 24, EffectOrder);
            head.winParticles.UsesRealTime = true;
            // The confetti has the rival's colours, since a lost round plays it at the rival's
            // head.
            head.winParticles.Colors = player == Player.RED
                ? [Palette.Blue.Base, Palette.Blue.Light, Palette.Blue.Glint, Palette.Sun.Base]
                : [Palette.Red.Base, Palette.Red.Light, Palette.Red.Glint, Palette.Sun.Base];
            head.splashParticles = item.AddBurst(ParticleShape.Dot, 20, EffectOrder, Palette.Steel.Base, Palette.Steel.Shade);
            head.explosionParticles = item.AddBurst(ParticleShape.Dot, 20, EffectOrder);
        });
    }

    private static SceneObject AddPlaster(SceneObject head, float x, float y, float angle)
    {
        var plaster = AddPart(head, "plaster", x, y, CarOrder + 1);
        plaster.Transform.Angle = angle;
        return plaster;
    }

    private static SceneObject AddPart(SceneObject parent, string picture, float x, float y, int order)
    {
        var part = parent.AddItem(x, y);
        part.AddPicture($"{Folder}/{picture}", order);
        return part;
    }

    /// <summary>Tells a car which head to hit.</summary>
    private static void MakeRivals(DriveAheadPlayer car, DriveAheadPlayer rival)
    {
        // Searches inactive objects too, so that heads are found in an arena that is not switched
        // on yet.
        var head = rival.GetInChildren<DriveAheadHead>(includeInactive: true)!.Owner;
        var own = car.GetInChildren<DriveAheadHead>(includeInactive: true)!;
        // DriveAheadHead compares this object with the owner of what it struck to recognise a
        // draw, so it must be the object that carries the head's colliders.
        own.opponentHead = head;
        own.Driver.Eyes.Target = head.Transform;
        foreach (var wheel in car.wheelCollisions) wheel.opponentDriverHead = head;
    }
}
