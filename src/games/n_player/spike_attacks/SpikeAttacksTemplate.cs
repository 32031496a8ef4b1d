/*
 * Puts the whole game together: Entry describes it for the catalogue, Build makes its scene and
 * SetTimes its tempo. Build sets up camera and table, then the controller's values, and last the
 * presents, hedgehogs and dogs. The order matters, since dogs read game.Table, and the hedgehogs'
 * eyes are aimed at dogs that must exist by then.
 */
namespace Corvane.NPlayers.SpikeAttacks;

/// <summary>A birthday table with presents, and somebody long, prickly and affectionate at each of its edges.</summary>
internal static partial class SpikeAttacksTemplate
{
    private const string Folder = "spike_attacks";

    /// <summary>Units of the world from one end of the playfield to the other.</summary>
    private const float Height = 32;

    private const float PixelsPerUnit = 60;

    /// <summary>
    /// Higher numbers cover lower ones. Quills take up three, -10 to -8, so that the hedgehogs at
    /// -5 still hide their roots.
    /// </summary>
    private const int TableOrder = -16;
    private const int ShadowOrder = -14;
    private const int QuillOrder = -10;
    private const int HedgehogOrder = -5;
    private const int PresentOrder = 0;

    /// <summary>Dogs in the middle of the table are drawn there.</summary>
    private const int MiddleOrder = 40;

    private const int EffectOrder = 80;

    /// <summary>From the middle of the table to its edges.</summary>
    private static readonly Vector2 HalfTable = new(5.5f, 13.5f);

    /// <summary>
    /// A mask with the one bit of the layer on which AddPresent puts presents; on another layer,
    /// quills would shoot through them.
    /// </summary>
    private static ulong Presents => 1ul << PresentLayer;

    private static int PresentLayer => Layers.Get("Presents");

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "97_SPIKEATTACKS",
        prefabName = "SpikeAttacks",
        nome = new StringaTradotta("Spike Storm"),
        descrizione = new StringaTradotta("The hedgehogs love balloons. They only want a hug."),
        instructions = new StringaTradotta(
            "When a hedgehog wants a hug, its shadow falls on the table. Run to the light behind a present. After three hugs your rival wins."),
        coloreSfondoGioco = Palette.Floors.Rose.Base,
    };

    [Template("SpikeAttacks")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Rose, Height);
        camera.LiesDown = true;
        camera.Needs(Rect.Between(-HalfTable - new Vector2(1.9f, 2.8f), HalfTable + new Vector2(2.3f, 2.8f)));
        var room = new SceneObject("Room", root).WithPictures(PixelsPerUnit);
        room.AddFloor($"{Folder}/floor");
        room.AddThickPicture($"{Folder}/table", TableOrder, thickness: 0.3f);
        root.Add<ControllerSpikeAttacks>(game =>
        {
            // The instructions in Entry speak of three hugs and have to change along with this.
            game.livesPerPlayer = 3;
            game.delayBeforeGameEndsLumira = 3.4f;
            // Lowest and highest chance that Escape picks the nearest safe place instead of the
            // farthest node: with these, it panics in 30 to 50 of 100 cases.
            game.difficultyInvervalEasy = new Vector2(0.5f, 0.7f);
            game.difficultyInvervalMedium = new Vector2(0.86f, 0.96f);
            game.difficultyInvervalHard = new Vector2(0.92f, 1);
            SetTimes(game);
            game.Camera = camera;
            game.Presents = Presents;
            game.Table = Rect.Around(Vector2.Zero, 2 * (HalfTable - new Vector2(BodyRadius)));
            game.spikeHitObstacleSoundEffect = Things.DartNow();
            game.obstaclesAndPlayersParents = [.. from layout in Layouts from turn in new[] { 1, -1 } select AddLayout(room, game, layout, turn)];
            game.spikes = [.. Enumerable.Range(0, 4).Select(edge => AddSpikes(room, edge))];
            game.playerList = new(side => AddDog(room, game, side));
            // Edges 0 and 2, right and left, watch the dog of side 0; top and bottom watch that of
            // side 1.
            foreach (var (i, spikes) in game.spikes.Index()) spikes.Hedgehog.Eyes.Target = game.playerList[(Side)(i % 2)].Transform;
        });
    }

    private static void SetTimes(ControllerSpikeAttacks game)
    {
        // Both can share one object, since its properties are init-only and AfterAttack gives a
        // new one whenever times shrink.
        game.TimesMedium = game.TimesHard = new SpikeTimes
        {
            spikeMoveDuration = 0.3f,
            spikeStayDuration = 0.45f,
            spikeRetreatDuration = 0.4f,
            delayBetweenEachAttack = 2.75f,
            delayBetweenWarningAndAttack = 2.45f,
            playerKnockOutDuration = 1.7f,
            gameTempoIncreaseRatio = 0.95f,
            maximumTempoIncreaseTimes = 30,
        };
        // Copied from TimesMedium, which must therefore be set first; only the two delays differ.
        game.TimesEasy = game.TimesMedium with { delayBetweenEachAttack = 3.1f, delayBetweenWarningAndAttack = 2.8f };
    }
}
