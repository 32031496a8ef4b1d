/// <summary>Builds what the shell's screens have in common. Places are distances from the middle of the parent.</summary>
internal static class ShellWidgets
{
    /// <summary>From a wide window's side to the middle of the button in its corner.</summary>
    public const float CornerDistance = 78;

    private const float SlideDistance = 240;
    private const float FloorShape = 1000;

    private static readonly AudioClip Click = Signals.Button();

    /// <summary>A canvas of that <see cref="CanvasOrder"/>, for screens that are measured by the window whatever game is open.</summary>
    public static SceneObject AddCanvas(this SceneObject root, string name, int order)
    {
        var canvas = UiObject.Create(name, root);
        canvas.Add<Canvas>(canvas =>
        {
            canvas.Order = order;
            canvas.BelongsToWindow = true;
        });
        return canvas;
    }

    /// <summary>A hidden screen that fills the window and slides in.</summary>
    /// <param name="isPlain">Whether the floor has no pattern, since scenery will stand on it.</param>
    public static T AddScreen<T>(this SceneObject canvas, string name, Color floor, bool isPlain = false) where T : MenuInterfaccia, new()
    {
        var slide = new Vector3(SlideDistance, 0, 0);
        var screen = canvas.AddHidden(name, transition =>
        {
            transition.animazioneEntrata = new Transizione.AnimazioneCompleta
            {
                motion = new AnimationPart<Vector3>(slide, 0.32f, curva: CurvaAnimazione.Logaritmica()),
                opacity = new AnimationPart<float>(0, 0.12f),
            };
            transition.animazioneUscita = new Transizione.AnimazioneCompleta
            {
                motion = new AnimationPart<Vector3>(slide, 0.2f, curva: CurvaAnimazione.Esponenziale()),
                opacity = new AnimationPart<float>(0, 0.2f),
            };
        });
        var behind = screen.AddFloor(floor);
        if (!isPlain) behind.AddSides();
        return screen.Add<T>(menu => menu.coversAll = true);
    }

    /// <summary>A hidden screen that is a panel over what was there before; it pops up.</summary>
    public static T AddPopup<T>(this SceneObject canvas, string name, Vector2 size, out SceneObject panel) where T : MenuInterfaccia, new()
    {
        var screen = canvas.AddHidden(name);
        screen.AddShade();
        panel = screen.AddPanel(size).Owner;
        return screen.Add<T>();
    }

    /// <summary>An element that fills its parent, hidden until its <see cref="Transizione"/> shows it, in real time.</summary>
    public static SceneObject AddHidden(this SceneObject parent, string name, Action<Transizione>? configure = null)
    {
        var hidden = new SceneObject(name, parent) { Active = false };
        hidden.Rect().Stretch();
        hidden.Add<CanvasGroup>();
        hidden.Add<Transizione>(transition =>
        {
            transition.timeIndipendent = true;
            configure?.Invoke(transition);
        });
        return hidden;
    }

    /// <summary>A colour behind everything.</summary>
    public static Image AddFloor(this SceneObject screen, Color color)
    {
        var floor = new SceneObject("Floor", screen);
        floor.Rect().Stretch();
        return floor.Add<Image>(image =>
        {
            image.Color = color;
            image.FillsWindow = true;
        });
    }

    /// <summary>Red's circle and blue's square beside the playfield, to be seen in a wide window.</summary>
    public static void AddSides(this Image floor)
    {
        AddShape(-1, 0.5f * FloorShape);
        AddShape(1, 0.3f * FloorShape);

        void AddShape(int side, float radius) =>
            floor.Owner.AddPart("Shape", side * 980, side * 240, FloorShape, FloorShape).AddPlate(Color.White.WithAlpha(0.3f), radius).IsTouchTarget = false;
    }

    /// <summary>A pill with a text and, if wanted, a picture before it.</summary>
    public static Bottone AddPill(
        this SceneObject parent, StringaTradotta text, float x, float y, Vector2 size, Action clicked, bool main = false, string? picture = null)
    {
        var button = parent.AddButton<Bottone>(text, size, clicked, main);
        button.pressSound = Click;
        button.Rect().AnchoredPosition = new Vector2(x, y);
        if (picture is null) return button;
        var sprite = Sprite.Load($"pictures/{picture}");
        var (height, margin) = (size.Y * 0.72f, size.Y * 0.28f);
        var width = height * sprite.Size.X / sprite.Size.Y;
        button.Owner.AddPart("Icon", margin + width / 2 - size.X / 2, 0, width, height).AddPicture(sprite);
        button.GetInChildren<Label>(includeInactive: true)!.Rect().Stretch(left: margin + width, right: margin);
        return button;
    }

    /// <summary>A white cushion with a picture.</summary>
    public static Bottone AddIconButton(this SceneObject parent, string picture, float x, float y, Action clicked)
    {
        var button = parent.AddPart($"Button {picture}", x, y, 80, 80);
        button.AddPlate(Color.White, 32, Palette.Floors.Shell.Lip, lipHeight: 7);
        button.AddPart("Icon", 0, 0, 60, 60).AddPicture(Sprite.Load($"pictures/{picture}"));
        return button.Add<Bottone>(bottone =>
        {
            bottone.Clicked = clicked;
            bottone.pressSound = Click;
        });
    }

    /// <summary>A screen's way back, in its upper left corner.</summary>
    public static void AddWayBack(this MenuInterfaccia menu, string picture = "icon-back")
    {
        var button = menu.Owner.AddIconButton(picture, -290, 562, menu.Chiudi);
        button.LeadsBack = true;
        button.Owner.AtEdgeWhenWide(-1, CornerDistance);
    }

    /// <summary>The name of a screen and its way back.</summary>
    public static void AddTitleBar(this MenuInterfaccia menu, StringaTradotta title)
    {
        menu.AddWayBack();
        menu.Owner.AddText(title, 0, 562, new Vector2(470, 80), 50, FontWeight.Bold);
    }

    /// <summary>Lets what scrolls out of a list at its upper end, so far below its parent's, fade into that floor.</summary>
    public static void AddEdge(this ScrollView list, Color floor, float top = 0)
    {
        // It stands a little above the end, beside the list, which would cut it off there.
        const float Overlap = 2;
        var edge = new SceneObject("Edge", list.Owner.Transform.Parent!.Owner);
        edge.Rect().AnchorMin = Vector2.UnitY;
        edge.Rect().AnchorMax = Vector2.One;
        edge.Rect().Pivot = new Vector2(0.5f, 1);
        edge.Rect().AnchoredPosition = new Vector2(0, Overlap - top);
        edge.Rect().SizeDelta = new Vector2(0, 36 + Overlap);
        var picture = edge.AddPicture(Sprite.Load("pictures/fade"));
        picture.KeepsAspect = false;
        picture.Color = floor;
        edge.Add<ScrollEdge>(fade =>
        {
            fade.List = list;
            fade.Fade = picture;
        });
    }

    /// <summary>Closes a panel from its upper right corner.</summary>
    public static void AddClose(this SceneObject panel, Vector2 panelSize, Action clicked) =>
        panel.AddIconButton("icon-close", panelSize.X / 2 - 30, panelSize.Y / 2 - 30, clicked);

    /// <summary>Lets the part play videos, and show a picture until one is ready.</summary>
    public static VideoStreaming AddVideo(this SceneObject part)
    {
        part.AddPicture();

        // A rounder film would let the corners of the picture peep out.
        var player = part.AddPart("Player", 0, 0, 0, 0).Add<VideoPlayer>(player => player.CornerRadius = 28);
        player.Rect().Stretch();
        return part.Add<VideoStreaming>(streaming => streaming.videoPlayer = player);
    }

    /// <summary>A line or paragraph in ink, as large as fits there.</summary>
    public static Label AddText(
        this SceneObject parent, string text, float x, float y, Vector2 area, float size, FontWeight weight = FontWeight.SemiBold)
    {
        var label = parent.AddPart("Text", x, y, area.X, area.Y).AddLabel(text, size, weight);
        label.MinSize = MathF.Min(size, 20);
        return label;
    }
}
