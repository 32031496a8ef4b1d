namespace Corvane.Lumira.HappyBirds;

/// <summary>A desert between two giant cacti, and the same once more upside down. A unit is 128 pixels.</summary>
internal static class HappyBirdsTemplate
{
    private const string BirdLayer = "HappyBirds";

    /// <summary>Spikes on each side.</summary>
    private const int Spikes = 9;

    private const float SpikeDistance = 0.9f;

    /// <summary>From the middle to the tip of a spike that is out.</summary>
    private const float SpikeReach = 1.62f;

    /// <summary>From the middle to a bird's place at the wall.</summary>
    private const float TurningPlace = 2;

    /// <summary>From the edge of the screen to the trunk's skin.</summary>
    private const float WallThickness = 0.375f;

    private const float BedHeight = 0.44f;

    private const float BirdRadius = 0.39f;

    private const int BalloonOrder = -3;
    private const int SpikeOrder = 0;
    private const int WallOrder = 2;
    private const int BirdOrder = 10;
    private const int FeatherOrder = 18;

    // Within a bird.
    private const int PlumesOrder = -1;
    private const int WingOrder = 5;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "8_HAPPYBIRDS",
        prefabName = "HappyBirds",
        nome = new StringaTradotta("HappyBirds_Nome", ("en", "Flap Apart")),
        descrizione = new StringaTradotta("HappyBirds_Descrizione", ("en", "One bird falls down, the other falls up. Mind the cacti.")),
        instructions = new StringaTradotta("HappyBirds_Istruzioni", ("en", "Red sinks and flaps up, blue rises and flaps down. Reach each wall where no cactus arm sticks out. Whoever is pricked loses the round. Three rounds win.")),
        immagineHeader = Sprite.Load("happy_birds/header"),
        instructionPicture = Sprite.Load("happy_birds/play"),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
    };

    [Template("HappyBirds")]
    private static void Build(SceneObject root)
    {
        // Birds fly past each other.
        Physics2D.IgnoreLayers(Layers.Get(BirdLayer), Layers.Get(BirdLayer));
        var camera = root.AddCamera(Palette.Floors.Butter);
        root.AddFloor("happy_birds/floor");

        var spikes = root.Add<SpikeController>(spikes =>
        {
            spikes.leftSpikes = AddSpikes(root, -1);
            spikes.rightSpikes = AddSpikes(root, 1);
            spikes.left = root.AddPoint(-SpikeReach, 0);
            spikes.right = root.AddPoint(SpikeReach, 0);
            spikes.initialSpikeDistance = 0.96f;
            spikes.speedMultiplier = 5;
            spikes.slideSound = Elements.Rustle();
        });

        var game = root.Add<HappyBirdsController>(game =>
        {
            game.punteggioPerVincere = 3;
            game.intervalloDifficoltaEasy = new Vector2(0, 0.09f);
            game.intervalloDifficoltaMedium = new Vector2(0, 0.15f);
            game.intervalloDifficoltaHard = new Vector2(0, 0.22f);
            game.PVPSpikeInterval = (2, 3);
            game.easySpikeInterval = (2, 2);
            game.mediumSpikeInterval = (2, 3);
            game.hardSpikeInterval = (2, 4);

            game.gravity = 1;
            game.gravityAfterDead = 1.6f;
            game.jumpForce = 3.5f;
            game.xSpeed = 1.75f;
            game.quickening = 1.07f;
            game.rotationOnDeath = new Vector2(400, 800);
            game.delayBeforeNextSpike = 0.35f;
            game.delayBeforeNextRound = 0.8f;

            game.cam = camera;
            game.spikeController = spikes;
            game.leftWall = AddWall(root, -1);
            game.rightWall = AddWall(root, 1);
            game.floor = AddBed(root, 1);
            game.ceiling = AddBed(root, -1);
            game.leftCollideWall = root.AddPoint(-TurningPlace, 0);
            game.rightCollideWall = root.AddPoint(TurningPlace, 0);
            game.collideFloor = root.AddPoint(0, -4.1f);
            game.collideCeiling = root.AddPoint(0, 4.1f);
            game.leftHit = AddFeathers(root);
            game.rightHit = AddFeathers(root);

            game.jumpSound = Elements.Puff().Pitched(2.2f);
            game.hitWallSound = Things.Pillow();
            game.dieSound = Elements.Balloon().And(Voices.Wail(), after: 0.15f);
        });
        spikes.happyBirdsController = game;

        game.redBird = AddBird(root, game, Giocatore.ROSSO);
        game.blueBird = AddBird(root, game, Giocatore.BLU);
        game.redBird.look.rival = game.blueBird;
        game.blueBird.look.rival = game.redBird;
        AddBalloon(root, game.blueBird.rigidbody2d);
        game.cacti = [AddFace(game.leftWall.Owner, -1, game.redBird), AddFace(game.rightWall.Owner, 1, game.blueBird)];

        AddHand(root, game, Giocatore.ROSSO, Side.Red);
        AddHand(root, game, Giocatore.BLU, Side.Blue);
    }

    private static void AddHand(SceneObject root, HappyBirdsController game, Giocatore giocatore, Side side)
    {
        root.AddHalf(side).eventiTocco.onPress += _ => game.Tap(giocatore);
        root.Add<TapKey>(hand => hand.Side = side);
    }

    /// <param name="side">-1 for the left wall, 1 for the right one.</param>
    private static Transform[] AddSpikes(SceneObject root, int side) => [.. Enumerable.Range(0, Spikes).Select(number =>
    {
        var spike = root.AddPoint(side * SpikeReach, (number - (Spikes - 1) / 2f) * SpikeDistance);
        spike.Owner.AddPicture("happy_birds/arm", SpikeOrder, new Vector2(180 / 210f, 0.5f)).FlipX = side > 0;
        spike.Owner.Add<CapsuleCollider2D>(arm =>
        {
            arm.IsTrigger = true;
            arm.Size = new Vector2(1.3f, 0.5f);
            arm.Offset = new Vector2(side * 0.65f, 0);
        });
        return spike;
    })];

    private static Transform AddWall(SceneObject root, int side)
    {
        var wall = new SceneObject("Wall", root);
        var skin = wall.AddPoint(-side * WallThickness, 0);
        skin.Owner.AddPicture("happy_birds/trunk", WallOrder, new Vector2(200 / 230f, 0.5f)).FlipX = side > 0;
        return wall.Transform;
    }

    /// <summary>It shows in a wide window only.</summary>
    private static Eyes AddFace(SceneObject wall, int side, Bird favourite)
    {
        var eyes = wall.AddFace(new Vector2(side * 0.5f, 1), 0.8f, WallOrder + 2);
        eyes.Head = null;
        eyes.Target = favourite.Transform;
        eyes.AddMouth(Mouth.Smile);
        return eyes;
    }

    /// <param name="up">Where its prickles point: 1 on the floor, -1 on the ceiling.</param>
    private static Transform AddBed(SceneObject root, int up)
    {
        var bed = new SceneObject("Bed", root);
        bed.AddPicture("happy_birds/bed", WallOrder + 1, new Vector2(0.5f, 66 / 140f)).FlipY = up < 0;
        bed.Add<BoxCollider2D>(box =>
        {
            box.IsTrigger = true;
            box.Size = new Vector2(6, 2 * BedHeight);
        });
        return bed.Transform;
    }

    private static Bird AddBird(SceneObject root, HappyBirdsController game, Giocatore color)
    {
        var isRed = color.IsRosso();
        var name = color.Side.Name;
        var item = new SceneObject(name, root) { Layer = Layers.Get(BirdLayer) };

        // Beside the countdown, above the keys that it shows.
        item.Transform.Position2D = isRed ? new Vector2(-1.9f, -1.05f) : new Vector2(1.9f, 1.05f);
        item.Add<CircleCollider2D>(circle =>
        {
            circle.IsTrigger = true;
            circle.Radius = BirdRadius;
        });
        var body = item.Add<Body2D>(body => body.AngularDrag = 0);
        return item.Add<Bird>(bird =>
        {
            bird.happyBirdsController = game;
            bird.spikeController = game.spikeController;
            bird.color = color;
            bird.rigidbody2d = body;
            bird.angle = 5;
            bird.yOffset = 0.1f;
            bird.look = AddLook(item, bird, color.Side);
        });
    }

    private static BirdLook AddLook(SceneObject item, Bird bird, Side side) => item.Add<BirdLook>(look =>
    {
        look.bird = bird;
        look.colors = side.Colors;
        look.figure = item.AddFigure("happy_birds/body", BirdOrder, side, new Vector2(0, 0.13f), 0.74f);
        var beak = look.figure.Eyes.AddMouth(item.LoadPicture("happy_birds/beak"));
        beak.Hurt = beak.Joyful = item.LoadPicture("happy_birds/beak-open");
        beak.Transform.LocalPosition = new Vector3(0, -0.33f, 0);

        var profile = new SceneObject("Profile", look.figure.Owner);
        profile.AddPicture($"happy_birds/plumes-{side.Name}", PlumesOrder);
        look.profile = profile.Transform;
        look.normalBird = AddWing(profile, side, side == Side.Red ? -30 : 30);
        look.jumpingBird = AddWing(profile, side, side == Side.Red ? 40 : -40);

        look.deadBird = item.AddFigure("happy_birds/bald", BirdOrder, side, new Vector2(0, 0.13f), 0.74f);
        look.deadBird.Eyes.Head = null;
        look.deadBird.Eyes.AddMouth();

        look.jumpParticle = AddPuff(item, side == Side.Red ? -90 : 90);
        look.bounceSound = Things.Boing();
    });

    private static SceneObject AddWing(SceneObject profile, Side side, float angle)
    {
        var wing = profile.AddPoint(-0.16f, -0.08f);
        wing.LocalAngle = angle;
        wing.Owner.AddPicture($"happy_birds/wing-{side.Name}", WingOrder);
        return wing.Owner;
    }

    private static void AddBalloon(SceneObject root, Body2D holder)
    {
        var item = new SceneObject("Balloon", root);
        item.AddPicture("happy_birds/balloon", BalloonOrder, new Vector2(0.5f, 10 / 180f));
        item.Add<Balloon>(balloon =>
        {
            balloon.holder = holder;
            balloon.cord = new SceneObject("Cord", item).Add<LineRenderer>(cord =>
            {
                cord.StartWidth = cord.EndWidth = 0.05f;
                cord.StartColor = cord.EndColor = Color.White;
                cord.SortingOrder = BalloonOrder - 1;
            });
        });
    }

    /// <summary>The air that a wing pushes away.</summary>
    private static Particles AddPuff(SceneObject bird, float direction)
    {
        var puff = bird.AddBurst(ParticleShape.Dot, count: 4, BirdOrder - 1);
        puff.Lifetime = (0.3f, 0.45f);
        puff.Speed = (3, 5);
        puff.Direction = direction;
        puff.Spread = 35;
        return puff;
    }

    private static Particles AddFeathers(SceneObject root)
    {
        var feathers = root.AddBurst(ParticleShape.Sprite, count: 22, FeatherOrder);
        feathers.Sprite = Sprite.Load("happy_birds/feather");
        feathers.Size = (0.25f, 0.45f);
        feathers.Lifetime = (0.8f, 1.6f);
        feathers.Speed = (4, 11);
        feathers.Gravity = new Vector2(0, -2);
        return feathers;
    }
}
