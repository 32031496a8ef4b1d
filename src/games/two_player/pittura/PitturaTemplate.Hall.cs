namespace Corvane.Lumira.Pittura;

/// <content>The hall, and what stands in it.</content>
internal static partial class PitturaTemplate
{
    /// <summary>How many pixels make a unit, in the canvas on which the paint lies: just as many as in a window of 1920 × 1080.</summary>
    private const int PaintPixelsPerUnit = 135;

    private const float WallThickness = 1;

    /// <summary>Width of the tape around the floor.</summary>
    private const float TapeWidth = 0.16f;

    /// <summary>Height of what is seen of the wall behind the tape.</summary>
    private const float WallHeight = 0.58f;
    private const float UprightWallHeight = 1.5f;

    private const float BareWallHeight = 1.6f;

    /// <summary>Below the tape in a wide window.</summary>
    private const float Margin = 0.1f;

    /// <summary>From the middle of the floor to where tins appear.</summary>
    private static readonly Vector2 TinArea = Half - new Vector2(0.8f);

    private static readonly Color HeavyLids = Color.Hex("#A96A3E");
    private static readonly Material2D Skirting = new(friction: 0, bounce: 0.1f);

    /// <summary>So wide that the scores don't lie on the wall, but at the sides.</summary>
    private static bool HasBareWall => Display.WindowSize.X > 2.09f * Display.WindowSize.Y;

    /// <returns>The paint on the floor.</returns>
    private static CameraDrawTexture AddHall(SceneObject root, Camera camera)
    {
        root.AddFloor($"{Folder}/floor");
        root.AddPicture($"{Folder}/tape", TapeOrder);
        var edge = Half + new Vector2(TapeWidth);
        root.AddItem(0, edge.Y).InWideWindow(0, edge.X).AddPicture($"{Folder}/wall", WallOrder, new Vector2(0.5f, 20 / 620f));
        root.LayOut(SeenOfHall, hall => camera.Needs(hall));
        foreach (var side in new[] { Vector2.UnitX, Vector2.UnitY, -Vector2.UnitX, -Vector2.UnitY })
        {
            root.Add<BoxCollider2D>(wall =>
            {
                wall.Offset = side * (Half + new Vector2(WallThickness / 2));
                wall.Size = side.X == 0 ? new Vector2(2 * Half.X, WallThickness) : new Vector2(WallThickness, 2 * Half.Y);
                wall.Material = Skirting;
            });
        }

        return AddPaint(root);

        Rect SeenOfHall() => Display.IsWideForGames
            ? Rect.Between(-edge - new Vector2(HasBareWall ? BareWallHeight : WallHeight, 0), edge + new Vector2(Margin, 0))
            : Rect.Between(-edge, edge + new Vector2(0, UprightWallHeight));
    }

    private static CameraDrawTexture AddPaint(SceneObject root)
    {
        var painter = new SceneObject("Paint", root);

        // As the floor lies in a wide window, where turning the canvas would take too long.
        painter.Transform.Angle = 90;
        painter.Add<Camera>(camera =>
        {
            camera.Size = Half.X;
            camera.LayerMask = Layers.Mask(PaintLayer);
        });
        return painter.Add<CameraDrawTexture>(paint =>
        {
            paint.width = (int)(2 * Half.Y * PaintPixelsPerUnit);
            paint.height = (int)(2 * Half.X * PaintPixelsPerUnit);
            paint.SortingOrder = PaintOrder;
        });
    }

    /// <summary>It hangs on the wall until the last seconds, which lie on the floor.</summary>
    private static void AddClock(SceneObject root, ControllerPittura game)
    {
        game.WallClock = AtClock();
        game.WallClock.AddPicture($"{Folder}/clock", LadderOrder);
        game.scrittaSecondi = AtClock().Add<TextRenderer>(text =>
        {
            (text.Size, text.Color) = (0.45f, Palette.Ink);
            text.SortingOrder = LadderOrder + 1;
        });

        SceneObject AtClock() => root.AddItem(-2.3f, 7.05f).InWideWindow(-5.67f, 3.95f).WithPictures(150);
    }

    private static Sloth AddSloth(SceneObject root)
    {
        var place = root.AddItem(0.2f, 7.15f).InWideWindow(4.8f, 3.77f).WithPictures(200);

        // There, blue's keys need room beside it.
        root.LayOut(isWide => place.Transform.LocalScale = new Vector3(isWide ? 0.78f : 1));
        place.AddPicture($"{Folder}/ladder", LadderOrder);
        var sloth = place.AddFigure($"{Folder}/sloth", LadderOrder + 1, face: new Vector2(0, 0.1f), faceSize: 0.46f);
        sloth.Eyes.Head = null;
        sloth.Eyes.Lids = HeavyLids;
        sloth.Eyes.AddMouth(Mouth.Smile).Transform.LocalPosition = new Vector3(0, -0.62f, 0);
        return place.Add<Sloth>(painter =>
        {
            painter.Figure = sloth;
            painter.Hm = Voices.Hm(Head.Big);
            painter.Scream = Voices.Wail(Head.Small);
            painter.Thought = place.AddItem(1.25f, 0.08f);
            painter.Thought.AddPicture($"{Folder}/thought", LadderOrder + 3);
            painter.Thought.Add<Transizione>();
            painter.Paint = painter.Thought.AddItem(0.06f, 0).AddPicture($"{Folder}/drop", LadderOrder + 4);
            painter.Paint.Color = Palette.Blue.Base;
            sloth.Eyes.Target = painter.Thought.Transform;
        });
    }

    private static PitturaPowerUp AddTin(SceneObject root, ControllerPittura game)
    {
        var item = root.AddItem(0, 0);
        item.Add<StaysUpright>();
        item.Add<Transizione>();
        item.Add<CircleCollider2D>(rim =>
        {
            rim.IsTrigger = true;
            rim.Radius = 0.5f;
        });
        var tin = item.Add<PitturaPowerUp>(tin =>
        {
            tin.controller = game;
            tin.spriteRenderer = item.AddPicture($"{Folder}/tin-bomb", TinOrder);
            tin.spriteVelocita = item.LoadPicture($"{Folder}/tin-speed");
            tin.spriteIngrandimento = item.LoadPicture($"{Folder}/tin-size");
            tin.spriteBomba = item.LoadPicture($"{Folder}/tin-bomb");
            tin.suonoVelocita = Elements.Whoosh();
            tin.suonoIngrandimento = Things.LongBoing();
            tin.suonoBomba = Splatter();
            tin.suonoCreato = Things.Pan();
        });
        item.Active = false;
        return tin;
    }

    private static AudioClip Splatter() =>
        Things.Slap().With(Elements.Splash(), 0.02f).With(Elements.Squelch().Pitched(0.8f).WithVolume(0.6f), 0.35f);
}
