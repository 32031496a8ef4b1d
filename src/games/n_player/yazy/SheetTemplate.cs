using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Yazy;

/// <summary>Builds the score sheet: the six faces on the left, the combinations on the right.</summary>
internal static class SheetTemplate
{
    private const float Height = 500;
    private const float Padding = 16;
    private const float Gap = 8;

    private static readonly StringaTradotta OnlyFace = new("Only dice that show {0} count.");

    private static readonly (Score Score, StringaTradotta Name, StringaTradotta Help)[] Combinations =
    [
        (Score.EQUAL3, new("Three\nalike"), new("At least three equal dice.\nAll five dice count.")),
        (Score.EQUAL4, new("Four\nalike"), new("At least four equal dice.\nAll five dice count.")),
        (Score.FULLHOUSE, new("Full\nhouse"), new("Three equal dice and another pair.\n25 points.")),
        (Score.STRAIGHT, new("Straight"), new("Five in a row: 1 to 5 or 2 to 6.\n40 points.")),
        (Score.YAZY, new("Five\nalike"), new("Five equal dice.\n50 points.")),
    ];

    public static void Build(SceneObject sheet, YazyController yazy)
    {
        sheet.AddPart("Sheet", 0, 0, 660, Height).AddPlate(Palette.Floors.Shell.Base, 48, Palette.Shell.Lip, 12);
        yazy.rows = [.. AddFaces(sheet, yazy), .. AddCombinations(sheet, yazy)];
        yazy.tutorial = AddHelp(sheet);
    }

    private static IEnumerable<Row> AddFaces(SceneObject sheet, YazyController yazy)
    {
        for (var face = 1; face <= 6; face++)
        {
            var row = AddRow(sheet, yazy, (Score)(face - 1), new Rect(-314, RowY(face - 1, 6), 272, RowHeight(6)), OnlyFace.Fill(face));
            AddName(row, yazy, 68).AddPicture(Sprite.Load($"yazy/face-{face}")).IsTouchTarget = true;
            yield return row;
        }
    }

    private static IEnumerable<Row> AddCombinations(SceneObject sheet, YazyController yazy)
    {
        for (var i = 0; i < Combinations.Length; i++)
        {
            var (score, name, help) = Combinations[i];
            var row = AddRow(sheet, yazy, score, new Rect(-34, RowY(i, 5), 348, RowHeight(5)), help);
            var label = AddName(row, yazy, 136).AddLabel(name, 28, FontWeight.Bold);
            label.MinSize = 20;
            label.IsTouchTarget = true;
            yield return row;
        }
    }

    private static float RowHeight(int rows) => (Height - 2 * Padding - (rows - 1) * Gap) / rows;

    private static float RowY(int row, int rows) => Height / 2 - Padding - RowHeight(rows) - row * (RowHeight(rows) + Gap);

    private static Row AddRow(SceneObject sheet, YazyController yazy, Score score, Rect place, string help)
    {
        var line = sheet.AddPart($"{score}", place.Center.X, place.Center.Y, place.Width, place.Height);
        line.AddPlate(Palette.Floors.Shell.Pattern, 24);
        return line.Add<Row>(row =>
        {
            row.score = score;
            row.tutorialMessage = help;
            row.Button = line.Add<Bottone>(button => button.Clicked = () => yazy.ChooseRow(row));
            row.elements = [AddCell(line, Player.RED, place.Width / 2 - 150), AddCell(line, Player.BLUE, place.Width / 2 - 54)];
        });
    }

    /// <summary>The left end of a row, which tells what it asks for.</summary>
    private static SceneObject AddName(Row row, YazyController yazy, float width)
    {
        var size = row.Rect().Size;
        var name = row.Owner.AddPart("Name", width / 2 + 4 - size.X / 2, 0, width, size.Y - 4);
        name.Add<Bottone>(button => button.Clicked = () => yazy.ShowHelp(row));
        return name;
    }

    /// <summary>Red's cells are round, blue's are square.</summary>
    private static RowElement AddCell(SceneObject row, Player player, float x)
    {
        var cell = row.AddPart($"{player}", x, 2, 90, 62);
        return cell.Add<RowElement>(element =>
        {
            element.player = player;
            element.Colors = player.Side.Colors;
            element.Plate = cell.AddPlate(element.Colors.Glint, player == Player.RED ? 32 : 16);
            element.Plate.IsTouchTarget = false;
            element.numberText = cell.AddLabel("", 38, FontWeight.Bold);
        });
    }

    private static CategoryHelp AddHelp(SceneObject sheet)
    {
        var overlay = sheet.AddPart("Overlay", 0, 0, 0, 0);
        var bubble = sheet.AddPart("Bubble", 0, 0, 560, 130);
        var tail = bubble.AddPart("Tail", 0, 0, 48, 48);
        tail.Transform.LocalAngle = 45;
        tail.AddPlate(Color.White, 10);
        bubble.AddPart("Plate", 0, 0, 560, 130).AddPlate(Color.White, 40, Palette.Floors.Shell.Lip, 10);
        overlay.Active = bubble.Active = false;
        return sheet.Add<CategoryHelp>(help =>
        {
            help.Distance = 140;
            help.overlay = overlay.Add<Image>(image => image.FillsWindow = true);
            help.tutorialCanvasGroup = bubble.Add<CanvasGroup>();
            help.Tail = tail.Rect();
            help.tutorialText = bubble.AddLabel("", 28);
            overlay.Add<Bottone>(button => button.Clicked = help.Unfocus);
        });
    }
}
