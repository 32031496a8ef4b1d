using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Sushi;

/// <summary>One huge plate between two hungry people.</summary>
internal static partial class SushiTemplate
{
    private const string Folder = "sushi";

    /// <summary>How many pixels of the pictures make a unit.</summary>
    private const float PixelsPerUnit = 192;

    private const int TableOrder = -10;
    private const int PlateOrder = -6;
    private const int RingOrder = -3;
    private const int SushiOrder = 0;
    private const int WasabiOrder = 5;
    private const int EaterOrder = 10;
    private const int StickOrder = 20;

    /// <summary>From the middle of the plate to where pieces ride and chopsticks close.</summary>
    private const float Track = 1.62f;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "83_SUSHI",
        prefabName = "Sushi",
        nome = new StringaTradotta("Sushi Spin"),
        descrizione = new StringaTradotta("Nobody asked the wasabi whether it likes carousels."),
        instructions = new StringaTradotta("Tap when sushi rides through your ring. A rice triangle counts three. Pinch air and you lose two. Fifteen points win."),
        coloreSfondoGioco = Palette.Floors.Rose.Base,
    };

    [Template("Sushi")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Night);
        camera.LiesDown = true;
        camera.Needs(Rect.Around(Vector2.Zero, new Vector2(4.75f, 9.9f)));
        var table = new SceneObject("Table", root).WithPictures(PixelsPerUnit);
        table.AddFloor($"{Folder}/table").Owner.Add<StaysUpright>();
        root.Add<ControllerSushi>(game =>
        {
            game.scoreToWin = 15;
            game.velocitaRotazione = -1.4f;
            game.difficultyInvervalEasy = new Vector2(0.12f, 0.25f);
            game.difficultyInvervalMedium = new Vector2(0.54f, 0.68f);
            game.difficultyInvervalHard = new Vector2(0.66f, 0.8f);
            game.sogliaErroreCPU = new DifficultyValue(easy: 4, medium: 12, hard: 20);
            game.telecamera = camera;
            game.scriptRotazione = AddPlate(table);
            game.posizioniInizialiPezzi = [.. Enumerable.Range(0, 4).Select(i => Track * Rotations.Direction(45 + 90 * i)).Select(place => table.AddPoint(place.X, place.Y))];
            game.prefabSashimi = new Template("Sushi", AddPiece);
            game.suonoErrore = Things.Clack();
            game.suonoChomp = Voices.Munch();
            var red = AddChopsticks(table, game, Side.Red);
            game.giocatoreBlu = AddChopsticks(table, game, Side.Blue);
            root.AddSingleButton(Side.Red, _ => red.Pizzica());
            root.AddSingleButton(Side.Blue, _ => game.giocatoreBlu.Pizzica());
        });
    }

    private static Rotazione AddPlate(SceneObject table)
    {
        new SceneObject("Plate", table).AddThickPicture($"{Folder}/plate", PlateOrder, thickness: 0.11f);
        var turning = new SceneObject("Turning", table);
        turning.AddPicture($"{Folder}/swirl", PlateOrder + 1);
        var rotation = turning.Add<Rotazione>(rotation =>
        {
            rotation.rotazione = Vector3.Zero;
            rotation.timeIndipendent = false;
        });
        AddWasabi(table, rotation);
        return rotation;
    }

    private static void AddWasabi(SceneObject table, Rotazione plate)
    {
        var place = new SceneObject("Wasabi", table);
        place.Add<StaysUpright>();
        var lump = place.AddItem(0, -0.3f);
        lump.Add<SortingGroup>(group => group.SortingOrder = WasabiOrder);
        lump.AddPicture($"{Folder}/wasabi", order: 0, pivot: new Vector2(0.5f, 0.19f));
        var stars = lump.AddItem(0, 1.05f);
        lump.Add<BlurRadialeSushi>(dizzy =>
        {
            dizzy.scriptRotazione = plate;
            dizzy.rotazioneMinimaPerEffetto = 0.3f;
            dizzy.rotazioneMassimaPerEffetto = 2;
            dizzy.Eyes = [AddEye(-0.18f), AddEye(0.18f)];
            dizzy.Orbit = new Vector2(0.45f, 0.12f);
            dizzy.Stars = [.. Enumerable.Range(0, 3).Select(_ => stars.AddItem(0, 0).AddPicture($"{Folder}/star", order: 2))];
        });

        Transform AddEye(float x)
        {
            var eye = lump.AddItem(x, 0.45f);
            eye.AddPicture($"{Folder}/dizzy", order: 1);
            return eye.Transform;
        }
    }

    private static void AddPiece(SceneObject piece)
    {
        var look = new SceneObject("Look", piece);
        look.Add<StaysUpright>();
        piece.Add<Sashimi>(sushi =>
        {
            sushi.spriteRenderer = look.AddPicture($"{Folder}/maki", SushiOrder);
            sushi.spriteOnigiri = piece.LoadPicture($"{Folder}/onigiri");
            sushi.Pictures = [.. new[] { "maki", "nigiri-egg", "nigiri-salmon" }.Select(name => piece.LoadPicture($"{Folder}/{name}"))];
        });
    }
}
