namespace Corvane.Lumira.KingYard;

/// <summary>A palace garden, seen twice: each side follows its own player.</summary>
internal static partial class KingYardTemplate
{
    private const string Folder = "king_yard";

    /// <summary>Height of a view.</summary>
    private const float Height = 14;

    private const float PixelsPerUnit = 56;
    private const string GardenLayer = "Garden";
    private const string HedgeLayer = "Hedges";

    private const int GroundOrder = -10;
    private const int MiddleOrder = 40;

    /// <summary>Where somebody's middle may be.</summary>
    private static readonly Rect Lawn = Rect.Between(new(-13, -7.4f), new(13, 6.5f));

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "91_KINGYARD",
        prefabName = "KingYard",
        nome = new StringaTradotta("Keep the Crown"),
        descrizione = new StringaTradotta("The king would like his crown back. So would the goat."),
        instructions = new StringaTradotta("Run into whoever wears the crown to take it. Lemonade makes you fast, mud slow, and the goat dizzy. 25 seconds with the crown win."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
    };

    [Template("KingYard")]
    private static void Build(SceneObject root)
    {
        var views = root.AddSplitScreen(Palette.Floors.Mint, Palette.Ink, Height, MaskOf(Side.Red), MaskOf(Side.Blue));
        var garden = new SceneObject("Garden", root) { Layer = Layers.Get(GardenLayer) }.WithPictures(PixelsPerUnit);
        garden.AddFloor($"{Folder}/floor");
        foreach (var (picture, place, size) in Hedges) AddHedge(garden, picture, place, size);
        garden.AddFence(Lawn, BodyRadius, Layers.Get(HedgeLayer));
        foreach (var place in Puddles) AddPuddle(garden, place);
        root.Add<ControllerKingYard>(game =>
        {
            game.punteggioPerVincere = 25;
            game.tempoEnergyDrink = 4;
            game.intervalloDifficoltaEasy = new Vector2(0.64f, 0.74f);
            game.intervalloDifficoltaMedium = new Vector2(0.82f, 0.94f);
            game.intervalloDifficoltaHard = new Vector2(1);
            game.Views = views;
            game.suonoCoronaPresa = Instruments.Glockenspiel(1319, 0.5f).With(Instruments.Glockenspiel(1760, 0.6f), 0.09f);
            game.Cheer = Crowds.Cheer();
            game.posizioniEnergyDrink = [new(-11, 4.5f), new(11, 4.5f), new(-11, -5.8f), new(11, -5.8f), new(0, -6.2f), new(0, 4.2f)];
            game.energyDrink = AddLemonade(garden);
            game.corona = AddCrown(garden);
            game.giocatoreRosso = AddPlayer(garden, game, Side.Red);
            game.giocatoreBlu = AddPlayer(garden, game, Side.Blue);
            game.giocatoreRosso.scriptCPU.targetRunaway = game.giocatoreBlu.Transform;
            game.giocatoreBlu.scriptCPU.targetRunaway = game.giocatoreRosso.Transform;
            game.King = AddKing(garden, game.corona);
            game.tagliaErba = AddGoat(garden, game);
            foreach (var side in Enum.GetValues<Side>())
            {
                Follow(views[side], game[side].Owner.AddPoint(0, EyeLevel));
                AddSignpost(garden, side, views[side], game.corona);
            }
        });
    }

    private static ulong MaskOf(Side side) => Layers.Mask($"{side}", GardenLayer, HedgeLayer);

    private static void Follow(Camera view, Transform player) => view.Owner.Add<TelecameraFollow>(follow =>
    {
        follow.velocitaLerp = 8;
        follow.target = player;
        follow.Camera = view;
        follow.Garden = Rect.Between(new(-15, -9.8f), new(15, 14.5f));
    });

    private static void AddSignpost(SceneObject garden, Side side, Camera view, Corona crown)
    {
        var sign = new SceneObject("Signpost", garden) { Layer = Layers.Get($"{side}") };
        var look = sign.AddItem(0, 0);
        look.Add<SortingGroup>(group => group.SortingOrder = 95);
        var arrow = look.AddItem(0, 0);
        arrow.AddPicture($"{Folder}/arrow", order: 0);
        look.AddPicture($"{Folder}/sign", order: 1);
        sign.Add<Signpost>(post => (post.Camera, post.Crown, post.Look, post.Arrow) = (view, crown, look, arrow.Transform));
    }
}
