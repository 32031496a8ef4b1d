namespace Corvane.Lumira.HappyBirds;

/// <summary>A desert between two giant cacti. Both birds fly there, but each side sees its own alone.</summary>
internal static class HappyBirdsTemplate
{
    /// <summary>What both views show.</summary>
    private const string DesertLayer = "Desert";

    private const float PixelsPerUnit = 128;

    /// <summary>From the prickles below to those above.</summary>
    private const float Height = 6;

    /// <summary>Spikes on each side.</summary>
    private const int Spikes = 6;

    private const float SpikeDistance = 0.9f;

    /// <summary>From the middle to the tip of a spike that is out.</summary>
    private const float SpikeReach = 1.62f;

    /// <summary>From the middle to a bird's place at the wall.</summary>
    private const float TurningPlace = 2;

    /// <summary>From the middle to the trunk's skin.</summary>
    private const float WallPlace = 2.43f;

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
        id = "19_HAPPYBIRDS",
        prefabName = "HappyBirds",
        nome = new StringaTradotta("Cactus Birds"),
        descrizione = new StringaTradotta("One bird falls down, the other falls up. Mind the cacti."),
        instructions = new StringaTradotta("Red falls down, blue falls up. Tap to flap back. Meet each wall where no cactus sticks out. Whoever gets pricked loses the round. Three rounds win."),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
    };

    [Template("HappyBirds")]
    private static void Build(SceneObject root)
    {
        var (red, blue) = (LayerOf(Giocatore.ROSSO), LayerOf(Giocatore.BLU));
        Physics2D.IgnoreLayers(Layers.Get(red), Layers.Get(blue));
        var views = root.AddSplitScreen(
            Palette.Floors.Butter, Palette.Leaf.Shade, Height, Layers.Mask(red, DesertLayer), Layers.Mask(blue, DesertLayer), isCentred: false);
        var desert = new SceneObject("Desert", root) { Layer = Layers.Get(DesertLayer) }.WithPictures(PixelsPerUnit);
        desert.AddFloor("happy_birds/floor");
        foreach (var side in new[] { -1, 1 }) AddWall(desert, side);
        foreach (var up in new[] { -1, 1 }) AddBed(desert, up);

        var spikes = AddSpikeController(root, desert);
        var game = root.Add<HappyBirdsController>(game =>
        {
            SetRules(game);
            game.views = views;
            game.spikeController = spikes;
            game.leftCollideWall = root.AddPoint(-TurningPlace, 0);
            game.rightCollideWall = root.AddPoint(TurningPlace, 0);
            game.collideFloor = root.AddPoint(0, 0.9f - Height / 2);
            game.collideCeiling = root.AddPoint(0, Height / 2 - 0.9f);
            game.leftHit = AddFeathers(desert);
            game.rightHit = AddFeathers(desert);

            game.jumpSound = Elements.Puff().Pitched(2.2f);
            game.hitWallSound = Things.Pillow();
            game.dieSound = Elements.Balloon().And(Voices.Wail(), after: 0.15f);
        });
        spikes.happyBirdsController = game;

        game.redBird = AddBird(root, game, Giocatore.ROSSO);
        game.blueBird = AddBird(root, game, Giocatore.BLU);
        AddBalloon(game.blueBird);
        game.cacti = [AddFace(root, game.redBird, views.Red), AddFace(root, game.blueBird, views.Blue)];

        root.AddSingleButton(Side.Red, _ => game.redBird.Flap());
        root.AddSingleButton(Side.Blue, _ => game.blueBird.Flap());
        root.AddJumpKey(Side.Red);
        root.AddJumpKey(Side.Blue);
    }

    private static SpikeController AddSpikeController(SceneObject root, SceneObject desert) => root.Add<SpikeController>(spikes =>
    {
        spikes.leftSpikes = AddSpikes(desert, -1);
        spikes.rightSpikes = AddSpikes(desert, 1);
        spikes.left = root.AddPoint(-SpikeReach, 0);
        spikes.right = root.AddPoint(SpikeReach, 0);
        spikes.initialSpikeDistance = 0.96f;
        spikes.speedMultiplier = 5;
        spikes.slideSound = Elements.Rustle();
    });

    private static void SetRules(HappyBirdsController game)
    {
        game.punteggioPerVincere = 3;
        game.intervalloDifficoltaEasy = new Vector2(0, 0.10f);
        game.intervalloDifficoltaMedium = new Vector2(0, 0.18f);
        game.intervalloDifficoltaHard = new Vector2(0, 0.27f);
        game.PVPSpikeInterval = (1, 2);
        game.easySpikeInterval = (1, 1);
        game.mediumSpikeInterval = (1, 2);
        game.hardSpikeInterval = (1, 2);

        game.gravity = 1;
        game.gravityAfterDead = 1.6f;
        game.jumpForce = 3.5f;
        game.xSpeed = 2;
        game.rotationOnDeath = new Vector2(400, 800);
        game.delayBeforeNextSpike = 0.35f;
        game.delayBeforeNextRound = 0.8f;
    }

    /// <param name="side">-1 for the left wall, 1 for the right one.</param>
    private static Transform[] AddSpikes(SceneObject desert, int side) => [.. Enumerable.Range(0, Spikes).Select(number =>
    {
        var spike = desert.AddPoint(side * SpikeReach, (number - (Spikes - 1) / 2f) * SpikeDistance);
        spike.Owner.AddPicture("happy_birds/arm", SpikeOrder, new Vector2(180 / 210f, 0.5f)).FlipX = side > 0;
        spike.Owner.Add<CapsuleCollider2D>(arm =>
        {
            arm.IsTrigger = true;
            arm.Size = new Vector2(1.3f, 0.5f);
            arm.Offset = new Vector2(side * 0.65f, 0);
        });
        return spike;
    })];

    private static string LayerOf(Giocatore giocatore) => $"{giocatore.Side} bird";

    private static void AddWall(SceneObject desert, int side) =>
        desert.AddItem(side * WallPlace, 0).AddPicture("happy_birds/trunk", WallOrder, new Vector2(200 / 230f, 0.5f)).FlipX = side > 0;

    /// <summary>Each side's outer cactus has one.</summary>
    private static Eyes AddFace(SceneObject root, Bird favourite, Camera view)
    {
        var place = root.AddItem(-favourite.color.Side.Forward * (WallPlace + 0.5f), 1);
        place.Layer = favourite.Owner.Layer;
        var eyes = place.AddFace(size: 0.8f, order: WallOrder + 2);
        eyes.Head = null;
        eyes.Target = favourite.Transform;
        eyes.AddMouth(Mouth.Smile);
        place.Add<CactusFace>(face => (face.View, face.Eyes) = (view, eyes));
        return eyes;
    }

    /// <param name="up">Where its prickles point: 1 on the floor, -1 on the ceiling.</param>
    private static void AddBed(SceneObject desert, int up)
    {
        var bed = desert.AddItem(0, -up * Height / 2);
        bed.AddPicture("happy_birds/bed", WallOrder + 1, new Vector2(0.5f, 466 / 540f)).FlipY = up < 0;
        bed.Add<BoxCollider2D>(box =>
        {
            box.IsTrigger = true;
            box.Size = new Vector2(6, 2 * BedHeight);
        });
    }

    private static Bird AddBird(SceneObject root, HappyBirdsController game, Giocatore color)
    {
        var isRed = color.IsRosso();
        var name = color.Side.Name;
        var item = new SceneObject(name, root) { Layer = Layers.Get(LayerOf(color)) }.WithPictures(PixelsPerUnit);

        // Beside the countdown.
        item.Transform.Position2D = new Vector2(isRed ? -1.9f : 1.9f, 0);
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

    private static void AddBalloon(Bird bird)
    {
        var item = new SceneObject("Balloon", bird.Transform.Parent!.Owner) { Layer = bird.Owner.Layer }.WithPictures(PixelsPerUnit);
        item.AddPicture("happy_birds/balloon", BalloonOrder, new Vector2(0.5f, 10 / 180f));
        item.Add<Balloon>(balloon =>
        {
            balloon.holder = bird.rigidbody2d;
            balloon.Prickles = Layers.Mask(DesertLayer);
            balloon.cord = new SceneObject("Cord", item).AddLine(0.05f, Color.White, BalloonOrder - 1);
        });
    }

    /// <summary>The air that a wing pushes away.</summary>
    private static Particles AddPuff(SceneObject bird, float direction)
    {
        var puff = bird.AddBurst(ParticleShape.Dot, count: 4, BirdOrder - 1).With(speed: (3, 5), lifetime: (0.3f, 0.45f));
        puff.Direction = direction;
        puff.Spread = 35;
        return puff;
    }

    private static Particles AddFeathers(SceneObject desert)
    {
        var feathers = desert.AddBurst(Sprite.Load("happy_birds/feather"), count: 22, FeatherOrder)
            .With(size: (0.25f, 0.45f), speed: (4, 11), lifetime: (0.8f, 1.6f));
        feathers.Gravity = new Vector2(0, -2);
        return feathers;
    }
}
