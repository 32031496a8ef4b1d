namespace Corvane.Lumira.Minigolf;

/// <summary>A model village on a lawn, and a ball that would rather sleep.</summary>
internal static partial class MinigolfTemplate
{
    private const string Folder = "minigolf";
    private const float ViewHeight = 30;

    /// <summary>Thickness of hedges, which nothing ever passes. Only a part of it is seen.</summary>
    private const float HedgeThickness = 3;
    private const float HedgeHeight = 0.35f;

    /// <summary>How far the glove pulls that shows how it is done, seen from the middle of the lawn.</summary>
    private const float ShownPull = 1.35f;
    private const int LawnOrder = -18;
    private const int BurrowOrder = -6;
    private const int HedgeOrder = -8;
    private const int SkyOrder = 25;
    private const float SignSize = 1.1f;

    private static readonly StringaTradotta DoNotDisturb = new("Do not disturb");

    /// <summary>The hedge, and the fingers that pull beyond it.</summary>
    private static readonly Vector2 View = new(14, 28);

    private static readonly Material2D Leaves = new(friction: 0, bounce: 1);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "60_MINIGOLF",
        prefabName = "Minigolf",
        nome = new StringaTradotta("Mini Golf"),
        descrizione = new StringaTradotta("The ball is a sleeping armadillo. Put him to bed."),
        instructions = new StringaTradotta("One putt each: pull back from the armadillo and let go. Whoever leads after four courses wins."),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
    };

    [Template("Minigolf")]
    internal static void Build(SceneObject root)
    {
        Physics2D.BounceThreshold = 0.2f;
        var camera = root.AddCamera(Palette.Floors.Mint, ViewHeight);
        camera.LiesDown = true;
        camera.Needs(Rect.Around(Vector2.Zero, View));
        root.AddFloor($"{Folder}/floor");
        root.AddItem(0, 0).AddPicture($"{Folder}/lawn", LawnOrder);
        root.Add<ControllerMinigolf>(game =>
        {
            game.intervalloDifficoltaEasy = new Vector2(0.56f, 0.72f);
            game.intervalloDifficoltaMedium = new Vector2(0.74f, 0.84f);
            game.intervalloDifficoltaHard = new Vector2(0.82f, 0.92f);
            game.differenzaDiPunteggioPerEstremiDifficolta = 2;
            game.punteggioPerVincere = 1;
            game.modificatorePotenza = 6.4f;
            game.potenzaMassima = game.potenzaMassimaCPUEasy = game.potenzaMassimaCPUMedium = game.potenzaMassimaCPUHard = 5;
            game.potenzaMinima = 2;
            game.rimbalziPrimaDiFermarsi = 3;
            game.tempoFrenata = 0.5f;
            game.posizioneGiocatoreRosso = root.AddPoint(Court.RedEnd.X, Court.RedEnd.Y);
            game.posizioneGiocatoreBlu = root.AddPoint(Court.BlueEnd.X, Court.BlueEnd.Y);
            game.sfondoCampo = AddHedge(root);
            game.Burrows = new(AddBurrow(root, game, Court.RedEnd), AddBurrow(root, game, Court.BlueEnd));
            game.Signs = new(side => AddSigns(root, side));
            AddArmadillo(root, game);
            AddHands(root, game);
            game.listaPiste = AddCourses(root, game);
        });
    }

    private static Hedge AddHedge(SceneObject root)
    {
        var hedge = root.AddItem(0, 0);
        foreach (var side in new[] { -1, 1 })
        {
            AddWall(new Vector2(side * (Court.HalfWidth + HedgeThickness / 2), 0), new Vector2(HedgeThickness, 2 * (Court.HalfLength + HedgeThickness)));
            AddWall(new Vector2(0, side * (Court.HalfLength + HedgeThickness / 2)), new Vector2(2 * (Court.HalfWidth + HedgeThickness), HedgeThickness));
        }

        var shadow = hedge.AddPicture($"{Folder}/hedge-red-lip", HedgeOrder - 2);
        (shadow.Color, shadow.Hang) = (Palette.Shadow, 2 * HedgeHeight);
        return hedge.Add<Hedge>(leaves => leaves.Looks = new(AddLook));

        void AddWall(Vector2 place, Vector2 size) => hedge.Add<BoxCollider2D>(wall =>
        {
            wall.Offset = place;
            wall.Size = size;
            wall.Material = Leaves;
        });

        SpriteRenderer[] AddLook(Side side)
        {
            var lip = hedge.AddPicture($"{Folder}/hedge-{side.Name}-lip", HedgeOrder - 1);
            lip.Hang = HedgeHeight;
            return [hedge.AddPicture($"{Folder}/hedge-{side.Name}", HedgeOrder), lip];
        }
    }

    private static Burrow AddBurrow(SceneObject root, ControllerMinigolf game, Vector2 end)
    {
        var place = root.AddItem(end.X, end.Y);
        var look = place.AddItem(0, 0);
        look.Transform.LocalScale = new Vector3(1.2f);
        look.Add<StaysUpright>();
        var glow = look.AddItem(0, 0);
        glow.AddPicture($"{Folder}/glow", BurrowOrder - 1);
        look.AddPicture($"{Folder}/burrow", BurrowOrder);
        var door = look.AddItem(0, 0);
        door.AddPicture($"{Folder}/door", BurrowOrder + 4);
        var sign = look.AddItem(0, 0.4f);
        sign.AddPicture($"{Folder}/sign", SkyOrder, new Vector2(0.5f, 0));
        sign.AddItem(0, 2.46f).Add<TextRenderer>(words =>
        {
            words.Text = DoNotDisturb;
            words.Size = 0.62f;
            words.Width = 3.5f;
            words.Color = Palette.Plum.Shade;
            words.SortingOrder = SkyOrder + 1;
        });
        var hole = place.Add<CircleCollider2D>(circle =>
        {
            circle.IsTrigger = true;
            circle.Radius = 0.65f;
        });
        return place.Add<Burrow>(burrow =>
        {
            burrow.Game = game;
            burrow.Hole = hole;
            burrow.Glow = glow;
            burrow.Look = look;
            burrow.Door = door;
            burrow.DoorPlace = new Vector3(0, 1.55f, 0);
            burrow.Sign = sign;
            burrow.Slam = Things.Knock().Pitched(0.8f);
        });
    }

    /// <summary>In the hedge below or beside the lawn.</summary>
    private static ResultSign[] AddSigns(SceneObject root, Side side) => [.. Enumerable.Range(0, ControllerMinigolf.LeastCourses).Select(course =>
    {
        var sign = root.AddItem(Court.HalfWidth + 0.55f, side == Side.Red ? 1.25f * course - 10.1f : 1.25f * course + 6.35f);
        sign.Add<StaysUpright>();
        return sign.AddResultSign(side, SignSize, HedgeOrder + 1);
    })];

    private static void AddHands(SceneObject root, ControllerMinigolf game)
    {
        var grip = root.AddItem(0, 0);
        grip.Add<Segui>(follow => follow.target = game.Armadillo.Transform);
        grip.Add<CircleCollider2D>(circle =>
        {
            circle.IsTrigger = true;
            circle.Radius = 2.1f;
        });
        grip.Add<Touchable>(touchable =>
        {
            touchable.tocchiMassimiConsentiti = 1;
            touchable.eventiTocco.onBeginDrag += game.PrendiPallina;
            touchable.eventiTocco.onKeep += game.MuoviDito;
            touchable.eventiTocco.onRelease += game.LasciaPallina;
            touchable.ExpectsPull();
        });
        foreach (var side in Enum.GetValues<Side>())
        {
            var pulled = ShownPull * (side == Side.Red ? Court.RedEnd : Court.BlueEnd);
            var hint = root.AddGloveHint(side, game.Armadillo.Transform, root.AddPoint(pulled.X, pulled.Y), until: () => game.pallinaPresa || game.IsRolling || game.numeroTurno > 1, aim: game.Aim);
            root.Add<PullKeys>(hand =>
            {
                hand.Side = side;
                hand.Choices = () => game.GetChoices(side);
                hand.IsExplained = () => hint.Owner.Exists();
                hand.Reach = game.potenzaMassima * root.PixelsPerUnit();
            });
        }
    }
}
