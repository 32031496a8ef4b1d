using SDL;
using SkiaSharp;

public sealed class InterfaceTests
{
    private readonly TestWorld world = new();
    private readonly SceneObject canvas = UiObject.Create("canvas");
    private readonly List<string> clicks = [];

    public InterfaceTests() => canvas.Add<Canvas>();

    [Fact]
    public void AFingerThatScrollsDoesNotClick()
    {
        var view = AddList(tiles: 10, out var tiles);
        world.PlayFrames(1);
        Assert.Equal(1, view.NormalizedPosition.Y);

        Swipe(1, new Vector2(360, 640), new Vector2(0, 30), frames: 6);
        Assert.Empty(clicks);
        var lifted = view.NormalizedPosition.Y;
        Assert.InRange(lifted, 0.5f, 0.95f);

        world.PlayFrames(20);
        Assert.True(view.NormalizedPosition.Y < lifted, "The list does not glide on.");

        view.StopMoving();
        Tap(1, tiles[5].Position2D);
        Assert.Equal(["tile 5"], clicks);
    }

    [Fact]
    public void AFlickWithinAFrameScrolls()
    {
        var view = AddList(tiles: 10, out _);
        world.PlayFrames(1);
        Fingers.Press(1, new Vector2(360, 600));
        world.PlayFrames(1);
        Fingers.Move(1, new Vector2(360, 700));
        Fingers.Release(1);
        world.PlayFrames(1);
        Assert.Empty(clicks);
        var lifted = view.Content.AnchoredPosition.Y;
        Assert.Equal(100, lifted, 0.5f);

        world.PlayFrames(10);
        Assert.True(view.Content.AnchoredPosition.Y > lifted, "The list does not glide on.");
    }

    [Fact]
    public void AListPulledBeyondItsEndComesBack()
    {
        var view = AddList(tiles: 10, out _);
        world.PlayFrames(1);
        Fingers.Press(1, new Vector2(360, 900));
        world.PlayFrames(1);
        Fingers.Move(1, new Vector2(360, 500));
        world.PlayFrames(1);
        Assert.InRange(view.Content.AnchoredPosition.Y, -399, -50);

        Clock.TimeScale = 0;
        Fingers.Release(1);
        world.Play(1.5f);
        Assert.Equal(0, view.Content.AnchoredPosition.Y, 0.01f);
        Assert.Equal(Vector2.Zero, view.Velocity);
    }

    [Fact]
    public void AKeptPictureIsSeenWhereItHasGone()
    {
        var panel = canvas.AddPanel(new Vector2(100)).Owner;
        panel.Add<KeptPicture>();
        using var window = SKSurface.Create(new SKImageInfo(720, 1280));
        foreach (var x in new[] { -200, 200 })
        {
            panel.Rect().AnchoredPosition = new Vector2(x, 0);
            world.PlayFrames(1);
            Display.Draw(window.Canvas, Screen.Size, holdsLast: true);
        }

        using var pixels = window.PeekPixels();
        var empty = pixels.GetPixelColor(360, 100);
        Assert.Equal(empty, pixels.GetPixelColor(160, 640));
        Assert.NotEqual(empty, pixels.GetPixelColor(560, 640));
    }

    [Fact]
    public void TwoFingersPressTwoButtons()
    {
        AddButton("red", new Vector2(360, 100));
        AddButton("blue", new Vector2(360, 1180));
        Fingers.Press(1, new Vector2(360, 100));
        Fingers.Press(2, new Vector2(360, 1180));
        world.PlayFrames(2);
        Fingers.Release(2);
        world.PlayFrames(1);
        Assert.Equal(["blue"], clicks);
        Fingers.Release(1);
        world.PlayFrames(1);
        Assert.Equal(["blue", "red"], clicks);
    }

    [Fact]
    public void AFingerThatLeavesTheButtonOrIsTakenAwayDoesNotClick()
    {
        AddButton("left", new Vector2(360, 100));
        Swipe(1, new Vector2(360, 100), new Vector2(0, 50), frames: 4);
        Fingers.Press(1, new Vector2(360, 100));
        world.PlayFrames(1);
        Fingers.Release(1, canceled: true);
        world.PlayFrames(1);
        Assert.Empty(clicks);
    }

    [Theory]
    [InlineData(true, true, "front")]
    [InlineData(false, true, null)]
    [InlineData(true, false, "behind")]
    public void AGroupGovernsWhetherItsButtonsAnswer(bool interactable, bool blocksTouches, string? clicked)
    {
        AddButton("behind", new Vector2(360, 640));
        var group = new SceneObject("group", canvas).Add<CanvasGroup>();
        (group.Interactable, group.BlocksTouches) = (interactable, blocksTouches);
        AddButton("front", new Vector2(360, 640), group.Owner);

        Tap(1, new Vector2(360, 640));
        Assert.Equal(clicked is null ? [] : [clicked], clicks);
    }

    [Fact]
    public void ASliderFollowsTheFingerEvenWhenTurned()
    {
        var slider = new SceneObject("slider", canvas).Add<Slider>(slider => slider.Max = 10);
        slider.Rect().SizeDelta = new Vector2(452, 80);
        slider.Transform.Angle = 180;
        Fingers.Press(1, new Vector2(360, 640));
        world.PlayFrames(1);
        Assert.Equal(5, slider.Value, 3);
        Fingers.Move(1, new Vector2(260, 640));
        world.PlayFrames(1);
        Assert.Equal(7.5f, slider.Value, 3);

        // A quick hand moves on and lifts within one frame.
        Fingers.Move(1, new Vector2(460, 640));
        Fingers.Release(1);
        world.PlayFrames(1);
        Assert.Equal(2.5f, slider.Value, 3);
    }

    [Fact]
    public void ACanvasThatBelongsToTheWindowHasItsTopWhereTheWindowHasIt()
    {
        (canvas.Get<Canvas>()!.BelongsToWindow, Screen.IsLandscape) = (true, true);
        AddButton("top", new Vector2(360, 1200));
        world.PlayFrames(1);
        Tap(1, Display.ToPlayfield(new Vector2(360, 80), Display.WindowSize));
        Assert.Equal(["top"], clicks);
    }

    [Fact]
    public void KeysReachTheButtonsOfThePopupInFront()
    {
        AddButton("behind", new Vector2(360, 400));
        var popup = new SceneObject("popup", canvas);
        popup.Rect().Stretch();
        popup.Add<Image>();
        AddButton("yes", new Vector2(260, 640), popup);
        AddButton("no", new Vector2(460, 640), popup);

        UserInterface.Press(MenuKey.Down);
        UserInterface.Press(MenuKey.Right);
        UserInterface.Press(MenuKey.Down);
        UserInterface.Press(MenuKey.Confirm);
        world.PlayFrames(1);
        Assert.Equal(["no"], clicks);
    }

    [Fact]
    public void KeysPressTheMainButtonAndLeadOnFromIt()
    {
        AddButton("back", new Vector2(100, 1200));
        AddButton("play", new Vector2(360, 400));
        AddButton("solo", new Vector2(360, 200));
        canvas.Find("play")!.Get<Button>()!.IsMain = true;
        Press(MenuKey.Confirm);
        Press(MenuKey.Down, MenuKey.Confirm);
        Press(MenuKey.Up, MenuKey.Up, MenuKey.Confirm);
        Assert.Equal(["play", "solo", "back"], clicks);
    }

    [Fact]
    public void OfSeveralMainOnesKeysReachTheFirst()
    {
        AddButton("first", new Vector2(200, 600));
        AddButton("second", new Vector2(500, 600));
        foreach (var button in canvas.GetAllInChildren<Button>()) button.IsMain = true;
        Press(MenuKey.Right, MenuKey.Confirm);
        Assert.Equal(["first"], clicks);
    }

    [Fact]
    public void WhatIsInTheSameRowComesFirst()
    {
        AddButton("settings", new Vector2(60, 1200));
        AddButton("game", new Vector2(260, 1080));
        AddButton("tournament", new Vector2(660, 1200));
        Press(MenuKey.Next, MenuKey.Right, MenuKey.Confirm);
        Assert.Equal(["tournament"], clicks);
    }

    [Fact]
    public void DownLeadsToTheFirstRowOfAListThatLiesFarAside()
    {
        AddButton("back", new Vector2(60, 1200));
        foreach (var row in new[] { 1, 2, 3, 4, 5 }) AddButton($"row {row}", new Vector2(500, 1200 - 100 * row));
        Press(MenuKey.Next, MenuKey.Down, MenuKey.Confirm);
        Press(MenuKey.Down, MenuKey.Confirm);
        Assert.Equal(["row 1", "row 2"], clicks);
    }

    [Fact]
    public void WhoeverHitsOnAfterAMatchDoesNothingBeforeTheyHaveRested()
    {
        AddButton("play again", new Vector2(360, 640));
        canvas.Find("play again")!.Get<Button>()!.IsMain = true;
        var devices = new DeviceEvents(place => place);
        Screen.HasInterface = true;
        for (var hit = 0; hit < 20; hit++)
        {
            HitKey(devices, hit % 3 == 0 ? SDL_Scancode.SDL_SCANCODE_SPACE : SDL_Scancode.SDL_SCANCODE_DOWN);
            world.Play(0.2f);
            Screen.HasInterface = false;
        }

        Assert.Empty(clicks);
        world.Play(0.4f);
        HitKey(devices, SDL_Scancode.SDL_SCANCODE_SPACE);
        HitKey(devices, SDL_Scancode.SDL_SCANCODE_RETURN);
        world.PlayFrames(1);
        Assert.Equal(["play again", "play again"], clicks);
    }

    [Fact]
    public void AKeyThatMeansNothingInAMenuHoldsUpNoOther()
    {
        AddButton("play", new Vector2(360, 640));
        canvas.Find("play")!.Get<Button>()!.IsMain = true;
        var devices = new DeviceEvents(place => place);
        HitKey(devices, SDL_Scancode.SDL_SCANCODE_BACKSPACE);
        HitKey(devices, SDL_Scancode.SDL_SCANCODE_SPACE);
        world.PlayFrames(1);
        Assert.Equal(["play"], clicks);
    }

    /// <summary>The window takes the first Enter for itself, but not its repeats.</summary>
    [Fact]
    public void WhoeverHoldsAltAndEnterToFillTheScreenPressesNothing()
    {
        AddButton("play", new Vector2(360, 640));
        canvas.Find("play")!.Get<Button>()!.IsMain = true;
        var devices = new DeviceEvents(place => place);
        HitKey(devices, SDL_Scancode.SDL_SCANCODE_LALT);
        HitKey(devices, SDL_Scancode.SDL_SCANCODE_RETURN, repeat: true);
        world.PlayFrames(1);
        Assert.Empty(clicks);
    }

    [Fact]
    public void WhoeverHitsEscapeOnAfterAMatchDoesNotLeaveTheProgram()
    {
        var devices = new DeviceEvents(place => place);
        Screen.HasInterface = true;
        Assert.True(LeadsBack());
        Screen.HasInterface = false;
        for (var hits = 0; hits < 10; hits++) Assert.False(LeadsBack());
        world.Play(1);
        Assert.True(LeadsBack());
        Assert.True(LeadsBack());

        bool LeadsBack()
        {
            HitKey(devices, SDL_Scancode.SDL_SCANCODE_ESCAPE);
            world.PlayFrames(1);
            var pressed = Fingers.BackPressed;
            world.Play(0.3f);
            return pressed;
        }
    }

    [Fact]
    public void AKeyHeldSinceTheMatchDoesNotMoveTheFocus()
    {
        AddButton("upper", new Vector2(360, 900));
        AddButton("middle", new Vector2(360, 600));
        AddButton("lower", new Vector2(360, 300));
        UserInterface.MoveFocus(canvas.Find("upper")!.Get<Button>()!);
        var devices = new DeviceEvents(place => place);
        Screen.HasInterface = true;
        HitKey(devices, SDL_Scancode.SDL_SCANCODE_DOWN);
        Screen.HasInterface = false;
        HitKey(devices, SDL_Scancode.SDL_SCANCODE_DOWN, repeat: true);
        Press(MenuKey.Confirm);
        world.Play(1);
        HitKey(devices, SDL_Scancode.SDL_SCANCODE_DOWN);
        HitKey(devices, SDL_Scancode.SDL_SCANCODE_DOWN, repeat: true);
        Press(MenuKey.Confirm);
        Assert.Equal(["upper", "lower"], clicks);
    }

    [Fact]
    public void AListScrollsToWhereTheNextLayoutPutsATile()
    {
        var view = AddList(tiles: 20, out var tiles);
        world.PlayFrames(1);
        view.Content.Owner.Get<LayoutGroup>()!.CellSize *= 2;
        UserInterface.MoveFocus(tiles[10].Owner.Get<Button>()!);
        world.Play(2);
        Assert.True(view.Rect().ContainsScreenPoint(tiles[10].Position2D));
    }

    [Fact]
    public void NobodyLeavesARowByGoingPastItsEnd()
    {
        AddButton("settings", new Vector2(60, 1200));
        AddButton("first", new Vector2(200, 600));
        AddButton("second", new Vector2(500, 600));
        Press(MenuKey.Next, MenuKey.Next, MenuKey.Left, MenuKey.Confirm);
        Press(MenuKey.Up, MenuKey.Confirm);
        Assert.Equal(["first", "settings"], clicks);
    }

    [Fact]
    public void KeysTurnThePagesOfALongList()
    {
        AddList(tiles: 20, out var tiles);
        world.PlayFrames(1);
        Press(MenuKey.Next, MenuKey.PageDown, MenuKey.Confirm);
        Press(MenuKey.End, MenuKey.Confirm);
        Press(MenuKey.Home, MenuKey.Confirm);
        Assert.Equal(["tile 4", "tile 19", "tile 0"], clicks);
    }

    /// <summary>Nobody opens what they don't see.</summary>
    [Fact]
    public void AfterTheWheelAKeyFirstShowsTheFocusAmongWhatIsSeen()
    {
        var view = AddList(tiles: 20, out _);
        world.PlayFrames(1);
        Press(MenuKey.Next);
        view.NormalizedPosition = Vector2.Zero;
        world.Play(1);
        Press(MenuKey.Confirm);
        Assert.Empty(clicks);
        Press(MenuKey.Confirm);
        Assert.StartsWith("tile 1", Assert.Single(clicks));

        // A page is turned from there, too.
        Press(MenuKey.Home);
        world.Play(1);
        view.NormalizedPosition = new Vector2(0, 0.5f);
        world.Play(1);
        Press(MenuKey.PageDown);
        world.Play(1);
        Assert.True(view.NormalizedPosition.Y <= 0.5f);
    }

    [Fact]
    public void LettersThatChooseInMenusAreWrittenInATextField()
    {
        AddButton("above", new Vector2(360, 900));
        canvas.AddPanel(new Vector2(300)).Owner.Add<InputField>();
        Tap(1, Screen.Size / 2);
        SDL_Event press = default;
        press.key = new SDL_KeyboardEvent { type = SDL_EventType.SDL_EVENT_KEY_DOWN, scancode = SDL_Scancode.SDL_SCANCODE_W, key = SDL_Keycode.SDLK_W };
        new DeviceEvents(place => place).Handle(press, Screen.Size);
        world.PlayFrames(1);
        Assert.True(TextInput.Wanted);
    }

    /// <summary>A sign that takes two places is taken whole or not at all.</summary>
    [Fact]
    public void AFullTextFieldCutsNoSignInTwo()
    {
        var field = canvas.Add<InputField>(field => field.MaxLength = 3);
        field.Text = "ab🦆";
        Assert.Equal("ab", field.Text);
    }

    [Fact]
    public void KeysGoTheWayThatIsSeenWhereThePlayfieldLiesOnItsSide()
    {
        Screen.IsLandscape = true;
        AddButton("upper", new Vector2(200, 640));
        AddButton("lower", new Vector2(500, 640));
        Press(MenuKey.Next, MenuKey.Down, MenuKey.Confirm);
        Assert.Equal(["lower"], clicks);
    }

    [Fact]
    public void AClosedPopupGivesTheFocusBack()
    {
        AddButton("first", new Vector2(360, 400));
        AddButton("second", new Vector2(360, 200));
        UserInterface.MoveFocus(canvas.Find("second")!.Get<Button>()!);

        var popup = new SceneObject("popup", canvas);
        popup.AddShade();
        AddButton("yes", new Vector2(260, 640), popup);
        Press(MenuKey.Confirm);
        Press(MenuKey.Down, MenuKey.Confirm);
        popup.Active = false;
        Press(MenuKey.Confirm);
        Assert.Equal(["yes", "second"], clicks);
    }

    [Theory]
    [InlineData(1920, 1080, 1910, 540)]
    [InlineData(600, 1400, 590, 700)]
    [InlineData(720, 1280, 710, 640)]
    public void ACanvasThatFillsTheWindowReachesToItsEdge(int width, int height, int x, int y)
    {
        Display.WindowSize = new Vector2(width, height);
        canvas.Get<Canvas>()!.FillsWindow = true;
        AddButton("edge", Vector2.Zero);
        var edge = canvas.Find("edge")!.Rect();
        (edge.AnchorMin, edge.AnchorMax, edge.AnchoredPosition) = (new Vector2(1, 0.5f), new Vector2(1, 0.5f), new Vector2(-50, 0));
        world.PlayFrames(1);
        Tap(1, Display.ToPlayfield(new Vector2(x, y), Display.WindowSize));
        Assert.Equal(["edge"], clicks);
    }

    [Fact]
    public void AWindowNeedNotWaitForAPicture()
    {
        canvas.Add<Image>(image => (image.Sprite, image.ComesLater) = (Sprite.Load("Input/glove-red"), true));
        world.PlayFrames(1);
        Display.WaitsForImages = false;
        using (var without = new DrawnFrame(333, 592)) Assert.Equal("#FFFFFF", without.At(166, 296));

        var isThere = SpinWait.SpinUntil(
            () =>
            {
                world.PlayFrames(1);
                return Display.Changed;
            },
            TimeSpan.FromSeconds(20));
        Assert.True(isThere);
        using var with = new DrawnFrame(333, 592);
        Assert.NotEqual("#FFFFFF", with.At(166, 296));
    }

    [Fact]
    public void RowsTakeAsManyAsFit()
    {
        var grid = new SceneObject("grid", canvas);
        grid.Rect().Pivot = new Vector2(0, 1);
        grid.Rect().SizeDelta = new Vector2(320, 0);
        for (var i = 0; i < 6; i++) new SceneObject($"{i}", grid);
        grid.Add<LayoutGroup>(group => (group.Columns, group.Spacing) = (0, new Vector2(10)));
        world.PlayFrames(1);

        var places = grid.Transform.Children.Select(child => child.Position2D - grid.Transform.Position2D - new Vector2(50, -50));
        Assert.Equal([(0, 0), (110, 0), (220, 0), (0, -110), (110, -110), (220, -110)], places.Select(place => ((int)place.X, (int)place.Y)));
    }

    [Fact]
    public void RowsPlaceTheActiveChildrenAndGiveTheirHeight()
    {
        var grid = new SceneObject("grid", canvas);
        grid.Rect().Pivot = new Vector2(0, 1);
        grid.Rect().SizeDelta = new Vector2(400, 10);
        for (var i = 0; i < 5; i++) new SceneObject($"{i}", grid);
        grid.Transform.Children[1].Owner.Active = false;
        var group = grid.Add<LayoutGroup>();
        (group.Columns, group.CellSize, group.Spacing, group.Padding) = (3, new Vector2(100, 50), new Vector2(10, 20), (5, 6, 7, 8));
        world.PlayFrames(1);

        var last = grid.Find("4")!.Rect();
        Assert.Equal(grid.Transform.Position2D + new Vector2(5 + 50, -(8 + 50 + 20 + 25)), last.Position2D);
        Assert.Equal(8 + 50 + 20 + 50 + 6, grid.Rect().Size.Y);
    }

    [Fact]
    public void ALinkIsFoundUnderTheFingerEvenForTheUpperPlayer()
    {
        var label = new SceneObject("label", canvas).Add<Label>();
        label.Rect().SizeDelta = new Vector2(600, 40);
        (label.Text, label.Alignment) = ("<link=\"terms\">Terms</link> and more", TextAlignment.Left);
        label.Transform.Angle = 180;

        Assert.Equal("terms", label.LinkAt(new Vector2(360 + 290, 640)));
        Assert.Null(label.LinkAt(new Vector2(360 + 290 - 150, 640)));
        Assert.Null(label.LinkAt(new Vector2(360 - 290, 640)));
    }

    [Fact]
    public void FingersMeetPiecesOfTheWorldUnlessSomethingIsInFront()
    {
        new SceneObject("camera").Add<Camera>();
        AddPiece("piece", order: 0);
        var cover = AddPiece("cover", order: 1);

        Tap(1, new Vector2(360, 640));
        cover.Active = false;
        Tap(1, new Vector2(360, 640));
        Tap(1, new Vector2(360, 1200));
        AddButton("button", new Vector2(360, 640));
        Tap(1, new Vector2(360, 640));
        Assert.Equal(["cover", "piece", "button"], clicks);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AFingerMeetsWhatTheCameraUnderItShows(bool sideBySide)
    {
        foreach (var half in new[] { 0, 1 })
        {
            var camera = new SceneObject($"camera {half}").Add<Camera>();
            camera.Viewport = sideBySide ? new Rect(half / 2f, 0, 0.5f, 1) : new Rect(0, half / 2f, 1, 0.5f);
            camera.Transform.Position = new Vector3(100 * half, 50, -10);
            AddPiece($"piece {half}", order: 0).Transform.Position2D = new Vector2(100 * half, 50);
            var board = UiObject.Create("board");
            board.Add<Canvas>().Space = CanvasSpace.World;
            board.Transform.Position2D = new Vector2(100 * half, 52);
            board.Transform.LocalScale = new Vector3(0.01f);
            AddButton($"button {half}", board.Transform.Position2D, board);
        }

        foreach (var camera in Scenes.FindAll<Camera>())
        {
            Tap(1, camera.WorldToScreen(camera.Transform.Position with { Z = 0 }));
            Tap(1, camera.WorldToScreen(new Vector3(camera.Transform.Position.X, 52, 0)));
        }

        Assert.Equal(["piece 0", "button 0", "piece 1", "button 1"], clicks);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0, 50)]
    [InlineData(-30, 20)]
    public void ACanvasInTheWorldIsSeenAndTouchedInPerspective(float cameraTilt, float canvasTilt)
    {
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Orthographic = false;
        camera.Transform.Rotation = Rotations.FromAngles(cameraTilt, 0, 0);
        camera.Transform.Position = new Vector3(0, 0, 3) - 10 * camera.Transform.Forward;
        var board = UiObject.Create("board");
        board.Add<Canvas>().Space = CanvasSpace.World;
        board.Transform.Position = new Vector3(0, 0, 3);
        board.Transform.LocalScale = new Vector3(0.01f);
        board.Transform.LocalAngles = new Vector3(canvasTilt, 0, 0);
        AddButton("button", Vector2.Zero, board);
        var button = (RectTransform)board.Transform.Children[0];
        button.AnchoredPosition = new Vector2(100, 150);
        button.Owner.Get<Image>()!.Color = Color.Black;
        world.PlayFrames(1);

        var place = camera.WorldToScreen(button.Position);
        Tap(1, place);
        Assert.Equal(["button"], clicks);
        using var frame = new DrawnFrame();
        Assert.Equal("#000000", frame.At((int)place.X, (int)(Screen.Height - place.Y)));
        Assert.Equal("#FFFFFF", frame.At((int)place.X - 100, (int)(Screen.Height - place.Y)));
    }

    [Fact]
    public void AScreenAtRestIsNotDrawnAgain()
    {
        var view = AddList(tiles: 10, out _);
        new SceneObject("bar", canvas).Add<ScrollBar>(bar => bar.View = view);
        new SceneObject("toggle", canvas).Add<Toggle>();
        var inWorld = UiObject.Create("in the world").Add<Canvas>(canvas => canvas.Space = CanvasSpace.World);
        inWorld.Transform.Angle = 30;
        view.Velocity = new Vector2(0, 500);
        world.Play(5);

        using var surface = SKSurface.Create(new SKImageInfo(72, 128));
        Display.Draw(surface.Canvas, new Vector2(72, 128));
        world.Play(1);
        Assert.False(Display.Changed);

        Tap(1, view.Transform.Position2D);
        Assert.True(Display.Changed);
    }

    private SceneObject AddPiece(string name, int order)
    {
        var piece = new SceneObject(name);
        piece.Add<SpriteRenderer>().SortingOrder = order;
        piece.Add<CircleCollider2D>();
        piece.Add<Piece>().Clicked = () => clicks.Add(name);
        return piece;
    }

    private ScrollView AddList(int tiles, out List<Transform> children)
    {
        var list = new SceneObject("list", canvas);
        list.Rect().Stretch();
        var content = new SceneObject("content", list);
        (content.Rect().AnchorMin, content.Rect().AnchorMax, content.Rect().Pivot) = (Vector2.UnitY, Vector2.One, new Vector2(0.5f, 1));
        content.Rect().SizeDelta = Vector2.Zero;
        content.Add<LayoutGroup>().CellSize = new Vector2(720, 240);
        for (var i = 0; i < tiles; i++) AddButton($"tile {i}", Vector2.Zero, content);
        children = [.. content.Transform.Children];
        return list.Add<ScrollView>(view => view.Content = content.Rect());
    }

    private void AddButton(string name, Vector2 position, SceneObject? parent = null)
    {
        var button = new SceneObject(name, parent ?? canvas);
        button.Transform.Position2D = position;
        button.Add<Image>();
        button.Add<Button>().Clicked = () => clicks.Add(name);
    }

    private void Press(params ReadOnlySpan<MenuKey> keys)
    {
        foreach (var key in keys) UserInterface.Press(key);
        world.PlayFrames(1);
    }

    private static void HitKey(DeviceEvents devices, SDL_Scancode scancode, bool repeat = false)
    {
        SDL_Event press = default;
        press.key = new SDL_KeyboardEvent { type = SDL_EventType.SDL_EVENT_KEY_DOWN, scancode = scancode, repeat = repeat };
        devices.Handle(press, Screen.Size);
    }

    private void Tap(int finger, Vector2 position) => Swipe(finger, position, Vector2.Zero, frames: 1);

    private void Swipe(int finger, Vector2 from, Vector2 step, int frames)
    {
        Fingers.Press(finger, from);
        world.PlayFrames(1);
        for (var i = 1; i <= frames; i++)
        {
            Fingers.Move(finger, from + step * i);
            world.PlayFrames(1);
        }

        Fingers.Release(finger);
        world.PlayFrames(1);
    }

    private sealed class Piece : Component, IPointerHandler
    {
        public Action? Clicked { get; set; }

        public void OnClicked(PointerEvent pointer) => Clicked?.Invoke();
    }
}
