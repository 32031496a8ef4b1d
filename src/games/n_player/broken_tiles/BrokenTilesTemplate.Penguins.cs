namespace Corvane.NPlayers.BrokenTiles;

/// <content>The penguins.</content>
internal static partial class BrokenTilesTemplate
{
    /// <summary>Of the swimming ring.</summary>
    private const float Radius = 0.5f;

    private const float PenguinPixelsPerUnit = 175;

    private const float Speed = 2.8f;

    private static BrokenTilesEntity AddPenguin(SceneObject tray, BrokenTilesController game, Side side, Vector2Int home)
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

        void Set(BrokenTilesEntity penguin)
        {
            penguin.Side = side;
            penguin.brokenTilesController = game;
            penguin.myRigidbody = body;
            penguin.Home = home;
            penguin.moveVelocity = Speed;
            penguin.spawnDuration = 0.4f;
            penguin.fallDuration = 0.25f;
            penguin.Look = AddLook(item, penguin);
        }

        void SetBot(BrokenTilesBot bot)
        {
            Set(bot);
            bot.brokenTileChance = new Vector3(0.45f, 0.2f, 0);
            bot.weight = new Vector3(0.8f, 1, 1.1f);
            bot.maxPathRecalculation = new Vector3(0, 5, 100);
            bot.care = new Vector3(0, 0.2f, 0.7f);
            bot.rotationForce = 0.8f;
            bot.minDistanceFromTile = 0.2f;
        }
    }

    private static PenguinLook AddLook(SceneObject item, BrokenTilesEntity penguin)
    {
        var look = new SceneObject("Look", item).WithPictures(PenguinPixelsPerUnit);
        look.Add<StaysUpright>();
        return look.Add<PenguinLook>(p =>
        {
            p.Penguin = penguin;
            p.Figure = look.AddFigure($"{Folder}/penguin", PenguinOrder, penguin.Side, face: new Vector2(0, 0.08f), faceSize: 0.55f);
            p.Figure.Owner.Add<DepthOrder>(order => (order.Ground, order.Middle, order.Fineness) = (item.Transform, PenguinOrder, 2));
            p.Feet = look.AddPoint(0, -1);
            p.Straw = p.Figure.Owner.AddItem(0, -0.1f);
            p.Straw.AddPicture($"{Folder}/straw", order: 8, new Vector2(0.07f, 0.17f));
            p.Ripple = look.AddItem(0, -0.3f);
            p.Ripple.AddPicture($"{Folder}/ripple", LemonadeOrder + 2);
            p.Splash = look.AddBurst(ParticleShape.Dot, 16, SplashOrder, Palette.Sun.Glint, Color.White);
            p.LandingSound = Things.Pillow();
            p.SplashSound = Elements.Splash();
            p.SlurpSound = JugSounds.Slurp();
            p.BurpSound = Voices.Burp(penguin.Side.Head);
        });
    }
}
