namespace Corvane.Lumira.Scacchi;

internal static class ScacchiTemplate
{
    private static readonly Vector2 BoardCentre = new(Board.Size / 2f);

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
        excludeFromTournament = true,
    };

    [Template("Scacchi")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Shell, height: 16);
        camera.Transform.Position2D = BoardCentre;
        root.AddFloor("chess/floor").Transform.Position2D = BoardCentre;
        var game = root.Add<ControllerScacchi>(chess =>
        {
            // Even at its best the computer is beatable.
            chess.intervalloDifficoltaHard = Vector2.One;
            chess.telecamera = camera;
            chess.spritePezzi = [LoadPieces("red"), LoadPieces("blue")];
            chess.FacePlaces = [new(0, 0.05f), new(0, -0.02f), new(-0.06f, 0.25f), new(0, -0.06f), new(0, -0.09f), new(0, -0.09f)];
            AddBoard(root, chess);
            AddCheckWarning(root, chess);
            AddPools(root, chess);
            chess.suonoSelezionato = Things.Clack().Pitched(1.2f);
            chess.suonoMangiato = Things.WhackNow();
            chess.suonoPromosso = Signals.ChimeUp();
            chess.suonoMosso = [Things.Knock()];
        });

        foreach (var side in Enum.GetValues<Side>())
        {
            root.Add<HopKeys>(hand =>
            {
                hand.Side = side;
                hand.Choices = () => game.Choices;
            });
        }
    }

    /// <summary>They are drawn twice as large as they appear.</summary>
    private static Sprite[] LoadPieces(string color) =>
        [.. new[] { "pawn", "rook", "knight", "bishop", "queen", "king" }.Select(piece => Sprite.Load($"chess/{piece}-{color}", pixelsPerUnit: 160))];

    private static void AddBoard(SceneObject root, ControllerScacchi chess)
    {
        var board = AddCentred("Board", root);
        board.AddPicture("chess/board", order: 0);
        board.Add<BoxCollider2D>(box => box.Size = new Vector2(Board.Size));
        board.Add<Touchable>(area =>
        {
            // A slow or shaky click is still one.
            area.tapTimeThreshold = 1;
            area.dragDistanceThreshold = 0.04f;
            area.eventiTocco.onTap += chess.OnTap;
        });

        chess.StartMarker = AddCentred("Start", root);
        chess.StartMarker.AddPicture("chess/start", order: 5);
        chess.StartMarker.Add<Transizione>();
        chess.StartMarker.Active = false;
    }

    private static void AddCheckWarning(SceneObject root, ControllerScacchi chess)
    {
        var warning = AddCentred("Check", root);
        chess.avvertimentoScacco = warning.Add<Particles>(rings =>
        {
            rings.PlaysOnEnable = false;
            rings.Looping = true;
            rings.Rate = 2;
            rings.Shape = ParticleShape.Sprite;
            rings.Sprite = Sprite.Load("chess/alarm");
            rings.Speed = (0, 0);
            rings.Lifetime = (0.9f, 0.9f);
            rings.Size = (2, 2);
            rings.SizeOverLife = Curve.Smooth((0, 0.4f), (1, 1));
            rings.AlphaOverLife = Curve.Smooth((0, 1), (0.5f, 0.8f), (1, 0));
            rings.SortingOrder = 40;
        });
        chess.audioTremolo = warning.Add<AudioSource>(heart =>
        {
            heart.Clip = Things.Heart();
            heart.Loop = true;
            heart.Volume = 0;
            heart.PlaysOnEnable = true;
        });
    }

    private static void AddPools(SceneObject root, ControllerScacchi chess)
    {
        chess.poolEvidenziatori = new SceneObject("Markers", root).Add<PoolSystem>(pool =>
        {
            pool.template = new Template("Marker", BuildMarker);
            pool.numeroOggetti = 28;
            pool.canExpand = true;
        });
        chess.poolPezzi = new SceneObject("Pieces", root).Add<PoolSystem>(pool =>
        {
            pool.template = new Template("Piece", BuildPiece);
            pool.numeroOggetti = 4 * Board.Size;
            pool.eventoPronto += chess.GeneraPezzi;
        });
    }

    private static void BuildMarker(SceneObject marker)
    {
        // The stage's people look for this tag, and for that of awake pieces.
        marker.Tag = "Place to go";
        marker.AddPicture("chess/marker", order: 6);
        marker.Add<Transizione>(transition => transition.appariOnEnable = true);
    }

    private static void BuildPiece(SceneObject piece)
    {
        var figure = new SceneObject("Figure", piece);
        var shadow = new SceneObject("Shadow", figure);
        shadow.Transform.LocalPosition = new Vector3(0.08f, -0.05f, 0);
        piece.Add<PezzoScacchi>(p =>
        {
            p.spriteRenderer = figure.Add<SpriteRenderer>();
            p.spriteRendererOmbra = shadow.Add<SpriteRenderer>(s =>
            {
                s.Color = Palette.Ink.WithAlpha(0.16f);
                s.SortingOrder = -1;
            });
            p.Group = figure.Add<SortingGroup>(group => group.SortingOrder = 20);
            p.Eyes = figure.AddFace(size: 0.54f);
        });
        figure.Add<Transizione>(transition => transition.animazioneUscita = new()
        {
            scala = new(new Vector3(0.3f), 0.4f, curva: CurvaAnimazione.Esponenziale()),
            movimento = new(new Vector3(0.5f, 0.9f, 0), 0.4f, curva: CurvaAnimazione.Logaritmica()),
            opacita = new(0, 0.15f, delay: 0.25f),
        });
    }

    private static SceneObject AddCentred(string name, SceneObject root)
    {
        var item = new SceneObject(name, root);
        item.Transform.Position2D = BoardCentre;
        return item;
    }
}
