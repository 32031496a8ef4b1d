using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Throw;

/// <summary>A village green at dusk, between two nets.</summary>
internal static class ThrowTemplate
{
    public const string BallLayer = "Snowball";
    public const string NetLayer = "Net";

    /// <summary>From the playfield's lower end to its upper one: the field lies on its side, so it is that wide.</summary>
    private const float Width = 14;

    public const float NetPlace = 6.55f;
    private const float NetHeight = 3.1f;
    private const float FullPull = 0.25f;
    private const int BackdropOrder = -20;
    private const int NetOrder = 10;
    private const int EffectOrder = 35;
    private const int OverlayOrder = 60;

    private static readonly Material2D Mesh = new(friction: 0.3f, bounce: 0.5f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "50_THROW",
        prefabName = "Throw",
        nome = new StringaTradotta("Snowball Fight"),
        descrizione = new StringaTradotta("Throw over the hill. A snowman that is hit has to collect himself."),
        instructions = new StringaTradotta("Pull back from your snowman and let go. Heads count 5, middles 2, bottoms 1. Ten points win, so aim high."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
        isSinglePlayerLandscape = true,
        isMultiPlayerLandscape = true,
    };

    [Template("Throw")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Lilac, Width);
        var rig = AddRig(root, camera);
        AddSnowfall(root);
        var game = root.Add<ThrowController>(game =>
        {
            game.scoreToWin = 10;
            game.difficultyInvervalEasy = new Vector2(0, 1);
            game.difficultyInvervalMedium = new Vector2(0, 1);
            game.difficultyInvervalHard = new Vector2(0, 1);
            game.Fall = 18;
            game.knockBackForceOnHeadHit = new Vector2(3, 4.5f);
            game.knockBackForceOnTorsoHit = new Vector2(2, 3);
            game.knockBackForceOnLegHit = new Vector2(1.2f, 2);
            game.forcePercentageAppliedUpwards = 1.2f;
            game.cameraFovRange = new Vector2(Width / 2, Width / 2 + 0.45f);
            game.moveCameraToPlayerDuration = 0.2f;
            game.gameArenasAvailable = ThrowArenaTemplate.All;
            game.gameCamera = rig;
            game.gameEffects = AddEffects(root);
            game.redPlayer = ThrowPlayerTemplate.Build(root, Player.RED);
            game.bluePlayer = ThrowPlayerTemplate.Build(root, Player.BLUE);
            game.redSafeNet = AddNet(root, -1);
            game.blueSafeNet = AddNet(root, 1);
            game.gameCanvas = AddCanvas(root, rig.Overlay.Owner);
            game.gameBot = root.Add<ThrowBot>(bot =>
            {
                bot.aimForEasy = new ThrowBotAim(new Vector3(4, 5, 6), 6);
                bot.aimForMedium = new ThrowBotAim(new Vector3(1.8f, 2.6f, 3.5f), 8);
                bot.aimForHard = new ThrowBotAim(new Vector3(0.8f, 1.3f, 1.9f), 10);
                bot.targetAreaOffsetRatio = new Vector2(0, -0.4f);

                // The flattest way would graze the hill.
                bot.minMaxAngle = new Vector2(-20, 30);
                bot.trajectoryObstacleMask = Layers.Mask(ThrowArenaTemplate.Layer);
            });
        });
        game.gameInput = root.Add<ThrowInput>(input =>
        {
            input.gameCamera = camera;
            input.gameCanvas = game.gameCanvas;
            input.screenDragPercentageForMaxForce = FullPull;
            input.touchStartRadiusForPlayer = 1.9f;
            input.ThrowForceRange = new Vector2(5, 17);
            input.ThrowAngleRange = new Vector2(5, 80);
            input.touchAngleSmoothing = 0.05f;
        });

        game.redPlayer.Pull.Reach = game.bluePlayer.Pull.Reach = FullPull * Width;
        AddKeys(root, rig, game.redPlayer, Side.Red, game.gameCanvas.touchPlayerFeedback);
        AddKeys(root, rig, game.bluePlayer, Side.Blue, game.gameCanvas.touchPlayerFeedback);
    }

    private static ThrowCamera AddRig(SceneObject root, Camera camera)
    {
        var item = new SceneObject("Camera rig", root);
        camera.Transform.SetParent(item.Transform);
        camera.Transform.Angle = -90;
        return item.Add<ThrowCamera>(rig =>
        {
            rig.gameCamera = camera;
            item.LayOut(isWide => rig.SeeksHighBall = isWide);
            rig.Reach = new Vector2(Width / 2, 0.25f);
            rig.smoothSpeedForPlayer = 30;
            rig.Overlay = new SceneObject("Overlay", item).Transform;
            rig.Backdrop = root.AddItem(0, 0).AddPicture("throw/floor", BackdropOrder, new Vector2(0.5f, 450 / 1300f)).Transform;

            // More of the sky, for upright windows and high balls.
            rig.Backdrop.Owner.AddLine(width: 14, Palette.Floors.Lilac.Lip, BackdropOrder - 1, new(-10, 13.6f, 0), new(10, 13.6f, 0));
        });
    }

    private static void AddSnowfall(SceneObject root) => root.AddItem(0, 6).Add<Particles>(flakes =>
    {
        flakes.Looping = true;
        flakes.Rate = 6;
        flakes.Colors = [Color.White.WithAlpha(0.75f)];
        flakes.SortingOrder = ThrowArenaTemplate.Order - 2;
        flakes.Area = new Vector2(Width, 0);
        flakes.Size = (0.06f, 0.16f);
        flakes.Lifetime = (9, 12);
        flakes.Speed = (0, 0.2f);
        flakes.Wind = new Vector2(0.15f, -0.9f);
        flakes.SizeOverLife = Curve.Through((0, 1), (1, 1));
    });

    private static void AddKeys(SceneObject root, ThrowCamera rig, ThrowPlayer player, Side side, ThrowHint hint) =>
        new SceneObject("Grip", rig.Overlay.Owner).Add<ThrowGrip>(grip =>
        {
            grip.Thrower = player;
            grip.Hand = root.Add<PullKeys>(hand =>
            {
                hand.Side = side;
                hand.Target = grip.Owner;
                hand.IsExplained = () => hint.Owner.Active;
                hand.Reach = FullPull * Screen.Height;
            });
        });

    /// <summary>Stops whoever is thrown against it, and catches the balls that fly out, however high.</summary>
    private static ThrowSafeNet AddNet(SceneObject root, int side)
    {
        var wall = root.AddItem(side * (NetPlace + 0.5f), 0);
        wall.Layer = Layers.Get(NetLayer);
        wall.Add<BoxCollider2D>(box =>
        {
            box.Size = new Vector2(1, 40);
            box.Material = Mesh;
        });
        var net = root.AddItem(side * NetPlace, ThrowArenaTemplate.Floor);
        net.AddPicture("throw/net", NetOrder, new Vector2(12 / 70f, 10 / 317f)).FlipX = side < 0;
        return root.AddItem(side * (NetPlace + 5.4f), 0).Add<BoxCollider2D>(box =>
        {
            box.Size = new Vector2(10, 80);
            box.IsTrigger = true;
        }).Owner.Add<ThrowSafeNet>(safeNet => safeNet.Top = ThrowArenaTemplate.Floor + NetHeight);
    }

    private static ThrowEffects AddEffects(SceneObject root) => root.Add<ThrowEffects>(effects =>
    {
        effects.snowballHitParticle = root.AddBurst(ParticleShape.Dot, 16, EffectOrder, Color.White, Palette.Floors.Ice.Base, Palette.Floors.Ice.Pattern)
            .With(size: (0.12f, 0.4f), speed: (2, 8));
        effects.snowballHitParticle.Spread = 65;
        effects.snowballHitParticle.Gravity = new Vector2(0, -10);
        effects.startTurnAudio = Elements.Snow();
        effects.prepareThrowAudio = Recipe.Run(0.16f, Elements.Snow(), Elements.Snow().Varied(1), Elements.Snow().Varied(2));
        effects.throwSnowballAudio = Elements.Swish();
        effects.playerHitAudio = Things.WhackNow().And(Elements.Snow(), volume: 0.7f);
        effects.snowballHitAudio = Things.Pillow().And(Elements.Snow(), after: 0.03f, volume: 0.8f);
        effects.headshotHitAudio = Elements.Cork();
        effects.bodyFallAudio = Things.Thud();
        effects.playerResetAudio = Recipe.Run(0.1f, Things.ThudNow(), Things.ThudNow().Pitched(1.25f), Things.ThudNow().Pitched(1.6f)).And(Voices.Hup(), after: 0.2f);
        effects.gameFinishedAudio = Signals.RoundWon();
    });

    /// <param name="overlay">Measures one unit from its middle to each side of the picture.</param>
    private static ThrowCanvas AddCanvas(SceneObject root, SceneObject overlay) => root.Add<ThrowCanvas>(canvas =>
    {
        var signs = overlay.AddInterface("Signs", OverlayOrder);
        signs.Transform.LocalScale = new Vector3(2 / Screen.Height);
        canvas.redHealthBar = AddHealthBar(signs, Side.Red);
        canvas.blueHealthBar = AddHealthBar(signs, Side.Blue);
        canvas.Keys = [AddKeyCaps(signs, Side.Red, Palette.Red), AddKeyCaps(signs, Side.Blue, Palette.Blue)];
        canvas.touchPlayerFeedback = AddHint(root);
        canvas.touchWrongFeedback = new SceneObject("Wrong", root) { Active = false };
        canvas.touchWrongFeedback.AddPicture("throw/splat", OverlayOrder);
        canvas.touchWrongFeedback.Add<Transizione>();
    });

    private static ThrowHealthBar AddHealthBar(SceneObject signs, Side side)
    {
        const float width = 340;
        const float height = 30;
        const float edge = 10;
        var outwards = -side.Forward;
        var item = signs.AddPart("Health", outwards * 305, 300, 0, 0);
        item.AddPart("Back", 0, 0, width + edge, height + edge).AddPlate(Palette.Plum.Shade, (height + edge) / 2, Palette.Plum.Lip).IsTouchTarget = false;
        var trail = AddFill(Color.White);
        var fill = AddFill(side.Colors.Base);
        var head = item.AddPart("Head", outwards * (width / 2 + 32), 6, 92, 92);
        head.AddPicture(Sprite.Load($"throw/head-{side.Name}"));
        var cross = head.AddPart("Cross", 0, 0, 92, 92);
        cross.AddPicture(Sprite.Load("throw/cross"));

        // Drawn for red, whose head looks to the right.
        cross.Transform.LocalScale = new Vector3(side.Forward, 1, 1);
        cross.Active = false;
        return item.Add<ThrowHealthBar>(bar =>
        {
            bar.healthBarFill = fill;
            bar.healthBarFillAnimation = trail;
            bar.healthBarX = cross;
            bar.delayBeforeAnimation = 0.5f;
            bar.animationDuration = 0.4f;
        });

        // It empties towards the head.
        RectTransform AddFill(Color color)
        {
            var part = item.AddPart("Fill", outwards * width / 2, 0, width, height);
            part.Rect().Pivot = new Vector2(side == Side.Red ? 0 : 1, 0.5f);
            part.AddPlate(color, height / 2).IsTouchTarget = false;
            return part.Rect();
        }
    }

    /// <summary>One person may use either hand.</summary>
    private static SceneObject AddKeyCaps(SceneObject canvas, Side side, ColorRamp colors)
    {
        var isOtherHand = Hands.OnePlayer && side == Side.Blue;
        if (isOtherHand) colors = Palette.Red;
        var keys = canvas.AddPart("Keys", side == Side.Red ? -385 : isOtherHand ? -130 : 385, -296, 240, 112);
        keys.Add<KeyCaps>(caps =>
        {
            caps.Side = isOtherHand ? Side.Red : side;
            caps.OtherHand = isOtherHand;
            caps.IsTouchTarget = false;
            caps.Color = colors.Base;
            caps.LipColor = colors.Lip;
        });
        keys.Add<Transizione>();
        return keys;
    }

    private static ThrowHint AddHint(SceneObject root)
    {
        var item = new SceneObject("Hint", root) { Active = false };
        return item.Add<ThrowHint>(hint =>
        {
            hint.Gloves = new(side => item.LoadPicture($"Input/glove-{side.Name}", Glove.FingerTip));
            hint.Glove = new SceneObject("Glove", item).Add<SpriteRenderer>(glove => glove.SortingOrder = OverlayOrder);
            hint.Band = new SceneObject("Band", item).Add<LineRenderer>(band =>
            {
                band.UsesWorldSpace = false;
                band.StartWidth = band.EndWidth = 0.1f;
                band.SortingOrder = OverlayOrder - 1;
            });
        });
    }
}
