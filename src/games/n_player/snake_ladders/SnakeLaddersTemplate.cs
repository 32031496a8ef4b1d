/*
 * Builds the game as a tree of objects under one root. Build makes the camera and the carpet
 * first, because the controller takes its winning score from the number of patches. The
 * controller's callback then adds both travellers and the die, and touches and keys are tied to it
 * last. The helpers return components that are already filled in, so the next step can read them
 * at once. Views and dice places go through LayOut, so that they follow the window's shape.
 */
namespace Corvane.NPlayers.SnakeLadders;

/// <summary>A carpet that flies between clouds, with snakes asleep on it.</summary>
internal static class SnakeLaddersTemplate
{
    /// <summary>Pixels of a picture that make a unit, which is as long as a patch.</summary>
    public const float PatchSize = 112;

    private const string Folder = "snake_ladders";
    private const float DieSize = 1.5f;
    private const float NumberSize = 0.22f;
    private const float NumberWidth = 0.4f;
    private const float CupHeight = -0.37f;
    private const float CupSize = 0.8f;

    private static readonly Vector2 NumberPlace = new(-0.18f, 0.35f);
    private static readonly Color NumberColor = Color.Hex("#C9A27C");

    /// <summary>
    /// The carpet's middle is the origin. The wide views reach 4.55 to either side, or 6.25 to take
    /// in dice at 5.45. The upright one goes down to -11 instead, because there the dice lie below
    /// the carpet.
    /// </summary>
    private static readonly Rect WideView = new(-4.55f, -3.4f, 9.1f, 6.8f);
    private static readonly Rect WideViewWithDice = new(-6.25f, -3.4f, 12.5f, 6.8f);
    private static readonly Rect UprightView = new(-4.55f, -11, 9.1f, 14.7f);

    // Red's; blue's are their mirror image.
    private const float UprightDieScale = 1.7f;
    /// <summary>
    /// At scale 1.7 a die of 1.5 is 2.55 wide, so around 2.25 it spans 0.975 to 3.525, clear of the
    /// other side's and within 4.55.
    /// </summary>
    private static readonly Vector2 DieWhenUpright = new(-2.25f, -7.6f);
    private static readonly Vector2 DieWhenWide = new(-5.45f, -2.3f);

    /// <summary>Whether the scores, and the dice below them, fit beside the carpet.</summary>
    private static bool HasRoomBesideCarpet => Screen.Window.Width > 1.7f * Screen.Window.Height;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "59_SNAKELADDERS",
        prefabName = "SnakeLadders",
        nome = new StringaTradotta("Snakes and Ladders"),
        descrizione = new StringaTradotta("A flying carpet, two cushions, and snakes with an appetite."),
        instructions = new StringaTradotta("Tap the die to throw it. Ladders take you up, snakes swallow you. The first on the cup wins."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
    };

    [Template("SnakeLadders")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Sky, Screen.Height / PatchSize);
        // Half the height of a view that is 9.1 wide: 4.55 × 1920 / 1080 is about 8.09. The float
        // comes first, so no whole-number division cuts it short.
        camera.Size = UprightView.Width / 2 * Screen.Height / Screen.Width;
        // HasRoomBesideCarpet counts only on a wide display. A view 6.8 high is then more than 1.7
        // × 6.8 = 11.56 wide, which reaches past the dice at 5.45 without asking for them.
        root.LayOut(
            static () => !Display.IsWideForGames ? UprightView : HasRoomBesideCarpet ? WideView : WideViewWithDice,
            view => camera.Needs(view));
        root.AddFloor($"{Folder}/floor");
        var board = AddBoard(root);
        var game = root.Add<SnakeLaddersController>(snakeLadders =>
        {
            snakeLadders.scoreToWin = board.BoardSlots.Length;
            snakeLadders.botDelay = 1;
            snakeLadders.delayBeforeAutoPlay = 0.3f;
            snakeLadders.InviteTime = 1.1f;
            snakeLadders.TouchRadius = 1.4f;
            snakeLadders.gameCamera = camera;
            snakeLadders.gameBoard = board;
            snakeLadders.boardEasy = SnakeLaddersBoardLayout.Easy;
            snakeLadders.boardMedium = SnakeLaddersBoardLayout.Medium;
            snakeLadders.boardHard = SnakeLaddersBoardLayout.Hard;
            snakeLadders.redPlayer = AddPlayer(root, Side.Red);
            snakeLadders.bluePlayer = AddPlayer(root, Side.Blue);
            snakeLadders.gameDice = AddDice(root);
            snakeLadders.InviteSound = Things.Clack();
            snakeLadders.WinSound = Crowds.Cheer();
        });

        root.AddWholeScreen().eventiTocco.onPress += touch => game.Touch(touch.posizioneWorld);
        // Reads the slots of gameDice, so it has to stay after the controller's callback. The
        // target is the slot, which stays put while the die is thrown.
        game.Keys = new(side => root.Add<TapKey>(hand =>
        {
            hand.Side = side;
            hand.Target = game.gameDice.DiceSlots[side].Owner;
        }));
    }

    private static SnakeLaddersBoard AddBoard(SceneObject root)
    {
        var item = root.AddItem(0, 0);
        item.AddPicture($"{Folder}/carpet", Layers.Carpet);
        return item.Add<SnakeLaddersBoard>(board =>
        {
            // Patch number n lands at index n - 1, and travellers move by these indices. The cup
            // takes the last entry, so the array must be filled before it.
            board.BoardSlots = [.. Enumerable.Range(1, SnakeLaddersBoard.Columns * SnakeLaddersBoard.Rows).Select(number => AddSlot(item, number))];
            board.Cup = board.BoardSlots[^1].Owner.AddItem(0, CupHeight);
            board.Cup.AddPicture($"{Folder}/cup", Layers.Cup, pivot: new Vector2(0.5f, 0));
            board.Cup.Transform.LocalScale = new Vector3(CupSize);
        });
    }

    private static SnakeLaddersBoardSlot AddSlot(SceneObject board, int number)
    {
        var place = SnakeLaddersBoard.PlaceOf(number);
        var slot = board.AddItem(place.X, place.Y);
        slot.AddItem(NumberPlace.X, NumberPlace.Y).Add<TextRenderer>(text =>
        {
            text.Text = $"{number}";
            text.Size = NumberSize;
            text.Width = NumberWidth;
            text.Alignment = TextAlignment.Left;
            text.Color = NumberColor;
            text.SortingOrder = Layers.Numbers;
        });
        return slot.Add<SnakeLaddersBoardSlot>();
    }

    private static SnakeLaddersPlayer AddPlayer(SceneObject root, Side side)
    {
        var item = root.AddItem(0, 0);
        // Place and cushion are siblings, so that Shrink and Settle change the place alone and the
        // cushion can trail behind it. As a child of the place it would vanish into the snake too.
        var place = new SceneObject("Place", item);
        var cushion = new SceneObject("Cushion", item);
        cushion.AddPicture($"{Folder}/cushion-{side.Name}", Layers.Travellers - 1);
        // Grow multiplies by this scale, so the winner's cushion ends at 3 × 0.6 = 1.8.
        cushion.Transform.LocalScale = new Vector3(0.6f);
        var figure = place.AddLeader(side, Layers.Travellers);
        return item.Add<SnakeLaddersPlayer>(player =>
        {
            player.Player = side.Player;
            player.Hopper = item.Add<Hopper>(hopper => hopper.Look = figure.Owner);
            player.Piece = item.Add<SnakeLaddersPiece>(piece =>
            {
                piece.Figure = figure;
                piece.Cushion = cushion.Transform;
                piece.Place = place;
            });
            player.StepSound = Things.Pillow();
            player.LadderSound = Scale();
            player.FlightSound = Elements.Whoosh();
        });
    }

    /// <summary>A note for each rung.</summary>
    private static Recipe Scale() =>
        Recipe.Run(0.07f, [.. "C4 D4 E4 F4 G4 A4 B4 C5".Split(' ').Select(note => Instruments.Marimba(Notes.Frequency(note), 0))]);

    private static SnakeLaddersDice AddDice(SceneObject root)
    {
        var item = root.AddItem(0, 0);
        // Only this inner object is switched off between turns. The component sits on the outer
        // one, whose OnFrame must keep running to follow the slot.
        var look = item.AddItem(0, 0);
        look.Add<Transizione>();
        look.Active = false;
        return item.Add<SnakeLaddersDice>(dice =>
        {
            dice.Look = look;
            dice.Die = look.AddDie(DieSize, Layers.Die);
            dice.ThrowSound = Elements.Whoosh();
            dice.LandSound = Things.DiceFall();
            // PlaceFor looks a side up without a check, so a side without an entry here would
            // throw.
            foreach (var side in Enum.GetValues<Side>()) dice.DiceSlots[side] = AddDiceSlot(root, side).Transform;
        });
    }

    /// <summary>A cushion on a cloud.</summary>
    private static SceneObject AddDiceSlot(SceneObject root, Side side)
    {
        var slot = root.AddItem(0, 0);
        slot.AddItem(0, -0.9f).AddPicture($"{Folder}/cloud", Layers.Cloud);
        slot.AddItem(0, -0.6f).AddPicture($"{Folder}/cushion-{side.Name}", Layers.Carpet);
        root.LayOut(isWide =>
        {
            var place = isWide ? DieWhenWide : DieWhenUpright;
            // A waiting die copies this position and scale in each frame, so it follows a new
            // layout. Forward mirrors the place: -5.45 for red, 5.45 for blue.
            slot.Transform.LocalPosition = new Vector3(side.Forward * place.X, place.Y, 0);
            slot.Transform.LocalScale = new Vector3(isWide ? 1 : UprightDieScale);
        });
        return slot;
    }
}
