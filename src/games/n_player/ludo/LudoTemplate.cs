/*
 * Lists the game in the catalogue and builds its scene below a given root. The board comes first,
 * since the controller takes its dancer and both sides' jacks from it. The controller gets its
 * timings, bot curves, parts and sounds here, and then presses and hop keys are tied to it.
 */
namespace Corvane.NPlayers.Ludo;

/// <summary>The lid of a giant music box.</summary>
internal static class LudoTemplate
{
    private const string Folder = "ludo";
    private const float DieSize = 0.66f;
    private const int NotesOrder = -2;
    private const int DishOrder = 5;
    /// <summary>
    /// In front of a jack standing level with the die, whose order is 40 - round(6 * -0.42) = 43.
    /// </summary>
    private const int DieOrder = 45;
    private const int CrashOrder = 90;

    private static readonly Vector2 DiePlace = new(0, -0.42f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "56_LUDO",
        prefabName = "Ludo",
        nome = new StringaTradotta("Ludo"),
        descrizione = new StringaTradotta("Every jack wants out of its box. Every rival wants it back in."),
        instructions = new StringaTradotta("Tap the die, then a jack. Only a six opens a box. Land on rivals to stuff them back in. The first jack home wins."),
        coloreSfondoGioco = Palette.Floors.Rose.Base,
    };

    [Template("Ludo")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Rose);
        camera.Transform.Position2D = new Vector2(0, -0.4f);
        camera.Needs(Rect.Between(new Vector2(-2.75f, -2.9f), new Vector2(2.75f, 3.35f)));
        root.AddFloor($"{Folder}/floor");
        var notes = root.AddItem(0, 3.75f);
        notes.AddPicture($"{Folder}/notes", NotesOrder);
        root.LayOut(isWide => notes.Active = !isWide);
        var board = new Board(root);
        var game = root.Add<LudoController>(ludo =>
        {
            ludo.scoreToWin = 1;
            // A person's real chance is higher, as a failed draw still rolls the die: 0.8 + 0.2 /
            // 6, about 0.83. The computer's is 0.8.
            ludo.chanceOf6WithAllLocked = 0.8f;
            ludo.delayToShowButtonAtTurnChange = 0.4f;
            ludo.diceRollDuration = 0.42f;
            ludo.delayBetweenDiceAndMove = 0.1f;
            ludo.delayAfterThirdSix = 1.2f;
            ludo.delayAfterGameEnd = 3.5f;
            ludo.InviteTime = 1.1f;
            ludo.diceRadius = 0.75f;
            ludo.radius = 0.45f;
            // The sooner a curve reaches 1, the more draws make GetBotMove take the first option,
            // which is the best once a jack is out: on the hard curve a draw of 0.75 is enough.
            ludo.botEasyCurve = Curve.Through((0, 0), (1, 1));
            ludo.botMediumCurve = Curve.Through((0, 0), (0.87f, 1), (1, 1));
            ludo.botHardCurve = Curve.Through((0, 0), (0.75f, 1), (1, 1));

            ludo.Dancer = board.Dancer;
            ludo.redPieces = board.AddPieces(Side.Red);
            ludo.bluePieces = board.AddPieces(Side.Blue);
            ludo.Dishes = new(side => AddDish(root, side));
            ludo.dice = root.AddItem(DiePlace.X, DiePlace.Y).AddDie(DieSize, DieOrder);
            // About 0.32 from the die's centre, well within diceRadius, so a tap there counts as a
            // throw.
            ludo.DieEdge = root.AddItem(DiePlace.X + 0.25f, DiePlace.Y - 0.2f);
            ludo.Crash = root.AddItem(0, 0).AddCrash(2.2f, CrashOrder);
            ludo.Camera = camera;

            ludo.InviteSound = Things.Clack();
            ludo.diceSound = Things.DiceFall();
            ludo.diceSixSound = Signals.Combo();
            ludo.killSound = Things.WhackNow();
            ludo.winSound = Waltz.Play();
        });

        root.AddWholeScreen().eventiTocco.onPress += touch => game.Touch(touch.posizioneWorld);
        root.AddHopKeys(() => game.Choices);
    }

    private static SceneObject AddDish(SceneObject root, Side side)
    {
        var dish = root.AddItem(DiePlace.X, DiePlace.Y);
        dish.AddPicture($"{Folder}/dish-{side.Name}", DishOrder);
        // Hidden until StartTurn shows the dish of the side in turn.
        dish.Active = false;
        return dish;
    }
}
