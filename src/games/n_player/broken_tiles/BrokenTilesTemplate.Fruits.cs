namespace Corvane.NPlayers.BrokenTiles;

/// <content>Who walks on the ice.</content>
internal static partial class BrokenTilesTemplate
{
    /// <summary>Radius of what a fruit stands on: two that touch are near enough to go down together.</summary>
    private const float Radius = 0.27f;

    private const float FruitPixelsPerUnit = 250;

    private const float Speed = 2.8f;

    private static BrokenTilesEntity AddFruit(SceneObject tray, BrokenTilesController game, Side side, Vector2Int home)
    {
        var item = tray.AddItem(0, 0);
        item.Add<CircleCollider2D>(ring => ring.Radius = Radius);
        var body = item.Add<Body2D>(body =>
        {
            body.GravityScale = 0;
            body.FreezeRotation = true;
            body.Drag = 3;
            body.Material = new Material2D(friction: 0, bounce: 0.3f);
        });
        item.AddMotor(Elements.IceSlide(), Speed, volume: 0.2f);
        var stick = tray.AddStick(side);
        if (side.IsComputer) return item.Add<BrokenTilesBot>(SetBot);
        var player = item.Add<BrokenTilesPlayer>(Set);
        stick.onFixedUpdate = true;
        stick.eventoOnKeep.AddRuntimeListener(player.OnButtonPress);
        stick.eventoOnRelease.AddRuntimeListener(player.OnButtonRelease);
        return player;

        void Set(BrokenTilesEntity fruit)
        {
            fruit.Side = side;
            fruit.brokenTilesController = game;
            fruit.myRigidbody = body;
            fruit.Home = home;
            fruit.moveVelocity = Speed;
            fruit.spawnDuration = 0.4f;
            fruit.fallDuration = 0.25f;
            fruit.Look = AddLook(item, fruit);
        }

        void SetBot(BrokenTilesBot bot)
        {
            Set(bot);
            bot.brokenTileChance = new Vector3(0.45f, 0.18f, 0);
            bot.weight = new Vector3(0.8f, 1.2f, 3);
            bot.maxPathRecalculation = new Vector3(0, 100, 1000);
            bot.moveVelocity = 3.7f;
            bot.rotationForce = 0.8f;
            bot.minDistanceFromTile = 0.2f;
        }
    }

    private static FruitLook AddLook(SceneObject item, BrokenTilesEntity fruit)
    {
        var look = new SceneObject("Look", item).WithPictures(FruitPixelsPerUnit);
        look.Add<StaysUpright>();
        return look.Add<FruitLook>(seen =>
        {
            seen.Fruit = fruit;
            seen.Figure = look.AddFigure($"{Folder}/fruit", FruitOrder, fruit.Side, face: new Vector2(0, 0.2f), faceSize: 0.44f, feet: 0.39f);
            seen.Figure.Owner.Add<DepthOrder>(order => (order.Ground, order.Middle, order.Fineness) = (item.Transform, FruitOrder, 2));
            seen.Feet = look.AddPoint(0, -1);
            seen.Straw = seen.Figure.Owner.AddItem(0, -0.02f);
            seen.Straw.AddPicture($"{Folder}/straw", order: 8, new Vector2(0.07f, 0.17f));
            seen.Ripple = seen.Figure.Owner.AddItem(0, 0);
            seen.Ripple.AddPicture($"{Folder}/ripple", order: 7);
            seen.Splash = look.AddBurst(ParticleShape.Dot, 16, SplashOrder, Palette.Sun.Glint, Color.White);
            seen.DropSound = Elements.Whoosh();
            seen.LandingSound = Things.Pillow();
            seen.SplashSound = Elements.Splash();
            seen.SlurpSound = JugSounds.Slurp();
            seen.BurpSound = Voices.Burp(fruit.Side.Head);
        });
    }
}
