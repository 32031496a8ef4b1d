namespace Corvane.Lumira.Topolini;

/// <summary>A wooden floor between two sofas. In a wide window they stand above it and below.</summary>
internal static partial class TopoliniTemplate
{
    private const string Folder = "topolini";

    /// <summary>Units of the world from one end of the playfield to the other.</summary>
    private const float Height = 21.3f;

    /// <summary>How many pixels of the pictures make a unit: they are drawn as large as a wide window shows them.</summary>
    private const float PixelsPerUnit = 100;

    /// <summary>What is drawn for a wide window lies like this in the world.</summary>
    private const float Lying = 90;

    private const int BoardOrder = 0;
    private const int ShadowOrder = 4;

    /// <summary>Lies on the floor: nothing that is played with is hidden by it.</summary>
    private const int WordOrder = 5;
    private const int CheeseOrder = 6;
    private const int GazeOrder = 10;
    private const int MouseOrder = 20;
    private const int StarOrder = 40;
    private const int SofaOrder = 150;

    /// <summary>From the middle of the floor to the sofas, and to the skirting boards at its ends.</summary>
    private static readonly Vector2 Half = new(4, 9.2f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "85_TOPOLINI",
        prefabName = "Topolini",
        nome = new StringaTradotta("Cheese Dash"),
        descrizione = new StringaTradotta("Clockwork mice with one button, and you always let go too late."),
        instructions = new StringaTradotta("Hold to run where your mouse looks, let go to turn. Keep away from shadows: a paw stuns you. Seven cheeses win."),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
    };

    [Template("Topolini")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Lilac, Height);
        camera.LiesDown = true;
        camera.Needs(Rect.Between(new Vector2(-Half.X - 0.8f, -9.6f), new Vector2(Half.X + 0.65f, 9.6f)));
        var room = new SceneObject("Room", root).WithPictures(PixelsPerUnit);
        AddFloor(room);
        root.Add<ControllerTopolini>(game =>
        {
            game.punteggioPerVincere = 7;
            game.intervalloDifficoltaEasy = new Vector2(0, 0.12f);
            game.intervalloDifficoltaMedium = new Vector2(0.38f, 0.62f);
            game.intervalloDifficoltaHard = new Vector2(0.68f, 0.85f);
            game.intervalloTimerZampe = new Vector2(2.5f, 4);
            game.tempoMatchPerDifficoltaMassima = 75;
            game.sogliaFormaggio = 0.5f;
            game.suonoFormaggioSpawnato = Things.Glass();
            game.areaFormaggio = new Box(room.AddPoint(-3, -8), room.AddPoint(3, 8));
            game.formaggio = AddCheese(room);
            game.topoRosso = AddMouse(room, game, Giocatore.ROSSO);
            game.topoBlu = AddMouse(room, game, Giocatore.BLU);
            game.topoRosso.Look.Figure.Eyes.Target = game.topoBlu.Look.Figure.Eyes.Target = game.formaggio.Transform;
            game.Cats = [AddCat(room, game.formaggio.Transform, "steel", -6.2f), AddCat(room, game.formaggio.Transform, "tangerine", 6.2f)];
            game.Meow = Animals.Cat();
            game.containerZampe = new SceneObject("Paws", room) { Active = false };
            game.zampe = AddPaws(game.containerZampe, AddBoards(room, game));
        });
        AddSofa(room, -1);
        AddSofa(room, 1);
    }

    private static FormaggioTopolini AddCheese(SceneObject room)
    {
        var item = new SceneObject("Cheese", room) { Active = false };
        item.Add<StaysUpright>();
        item.AddPicture($"{Folder}/plate", CheeseOrder);
        var shadow = item.AddItem(0.03f, -0.32f);
        shadow.AddPicture($"{Folder}/cheese-shadow", CheeseOrder + 1);
        var wedge = item.AddItem(0, 0.14f);
        wedge.AddPicture($"{Folder}/cheese", CheeseOrder + 2);
        return item.Add<FormaggioTopolini>(cheese =>
        {
            cheese.myCollider = item.Add<CircleCollider2D>(circle =>
            {
                circle.Radius = 0.9f;
                circle.IsTrigger = true;
            });
            cheese.transizione = item.Add<Transizione>();
            cheese.mesh = wedge.Transform;
            cheese.ombra = shadow.Transform;
        });
    }
}
