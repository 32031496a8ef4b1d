using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Yazy;

/// <summary>Builds the score sheet: a row for each of the six faces and for each combination.</summary>
internal static class SheetTemplate
{
    private static readonly StringaTradotta OnlyFace = new("Only dice that show {0} count.");

    private static readonly (Score Score, string Picture, StringaTradotta Help)[] Combinations =
    [
        (Score.EQUAL3, "three-alike", new("At least three equal dice.\nAll five dice count.")),
        (Score.EQUAL4, "four-alike", new("At least four equal dice.\nAll five dice count.")),
        (Score.FULLHOUSE, "full-house", new("Three equal dice and another pair.\n25 points.")),
        (Score.STRAIGHT, "straight", new("Five in a row: 1 to 5 or 2 to 6.\n40 points.")),
        (Score.YAZY, "five-alike", new("Five equal dice.\n50 points.")),
    ];

    public static void Build(SceneObject sheet, YazyController yazy)
    {
        yazy.Sheet = sheet.AddPart("Sheet", 0, 0, 0, 0).AddPlate(Palette.Floors.Shell.Base, 44, Palette.Shell.Lip, 12).Rect();
        yazy.rows =
        [
            .. Enumerable.Range(1, 6).Select(face => AddRow(sheet, yazy, (Score)(face - 1), $"face-{face}", OnlyFace.Fill(face))),
            .. Combinations.Select(row => AddRow(sheet, yazy, row.Score, row.Picture, row.Help)),
        ];
        yazy.tutorial = AddHelp(sheet);
    }

    private static Row AddRow(SceneObject sheet, YazyController yazy, Score score, string picture, string help)
    {
        var line = sheet.AddPart($"{score}", 0, 0, 0, 0);
        line.Tag = StageTags.MovablePiece;
        line.AddPlate(Palette.Floors.Shell.Pattern, 26);
        return line.Add<Row>(row =>
        {
            row.score = score;
            row.tutorialMessage = help;
            row.Button = line.Add<Bottone>(button => button.Clicked = () => yazy.ChooseRow(row));
            row.Picture = line.AddPart("Picture", 0, 0, 0, 0);
            row.Picture.AddPicture(Sprite.Load($"yazy/{picture}")).IsTouchTarget = true;
            row.Picture.Add<Bottone>(button => button.Clicked = () => yazy.ShowHelp(row));
            row.elements = [AddCell(line, Player.RED), AddCell(line, Player.BLUE)];
        });
    }

    /// <summary>Red's cells are round, blue's are square.</summary>
    private static RowElement AddCell(SceneObject row, Player player)
    {
        var cell = row.AddPart($"{player}", 0, 0, 0, 0);
        return cell.Add<RowElement>(element =>
        {
            element.player = player;
            element.Colors = player.Side.Colors;
            element.Plate = cell.AddPlate(element.Colors.Glint, player == Player.RED ? 40 : 18);
            element.Plate.IsTouchTarget = false;
            element.numberText = cell.AddLabel("", 46, FontWeight.Bold);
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
            help.Sheet = sheet.Get<Canvas>()!;
            help.overlay = overlay.Add<Image>(image => image.FillsWindow = true);
            help.tutorialCanvasGroup = bubble.Add<CanvasGroup>();
            help.Tail = tail.Rect();
            help.tutorialText = bubble.AddLabel("", 28);
            overlay.Add<Bottone>(button => button.Clicked = help.Unfocus);
        });
    }
}
