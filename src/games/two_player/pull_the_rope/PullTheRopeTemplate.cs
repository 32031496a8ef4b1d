using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.PullTheRope;

/// <summary>A savanna with a pool of mud. Two ostriches pull at a rope, and a canary sits on the knot.</summary>
internal static class PullTheRopeTemplate
{
    private const string Folder = "pull_the_rope";

    private const int MeadowOrder = -6;
    private const int MudOrder = -5;
    private const int FanOrder = -3;
    private const int FootOrder = 0;
    private const int BodyOrder = 2;
    private const int RopeOrder = 4;
    private const int HeadOrder = 6;
    private const int CanaryOrder = 8;
    private const int SplashOrder = 20;
    private const int DustOrder = 150;

    /// <summary>From the knot to a puller's middle, and from there to its head.</summary>
    private const float BodyDistance = 3.2f;
    private const float NeckLength = 1.8f;

    private const float FootDistance = 1.05f;

    /// <summary>From the rope to the edge of the meadows.</summary>
    private const float MeadowDistance = 1.75f;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "31_PULLTHEROPE",
        prefabName = "PullTheRope",
        nome = new StringaTradotta("Tug of War"),
        descrizione = new StringaTradotta("Pull harder, or see the mud from below."),
        instructions = new StringaTradotta("Tap fast, on one spot, and drag the other one into the mud. Two rounds win."),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
    };

    [Template("PullTheRope")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Butter);
        camera.LiesDown = true;

        // Whoever has won a round stands farthest from the mud.
        camera.Needs(Rect.Around(Vector2.Zero, new Vector2(5.6f, 11.8f)));
        root.AddFloor($"{Folder}/floor").Owner.Add<StaysUpright>();
        AddMeadows(root);
        root.Add<ControllerPullTheRope>(game =>
        {
            game.maxScore = 2;
            game.difficultyInvervalEasy = new Vector2(0.7f, 0.77f);
            game.difficultyInvervalMedium = new Vector2(0.79f, 0.825f);
            game.difficultyInvervalHard = new Vector2(0.795f, 0.83f);
            game.differenceOfScoreForExtremeDifficulty = 1;
            game.yMovePerTap = 0.1f;

            // Each tap pulls more than the one before, so that equals come to an end, too.
            game.increaseYForHowManyTaps = 1000;
            game.yMovementIncreaseRatio = Curve.Through((0, 0.5f), (1, 39));
            game.lerpDelay = 0.15f;
            game.delayAfterRoundWin = 2.2f;
            game.touchDistanceAllowed = 1;
            game.Threshold = 1.1f;
            game.winningSoundEffect = Things.Whistle(0.4f);
            game.SnapSound = Things.BowString();

            game.Flash = AddDust(root);
            AddPool(root);
            game.MovingParts = new SceneObject("Moving parts", root);
            game.RopeFlag = AddCanary(root, game.MovingParts);
            var swamp = root.AddItem(0, -0.62f).InWideWindow(0, -0.45f);

            // Upright, the winner's beak is right above the pool.
            root.LayOut(isWide => swamp.Transform.LocalScale = new Vector3(isWide ? 1 : 0.75f));
            game.RopeFlag.Perch = swamp.AddPoint(0, 2.1f);
            game.Players = new(side => AddPuller(root, game, swamp, side.Player));
            game.Fans = [.. AddFans(root, Side.Red), .. AddFans(root, Side.Blue)];
            foreach (var fan in game.Fans) fan.Eyes.Target = game.RopeFlag.Transform;
        });
    }

    /// <summary>One along each side of the rope.</summary>
    private static void AddMeadows(SceneObject root)
    {
        foreach (var bank in new[] { -1, 1 })
        {
            var meadow = root.AddItem(bank * MeadowDistance, 0);
            meadow.Transform.LocalAngle = bank < 0 ? 180 : 0;
            meadow.AddPicture($"{Folder}/meadow", MeadowOrder, new Vector2(50 / 550f, 0.5f));
        }
    }

    /// <summary>Adds the fans, who stand in the meadows behind the one whom they want to win.</summary>
    private static IEnumerable<Figure> AddFans(SceneObject root, Side side)
    {
        string[] animals = ["meerkat", "zebra", "elephant", "zebra", "elephant", "meerkat"];
        for (var number = 0; number < animals.Length; number++)
        {
            var (isFar, place) = (number < 3, number % 3);
            var fan = root.AddItem(isFar ? -2.3f : 2.3f, -side.Forward * (1.5f + 1.2f * place) - 0.5f)
                .InWideWindow(-side.Forward * (2 + 1.15f * place), isFar ? 1.62f : -2.62f);
            yield return fan.AddFigure($"{Folder}/{animals[number]}", FanOrder, side, face: new Vector2(0, 0.74f), faceSize: 0.52f, feet: 10 / 134f);
        }
    }

    private static Transizione AddDust(SceneObject root)
    {
        var dust = new SceneObject("Dust", root);
        dust.AddPicture($"{Folder}/dust", DustOrder);
        var flash = dust.Add<Transizione>();
        dust.Active = false;
        return flash;
    }

    private static void AddPool(SceneObject root)
    {
        var item = new SceneObject("Mud", root);
        item.AddPicture($"{Folder}/mud", MudOrder);
        item.Add<StaysUpright>();
        item.Transform.LocalScale = new Vector3(0.52f);
    }

    private static Canary AddCanary(SceneObject root, SceneObject rope)
    {
        var item = new SceneObject("Canary", rope);
        item.Add<StaysUpright>();
        return item.Add<Canary>(canary =>
        {
            canary.Figure = item.AddFigure($"{Folder}/canary", CanaryOrder, face: new Vector2(0, 0.1f), faceSize: 0.72f);
            canary.Figure.Eyes.Head = null;
            canary.RisingSong = Animals.Tweet(rising: true);
            canary.FallingSong = Animals.Tweet(rising: false);
        });
    }

    private static Puller AddPuller(SceneObject root, ControllerPullTheRope game, SceneObject swamp, Player player)
    {
        var (side, color, away) = (player.Side, player.Side.Name, -player.Side.Forward);
        var item = game.MovingParts.AddItem(0, away * BodyDistance);
        var look = new SceneObject("Look", item);
        var body = new SceneObject("Body", look);
        body.Add<StaysUpright>();
        body.AddPicture($"{Folder}/body-{color}", BodyOrder);
        var rope = look.AddPoint(0, -away * BodyDistance);
        rope.LocalAngle = player == Player.RED ? 180 : 0;
        rope.Owner.AddPicture($"{Folder}/rope", RopeOrder, new Vector2(0.5f, 0));
        var neck = look.AddPoint(0, -away * (NeckLength - 1.2f));
        neck.LocalAngle = player.Side.Angle;
        neck.Owner.AddPicture($"{Folder}/neck", BodyOrder - 1, new Vector2(0.5f, 0));

        var head = look.AddItem(0, -away * NeckLength);
        var beak = head.AddPoint(0, 0);
        beak.LocalAngle = neck.LocalAngle;
        beak.Owner.AddThickPicture($"{Folder}/beak", HeadOrder + 1, 0.05f);

        var puller = item.Add<Puller>(puller =>
        {
            puller.player = player;
            puller.Look = look;
            puller.Head = head.AddFigure($"{Folder}/head", HeadOrder, side, face: Vector2.Zero, faceSize: 0.8f);
            puller.Head.Owner.Add<StaysUpright>();

            // Where the beak is beside the eyes, these make room for it.
            var eyes = puller.Head.Eyes.Transform;
            root.LayOut(isWide => eyes.LocalPosition = new Vector3(isWide ? 0.1f * away : 0, 0, 0));
            puller.Head.Eyes.Target = game.RopeFlag.Transform;
            puller.Legs = [AddFoot(root, -0.5f, away), AddFoot(root, 0.5f, away)];
            puller.maxDistanceBetweenHeadAndLegs = 0.25f;
            puller.legMovementValue = 0.4f;
            puller.legMovementAnimationLength = 0.08f;
            puller.SweatEffect = AddSweat(puller.Head.Owner);
            puller.Colors = side.Colors;
            puller.playerTapSoundEffect = Things.ThudNow().Pitched(side == Side.Red ? 1.2f : 0.95f);
            puller.Periscope = AddPeriscope(swamp, color);
            puller.MudSplash = AddMud(root);
            puller.FlopSound = Things.Slap().And(Elements.Splash().Pitched(0.8f), 0.01f, 1.2f);
        });

        root.AddSingleButton(side, touch => game.TouchInput(player, touch.posizioneWorld.ToVector2()), gesture: HandGesture.Tug);
        return puller;
    }

    private static Transform AddFoot(SceneObject root, float x, int away)
    {
        var foot = root.AddPoint(x, away * (BodyDistance + FootDistance));
        foot.LocalAngle = away > 0 ? 180 : 0;
        foot.Owner.AddThickPicture($"{Folder}/foot", FootOrder, 0.05f);
        return foot;
    }

    private static Figure AddPeriscope(SceneObject swamp, string color)
    {
        var figure = swamp.AddFigure($"{Folder}/periscope-{color}", CanaryOrder + 1, face: new Vector2(0, 1.4f), faceSize: 0.85f, feet: 70 / 330f);
        figure.Owner.Active = false;
        return figure;
    }

    private static Particles AddSweat(SceneObject head) =>
        head.AddBurst(ParticleShape.Dot, 2, SplashOrder, Palette.Floors.Ice.Pattern, Color.White).With(size: (0.1f, 0.18f));

    private static Particles AddMud(SceneObject root) =>
        root.AddBurst(Sprite.Load($"{Folder}/splat"), 40, SplashOrder, Color.White, Color.Hex("#D8C6BC"))
            .With(size: (0.5f, 1.7f), speed: (8, 26), lifetime: (0.7f, 1.2f));
}
