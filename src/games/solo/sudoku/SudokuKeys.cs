/*
 * Creates the three biscuits, nine digit keys and four tool buttons, and stores them on the
 * controller. They start at position 0, and the keys and buttons without a size, so Desk has to
 * arrange them afterwards. Digits and tools alike pass through AddPress, which ties one action to
 * both a tap and a keyboard key, while SquareKeys handles the direction keys.
 */
namespace Corvane.Lumira.Sudoku;

/// <summary>Builds what the <see cref="Desk"/> lays around the paper: digits, buttons and biscuits.</summary>
internal static class SudokuKeys
{
    private const int StarOrder = 30;

    public static void Build(SceneObject table, SudokuController game)
    {
        // The order matters to UpdateLives, which hides from the end: with lives at 1, biscuits 0
        // and 1 stay.
        game.livesObject = [.. Enumerable.Range(0, 3).Select(_ => AddBiscuit(table))];
        AddDigits(table, game);
        AddButtons(table, game);
        table.Add<SquareKeys>(keys =>
        {
            keys.Side = Side.Red;
            keys.Game = game;
        });
    }

    private static SceneObject AddBiscuit(SceneObject table)
    {
        var biscuit = table.AddPart("Biscuit", 0, 0, 80, 84);
        biscuit.AddPicture(Sprite.Load("sudoku/biscuit"));
        return biscuit;
    }

    private static void AddDigits(SceneObject table, SudokuController game)
    {
        // ToArray builds the keys once; the lines below go through them several times and must
        // meet the same nine objects, in digit order.
        var keys = Enumerable.Range(0, 9).Select(i => AddKey(table, i)).ToArray();
        game.numbers = table.Add<SudokuNumbers>(numbers =>
        {
            numbers.numberBackgrounds = Array.ConvertAll(keys, key => key.Get<Image>()!);
            numbers.numberTexts = Array.ConvertAll(keys, key => key.GetInChildren<Label>(includeInactive: true)!);
            // Each call of the lambda has its own i, so each key keeps its own digit: index 0
            // presses 1 and listens to Digit1. It goes through PressDigit rather than SetValue, so
            // that a quick second click does not count.
            numbers.numberButtons = [.. keys.Select((key, i) => AddPress(key, () => game.PressDigit(i + 1), HandKey.Digit1 + i))];
            numbers.numberParticles = Array.ConvertAll(keys, AddStars);
            // One scheme for each pairing of the two flags; a digit that is finished gets the
            // fainter colours of its mode.
            numbers.colorSchemes =
            [
                new(isAvailable: true, isInNotesMode: false, Color.White, Palette.Ink),
                new(isAvailable: false, isInNotesMode: false, Color.White.WithAlpha(0.45f), Palette.Ink.WithAlpha(0.35f)),
                new(isAvailable: true, isInNotesMode: true, Palette.Grape.Glint, Palette.Grape.Lip),
                new(isAvailable: false, isInNotesMode: true, Palette.Grape.Glint.WithAlpha(0.4f), Palette.Grape.Lip.WithAlpha(0.35f)),
            ];
        });
    }

    private static SceneObject AddKey(SceneObject table, int index)
    {
        var key = table.AddPart($"{index + 1}", 0, 0, 0, 0);
        key.AddPlate(Color.White, 32, Palette.Floors.Butter.Lip);
        key.AddLabel($"{index + 1}", 58, FontWeight.Bold);
        return key;
    }

    /// <summary>In the interface's units, which are pixels.</summary>
    private static Particles AddStars(SceneObject key) =>
        key.AddBurst(ParticleShape.Star, count: 14, StarOrder, Palette.Sun.Base, Color.White, Palette.Grape.Light)
            .With(size: (20, 40), speed: (200, 500));

    private static void AddButtons(SceneObject table, SudokuController game)
    {
        game.buttons = table.Add<SudokuButtons>(buttons =>
        {
            buttons.iconActive = Palette.Grape.Shade;
            buttons.backgroundActive = Color.White;
            buttons.iconInactive = Palette.Grape.Shade.WithAlpha(0.3f);
            buttons.backgroundInactive = Color.White.WithAlpha(0.45f);
            buttons.hint = AddButton(table, "icon-hint", game.Hint, HandKey.Third);
            buttons.notes = AddButton(table, "icon-notes", game.SetNotes, HandKey.Action);
            // Notes mode is a toggle, so a double click would switch it on and straight off again.
            buttons.notes.IgnoresSecondClick = true;
            buttons.undo = AddButton(table, "icon-undo", game.Undo, HandKey.Second);
            buttons.clear = AddButton(table, "icon-clear", game.Erase, HandKey.Erase);
            buttons.notesActive = buttons.notes.Owner.AddPart("Active", -36, 26, 26, 26);
            // Anchored to the middle of the button's right edge, so the offset of -36, 26 counts
            // from there and still fits after Desk gives the button its size.
            buttons.notesActive.Rect().AnchorMin = buttons.notesActive.Rect().AnchorMax = new Vector2(1, 0.5f);
            buttons.notesActive.AddPlate(Palette.Leaf.Base, 13);
            buttons.notesActive.Active = false;
        });
    }

    private static Bottone AddButton(SceneObject table, string icon, Action clicked, HandKey key)
    {
        var button = table.AddPart(icon, 0, 0, 0, 0);
        button.AddPlate(Color.White, 32, Palette.Floors.Butter.Lip);
        // SudokuButtons.Set looks this part up by the name "Icon" to recolour it, so the two must
        // change together.
        button.AddPart("Icon", 0, 0, 56, 56).AddPicture(Sprite.Load($"sudoku/{icon}"));
        return AddPress(button, clicked, key);
    }

    /// <summary>A finger or a key may press it.</summary>
    private static Bottone AddPress(SceneObject plate, Action clicked, HandKey key)
    {
        plate.Add<TapKey>(hand =>
        {
            hand.Side = Side.Red;
            hand.Key = key;
            hand.Target = plate;
            // False for the digit keys and true for the tools. The range test, like the sum Digit1
            // + i in AddDigits, needs Digit1 to Digit9 to be consecutive in HandKey.
            hand.IsExtra = key is < HandKey.Digit1 or > HandKey.Digit9;
        });
        return plate.Add<Bottone>(button => button.Clicked = clicked);
    }
}
