/*
 * Registers the game in the catalogue and builds its scene. Build makes the camera, the floor and
 * the board first, then the controller, and fills that with its marks, cells, highlights and
 * sounds. Cells, highlights and Grid share one numbering: a cell's index goes into its trigger,
 * and a highlight's index is that of its line in Grid.Lines.
 */
namespace Corvane.NPlayers.Tris;

internal static class TrisTemplate
{
    private const float CellDistance = 1.65f;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "1_TRIS",
        prefabName = "Tris",
        nome = new StringaTradotta("Tic-Tac-Toe"),
        descrizione = new StringaTradotta("The oldest quarrel in the world, now with faces."),
        instructions = new StringaTradotta("Tap a free square. Three in a row win the match. A full board is wiped, and you play on."),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
        supportsOnlineMode = true,
    };

    [Template("Tris")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Shell);
        camera.Needs(new Rect(-2.8f, -2.9f, 5.6f, 5.7f));
        root.AddFloor("tris/floor");

        var grid = new SceneObject("Grid", root);
        grid.AddPicture("tris/board", order: 0);
        var game = root.Add<ControllerTris>(tris =>
        {
            tris.scoreToWin = 1;
            tris.turnDuration = 12;
            tris.difficultyInvervalEasy = new Vector2(0.1f, 0.45f);
            tris.difficultyInvervalMedium = new Vector2(0.75f, 0.95f);
            tris.difficultyInvervalHard = new Vector2(0.97f, 1);
            // Reads the hard interval, so it has to come after that is set.
            tris.difficultyInvervalOnline = tris.difficultyInvervalHard;
            tris.tempoAttesa = 0.5f;

            tris.trisTransform = grid.Transform;
            tris.containerSegni = new SceneObject("Marks", grid).Transform;
            tris.pool_X = new Template("Cross", mark => BuildMark(mark, TipoTris.X, "tris/cross", face: Vector2.Zero));
            tris.pool_O = new Template("Nought", mark => BuildMark(mark, TipoTris.O, "tris/ring", face: new Vector2(0, 0.34f)));
            // The position in this array is the cell number that Grid uses, row by row from the
            // top left.
            tris.posizioniGriglia = [.. Enumerable.Range(0, 9).Select(cell => AddCell(grid, tris, cell))];
            // Needs the cells above to exist, as it spans the first and the last of each line.
            // Keep the order of Grid.Lines, since a Tripletta's indice picks its highlight.
            tris.righeBianche = [.. Grid.Lines.Select(line => AddHighlight(grid, tris.posizioniGriglia[line[0]], tris.posizioniGriglia[line[^1]]))];
            tris.suonoSegno = Things.Knock();
            tris.suonoRigaBianca = Things.Zipper();
            tris.ResetSound = Elements.Whoosh();
        });

        // Asks for the free cells at each call, because they change with every move.
        root.AddHopKeys(() => game.FreeCells);
    }

    private static Transform AddCell(SceneObject grid, ControllerTris tris, int cell)
    {
        // Integer division gives the row and the remainder the column, around a centre at 0. Cell
        // 5 is in column 2 and row 1, so it lies at (1.65, 0); cell 0 lies at (-1.65, 1.65).
        var place = grid.AddPoint((cell % 3 - 1) * CellDistance, (1 - cell / 3) * CellDistance);
        var area = place.Owner;
        area.AddPicture("tris/cell", order: 1);
        // As wide as the distance between cells, so that neighbouring tap areas meet without a
        // gap.
        area.Add<BoxCollider2D>(box => box.Size = new Vector2(CellDistance));
        var trigger = area.Add<TrisTrigger>(trigger =>
        {
            trigger.controllerTris = tris;
            trigger.numeroCella = cell;
        });
        area.AddTapArea(_ => trigger.OnTap());
        return place;
    }

    private static void BuildMark(SceneObject item, TipoTris kind, string picture, Vector2 face) => item.Add<Mark>(mark =>
    {
        mark.Kind = kind;
        mark.Figure = item.AddFigure(picture, order: 10, face, faceSize: 0.91f);
        mark.Figure.Side = kind == TipoTris.X ? Side.Red : Side.Blue;
    });

    /// <summary>A broad band below the marks of a line.</summary>
    private static SceneObject AddHighlight(SceneObject grid, Transform from, Transform to)
    {
        // For the top row, from (-1.65, 1.65) to (1.65, 1.65), half is (1.65, 0) and the middle
        // (0, 1.65).
        var half = (to.LocalPosition - from.LocalPosition) / 2;
        var highlight = new SceneObject("Line", grid);
        highlight.Transform.LocalPosition = from.LocalPosition + half;
        highlight.Add<LineRenderer>(line =>
        {
            line.SetPoints(-half, half);
            // The points are offsets from the middle of the line, so they must be read in the
            // highlight's own space.
            line.UsesWorldSpace = false;
            line.StartWidth = 1.5f;
            line.EndWidth = 1.5f;
            // Above the cells at 1, and below the marks at 10.
            line.SortingOrder = 5;
        });
        highlight.Add<Transizione>();
        highlight.Active = false;
        return highlight;
    }
}
