namespace Corvane.Lumira.Astronavi;

/// <summary>Two toy rockets race for stars in a window onto the night. What leaves it at one edge comes in at the other.</summary>
internal static partial class AstronaviTemplate
{
    /// <summary>Height of the playfield.</summary>
    private const float Height = 20;

    private const float StartDistance = 6;
    private const float FaceSize = 0.92f;

    /// <summary>Height of the asteroid's way, which leads past the scores, in the half without the black hole.</summary>
    private const float AsteroidHeight = 3.2f;

    /// <summary>How far the rim's corners reach over the field's ends.</summary>
    private const float RimOverlap = 0.06f;

    private const int PlanetOrder = -5;
    private const int TrailOrder = 0;
    private const int AuraOrder = 1;
    private const int HoleOrder = 2;
    private const int EngineOrder = 10;
    private const int LipOrder = 11;
    private const int BodyOrder = 12;
    private const int FaceOrder = 13;

    /// <summary>What lies around the field.</summary>
    private const string AroundLayer = "Around";

    /// <summary>What flies is also seen at the other edge while it leaves the field.</summary>
    private const string FlyingLayer = "Flying";

    /// <summary>What lies over all that flies.</summary>
    private const string AboveLayer = "Above";

    private static readonly Vector2 HalfField = new(5.47f, 9.6f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "7_ASTRONAVI",
        prefabName = "Astronavi",
        nome = new StringaTradotta("Star Dash"),
        descrizione = new StringaTradotta("One star, two rockets, and space is smaller than you think."),
        instructions = new StringaTradotta("Reach the star first: seven stars win. Fly out at one edge and you come back at the other."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
    };

    [Template("Astronavi")]
    private static void Build(SceneObject root)
    {
        AddCameras(root);
        new SceneObject("Surroundings", root) { Layer = Layers.Get(AroundLayer) }.AddPicture("astronavi/surroundings", order: 0);
        root.AddFloor("astronavi/floor");
        AddRim(root, "rim-left", new Vector2(-1, 0));
        AddRim(root, "rim-top", new Vector2(0, 1));
        AddRim(root, "rim-bottom", new Vector2(0, -1));

        root.Add<ControllerAstronavi>(game =>
        {
            game.punteggioPerVincere = 7;
            game.intervalloDifficoltaEasy = new Vector2(0.14f, 0.34f);
            game.intervalloDifficoltaMedium = new Vector2(0.45f, 0.63f);
            game.intervalloDifficoltaHard = new Vector2(0.57f, 0.8f);
            game.velocitaEntrata = 0.4f;
            game.velocitaUscita = 0.5f;
            game.sogliaBucoNero = 9;
            game.tempoRimaneBucoNero = 7;
            game.limiteAltoDx = root.AddPoint(HalfField.X, HalfField.Y);
            game.limiteBassoSx = root.AddPoint(-HalfField.X, -HalfField.Y);

            // The black hole lies in either half as often.
            var side = Randomness.Range(0, 2) * 2 - 1;
            game.limiteBox1 = root.AddPoint(3.4f, side * 7.2f);
            game.limiteBox2 = root.AddPoint(-3.4f, side * -7.2f);

            game.stella = AddStar(root);
            game.bucoNero = AddHole(root);
            game.suonoBucoNero = game.bucoNero.Get<AudioSource>()!;
            game.movimentoAsteroide = AddAsteroid(root, side * -AsteroidHeight);
            game.suonoStella = Elements.Drop().And(Elements.Fireworks(), after: 0.4f, volume: 0.4f);
            game.suonoStellaCreata = Things.Glass();

            game.astronaveRosso = AddShip(root, game, Giocatore.ROSSO, Palette.Red);
            game.astronaveBlu = AddShip(root, game, Giocatore.BLU, Palette.Blue);
            AddPlanets(root, game.stella.Transform);
        });
    }

    private static void AddCameras(SceneObject root)
    {
        var around = Layers.Mask(AroundLayer);
        var above = Layers.Mask(AboveLayer);
        var backdrop = root.AddCamera(Palette.Floors.Night, Height);
        backdrop.LiesDown = true;
        backdrop.LayerMask = around;
        backdrop.Background = Palette.Floors.Lilac.Base;
        var sky = root.AddFieldCamera(2 * HalfField, 1, ~(around | above));
        sky.ClearsBackground = true;
        sky.Background = Palette.Floors.Night.Base;
        root.AddEdgeCameras(2 * HalfField, 2, Layers.Mask(FlyingLayer));
        root.AddFieldCamera(Screen.Size / root.PixelsPerUnit(), 3, above);
    }

    /// <summary>The left one is the upper one where the field lies down: there its frame throws a shadow.</summary>
    private static void AddRim(SceneObject root, string name, Vector2 edge)
    {
        var rim = new SceneObject("Rim", root) { Layer = Layers.Get(AboveLayer) };
        var picture = rim.AddPicture($"astronavi/{name}", order: edge.X == 0 ? 1 : 0);
        rim.Transform.Position2D = edge * (HalfField + new Vector2(0, RimOverlap) - picture.SpriteBounds.Size / 2);
    }
}
