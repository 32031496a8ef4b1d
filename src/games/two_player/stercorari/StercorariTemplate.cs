namespace Corvane.Lumira.Stercorari;

/// <summary>Grassland at dusk, with a burrow at either end.</summary>
internal static partial class StercorariTemplate
{
    private const string Folder = "stercorari";

    /// <summary>How many pixels of the pictures make a unit.</summary>
    private const float PixelsPerUnit = 192;

    private const int MeadowOrder = -20;
    private const int ElephantOrder = -8;
    private const int BurrowOrder = -5;
    private const int NearElephantOrder = -3;
    private const int CrashOrder = -2;
    private const int ShadowOrder = -1;
    private const int LadybirdOrder = 0;
    private const int BeetleOrder = 5;
    private const int BallOrder = 10;

    /// <summary>From the middle to the burrows, and to the lines before them.</summary>
    private const float Home = 3.95f;
    private const float Line = 2.2f;

    /// <summary>Half of the meadow on which beetles walk.</summary>
    private static readonly Vector2 Half = new(2.3f, 4.7f);

    private static readonly Vector2 Ladybird = new(2.3f, 0.6f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "89_STERCORARI",
        prefabName = "Stercorari",
        nome = new StringaTradotta("Beetle Roll"),
        descrizione = new StringaTradotta("Two gentlemen and something fresh from the elephant."),
        instructions = new StringaTradotta("Get behind the ball and push it home, over the line in your own colour. Three balls win."),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
    };

    [Template("Stercorari")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Mint);
        camera.LiesDown = true;
        camera.Needs(Rect.Around(Vector2.Zero, new Vector2(5.5f, 9.9f)));
        var meadow = new SceneObject("Meadow", root).WithPictures(PixelsPerUnit);
        AddScenery(meadow);
        root.Add<ControllerStercorari>(game =>
        {
            game.punteggioPerVincere = 3;
            game.intervalloDifficoltaEasy = new Vector2(0.45f, 0.55f);
            game.intervalloDifficoltaMedium = new Vector2(0.6f, 0.66f);
            game.intervalloDifficoltaHard = new Vector2(0.62f, 0.67f);
            game.Burrows = new(side => AddBurrow(meadow, side));
            game.lineaTraguardoRossa = AddLine(meadow, Side.Red);
            game.lineaTraguardoBlu = AddLine(meadow, Side.Blue);
            game.letame = AddBall(meadow, game);

            // Of two who push against each other, the one that was there first gives way a little more.
            var first = (Side)Randomness.Range(0, 2);
            foreach (var side in new[] { first, first.Other })
            {
                if (side == Side.Red) game.stercorarioRosso = AddBeetle(meadow, game, side);
                else game.stercorarioBlu = AddBeetle(meadow, game, side);
            }

            game.Elephant = AddElephant(meadow);
            game.suonoFischio = Things.Whistle(0.5f);
            game.Arrows = [AddArrow(Side.Red), AddArrow(Side.Blue)];
            foreach (var side in new[] { 1, -1 }) AddLadybird(meadow, side * Ladybird, game.letame.Transform);
            foreach (var burrow in game.Burrows) burrow.Child.Eyes.Target = game.letame.Transform;
        });

        // Beside the beetles, from the middle home.
        GoalArrow AddArrow(Side side) =>
            meadow.AddGoalArrow(side, new Vector2(-1.05f, -1.2f * side.Forward), angle: side == Side.Red ? 180 : 0, MeadowOrder + 2);
    }

    private static void AddScenery(SceneObject meadow)
    {
        meadow.AddItem(0, 3.9f).InWideWindow(0, 2.6f).AddPicture($"{Folder}/meadow", MeadowOrder);
        Vector2[] tufts = [new(-1.7f, 1.9f), new(1.85f, -1.7f), new(1.9f, 1.3f), new(-1.8f, -1.6f)];
        foreach (var place in tufts)
        {
            var tuft = meadow.AddItem(place.X, place.Y);
            tuft.Add<StaysUpright>();
            tuft.AddPicture($"{Folder}/tuft", MeadowOrder + 1);
        }

        foreach (var side in new[] { -1, 1 })
        {
            AddWall(new Vector2(side * (Half.X + 1), 0), new Vector2(2, 2 * Half.Y + 4));
            AddWall(new Vector2(0, side * (Half.Y + 1)), new Vector2(2 * Half.X + 4, 2));
        }

        void AddWall(Vector2 place, Vector2 size) => meadow.AddItem(place.X, place.Y).Add<BoxCollider2D>(box => box.Size = size);
    }

    private static Transform AddLine(SceneObject meadow, Side side)
    {
        var line = meadow.AddItem(0, -side.Forward * Line);
        line.AddPicture($"{Folder}/line-{side.Name}", MeadowOrder + 1);
        return line.Transform;
    }

    private static Burrow AddBurrow(SceneObject meadow, Side side)
    {
        var place = meadow.AddItem(0, -side.Forward * Home);
        place.Add<StaysUpright>();
        place.AddPicture($"{Folder}/burrow-{side.Name}", BurrowOrder);
        var child = place.AddItem(0, -0.1f);
        child.Add<Pendolo>(wave =>
        {
            wave.angolo = 7;
            wave.velocita = 1.4f;
        });
        return place.Add<Burrow>(burrow =>
            burrow.Child = child.AddFigure($"{Folder}/child", BurrowOrder + 1, side, face: new Vector2(0, 0.21f), faceSize: 0.47f));
    }

    private static Elephant AddElephant(SceneObject meadow)
    {
        var path = new SceneObject("Path", meadow);
        path.Add<StaysUpright>();
        var elephant = new SceneObject("Elephant", path) { Active = false };
        elephant.Add<SortingGroup>(group => group.SortingOrder = ElephantOrder);
        elephant.AddItem(0.38f, 1.4f).AddPicture($"{Folder}/elephant", order: 1);
        AddLeg(-0.42f, order: 0, offset: 0.5f);
        AddLeg(0.88f, order: 0, offset: 0);
        AddLeg(-0.8f, order: 2, offset: 0);
        AddLeg(0.5f, order: 2, offset: 0.5f);
        return elephant.Add<Elephant>(e =>
        {
            e.Steps = Recipe.Run(0.45f, Things.Thud(), Things.Thud(), Things.Thud(), Things.Thud(), Things.Thud());
            e.Trumpet = Animals.Elephant();
            e.Burden = AddBurden(meadow);
            e.NearOrder = NearElephantOrder;
        });

        void AddLeg(float x, int order, float offset)
        {
            var leg = elephant.AddItem(x, 0.85f);
            leg.AddPicture($"{Folder}/elephant-leg", order, pivot: new Vector2(0.5f, 0.95f));
            leg.Add<Pendolo>(step =>
            {
                step.angolo = 16;
                step.velocita = 1.3f;
                step.offsetAnimazione = offset;
            });
        }
    }

    private static void AddLadybird(SceneObject meadow, Vector2 place, Transform ball)
    {
        var item = meadow.AddItem(place.X, place.Y);
        item.Add<StaysUpright>();
        item.Add<CircleCollider2D>(circle => circle.Radius = 0.36f);
        var look = item.AddFigure($"{Folder}/ladybird", LadybirdOrder, face: new Vector2(0, 0.14f), faceSize: 0.38f);
        look.Eyes.Target = ball;
        item.Add<CoccinellaBumper>(bumper =>
        {
            bumper.potenza = 5;
            bumper.velocitaAperturaAli = 0.12f;
            bumper.velocitaChiusuraAli = 0.3f;
            bumper.OpenAngle = 50;
            bumper.alaSinistra = AddWing(isRight: false);
            bumper.alaDestra = AddWing(isRight: true);
            bumper.Eyes = look.Eyes;
            bumper.suonoCoccinella = Things.Boing();
        });

        SceneObject AddWing(bool isRight)
        {
            var wing = look.Owner.AddItem(0, 0.1f);
            wing.AddPicture($"{Folder}/wing", order: 1, pivot: new Vector2(0.95f, 0.9f)).FlipX = isRight;
            return wing;
        }
    }
}
