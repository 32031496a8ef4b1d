namespace Corvane.NPlayers.Tris;

internal static class TrisTemplate
{
    /// <summary>The pictures' own pixels a unit: the camera's ten units are the playfield's 1280 pixels.</summary>
    private const float PixelsPerUnit = 128;

    private const float CellDistance = 170 / PixelsPerUnit;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "11_TRIS",
        prefabName = "Tris",
        nome = new StringaTradotta("Tris_Nome", ("en", "Tic-Tac-Toe")),
        descrizione = new StringaTradotta("Tris_Descrizione", ("en", "Three in a row wins. A full board is played again.")),
        istruzioni = new StringaTradotta("Tris_Istruzioni", ("en", "Take turns to put your mark on a free field. Three in a row wins the match.")),
        immagineHeader = Sprite.Load("tris/header"),
        immagineInGioco = Sprite.Load("tris/play"),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
        supportsOnlineMode = true,
    };

    [Template("Tris")]
    private static void Build(SceneObject root)
    {
        var camera = new SceneObject("Camera", root).Add<Camera>(c => c.Background = Palette.Floors.Shell.Base);
        AddPicture(new SceneObject("Floor", root), "tris/floor", order: -10);

        var grid = new SceneObject("Grid", root);
        AddPicture(new SceneObject("Board", grid), "tris/board", order: 0);
        root.Add<ControllerTris>(tris =>
        {
            tris.scoreToWin = 1;
            tris.turnDuration = 12;
            tris.difficultyInvervalEasy = new Vector2(0.1f, 0.45f);
            tris.difficultyInvervalMedium = new Vector2(0.6f, 0.85f);
            tris.difficultyInvervalHard = new Vector2(0.9f, 1);
            tris.difficultyInvervalOnline = new Vector2(0.5f, 0.9f);
            tris.tempoAttesa = 0.7f;

            tris.telecamera = camera;
            tris.trisTransform = grid.Transform;
            tris.containerSegni = new SceneObject("Marks", grid).Transform;
            tris.pool_X = new Template("Cross", mark => AddPicture(mark, "tris/cross", order: 10));
            tris.pool_O = new Template("Nought", mark => AddPicture(mark, "tris/ring", order: 10));
            tris.posizioniGriglia = [.. Enumerable.Range(0, 9).Select(cell => AddCell(grid, tris, cell))];
            tris.righeBianche = AddHighlights(grid, tris.posizioniGriglia);
            tris.suonoSegno = Sounds.Knock();
            tris.suonoRigaBianca = Jingles.ChimeUp();
        });

        root.Add<PointerKeys>(hand => hand.Side = Side.Red);
        root.Add<PointerKeys>(hand => hand.Side = Side.Blue);
    }

    private static Transform AddCell(SceneObject grid, ControllerTris tris, int cell)
    {
        var area = new SceneObject($"Cell {cell}", grid);
        area.Transform.Position2D = new Vector2(cell % 3 - 1, 1 - cell / 3) * CellDistance;
        area.Add<BoxCollider2D>(box => box.Size = new Vector2(CellDistance));
        var trigger = area.Add<TrisTrigger>(t => (t.controllerTris, t.numeroCella) = (tris, cell));
        area.Add<Touchable>().eventiTocco.onTap += _ => trigger.OnTap();
        return area.Transform;
    }

    private static SceneObject[] AddHighlights(SceneObject grid, Transform[] cells)
    {
        (int From, int To)[] ends = [(0, 2), (3, 5), (6, 8), (0, 6), (1, 7), (2, 8), (0, 8), (2, 6)];
        return [.. ends.Select(line => AddHighlight(grid, cells[line.From].Position, cells[line.To].Position))];
    }

    private static SceneObject AddHighlight(SceneObject grid, Vector3 from, Vector3 to)
    {
        var highlight = new SceneObject("Line", grid);
        highlight.Transform.Position = (from + to) / 2;
        var half = (to - from) * 0.58f;
        highlight.Add<LineRenderer>(line =>
        {
            line.SetPoints(-half, half);
            (line.UsesWorldSpace, line.StartWidth, line.EndWidth, line.SortingOrder) = (false, 0.16f, 0.16f, 20);
        });
        highlight.Add<Transizione>();
        highlight.Active = false;
        return highlight;
    }

    private static void AddPicture(SceneObject item, string name, int order) =>
        item.AddSprite(Sprite.Load(name, PixelsPerUnit), order);
}
