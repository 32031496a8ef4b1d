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
        var game = root.Add<ControllerTris>(tris =>
        {
            tris.scoreToWin = 1;
            tris.turnDuration = 12;
            tris.difficultyInvervalEasy = new Vector2(0.1f, 0.45f);
            tris.difficultyInvervalMedium = new Vector2(0.75f, 0.95f);
            tris.difficultyInvervalHard = new Vector2(0.97f, 1);
            tris.difficultyInvervalOnline = new Vector2(0.5f, 0.9f);
            tris.tempoAttesa = 0.7f;

            tris.telecamera = camera;
            tris.trisTransform = grid.Transform;
            tris.containerSegni = new SceneObject("Marks", grid).Transform;
            tris.pool_X = new Template("Cross", mark => BuildMark(mark, TipoTris.X, "tris/cross", eyesHeight: 0));
            tris.pool_O = new Template("Nought", mark => BuildMark(mark, TipoTris.O, "tris/ring", eyesHeight: 0.26f));
            tris.posizioniGriglia = [.. Enumerable.Range(0, 9).Select(cell => AddCell(grid, tris, cell))];
            tris.righeBianche = [.. Griglia.Lines.Select(line => AddHighlight(grid, tris.posizioniGriglia[line[0]], tris.posizioniGriglia[line[^1]]))];
            tris.suonoSegno = Sounds.Knock();
            tris.suonoRigaBianca = Jingles.ChimeUp();
            tris.suonoReset = Sounds.Whoosh(length: 1);
        });

        root.Add<HopKeys>(hand => (hand.Side, hand.Choices) = (Side.Red, () => game.celleLibere));
        root.Add<HopKeys>(hand => (hand.Side, hand.Choices) = (Side.Blue, () => game.celleLibere));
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

    private static void BuildMark(SceneObject mark, TipoTris tipo, string picture, float eyesHeight)
    {
        AddPicture(mark, picture, order: 10);
        var face = new SceneObject("Face", mark);
        face.Transform.LocalPosition = new Vector3(0, eyesHeight, 0);
        face.Transform.LocalScale = new Vector3(0.7f);
        mark.Add<Segno>(segno =>
        {
            segno.tipo = tipo;
            segno.eyes = face.Add<Eyes>(eyes => eyes.SortingOrder = 11);
            segno.body = mark.Add<SquashStretch>();
        });
    }

    /// <summary>A broad band below the marks of a line.</summary>
    private static SceneObject AddHighlight(SceneObject grid, Transform from, Transform to)
    {
        var highlight = new SceneObject("Line", grid);
        highlight.Transform.Position = (from.Position + to.Position) / 2;
        var half = (to.Position - from.Position) / 2;
        highlight.Add<LineRenderer>(line =>
        {
            line.SetPoints(-half, half);
            (line.UsesWorldSpace, line.StartWidth, line.EndWidth, line.SortingOrder) = (false, 1.2f, 1.2f, 5);
        });
        highlight.Add<Transizione>();
        highlight.Active = false;
        return highlight;
    }

    private static void AddPicture(SceneObject item, string name, int order) =>
        item.AddSprite(Sprite.Load(name, PixelsPerUnit), order);
}
