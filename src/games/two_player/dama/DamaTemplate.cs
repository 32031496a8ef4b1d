namespace Corvane.Lumira.Dama;

internal static class DamaTemplate
{
    private const int PiecesPerSide = 12;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "23_DAMA",
        prefabName = "Dama",
        nome = new StringaTradotta("Draughts"),
        descrizione = new StringaTradotta("Pancakes against waffles. Breakfast eats itself."),
        instructions = new StringaTradotta("Tap a steaming piece, then a plate. Eat by jumping over: if you can, you must. Butter lets you go backwards. Eat everything to win."),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
        excludeFromTournament = true,
    };

    [Template("Dama")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Shell, height: 16);
        camera.Transform.Position2D = Board.Centre;
        camera.Needs(new Rect(-0.4f, -0.6f, 8.8f, 9));
        root.AddFloor("dama/floor").Transform.Position2D = Board.Centre;
        var game = root.Add<ControllerDama>(dama =>
        {
            dama.difficultyInvervalMedium = new Vector2(0.88f, 0.98f);
            dama.difficultyInvervalHard = new Vector2(1, 1);
            root.AddSquareBoard("dama/board", dama.OnTap);
            dama.poolEvidenziatori = root.AddSquareMarks("dama/marker");
            dama.poolPezzi = AddPieces(root, dama);
            dama.suonoSelezionato = Things.Clack().Pitched(1.2f);
            dama.suonoMangiato = Voices.Munch().Lasting(0.75f);
            dama.suonoPromosso = Elements.Drop();
            dama.suonoMosso = [Things.Slap().Pitched(0.8f).WithVolume(0.5f)];
        });

        root.AddHopKeys(() => game.Choices);
    }

    private static PoolSystem AddPieces(SceneObject root, ControllerDama dama) => new SceneObject("Pieces", root).Add<PoolSystem>(pool =>
    {
        pool.template = new Template("Piece", BuildPiece);
        pool.numeroOggetti = 2 * PiecesPerSide;
        pool.onReady += dama.GeneraPezzi;
    });

    private static void BuildPiece(SceneObject piece) => piece.Add<PezzoDama>(p =>
    {
        p.Figure = piece.AddFigure("dama/pancake", order: 20, face: new Vector2(0, 0.06f), faceSize: 0.58f);
        p.Pictures = new(piece.LoadPicture("dama/pancake"), piece.LoadPicture("dama/waffle"));
        var look = p.Figure.Owner;
        look.Add<Transizione>(transition => transition.animazioneUscita = new()
        {
            scala = new(new Vector3(0.2f), 0.25f, curva: CurvaAnimazione.Esponenziale()),
        });

        p.Mouth = p.Figure.Eyes.AddMouth();
        p.selettore = new SceneObject("Appetite", piece);
        p.selettore.AddPicture("dama/appetite", order: 7);
        p.selettore.Active = false;
        p.corona = new SceneObject("Butter", look);
        p.corona.AddPicture("dama/butter", order: 4);
        p.corona.Add<Transizione>();
        p.corona.Active = false;

        p.Syrup = piece.AddTrail(width: 0, Palette.Sun.Lip, order: 10);
        p.Syrup.StartColor = Palette.Sun.Lip;
        p.Syrup.Lifetime = 2;
        p.Syrup.Emitting = false;
        p.Crumbs = piece.AddBurst(ParticleShape.RoundedSquare, count: 9, order: 45, Palette.Sun.Shade, Palette.Sun.Glint, Palette.Tangerine.Glint);
        p.Steam = piece.AddItem(0, 0.42f).Add<Particles>(steam =>
        {
            steam.Looping = true;
            steam.Emitting = false;
            steam.Rate = 1.5f;
            steam.Shape = ParticleShape.Sprite;
            steam.Sprite = piece.LoadPicture("dama/steam");
            steam.Speed = (0.35f, 0.45f);
            steam.Spread = 0;
            steam.Area = new Vector2(0.2f, 0);
            steam.Lifetime = (0.9f, 1.2f);
            steam.Size = (0.5f, 0.6f);
            steam.AlphaOverLife = Curve.Smooth((0, 0), (0.3f, 1), (0.6f, 1), (1, 0));
            steam.SizeOverLife = Curve.Smooth((0, 0.6f), (1, 1));
            steam.SortingOrder = 42;
        });
    });
}
