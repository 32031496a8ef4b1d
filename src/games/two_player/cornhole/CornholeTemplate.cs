using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Cornhole;

internal static class CornholeTemplate
{
    private const float BagPlace = -19.7f;

    /// <summary>How far a bag can be carried towards the board.</summary>
    private const float DragWay = 10;

    private const int BoardOrder = -10;
    private const int TowelOrder = -15;
    private const int MarmotOrder = 46;
    private const int GuestOrder = 30;
    private const int BubbleOrder = 115;

    private static readonly Vector2 BoardMiddle = new(0, 4);
    private static readonly Vector2 BoardSize = new(11.6f, 16);
    private static readonly Vector2 HolePlace = new(0, 8.5f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "33_CORNHOLE",
        prefabName = "Cornhole",
        nome = new StringaTradotta("Bean Bags"),
        descrizione = new StringaTradotta("The marmot in the hole collects pillows. Send yours."),
        instructions = new StringaTradotta("Flick your bags at the board: 1 point on it, 3 down the hole. Knock the others off. Six bags each, most points win."),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
    };

    [Template("Cornhole")]
    internal static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Mint, height: 50);
        camera.LiesDown = true;
        camera.Needs(Rect.Between(new Vector2(-10.7f, -25), new Vector2(10.7f, 19.7f)));
        Lawn.Build(root, BagPlace + DragWay);
        root.AddItem(0, 20.5f).InWideWindow(-2.6f, 10.6f).AddPicture("cornhole/hedge", GuestOrder - 5, new Vector2(0.5f, 0));
        var game = root.Add<ControllerCornhole>(cornhole =>
        {
            SetRules(cornhole);
            cornhole._camera = camera;
            cornhole._board = AddBoard(root);
            cornhole.MagnetArea = AddMagnet(root);
            cornhole.BagLaunchPoint = root.AddPoint(0, BagPlace);
            cornhole.DraggableArea = new Rect(-8, BagPlace - 4, 16, 4 + DragWay);
            cornhole.redBagSpawnPoint = AddTowel(root, Side.Red);
            cornhole.blueBagSpawnPoint = AddTowel(root, Side.Blue);
            cornhole.RedBagPrefab = new Template("Red bag", bag => BagTemplate.Build(bag, Player.RED));
            cornhole.BlueBagPrefab = new Template("Blue bag", bag => BagTemplate.Build(bag, Player.BLUE));
            cornhole.Marmot = AddMarmot(root);
            cornhole.Guests = AddGuests(root);
            cornhole.LeavingOrder = GuestOrder - 6;
            cornhole.Bubble = AddBubble(root);
            cornhole._audios = AddSounds(root);
        });

        AddHands(root, game);
    }

    private static void SetRules(ControllerCornhole cornhole)
    {
        cornhole.numberOfBags = 6;
        cornhole.maxBagSpeed = 22.5f;
        cornhole.throwPower = 0.8f;
        cornhole.gravityMultiplier = 2.56f;
        cornhole.magnetStrength = [7, 2.5f, 1.3f];
        cornhole.maxSpeedToEnterHole = [7.5f, 6, 6];
        cornhole.bagFoldIntensity = 0.9f;
        cornhole.bagMaxDragHeight = 7;
        cornhole.bagLandedDrag = 4.2f;
        cornhole.bagScale = 1;
        cornhole.bagStopSpeed = 0.3f;
        cornhole.delayAfterThrow = 0.15f;
        cornhole.bagHeldOffset = new Vector3(0, 0.8f, 0);
        cornhole.bagShadowMaxHeightOffset = new Vector2(7, -7);
        cornhole.standbyBagScale = 0.55f;
        cornhole.spaceBetweenStandbyBags = 2.2f;
        cornhole.zoomInCameraSize = 23;
        cornhole.aiThrowPosition = new Vector3(0, 6, 0);
        cornhole.holeSize = [1.2f, 1, 1];
        cornhole.holeColliderSize = [2, 1.75f, 1.75f];
        cornhole.aiHorizontalVariance = new Vector2(-8, 8);
        cornhole.aiVerticalVariance = new Vector2(-4.8f, 1.6f);
        cornhole.difficultyInvervalEasy = new Vector2(0.4f, 0.5f);
        cornhole.difficultyInvervalMedium = new Vector2(0.68f, 0.79f);
        cornhole.difficultyInvervalHard = new Vector2(0.79f, 0.91f);
        cornhole.DragSizeCurve = Curve.Smooth((0, 0), (1, 1));
    }

    private static void AddHands(SceneObject root, ControllerCornhole game)
    {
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
        sounds.BagMoveToCenter = Elements.Whoosh();
        sounds.BagLandInBoard = Things.Knock().And(Things.Pillow());
        sounds.BagLandOutside = Things.Pillow();
        sounds.Score = new(Signals.ChimeUp(), Signals.ChimeUp().Pitched(0.75f));
        sounds.Push = Things.Pillow().Pitched(1.2f);
    });

    /// <summary>Where a side's bags nap until it is their turn; the place of the last one.</summary>
    private static Transform AddTowel(SceneObject root, Side side)
    {
        var towel = root.AddItem(-8.1f * side.Forward, -18.1f);
        towel.AddThickPicture($"cornhole/towel-{side.Name}", TowelOrder, thickness: 0.3f);
        return towel.AddPoint(0, -5.5f);
    }

    private static Guests AddGuests(SceneObject root) => root.Add<Guests>(guests => guests.Figures =
    [
        AddGuest(root, "sheep", new Vector2(-9.8f, -2), new Vector2(-3, -11.8f), new Vector2(-0.1f, 2), 1.7f),
        AddGuest(root, "hedgehog", new Vector2(-9.8f, 6), new Vector2(9, 6.2f), new Vector2(0, 1.85f), 1.9f),
        AddGuest(root, "snail", new Vector2(-8.6f, 14), new Vector2(7, -11.6f), new Vector2(-2.4f, 2.6f), 1.7f),
    ]);

    private static Figure AddGuest(SceneObject root, string picture, Vector2 place, Vector2 wide, Vector2 face, float faceSize)
    {
        var item = root.AddItem(place.X, place.Y).InWideWindow(wide.X, wide.Y);
        item.Transform.LocalScale = new Vector3(0.85f);
        return item.AddFigure($"cornhole/{picture}", GuestOrder, face, faceSize, feet: 10 / 170f);
    }

    private static SpeechBubble AddBubble(SceneObject root)
    {
        var item = new SceneObject("Speech bubble", root);
        item.Add<StaysUpright>();
        item.AddPicture("cornhole/bubble", BubbleOrder, new Vector2(0.5f, 0.1f));
        var text = item.AddItem(0, 2.05f).Add<TextRenderer>(words =>
        {
            words.Color = Palette.Ink;
            words.SortingOrder = BubbleOrder + 1;
        });
        item.Active = false;
        return item.Add<SpeechBubble>(bubble => bubble.Text = text);
    }

    private static Board AddBoard(SceneObject root)
    {
        var item = root.AddItem(BoardMiddle.X, BoardMiddle.Y);
        item.AddThickPicture("cornhole/board", BoardOrder, thickness: 0.8f);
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
        var item = root.AddItem(9.9f, -6).InWideWindow(15.8f, -9.4f);
        item.LayOut(isWide => item.Transform.LocalScale = new Vector3(isWide ? 0.9f : 0.8f));
        var figure = item.AddFigure("cornhole/marmot", MarmotOrder, face: new Vector2(0, 3), faceSize: 2.7f, feet: 37 / 220f);
        figure.Eyes.Mood = Mood.Asleep;
        figure.Eyes.Head = null;
        figure.Owner.AddItem(0, 0.3f).AddPicture("cornhole/paws", order: 3);
        return item.Add<Marmot>(marmot =>
        {
            marmot.Figure = figure;
            marmot.Nose = figure.Owner.AddPoint(-2.4f, 5);
            marmot.Feathers = AddFeathers(figure.Owner);
            marmot.Snore = Voices.Snore(Head.Big);
            marmot.PillowSound = Things.Pillow();
        });
    }

    private static Particles AddFeathers(SceneObject marmot)
    {
        var feathers = marmot.AddBurst(marmot.LoadPicture("cornhole/feather"), count: 12, order: 65)
            .With(size: (1.1f, 1.9f), speed: (8, 20), lifetime: (0.8f, 1.4f));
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
