namespace Corvane.Lumira.Beyblade;

/// <summary>A drum on a cymbal, in a bandstand. Tops move in space, and pictures show them from above.</summary>
internal static partial class BeybladeTemplate
{
    private const string Folder = "beyblade";

    /// <summary>Units of the world from one end of the playfield to the other.</summary>
    private const float Height = 16;

    /// <summary>How many pixels of the pictures make a unit.</summary>
    private const float PixelsPerUnit = 120;

    /// <summary>From the middle to where a top's tip leaves the drum.</summary>
    private const float DrumRadius = 2.95f;

    private const int CymbalOrder = -15;
    private const int DrumOrder = -10;
    private const int WaveOrder = -9;
    private const int RimOrder = -8;
    private const int TrailOrder = -7;
    private const int FallenOrder = -6;
    private const int StickOrder = -4;
    private const int TopOrder = 5;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "84_BEYBLADE",
        prefabName = "Beyblade",
        nome = new StringaTradotta("Spinning Tops"),
        descrizione = new StringaTradotta("Two dizzy tops, one drum, and a cymbal for whoever falls."),
        instructions = new StringaTradotta("Steer your top and ram your rival off the drum. Faster tops throw slower ones, farthest near the rim. Six points win."),
        coloreSfondoGioco = Palette.Floors.Rose.Base,
    };

    [Template("Beyblade")]
    private static void Build(SceneObject root)
    {
        root.AddCamera(Palette.Floors.Rose, Height).Needs(Rect.Around(Vector2.Zero, new Vector2(8.9f)));
        var stand = new SceneObject("Bandstand", root).WithPictures(PixelsPerUnit);
        stand.AddFloor($"{Folder}/floor");
        root.Add<ControllerBeyBlade>(game =>
        {
            game.punteggioPerVincere = 6;
            game.intervalloDifficoltaEasy = new Vector2(0.2f, 0.34f);
            game.intervalloDifficoltaMedium = new Vector2(0.49f, 0.64f);
            game.intervalloDifficoltaHard = new Vector2(0.6f, 0.75f);
            game.suoniClang = [Things.Clack(), Things.Clack().Pitched(1.15f)];
            game.Drum = AddDrum(stand, game);
            game.giocatoreSUD = AddTop(stand, game, Giocatore.ROSSO);
            game.giocatoreNORD = AddTop(stand, game, Giocatore.BLU);
            game.giocatoreSUD.Look.Eyes.Target = game.giocatoreNORD.Look.Transform;
            game.giocatoreNORD.Look.Eyes.Target = game.giocatoreSUD.Look.Transform;
            game.Drum.Sticks = [AddStick(stand, -1, game.giocatoreSUD), AddStick(stand, 1, game.giocatoreNORD)];
        });

        // A top touches it as long as its tip is on the drum.
        root.Add<SphereCollider3D>(arena =>
        {
            arena.IsTrigger = true;
            arena.Radius = DrumRadius - TopRadius;
        });
    }

    private static Drum AddDrum(SceneObject stand, ControllerBeyBlade game)
    {
        var item = new SceneObject("Drum", stand);
        item.AddPicture($"{Folder}/drum", DrumOrder);
        return item.Add<Drum>(drum =>
        {
            drum.Game = game;
            drum.Brink = 2.1f;
            drum.Cymbal = new SceneObject("Cymbal", stand);
            drum.Cymbal.AddThickPicture($"{Folder}/cymbal", CymbalOrder, thickness: 0.12f);
            drum.Wave = new SceneObject("Wave", item).AddPicture($"{Folder}/beat", WaveOrder);
            drum.Wave.Color = Color.Clear;
            drum.Rim = new SceneObject("Rim", item);
            drum.Rim.AddPicture($"{Folder}/rim", RimOrder);
            drum.BeatSound = Things.Drum();
            drum.FallSound = TopSounds.BaDumTss();
        });
    }

    /// <summary>A drumstick that peers over the rim at one of the tops.</summary>
    private static SceneObject AddStick(SceneObject stand, int side, Beyblade top)
    {
        var stick = stand.AddItem(side * 2.75f, 2.5f);
        var handle = stick.AddItem(0, 0);
        handle.Transform.LocalAngle = side * -38;
        handle.AddPicture($"{Folder}/stick", StickOrder - 1);
        stick.AddPicture($"{Folder}/head", StickOrder);
        stick.AddFace(size: 0.75f, order: StickOrder + 1).Target = top.Look.Transform;
        return stick;
    }
}
