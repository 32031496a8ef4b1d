namespace Corvane.Lumira.Scacchi;

internal static class ScacchiTemplate
{
    /// <summary>Of the pictures of the board; those of the pieces are drawn twice as large.</summary>
    private const float PixelsPerUnit = 80;

    private static readonly Vector2 BoardCentre = new(Scacchiera.Lato / 2f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "8_SCACCHI",
        prefabName = "Scacchi",
        nome = new StringaTradotta("Scacchi_Nome", ("en", "Quick Chess")),
        descrizione = new StringaTradotta("Scacchi_Descrizione", ("en", "Chess without the fuss: whoever takes the king wins.")),
        istruzioni = new StringaTradotta("Scacchi_Istruzioni", ("en", "Tap a piece, then one of the fields that light up. There is no checkmate: take the other king before yours is taken.")),
        immagineHeader = Sprite.Load("chess/header"),
        immagineInGioco = Sprite.Load("chess/play"),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
    };

    [Template("Scacchi")]
    private static void Build(SceneObject root)
    {
        AddPicture(AddCentred("Floor", root), "floor", order: -10);
        var game = root.Add<ControllerScacchi>(chess =>
        {
            // Even at its best the computer is beatable.
            chess.intervalloDifficoltaHard = Vector2.One;
            chess.telecamera = AddCentred("Camera", root).Add<Camera>(c => (c.Size, c.Background) = (Screen.Height / 2 / PixelsPerUnit, Palette.Floors.Shell.Base));
            chess.spritePezzi = [LoadPieces("red"), LoadPieces("blue")];
            chess.posizioniVolto = [new(0, 0.04f), new(0, -0.02f), new(-0.05f, 0.22f), new(0, -0.05f), new(0, -0.075f), new(0, -0.075f)];
            AddBoard(root, chess);
            AddCheckWarning(root, chess);
            AddPools(root, chess);
            chess.suonoSelezionato = Sounds.Tap(1.2f);
            chess.suonoMangiato = Sounds.Crack();
            chess.suonoPromosso = Jingles.ChimeUp();
            chess.suonoMosso = [Sounds.Knock(0.9f), Sounds.Knock(), Sounds.Knock(1.1f)];
        });

        root.Add<HopKeys>(hand => (hand.Side, hand.Choices) = (Side.Red, () => game.scelte));
        root.Add<HopKeys>(hand => (hand.Side, hand.Choices) = (Side.Blue, () => game.scelte));
    }

    private static Sprite[] LoadPieces(string color) =>
        [.. new[] { "pawn", "rook", "knight", "bishop", "queen", "king" }.Select(piece => Sprite.Load($"chess/{piece}-{color}", 2 * PixelsPerUnit))];

    private static void AddBoard(SceneObject root, ControllerScacchi chess)
    {
        var board = AddCentred("Board", root);
        AddPicture(board, "board", order: 0);
        board.Add<BoxCollider2D>(box => box.Size = new Vector2(Scacchiera.Lato));
        board.Add<Touchable>(area =>
        {
            // A slow or shaky click is still one.
            (area.tapTimeThreshold, area.dragDistanceThreshold) = (1, 0.04f);
            area.eventiTocco.onTap += chess.OnTap;
        });

        chess.evidenziatorePartenza = AddCentred("Start", root);
        AddPicture(chess.evidenziatorePartenza, "start", order: 5);
        chess.evidenziatorePartenza.Add<Transizione>();
        chess.evidenziatorePartenza.Active = false;
    }

    private static void AddCheckWarning(SceneObject root, ControllerScacchi chess)
    {
        var warning = AddCentred("Check", root);
        chess.avvertimentoScacco = warning.Add<Particles>(rings =>
        {
            (rings.PlaysOnEnable, rings.Looping, rings.Rate) = (false, true, 2);
            (rings.Shape, rings.Sprite) = (ParticleShape.Sprite, Sprite.Load("chess/alarm"));
            (rings.Speed, rings.Lifetime, rings.Size) = ((0, 0), (0.9f, 0.9f), (2, 2));
            rings.SizeOverLife = Curve.Smooth((0, 0.4f), (1, 1));
            rings.AlphaOverLife = Curve.Smooth((0, 1), (0.5f, 0.8f), (1, 0));
            rings.SortingOrder = 40;
        });
        chess.audioTremolo = warning.Add<AudioSource>(heart =>
        {
            heart.Clip = Sounds.Drum(0.6f).With(Sounds.Drum(0.5f).WithVolume(0.7f), after: 0.22f).Lasting(0.9f);
            (heart.Loop, heart.Volume, heart.PlaysOnEnable) = (true, 0, true);
        });
    }

    private static void AddPools(SceneObject root, ControllerScacchi chess)
    {
        chess.poolEvidenziatori = new SceneObject("Markers", root).Add<PoolSystem>(pool =>
        {
            pool.template = new Template("Marker", BuildMarker);
            (pool.numeroOggetti, pool.canExpand) = (28, true);
        });
        chess.poolPezzi = new SceneObject("Pieces", root).Add<PoolSystem>(pool =>
        {
            pool.template = new Template("Piece", BuildPiece);
            pool.numeroOggetti = 4 * Scacchiera.Lato;
            pool.eventoPronto += chess.GeneraPezzi;
        });
    }

    private static void BuildMarker(SceneObject marker)
    {
        // The stage's people look for this tag, and for that of awake pieces.
        marker.Tag = "Place to go";
        AddPicture(marker, "marker", order: 6);
        marker.Add<Transizione>(transition => transition.appariOnEnable = true);
    }

    private static void BuildPiece(SceneObject piece)
    {
        var figure = new SceneObject("Figure", piece);
        var shadow = new SceneObject("Shadow", figure);
        shadow.Transform.LocalPosition = new Vector3(-0.1f, 0, 0);
        piece.Add<PezzoScacchi>(p =>
        {
            p.spriteRenderer = figure.Add<SpriteRenderer>();
            p.spriteRendererOmbra = shadow.Add<SpriteRenderer>(s => (s.Color, s.SortingOrder) = (Palette.Ink.WithAlpha(0.16f), -1));
            p.gruppo = figure.Add<SortingGroup>(group => group.SortingOrder = 20);
            p.occhi = AddEyes(figure);
        });
        figure.Add<Transizione>(transition => transition.animazioneUscita = new()
        {
            scala = new(new Vector3(0.3f), 0.4f, curva: CurvaAnimazione.Esponenziale()),
            movimento = new(new Vector3(0.5f, 0.9f, 0), 0.4f, curva: CurvaAnimazione.Logaritmica()),
            opacita = new(0, 0.15f, delay: 0.25f),
        });
    }

    private static Eyes AddEyes(SceneObject figure)
    {
        var face = new SceneObject("Face", figure);
        face.Transform.LocalScale = new Vector3(0.42f);
        return face.Add<Eyes>(eyes => eyes.SortingOrder = 1);
    }

    private static SceneObject AddCentred(string name, SceneObject root)
    {
        var item = new SceneObject(name, root);
        item.Transform.Position2D = BoardCentre;
        return item;
    }

    private static void AddPicture(SceneObject item, string name, int order) =>
        item.AddSprite(Sprite.Load($"chess/{name}", PixelsPerUnit), order);
}
