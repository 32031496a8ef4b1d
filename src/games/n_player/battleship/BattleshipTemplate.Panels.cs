using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Battleship;

/// <content>The mats on which toys wait, one for each side. Places on them are in the playfield's pixels.</content>
internal static partial class BattleshipTemplate
{
    private const float PixelsPerUnit = 128;

    private const int ButtonOrder = 2;
    private const int GloveOrder = 40;

    /// <summary>It lies where the other side's bath will be.</summary>
    private static BattleshipPlayerContainer AddPanel(SceneObject root, ControllerBattleship game, Side side)
    {
        var other = side.Other;
        var mat = root.AddItem(TubX, TubHeights[(int)other]);
        mat.Active = side == Side.Red;
        mat.AddPicture($"{Folder}/mat", TubOrder);
        var sleeper = Place(mat, -212, 78);
        return mat.Add<BattleshipPlayerContainer>(panel =>
        {
            panel.Sleeper = sleeper.AddLeader(other, ToyOrder);
            panel.ShipSlots = [Place(mat, 65, 165).Transform, Place(mat, -20, 62).Transform, Place(mat, 184, 62).Transform];
            panel._timerText = AddText(Place(mat, -212, 34), 0.42f);
            AddMessages(panel, side);
            AddControls(panel, game);
            var tub = game.Tubs[(int)side];
            panel.Controls.AddGloveHint(
                side, panel.ShipSlots[0], tub.Transform, until: () => Array.Exists(tub.Toys, toy => toy.IsInsideBoard), GloveOrder);
        });
    }

    private static void AddMessages(BattleshipPlayerContainer panel, Side side)
    {
        panel._1stPlayerMessage = Place(panel.Owner, 60, 130);
        panel._1stPlayerMessage.Active = false;
        AddText(panel._1stPlayerMessage, 0.42f).Text = side == Side.Red
            ? new StringaTradotta("Battleship_BlueSleeps", ("en", "Blue, close your eyes!"))
            : new StringaTradotta("Battleship_RedSleeps", ("en", "Wake up, Blue!\nRed, close your eyes!"));
        var skip = panel._1stPlayerMessage.AddInterface("Skip", ButtonOrder);
        panel._1stPlayerMessageSkipButton = AddButton(skip, new StringaTradotta("Battleship_Skip", ("en", "Ready")), 0, -190, panel.SkipButtonClicked1, main: true);

        panel._botMessage = Place(panel.Owner, 0, -90);
        panel._botMessage.Active = false;
        AddText(panel._botMessage, 0.36f).Text = new StringaTradotta("Battleship_BotHides", ("en", "Blue hides its toys. No peeking!"));
    }

    private static void AddControls(BattleshipPlayerContainer panel, ControllerBattleship game)
    {
        const float Y = -150;
        panel.Controls = new SceneObject("Controls", panel.Owner) { Active = false };
        var table = panel.Controls.AddInterface("Buttons", ButtonOrder);
        table.AddPart("Hint", 0, -50, 560, 44).AddLabel(new StringaTradotta("Battleship_Hint", ("en", "Drag them in. Tap to turn.")), 34);
        panel._randomButton = AddButton(table, new StringaTradotta("Battleship_Random", ("en", "Shuffle")), -186, Y, game.PlaceRemainingShipsAtRandom);
        panel._clearButton = AddButton(table, new StringaTradotta("Battleship_Clear", ("en", "Clear")), 0, Y, game.ClearPlacedShips);
        panel._okButton = AddButton(table, new StringaTradotta("Battleship_Ok", ("en", "Done")), 186, Y, game.PlacementOkButtonClicked, main: true);
    }

    private static SceneObject Place(SceneObject parent, float x, float y) => parent.AddItem(x / PixelsPerUnit, y / PixelsPerUnit);

    private static TextRenderer AddText(SceneObject item, float size) => item.Add<TextRenderer>(text =>
    {
        text.Size = size;
        text.Width = 3.2f;
        text.Color = Palette.Ink;
        text.SortingOrder = MarkOrder;
    });

    private static Bottone AddButton(SceneObject parent, string text, float x, float y, Action clicked, bool main = false)
    {
        var button = parent.AddButton<Bottone>(text, new Vector2(172, 84), clicked, main);
        button.Owner.Rect().AnchoredPosition = new Vector2(x, y);
        button.pressSound = Signals.Button();

        // The stage's people look for this tag.
        button.Owner.Tag = "Place to go";
        return button;
    }
}
