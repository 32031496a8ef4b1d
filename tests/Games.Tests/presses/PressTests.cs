/// <summary>Somebody presses what the screen shows, and it answers: in every duel, whatever the window's shape.</summary>
public sealed class PressTests : IDisposable
{
    /// <summary>Frames for which a slow hand holds a key, and a quick one.</summary>
    private const int Slow = 18;
    private const int Quick = 6;

    /// <summary>In frames, too.</summary>
    private const int FirstAnswer = 75;
    private const int LastAnswer = 300;

    /// <summary>Whoever got no answer tries again in this rhythm.</summary>
    private const int Rhythm = 36;

    /// <summary>What the action key has begun, such as a die's roll, is over by then.</summary>
    private const int AfterAction = 90;

    static PressTests() => System.Reflection.Assembly.Load("Games");

    public static TheoryData<string> Duels => [.. Catalogue.All.Where(game => !game.isSingle).Select(game => game.id)];

    public void Dispose() => Display.WindowSize = Screen.Size;

    [Theory]
    [MemberData(nameof(Duels))]
    public void EveryKeyThatIsShownAnswersItsSide(string id) => Assert.Empty(FindFaults(id));

    internal static List<string> FindFaults(string id)
    {
        var faults = new List<string>();
        foreach (var (shape, window) in new[] { ("wide", new Vector2(1920, 1080)), ("upright", Screen.Size) })
        {
            Display.WindowSize = window;
            foreach (var cpu in new[] { false, true })
            {
                foreach (var side in cpu ? [Side.Red] : Enum.GetValues<Side>())
                {
                    var place = $"{id} in {shape} window, {(cpu ? "against the computer" : "two players")}, {side}";
                    faults.AddRange(FindFaults(new PressedMatch(id, cpu, side), side, firstOnly: cpu).Select(fault => $"{place}: {fault}"));
                }
            }
        }

        return faults;
    }

    private static IEnumerable<string> FindFaults(PressedMatch match, Side side, bool firstOnly)
    {
        if (!match.OpenNext()) return ["it never may act"];
        var keys = Hands.KeysInUse(side);
        if (keys.Count == 0) return ["it has no keys"];
        var hasGlove = Scenes.FindAll<HandBinding>().Any(hand => hand.Side == side && hand.Enabled && hand is ChoosingKeys or PointerKeys);
        var silent = firstOnly ? keys[..1] : [.. keys];
        var faults = new List<string>();

        // What somebody holds or waits for may be the other one's in this match.
        for (var matches = 0; matches < 3 && silent.Count > 0 && (matches == 0 || match.OpenNext()); matches++)
        {
            foreach (var key in silent.ToList())
            {
                if (!IsAnswered(match, keys, key, out var answering)) continue;
                silent.Remove(key);
                if (answering == side.Other && !hasGlove) faults.Add($"{key} moves {side.Other}'s things");
            }

            // A glove at the edge of what can be chosen goes the other way only.
            if (hasGlove) silent.RemoveAll(key => key != HandKey.Action && !silent.Contains(Opposite(key)));
        }

        return [.. faults, .. silent.Select(key => $"{key} does nothing")];
    }

    private static bool IsAnswered(PressedMatch match, IReadOnlyList<HandKey> keys, HandKey key, out Side? answering)
    {
        var isAction = key == HandKey.Action;
        if (match.IsAnswered([], [new(key, 0, Slow)], FirstAnswer, gloveCounts: !isAction, out answering)) return true;

        // Some keys have their moment, pull at what they hold, or go on with what another one has begun.
        var again = Enumerable.Range(0, LastAnswer / Rhythm).Select(time => time * Rhythm);
        if (isAction)
        {
            return match.IsAnswered([], [.. again.Select(time => new Stroke(key, time, Quick))], LastAnswer, gloveCounts: false, out answering)
                || match.IsAnswered([], [.. again.SelectMany<int, Stroke>(time => [new(key, time, 2 * Slow - 2), new(HandKey.Up, time + Quick, Slow)])], LastAnswer, gloveCounts: false, out answering);
        }

        var other = keys.Contains(HandKey.Action) ? HandKey.Action : key is HandKey.Up or HandKey.Down ? HandKey.Left : HandKey.Up;
        var (length, end) = other == HandKey.Action ? (Quick, AfterAction) : (Slow, Slow);
        return match.IsAnswered(
            [new(other, 0, length)], [.. again.Where(time => time > end).Select(time => new Stroke(key, time, Slow))], LastAnswer, gloveCounts: true, out answering);
    }

    private static HandKey Opposite(HandKey key) => key switch
    {
        HandKey.Up => HandKey.Down,
        HandKey.Down => HandKey.Up,
        HandKey.Left => HandKey.Right,
        _ => HandKey.Left,
    };
}
