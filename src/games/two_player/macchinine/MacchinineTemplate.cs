namespace Corvane.Lumira.Macchinina;

/// <summary>A straw hat on a meadow, seen from above and a little from the front.</summary>
internal static partial class MacchinineTemplate
{
    private const int CloudOrder = -14;
    private const int BrimOrder = -10;
    private const int TrackOrder = -5;
    private const int CrownOrder = 10;
    private const int PetalOrder = 40;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "55_MACCHININE",
        prefabName = "Macchinine",
        nome = new StringaTradotta("Tiny Racers"),
        descrizione = new StringaTradotta("Somebody is wearing your race track, and it tickles."),
        instructions = new StringaTradotta("Hold the way you want to go, and race around the hat. Steer into the bends early: your snail slides. Seven laps win."),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
    };

    [Template("Macchinine")]
    private static void Build(SceneObject root)
    {
        root.AddCamera(Palette.Floors.Mint).Needs(Rect.Around(Vector2.Zero, new Vector2(5.6f, 4.4f)));
        root.AddFloor("macchinine/floor");

        // What she left on the meadow is seen in an upright window.
        root.AddItem(0.4f, 3.3f).AddPicture("macchinine/picnic", BrimOrder - 2);
        root.AddItem(-1, -3.5f).AddPicture("macchinine/shoes", BrimOrder - 2);
        root.Add<ControllerMacchinine>(game =>
        {
            game.punteggioPerVincere = 7;

            // Shares of the top speed that the computer's snail reaches.
            game.intervalloDifficoltaEasy = new Vector2(0.58f);
            game.intervalloDifficoltaMedium = new Vector2(0.755f);
            game.intervalloDifficoltaHard = new Vector2(0.785f);
            game.Track = AddTrack(root);
            var hat = AddHat(root);
            game.Bee = AddBee(hat);
            game.Lady = AddLady(root, hat);

            // The inner lane is the shorter one, so either side has it as often.
            var lane = Randomness.Range(0, 2) * 2 - 1;
            game.macchininaRossa = AddSnail(root, game, hat, Giocatore.ROSSO, lane);
            game.macchininaBlu = AddSnail(root, game, hat, Giocatore.BLU, -lane);
            game.macchininaRossa.Look.Eyes.Target = game.macchininaBlu.Look.Transform;
            game.macchininaBlu.Look.Eyes.Target = game.macchininaRossa.Look.Transform;
        });
    }
}
