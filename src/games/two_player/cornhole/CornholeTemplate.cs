using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Cornhole;

internal static class CornholeTemplate
{
    private const float BagPlace = -14.2f;
    private const float DragWay = 4.4f;
    private const float LineDepth = 22.9f;
    private const int BoardOrder = -10;
    private const int MarmotOrder = -12;

    private static readonly Vector2 BoardMiddle = new(0, 9.5f);
    private static readonly Vector2 BoardSize = new(9.6f, 16);
    private static readonly Vector2 HolePlace = new(0, 14);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "10_CORNHOLE",
        prefabName = "Cornhole",
        nome = new StringaTradotta("Bean Bags"),
        descrizione = new StringaTradotta("The marmot in the hole collects pillows. Send yours."),
        instructions = new StringaTradotta("Flick your bags at the board: 1 point on it, 3 down the hole. Knock the others off. Five bags each, most points win."),
        immagineHeader = Sprite.Load("cornhole/header"),
        instructionPicture = Sprite.Load("cornhole/play"),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
    };

    [Template("Cornhole")]
    internal static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Shell, height: 50);
        Lawn.Build(root, BagPlace + DragWay);
        var line = AddLine(root, camera);
        var game = root.Add<ControllerCornhole>(cornhole =>
        {
            cornhole.numberOfBags = 5;
            cornhole.maxBagSpeed = 24;
            cornhole.throwPower = 0.8f;
            cornhole.gravityMultiplier = 2.56f;
            cornhole.magnetStrength = [10, 2.5f, 1.3f];
            cornhole.maxSpeedToEnterHole = [9.6f, 8, 8];
            cornhole.bagFoldIntensity = 0.9f;
            cornhole.bagMaxDragHeight = 7;
            cornhole.bagLandedDrag = 2.56f;
            cornhole.bagStopSpeed = 0.3f;
            cornhole.delayAfterThrow = 0.15f;
            cornhole.bagHeldOffset = new Vector3(0, 0.8f, 0);
            cornhole.bagShadowMaxHeightOffset = new Vector2(7, -7);
            cornhole.spaceBetweenStandbyBags = 2.5f;
            cornhole.zoomInCameraSize = 15.5f;
            cornhole.aiThrowPosition = new Vector3(0, DragWay, 0);
            cornhole.holeSize = [1.2f, 1, 1];
            cornhole.holeColliderSize = [1.8f, 1.5f, 1.5f];
            cornhole.aiHorizontalVariance = new Vector2(-4.8f, 4.8f);
            cornhole.aiVerticalVariance = new Vector2(-4.8f, 1.6f);
            cornhole.difficultyInvervalEasy = new Vector2(0, 0.2f);
            cornhole.difficultyInvervalMedium = new Vector2(0.55f, 0.7f);
            cornhole.difficultyInvervalHard = new Vector2(0.65f, 0.85f);
            cornhole.DragSizeCurve = Curve.Smooth((0, 0), (1, 1));

            cornhole._camera = camera;
            cornhole._board = AddBoard(root);
            cornhole.MagnetArea = AddMagnet(root);
            cornhole.BagLaunchPoint = root.AddPoint(0, BagPlace);
            cornhole.DraggableArea = new Rect(-8, BagPlace - 4, 16, 4 + DragWay);
            cornhole.redBagSpawnPoint = line.AddPoint(-11.3f, -0.4f);
            cornhole.blueBagSpawnPoint = line.AddPoint(11.3f, -0.4f);
            cornhole.RedBagPrefab = new Template("Red bag", bag => BagTemplate.Build(bag, Player.RED));
            cornhole.BlueBagPrefab = new Template("Blue bag", bag => BagTemplate.Build(bag, Player.BLUE));
            cornhole.Marmot = AddMarmot(root);
            cornhole._audios = AddSounds(root);
        });

        foreach (var side in Enum.GetValues<Side>())
        {
            root.Add<ThrowKeys>(hand =>
            {
                hand.Side = side;
                hand.Target = game.BagLaunchPoint.Owner;
                hand.Game = game;
                hand.Arrow = AddArrow(hand.Target);
            });
            root.AddGloveHint(side, game.BagLaunchPoint, game.BagLaunchPoint.Owner.AddPoint(0, 8), until: () => game.IsHolding(side));
        }
    }

    private static CornholeAudioClips AddSounds(SceneObject root) => root.Add<CornholeAudioClips>(sounds =>
    {
        sounds.GrabBag = Elements.Rustle();
        sounds.ThrowBag = Elements.Swish();
        sounds.CancelDrag = Things.Pillow();
        sounds.BagMoveToCenter = Elements.Whoosh().WithVolume(0.5f);
        sounds.BagLandInBoard = Things.Knock().And(Things.Pillow());
        sounds.BagLandOutside = Things.Pillow();
        sounds.Score = Signals.ChimeUp();
        sounds.BoardPoint = Signals.Point();
        sounds.PointLost = Signals.PointLost();
        sounds.Push = Things.Pillow().Pitched(1.2f);
    });

    private static SceneObject AddLine(SceneObject root, Camera camera)
    {
        var item = new SceneObject("Washing line", root);
        item.AddPicture("cornhole/line", order: 40);
        item.AddPicture("cornhole/pegs", order: 60);
        item.Add<WashingLine>(line =>
        {
            line.Camera = camera;
            line.Depth = LineDepth;
        });
        return item;
    }

    private static Board AddBoard(SceneObject root)
    {
        var item = root.AddItem(BoardMiddle.X, BoardMiddle.Y);
        item.AddPicture("cornhole/board", BoardOrder);
        item.Add<BoxCollider2D>(box =>
        {
            box.IsTrigger = true;
            box.Size = BoardSize;
        });
        var place = root.AddItem(HolePlace.X, HolePlace.Y);
        var picture = new SceneObject("Picture", place);
        picture.AddPicture("cornhole/hole", BoardOrder + 1);
        place.Add<CircleCollider2D>(circle => circle.IsTrigger = true);
        return item.Add<Board>(board => board.Hole = place.Add<Hole>(hole => hole.Picture = picture));
    }

    private static CircleCollider2D AddMagnet(SceneObject root) => root.AddItem(HolePlace.X, HolePlace.Y).Add<CircleCollider2D>(circle =>
    {
        circle.IsTrigger = true;
        circle.Radius = 6;
    });

    private static Marmot AddMarmot(SceneObject root)
    {
        var item = root.AddItem(0, BoardMiddle.Y + BoardSize.Y / 2 + 2.5f);
        item.AddItem(0, -2.4f).AddPicture("cornhole/paws", BoardOrder + 1);
        var figure = item.AddFigure("cornhole/marmot", MarmotOrder, face: new Vector2(0, 0.15f), faceSize: 2.7f);
        figure.Eyes.Mood = Mood.Asleep;
        figure.Eyes.Head = null;
        return item.Add<Marmot>(marmot =>
        {
            marmot.Figure = figure;
            marmot.Nose = item.AddPoint(3.6f, 1.2f);
            marmot.Feathers = AddFeathers(item);
            marmot.Snore = Voices.Snore(Head.Big);
            marmot.PillowSound = Things.Pillow();
        });
    }

    private static Particles AddFeathers(SceneObject marmot)
    {
        var feathers = marmot.AddBurst(ParticleShape.Sprinkle, count: 18, order: 65, Color.White, Palette.Shell.Base, Palette.Shell.Shade)
            .With(size: (0.6f, 1.1f), speed: (8, 20), lifetime: (0.8f, 1.4f));
        feathers.Gravity = new Vector2(0, -4);
        return feathers;
    }

    private static Transform AddArrow(SceneObject spot)
    {
        var item = new SceneObject("Arrow", spot);
        item.AddPicture("cornhole/arrow", order: 45, pivot: new Vector2(0.5f, 0));
        item.Active = false;
        return item.Transform;
    }
}
