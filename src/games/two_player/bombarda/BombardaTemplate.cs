namespace Corvane.Lumira.Bombarda;

/// <summary>A cornfield between two castles.</summary>
internal static partial class BombardaTemplate
{
    private const string Folder = "bombarda";

    public const int EffectOrder = 60;

    /// <summary>Units of the world from one end of the playfield to the other.</summary>
    private const float Height = 20;

    /// <summary>How many pixels of the pictures make a unit.</summary>
    private const float PixelsPerUnit = 96;

    private const int FieldOrder = -60;
    private const int LineOrder = -50;
    private const int RingOrder = -45;
    private const int ShadowOrder = -40;
    private const int KnightOrder = 0;
    private const int WallOrder = 40;
    private const int CannonOrder = 45;
    private const int BallOrder = 50;
    private const int FlightOrder = 55;

    /// <summary>From the middle to where knights reach a castle.</summary>
    private const float Line = 6.9f;

    /// <summary>From the middle to the sides, where the dots of a line of fire end.</summary>
    private const float FieldSide = 3.6f;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "96_BOMBARDA",
        prefabName = "Bombarda",
        nome = new StringaTradotta("Castle Cannon"),
        descrizione = new StringaTradotta("Knights in saucepans. You can hear every hit."),
        instructions = new StringaTradotta("Knights march on your wall. Hold to stop your cannon, and let go when the ring reaches them. The last wall standing wins."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
    };

    [Template("Bombarda")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Butter, Height);
        camera.LiesDown = true;
        camera.Needs(Rect.Around(new Vector2(-0.7f, 0), new Vector2(9.4f, 19.4f)));
        var field = new SceneObject("Field", root).WithPictures(PixelsPerUnit);
        field.AddItem(0, 8.2f).InWideWindow(0, 3.4f).AddPicture($"{Folder}/field", FieldOrder, new Vector2(0.5f, 0.6667f));
        root.Add<ControllerBombarda>(game =>
        {
            game.intervalloDifficoltaEasy = new Vector2(0.65f, 0.75f);
            game.intervalloDifficoltaMedium = new Vector2(0.9f, 0.95f);
            game.intervalloDifficoltaHard = new Vector2(0.98f, 1);
            game.velocitaSoldati = new Vector2(15, 10.5f);
            game.intervalloTempoSpawn = new Vector2(1.6f, 1);
            game.intervalloVelocitaPendolo = new Vector2(0.3f, 0.5f);
            game.Field = new Vector2(2.8f, Line);
            game.Camera = camera;
            game.poolSoldati = new SceneObject("Knights", field).Add<PoolSystem>(pool =>
            {
                pool.numeroOggetti = 40;
                pool.template = new Template("Knight", knight => AddKnight(knight, game));
            });
            game.giocatoreRosso = AddCannon(field, game, Side.Red);
            game.giocatoreBlu = AddCannon(field, game, Side.Blue);
            var scarecrow = field.AddItem(-4.2f, 5.6f).InWideWindow(5.6f, 4.1f).AddFigure($"{Folder}/scarecrow", KnightOrder - 1, face: new Vector2(0, 0.38f), faceSize: 0.9f);
            scarecrow.Eyes.Target = game.giocatoreRosso.Ring.Transform;
        });
    }

    private static void AddKnight(SceneObject item, ControllerBombarda game)
    {
        var place = new SceneObject("Place", item);
        place.Add<StaysUpright>();
        var shadow = place.AddItem(0, -0.45f);
        shadow.Transform.LocalScale = new Vector3(0.5f);
        shadow.AddPicture("people/shadow", ShadowOrder);
        place.Transform.LocalScale = new Vector3(0.85f);
        var figure = place.AddFigure($"{Folder}/knight-red", KnightOrder, face: new Vector2(0, 0.05f), faceSize: 0.75f);
        var helmet = new SceneObject("Helmet", figure.Owner);
        helmet.AddItem(0.3f, 0.45f).AddPicture($"{Folder}/saucepan", FlightOrder);
        item.Add<SoldatoMedievale>(knight =>
        {
            knight.controller = game;
            knight.Figure = figure;
            knight.Depth = figure.Owner.Add<DepthOrder>(depth => (depth.Ground, depth.Middle, depth.Fineness) = (item.Transform, KnightOrder, 4));
            knight.FlightOrder = FlightOrder;
            knight.Bodies = new(side => item.LoadPicture($"{Folder}/knight-{side.Name}"));
            knight.elmo = helmet;
            knight.PanSound = Things.Pan();
            knight.suoniSpada = Things.Knock();
        });
    }
}
