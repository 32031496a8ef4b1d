namespace Corvane.NPlayers.Battleship;

/// <content>The mats on which toys wait, one for each side. Places on them are in the playfield's pixels, and in a wide
/// window, where the mat lies on its side, all but the toys stand elsewhere on it.</content>
internal static partial class BattleshipTemplate
{
    private const float PixelsPerUnit = 128;

    private const int ButtonOrder = 2;
    private const int GloveOrder = 40;

    /// <summary>It lies where the other side's bath will be.</summary>
    private static BattleshipPlayerContainer AddPanel(SceneObject root, ControllerBattleship game, Side side)
    {
        var other = side.Other;
        var mat = root.AddItem(TubX, TubHeights[other]);
        mat.Active = side == Side.Red;
        mat.AddThickPicture($"{Folder}/mat", TubOrder, TubThickness);
        var sleeper = Place(mat, (-212, 88), whenWide: (-136, 62));
        return mat.Add<BattleshipPlayerContainer>(panel =>
        {
            panel.Sleeper = sleeper.AddLeader(other, ToyOrder);
            panel.ShipSlots = [PlaceToy(mat, 10, 174), PlaceToy(mat, 47, 82), PlaceToy(mat, 84, -10)];
            panel.TimeLeft = Place(mat, (-212, 16), whenWide: (-136, -14)).AddRing(0.72f, Palette.Sun, MarkOrder);
            panel._timerText = AddText(panel.TimeLeft.Owner, 0.26f);
            panel.TimeLeft.Owner.Active = false;
            AddMessages(panel, side);
            AddControls(panel, game);
        });
    }

    private static void AddMessages(BattleshipPlayerContainer panel, Side side)
    {
        panel._1stPlayerMessage = new SceneObject("Message", panel.Owner) { Active = false };
        var message = AddText(Place(panel._1stPlayerMessage, (60, 110), whenWide: (74, 80)), 0.36f);
        message.Text = side == Side.Red
            ? new StringaTradotta("Blue, close your eyes!")
            : new StringaTradotta("Wake up, Blue!\nRed, close your eyes!");
        panel.Owner.LayOut(isWide => message.Width = isWide ? 2.4f : 3.3f);
        var skip = panel._1stPlayerMessage.AddInterface("Skip", ButtonOrder);
        panel._1stPlayerMessageSkipButton = AddButton(skip, new StringaTradotta("Ready"), (60, -90), whenWide: (0, -140), panel.SkipButtonClicked1, main: true);

        panel._botMessage = Place(panel.Owner, (0, -150), whenWide: (0, -206));
        panel._botMessage.Active = false;
        AddText(panel._botMessage, 0.36f).Text = new StringaTradotta("Blue hides its toys. No peeking!");
    }

    private static void AddControls(BattleshipPlayerContainer panel, ControllerBattleship game)
    {
        panel.Controls = new SceneObject("Controls", panel.Owner) { Active = false };
        var table = panel.Controls.AddInterface("Buttons", ButtonOrder);
        table.AddPart("Hint", 0, -82, 440, 44).InWideWindow(0, 232).AddLabel(new StringaTradotta("Drag them in. Tap to turn."), 34);
        panel._randomButton = AddButton(table, new StringaTradotta("Shuffle"), (-186, -166), whenWide: (-96, -206), game.RandomButtonClicked);
        panel._clearButton = AddButton(table, new StringaTradotta("Clear"), (0, -166), whenWide: (96, -206), game.ClearPlacedShips);
        panel._okButton = AddButton(table, new StringaTradotta("Done"), (186, -166), whenWide: (82, 0), game.PlacementOkButtonClicked, main: true);
    }

    private static Transform PlaceToy(SceneObject mat, float x, float y) => mat.AddPoint(x / PixelsPerUnit, y / PixelsPerUnit);

    private static SceneObject Place(SceneObject parent, (float X, float Y) place, (float X, float Y) whenWide) =>
        parent.AddItem(place.X / PixelsPerUnit, place.Y / PixelsPerUnit).InWideWindow(whenWide.X / PixelsPerUnit, whenWide.Y / PixelsPerUnit);

    private static TextRenderer AddText(SceneObject item, float size) => item.Add<TextRenderer>(text =>
    {
        text.Size = size;
        text.Width = 3.3f;
        text.Color = Palette.Ink;
        text.SortingOrder = MarkOrder;
    });

    private static Bottone AddButton(
        SceneObject parent, string text, (float X, float Y) place, (float X, float Y) whenWide, Action clicked, bool main = false)
    {
        var button = parent.AddButton<Bottone>(text, new Vector2(172, 84), clicked, main);
        button.Owner.Rect().AnchoredPosition = new Vector2(place.X, place.Y);
        button.Owner.InWideWindow(whenWide.X, whenWide.Y);
        button.pressSound = Signals.Button();
        button.Owner.Tag = StageTags.PlaceToGo;
        return button;
    }
}
