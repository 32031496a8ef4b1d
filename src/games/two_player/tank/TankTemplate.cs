namespace Corvane.Lumira.Tank;

/// <summary>A town of cardboard in a box in the attic.</summary>
internal static partial class TankTemplate
{
    private const int GroundOrder = -15;
    private const int MarkOrder = -12;
    private const int TankOrder = 10;
    private const int ShellOrder = 30;
    private const int HouseOrder = 40;
    private const int SmokeOrder = 50;

    /// <summary>From the middle of the town to the walls of its box.</summary>
    private static readonly Vector2 Half = new(2, 4.2f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "72_TANK",
        prefabName = "Tank",
        nome = new StringaTradotta("Tank Duel"),
        descrizione = new StringaTradotta("Cardboard tanks, real corks, and plasters for everybody."),
        instructions = new StringaTradotta("Hold the way you want to drive, and hold the trigger, too. Your barrel follows your rival unless you drive away. Seven hits win."),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
    };

    [Template("Tank")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Night);
        camera.LiesDown = true;
        camera.Needs(Rect.Around(Vector2.Zero, 2 * Half + new Vector2(0.75f, 0.8f)));
        AddTown(root);
        root.Add<ControllerTank>(game =>
        {
            // Shares of a person's speed and rate of fire that the computer's tank reaches.
            game.intervalloDifficoltaEasy = new Vector2(0.6f);
            game.intervalloDifficoltaMedium = new Vector2(0.77f);
            game.intervalloDifficoltaHard = new Vector2(0.88f);
            game.telecamera = camera;
            game.tankRosso = AddTank(root, game, Giocatore.ROSSO);
            game.tankBlu = AddTank(root, game, Giocatore.BLU);
            Introduce(game.tankRosso, game.tankBlu);
            Introduce(game.tankBlu, game.tankRosso);
        });
    }

    private static void Introduce(Tank tank, Tank rival)
    {
        tank.nemico = rival;
        tank.poolSystemProiettiliAvversari = rival.poolProiettili;
        tank.Look.Eyes.Target = rival.Transform;
    }
}
