/*
 * Describes the arenas as a list of WrestleArenaInfo, each with a template that holds its build
 * steps as a callback. Arena puts the shared room (spawn point, floor and two towel walls) before
 * the steps of the single arena and supplies default gravity and friction, which All overrides
 * where an arena differs. The builders that hand the settings on to their props are instance
 * methods, the others are static. In their coordinates the top of the floor is at y 0 and the
 * middle of the arena at x 0.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wrestle;

/// <summary>The places in the salon where a round can be fought. Each is the same for both sides.</summary>
internal sealed class WrestleArenas(WrestleSettings settings)
{
    public static readonly WrestleClothTag CurlerDay = new(tagID: 1);

    /// <summary>From the middle, where they leave the hairdresser's face free.</summary>
    private const float LampPlace = 2.3f;

    /// <summary>
    /// Props at 0 are drawn over the room of WrestleTemplate, whose orders start at -20; things at
    /// FrontOrder are drawn over the props.
    /// </summary>
    private const int PropOrder = 0;
    private const int FrontOrder = 20;

    /// <summary>From the middle to the towels.</summary>
    private const float HalfWidth = 4.25f;

    /// <summary>Above everything that the view shows while the wrestlers stand.</summary>
    private const float Ceiling = 11.8f;

    /// <summary>
    /// Each read builds a new list with new templates, so read it once and keep the result. The
    /// with expressions copy the defaults from Arena and change single values: the foam floor gets
    /// friction 0.25 in place of 0.8. Wind can be drawn only for Foam, Scissors and Birds, as the
    /// others disable it.
    /// </summary>
    public List<WrestleArenaInfo> All =>
    [
        Arena("Foam", BuildFoam) with { floorFrictionValue = 0.25f },
        Arena("Shelf", BuildShelf) with { disableWind = true },
        Arena("Scissors", BuildScissors),
        Arena("Combs", BuildCombs) with { disableWind = true },
        Arena("Dryer", BuildDryer) with { disableWind = true },
        Arena("Birds", BuildBirds),
        Arena("Curlers", BuildCurlers) with { disableWind = true, clothTag = CurlerDay },
    ];

    private static WrestleArenaInfo Arena(string name, Action<SceneObject> build) => new(new Template(name, arena =>
    {
        // The room comes first, so floor and walls are there in each arena before its own props.
        BuildRoom(arena);
        build(arena);
    }))
    {
        cameraBackgroundColor = Palette.Floors.Lilac.Base,
        wrestlersBodyGravityValue = 1.6f,
        wrestlersFootGravityValue = 1.6f,
        floorFrictionValue = 0.8f,
    };

    private static void BuildRoom(SceneObject arena)
    {
        arena.Add<WrestleSpawnPoint>(spawn => spawn.spawnPoint = arena.AddPoint(0, 0));
        // The block is 4 high around -2, so its top lies at 0. It is 17 wide and reaches 8.5 to
        // each side, well past the towels. WrestleFloor marks it for WrestleArenaManager, which
        // sets its friction after the arena is made.
        AddSolid(arena, new Vector2(0, -2), new Vector2(4 * HalfWidth, 4)).Add<WrestleFloor>();
        foreach (var side in new[] { -1, 1 })
        {
            // The wall is 1 wide, so moving its middle out by 0.5 puts the inner face exactly at
            // HalfWidth. With a height of 20 around 10 it rises from the floor.
            var towels = AddSolid(arena, new Vector2(side * (HalfWidth + 0.5f), 10), new Vector2(1, 20));
            towels.Layer = Layers.Get("Towels");
            towels.Add<WrestleIgnoreHeadHit>();
            // Without friction, a wrestler pressed against the towels slides down and does not
            // stick to them.
            towels.Get<BoxCollider2D>()!.Material = new Material2D(0);
            // The -10 undoes the height of the wall's middle and brings the picture back down to
            // the floor.
            towels.AddItem(0, -10).AddPicture("wrestle/towels", PropOrder, new Vector2(0.5f, 16 / 1700f));
        }
    }

    /// <summary>A slippery floor, and foam that flies when somebody slides into it.</summary>
    private static void BuildFoam(SceneObject arena)
    {
        foreach (var x in new[] { -3.4f, 0, 3.4f })
        {
            var foam = arena.AddItem(x, 0.3f);
            foam.AddPicture("wrestle/foam", FrontOrder);
            foam.Add<WrestleIgnoreHeadHit>();
            foam.Add<Body2D>(body => body.Kind = BodyKind.Static);
            foam.Add<CircleCollider2D>(shape => shape.Radius = 0.3f);
            foam.Add<PlayParticleOnCollision>(burst =>
            {
                // The first limb that touches the foam removes it. PlayParticleOnCollision moves
                // the burst to the arena before that, so the flakes outlive the foam.
                burst.destroyOnCollision = true;
                burst.myParticles = [foam.AddBurst(ParticleShape.Dot, 26, FrontOrder, Color.White, Palette.Floors.Ice.Base, Palette.Floors.Ice.Pattern)];
            });
        }
    }

    /// <summary>Shampoo falls from a shelf.</summary>
    private void BuildShelf(SceneObject arena)
    {
        var shelf = arena.AddItem(0, 8.5f);
        shelf.AddPicture("wrestle/shelf", PropOrder);
        shelf.Add<CoconutTree>(tree =>
        {
            tree.settings = settings;
            tree.fallDelayRange = new Vector2(2.5f, 4.5f);
            tree.fallVelocity = 1;
            // Five bottles stand at -1.9, -0.95, 0, 0.95 and 1.9. Adding 3 keeps the remainder
            // from going negative, so places -2 to 2 get the kinds 1, 2, 0, 1, 2.
            tree.myCoconutsRigidbody2D = [.. Enumerable.Range(-2, 5).Select(place => AddBottle(shelf, place * 0.95f, (place + 3) % 3))];
        });
    }

    /// <summary>
    /// Returns the body because CoconutTree freezes it and later drops it.
    /// </summary>
    private static Body2D AddBottle(SceneObject shelf, float x, int kind)
    {
        var bottle = shelf.AddItem(x, 0.58f);
        bottle.AddPicture($"wrestle/bottle-{kind}", PropOrder + 1);
        AddHitSound(bottle, Things.Clack());
        bottle.Add<CapsuleCollider2D>(shape => shape.Size = new Vector2(0.56f, 0.92f));
        var body = bottle.Add<Body2D>(body => body.Mass = 0.6f);
        // A second sound component beside the one from AddHitSound: that one answers collisions,
        // this one follows the rotation.
        bottle.Add<WrestleAudioEffects>(roll =>
        {
            roll.Clip = Things.Roll();
            roll.playWithRotation = true;
            roll.rotationRangeForVolume = new Vector2(90, 720);
            roll.volumeRange = new Vector2(0.05f, 0.5f);
        });
        return body;
    }

    /// <summary>
    /// Scissors fall as particles, not as bodies, so what they can hit is decided by the mask
    /// below.
    /// </summary>
    private static void BuildScissors(SceneObject arena)
    {
        var sky = arena.AddItem(0, Ceiling);
        sky.Add<Particles>(rain =>
        {
            // The rain must not begin with the arena; WrestleMeteor, added below, gets the delay
            // after the wrestlers' release.
            rain.PlaysOnEnable = false;
            rain.Shape = ParticleShape.Sprite;
            rain.Sprite = arena.LoadPicture("wrestle/scissors");
            rain.SortingOrder = FrontOrder;
            // Layers are numbers, and the mask needs one bit for each: layer 3 would give 8. The
            // controller must exist when this runs, since the wrestlers' layer is read from it.
            rain.HitMask = 1ul << WrestleController.instance.playerLayer | 1ul << Layers.Default;
            rain.Looping = true;
            rain.Rate = 0.35f;
            rain.Area = new Vector2(3.2f, 0);
            rain.Direction = -90;
            rain.Spread = 0;
            rain.Speed = (4.5f, 5.5f);
            rain.Size = (1.1f, 1.1f);
            // Even the slowest, at 4.5, covers 22.5 in this time, far more than the 11.8 from the
            // ceiling to the floor, so none vanishes in the air.
            rain.Lifetime = (5, 5);
            rain.SizeOverLife = Curve.Through((0, 1), (1, 1));
        });
        sky.Add<WrestleMeteor>(meteor => meteor.delayToPlayerParticlesAfterPlayersRelease = 1);
        // Sits on the same object as the particles, because ReceiveWindForce looks for them there.
        // The strongest wind, 3, reaches them as 1.5.
        sky.Add<ReceiveWindForce>(wind =>
        {
            wind.useParticleSystem = true;
            wind.windMultiplier = 0.5f;
        });
    }

    /// <summary>Everybody stands on a comb that their own button throws up.</summary>
    private void BuildCombs(SceneObject arena)
    {
        AddComb(arena, Player.RED);
        AddComb(arena, Player.BLUE);
    }

    /// <summary>
    /// Side.Forward mirrors the comb for the two players. Where it is 1, the comb turns at -3.2 and
    /// its box, moved 0.9 towards the middle, reaches from -3.3 to -1.3.
    /// </summary>
    private void AddComb(SceneObject arena, Player player)
    {
        var isRed = player == Player.RED;
        var comb = arena.AddItem(-player.Side.Forward * 3.2f, 0.08f);
        // The pivot lies near one end of the picture, so the comb swings around that end and not
        // around its middle.
        var color = comb.AddPicture("wrestle/comb", FrontOrder, new Vector2(24 / 230f, 0.6f));
        var shine = comb.AddPicture("wrestle/comb-shine", FrontOrder + 1, new Vector2(24 / 230f, 0.6f));
        color.FlipX = shine.FlipX = !isRed;
        // Kinematic, so neither gravity nor the weight of a wrestler tips the comb; it moves only
        // as WrestlePin drives it.
        var body = comb.Add<Body2D>(body => body.Kind = BodyKind.Kinematic);
        comb.Add<BoxCollider2D>(box =>
        {
            box.Size = new Vector2(2, 0.24f);
            box.Offset = new Vector2(player.Side.Forward * 0.9f, 0);
        });
        comb.Add<WrestlePin>(pin =>
        {
            pin.isPointingLeft = !isRed;
            pin.targetAngle = 24;
            pin.playerControlling = player;
            pin.settings = settings;
            pin.playerColorSprite = color;
            pin.myRigidbody = body;
        });
    }

    /// <summary>A hood dryer lies on its back and blows everybody up who comes near.</summary>
    private static void BuildDryer(SceneObject arena)
    {
        var dryer = arena.AddItem(0, 0.1f);
        dryer.AddPicture("wrestle/dryer", PropOrder);
        var stream = arena.AddItem(0, 0.5f);
        stream.Add<BoxCollider2D>(box =>
        {
            // A trigger reports who is inside without stopping them, so wrestlers can pass through
            // the air. The box begins at the stream's own height and covers 0.5 to 5 above the
            // floor.
            box.IsTrigger = true;
            box.Size = new Vector2(1.5f, 4.5f);
            box.Offset = new Vector2(0, 2.25f);
        });
        stream.Add<WrestleAudioEffects>(hum =>
        {
            hum.Clip = Elements.Wind();
            hum.playWithinCameraView = true;
            hum.volumeRange = new Vector2(0.1f, 0.4f);
        });
        // The hum above goes with the view, this sound with somebody entering the stream. The
        // cooldown keeps several limbs that enter together from each starting it.
        stream.Add<WrestleAudioEffects>(lift =>
        {
            lift.Clip = Elements.Whoosh();
            lift.playOnCollision = true;
            lift.useTriggerCollision = true;
            lift.audioCooldownOnCollision = 1;
        });
        stream.Add<WrestlePipe>(pipe => pipe.pipeAirForce = 8);
        stream.Add<Particles>(breeze =>
        {
            breeze.Shape = ParticleShape.Sprite;
            breeze.Sprite = arena.LoadPicture("wrestle/breeze");
            breeze.SortingOrder = PropOrder;
            breeze.Looping = true;
            breeze.Rate = 9;
            breeze.Area = new Vector2(0.65f, 0);
            breeze.Spread = 0;
            breeze.Speed = (5, 7);
            breeze.Size = (0.5f, 0.7f);
            // At speeds of 5 to 7 the puffs rise between 3 and 5.25 before they fade, which
            // roughly matches the 4.5 of the trigger box.
            breeze.Lifetime = (0.6f, 0.75f);
        });
    }

    /// <summary>Birds look for a nest.</summary>
    private static void BuildBirds(SceneObject arena)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // The height 0 does not last: MoveObjectHorizontally draws one from its range in the
            // first frame.
            var bird = arena.AddItem(side * 6, 0);
            bird.AddPicture("wrestle/bird", FrontOrder).FlipX = side > 0;
            bird.AddFace(new Vector2(-0.14f * side, 0.1f), 0.62f, FrontOrder + 1);
            bird.Add<CircleCollider2D>(shape => shape.Radius = 0.4f);
            bird.Add<MoveObjectHorizontally>(flight =>
            {
                flight.movementDirection = -side;
                flight.movementVelocity = 2;
                // Far outside the towels, so a bird is gone for a while between flights. At speed
                // 2 the first flight, from 6 to -13, takes 9.5 seconds and each later one 13.
                flight.xLimit = 13;
                flight.yRangeOnPositionReset = new Vector2(4.3f, 6);
            });
        }
    }

    /// <summary>Lamps that fall when they are hit, and a ball of curlers that falls by itself.</summary>
    private static void BuildCurlers(SceneObject arena)
    {
        AddLamp(arena, -LampPlace);
        AddLamp(arena, LampPlace);
        var ball = arena.AddItem(0, Ceiling);
        ball.AddPicture("wrestle/curler", FrontOrder);
        AddHitSound(ball, Things.Bounce());
        // Added before ReleaseRigidbodyOnStart, which freezes this body as soon as it is created.
        ball.Add<Body2D>(body => body.Mass = 0.6f);
        ball.Add<CircleCollider2D>(shape =>
        {
            shape.Radius = 0.54f;
            shape.Material = new Material2D(0.3f, bounce: 0.75f);
        });
        ball.Add<ReleaseRigidbodyOnStart>(release =>
        {
            release.useRandomRange = true;
            release.releaseDelayRange = new Vector2(3, 6);
        });
        // Takes over after the first fall, which ReleaseRigidbodyOnStart begins 3 to 6 seconds
        // after the release. When a wrestler is hit, the ball goes back to the ceiling, hangs
        // there for 2 to 4 seconds and falls again.
        ball.Add<PlayParticleOnCollision>(burst =>
        {
            burst.resetPositionOnCollision = true;
            burst.releaseDelayRange = new Vector2(2, 4);
            burst.myParticles = [ball.AddBurst(ParticleShape.RoundedSquare, 8, FrontOrder, Palette.Lagoon.Base, Palette.Lagoon.Light)];
        });
    }

    private static void AddLamp(SceneObject arena, float x)
    {
        var lamp = arena.AddItem(x, 4.9f);
        lamp.AddPicture("wrestle/lamp", FrontOrder);
        AddHitSound(lamp, Things.Pan());
        lamp.Add<Body2D>(body => body.Mass = 1.5f);
        lamp.Add<CircleCollider2D>(shape => shape.Radius = 0.55f);
        // Comes after the body, which it freezes on creation. The lamp then hangs until a limb
        // touches it.
        lamp.Add<ReleaseRigidbodyOnHit>();
        // The cord is an item of its own at the arena's origin, so it stays up when the lamp falls
        // and its points can use the arena's coordinates. It runs to 14, above the ceiling, and
        // its lower end at 5.3 is hidden behind the lamp.
        arena.AddItem(0, 0).Add<LineRenderer>(cord =>
        {
            cord.SetPoints(new Vector3(x, 5.3f, 0), new Vector3(x, 14, 0));
            cord.StartWidth = cord.EndWidth = 0.08f;
            cord.StartColor = cord.EndColor = Palette.Tangerine.Lip;
            cord.SortingOrder = PropOrder;
        });
    }

    private static void AddHitSound(SceneObject item, AudioClip clip) => item.Add<WrestleAudioEffects>(hit =>
    {
        hit.Clip = clip;
        hit.playOnCollision = true;
    });

    /// <summary>
    /// Static, so neither gravity nor a hit moves it. The caller gets the object back to add its
    /// marks, layer or material.
    /// </summary>
    private static SceneObject AddSolid(SceneObject arena, Vector2 middle, Vector2 size)
    {
        var solid = arena.AddItem(middle.X, middle.Y);
        solid.Add<Body2D>(body => body.Kind = BodyKind.Static);
        solid.Add<BoxCollider2D>(box => box.Size = size);
        return solid;
    }
}
