using Corvane.Lumira.Bowling;
using Corvane.Lumira.HammerHit;
using Corvane.Lumira.Minigolf;
using Corvane.Lumira.Pool;
using Corvane.Lumira.TapMatch;
using Corvane.Norvik.SoccerStars;
using Corvane.NPlayers.SnakeLadders;
using Corvane.NPlayers.Yazy;
using static Match;

/// <summary>People play in windows of any shape, and change it whenever they like.</summary>
public sealed class WindowShapeTests
{
    private static readonly Vector2 Wide = new(1920, 1080);
    private static readonly Vector2 Narrower = new(1024, 768);

    /// <summary>Moments in which the window is changed, and for each something that has its place in any.</summary>
    private static readonly Dictionary<string, Func<SceneObject>> Moments = new()
    {
        ["a die that waits"] = () => Begin<SnakeLaddersController>("59_SNAKELADDERS").gameDice.DiceSlots[Side.Red].Owner,
        ["a pull at the white ball"] = () =>
        {
            var game = Begin<ControllerPool>("54_POOL");
            Pull(game.pallaBianca);
            return game.Kangaroos[0].Owner;
        },
        ["a pull at a disc"] = () =>
        {
            var game = Begin<SoccerController>("10_SOCCERSTARS");
            Pull(game.Choices.First());
            return game.goalTop.Owner;
        },
        ["a full strike"] = () =>
        {
            var game = Begin<ControllerHammerHit>("14_HAMMERHIT");
            game.PlayHitAnimation(100);
            Play(0.8f);
            return game.bell.Owner;
        },
        ["a ball that comes back"] = () =>
        {
            var game = Begin<ControllerBowling>("8_BOWLING");
            game.Lancia(Vector3.UnitZ);
            PlayUntil(() => game.pallaRigid.IsKinematic);
            return game.FrameSigns[Side.Red][0].Owner;
        },
        ["a sleeping armadillo's face"] = () => Begin<ControllerMinigolf>("60_MINIGOLF").GetInChildren<ArmadilloFace>()!.Owner,
        ["a question about a row"] = () =>
        {
            var game = Begin<YazyController>("4_YAZY");
            Tap(Screen.PlaceOf(game.rows[7].Picture)!.Value);
            return game.tutorial.Tail.Owner;
        },
        ["a lesson"] = () => Begin<TapMatchController>(TapMatchUser.GAME_ID).GetInChildren<SolveTriplesTutorialView>()!.pointerHolder,
    };

    public static TheoryData<string> NamesOfMoments => [.. Moments.Keys];

    [Theory]
    [MemberData(nameof(NamesOfMoments))]
    public void AfterAChangeEverythingIsWhereItWouldHaveBeenFromTheStart(string moment)
    {
        var (place, size) = SeenAfter(Narrower);
        foreach (var before in new[] { Screen.Size, Wide })
        {
            var (newPlace, newSize) = SeenAfter(before);
            Assert.True(Vector2.Distance(place, newPlace) < 0.01f, $"It is at {newPlace} instead of {place}.");
            Assert.Equal(size, newSize, 0.01f);
        }

        // In shares of the window, from its middle; and the size in the world.
        (Vector2 Place, float Size) SeenAfter(Vector2 before)
        {
            Display.WindowSize = before;
            var thing = Moments[moment]();
            Display.WindowSize = Narrower;
            Play(0.1f);
            Fingers.Release(1, canceled: true);
            Play(4);
            return ((Screen.PlaceOf(thing)!.Value - Screen.Window.Center) / Screen.Window.Size, thing.Transform.Scale.X);
        }
    }

    /// <summary>Rules never depend on the window: the same seed and the same keys lead to the same scores.</summary>
    [Theory]
    [InlineData("22_CAMALEONTI", HandKey.Action)]
    [InlineData("21_DISCODANCE", HandKey.Left, HandKey.Right)]
    [InlineData("14_HAMMERHIT", HandKey.Action)]
    [InlineData("19_HAPPYBIRDS", HandKey.Action)]
    [InlineData("17_HOTPOTATO", HandKey.Action)]
    [InlineData("3_KNIFEHIT", HandKey.Action)]
    [InlineData("15_LUMBERJACK", HandKey.Left, HandKey.Right)]
    [InlineData("88_HUNGRYHIPPOS", HandKey.Action)]
    public void AMatchGoesAlikeInAWideWindowAndInAnUprightOne(string id, params HandKey[] keys)
    {
        var upright = ScoresIn(Screen.Size, id, keys);
        Assert.Equal(upright, ScoresIn(Wide, id, keys));
        Assert.Contains(upright, scores => scores != upright[0]);
    }

    private static T Begin<T>(string id) where T : Component
    {
        var game = Open<T>(id, cpu: false);
        Play(8);
        return game;
    }

    private static void Pull(SceneObject piece)
    {
        var place = Screen.PlaceOf(piece)!.Value;
        Fingers.Press(1, place);
        Play(0.1f);
        Fingers.Move(1, place - new Vector2(0, 200));
        Play(0.5f);
    }

    /// <summary>Once a second.</summary>
    private static List<(int Red, int Blue)> ScoresIn(Vector2 window, string id, HandKey[] keys)
    {
        Display.WindowSize = window;
        var game = Open<ControllerLivello>(id, cpu: false);
        PlayUntil(() => game.canTap);
        var random = new Random(1);
        var scores = new List<(int, int)>();
        for (var second = 0; second < 25 && !game.vinto; second++)
        {
            for (var press = 0; press < 4; press++) Press(Hands.KeyOf((Side)random.Next(2), keys[random.Next(keys.Length)]), rest: 0.2f);
            scores.Add((game.punteggioRosso, game.punteggioBlu));
        }

        return scores;
    }
}
