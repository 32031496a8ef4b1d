using static Match;

/// <summary>Rules never depend on the window: the same seed and the same keys lead to the same scores.</summary>
public sealed class WindowShapeTests : IDisposable
{
    private static readonly Vector2 Wide = new(1920, 1080);

    public void Dispose() => Display.WindowSize = Screen.Size;

    [Theory]
    [InlineData("8_CAMALEONTI", HandKey.Action)]
    [InlineData("8_DISCODANCE", HandKey.Left, HandKey.Right)]
    [InlineData("8_HAMMERHIT", HandKey.Action)]
    [InlineData("8_HAPPYBIRDS", HandKey.Action)]
    [InlineData("8_HOTPOTATO", HandKey.Action)]
    [InlineData("8_KNIFEHIT", HandKey.Action)]
    [InlineData("8_LUMBERJACK", HandKey.Left, HandKey.Right)]
    [InlineData("12_HUNGRYHIPPOS", HandKey.Action)]
    public void AMatchGoesAlikeInAWideWindowAndInAnUprightOne(string id, params HandKey[] keys)
    {
        var upright = ScoresIn(Screen.Size, id, keys);
        Assert.Equal(upright, ScoresIn(Wide, id, keys));
        Assert.Contains(upright, scores => scores != upright[0]);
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
