namespace Corvane.Lumira.Fishing;

/// <summary>A lake at dawn, seen from above. What lives in and on it is seen from the side.</summary>
internal static partial class FishingTemplate
{
    /// <summary>Units of the world from one end of the playfield to the other.</summary>
    private const float Height = 20;

    private const int GlowOrder = -18;
    private const int WaveOrder = -16;
    private const int NetOrder = -12;
    private const int JettyOrder = -8;
    private const int ReachOrder = -4;
    private const int FishOrder = 10;
    private const int DawnOrder = 20;
    private const int ReedOrder = 22;
    private const int LineOrder = 26;
    private const int BearOrder = 40;
    private const int RodOrder = 44;
    private const int LureOrder = 50;
    private const int BurstOrder = 60;

    /// <summary>From the middle of the water to where the hooks have to turn round.</summary>
    private static readonly Vector2 HalfLake = new(4.9f, 6.6f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "86_FISHING",
        prefabName = "Fishing",
        nome = new StringaTradotta("Gone Fishing"),
        descrizione = new StringaTradotta("She is made of wood. Nobody has told the fish."),
        instructions = new StringaTradotta("Flick out your lure, then hold to reel, in short tugs: fish follow the nearest one. Steal your rival’s! Seven fish win."),
        coloreSfondoGioco = Palette.Floors.Ice.Pattern,
    };

    [Template("Fishing")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Ice, Height);
        camera.LiesDown = true;
        camera.Needs(Rect.Around(Vector2.Zero, new Vector2(10.7f, Height)));
        camera.Background = Palette.Floors.Ice.Pattern;
        AddLake(root);
        root.Add<ControllerFishing>(game =>
        {
            game.punteggioPerVincere = 7;
            game.intervalloDifficoltaEasy = new Vector2(0.35f, 0.55f);
            game.intervalloDifficoltaMedium = new Vector2(0.88f, 0.95f);
            game.intervalloDifficoltaHard = new Vector2(0.98f, 1);
            game.sogliaTimerPesceLimiti = new Vector2(1.4f, 2.6f);
            game.sogliaTimerMedusaLimiti = new Vector2(5, 9);
            game.limitiCampo = new Box(root.AddPoint(HalfLake.X, HalfLake.Y), root.AddPoint(-HalfLake.X, -HalfLake.Y));
            game.spawnPesciDestra = root.AddPoint(HalfStream, 0);
            game.spawnPesciSinistra = root.AddPoint(-HalfStream, 0);
            game.StealSound = Voices.Gasp(Head.Small).And(Voices.Sigh(Head.Small), after: 0.3f);
            game.cannaRossa = AddRod(root, game, Giocatore.ROSSO);
            game.cannaBlu = AddRod(root, game, Giocatore.BLU);
            game.cannaRossa.Bear.Eyes.Target = game.cannaBlu.amo.Transform;
            game.cannaBlu.Bear.Eyes.Target = game.cannaRossa.amo.Transform;
            game.poolPesci = AddFish(root, game);
            foreach (var rod in new[] { game.cannaRossa, game.cannaBlu })
            {
                var side = rod.giocatore.Side;
                root.AddGloveHint(side, rod.amo.Transform, root.AddPoint(0, -side.Forward * 2), until: () => rod.IsOut);
            }

            game.medusa = AddJellyfish(root, game);
        });
    }
}
