using Corvane.Lumira.Loader;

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

    /// <summary>What a countdown had still to tell when its match was left, it doesn't tell the next one.</summary>
    [Fact]
    public void EveryKeyAnswersAfterAMatchThatWasLeftInItsCountdown()
    {
        EngineLoop.Reset();
        Scenes.Load("Loader");
        Match.PlayUntil(() => LumiraLoaderView.instance.menuStart.Owner.ActiveInHierarchy);
        Match.Play(0.5f);
        LumiraLoaderView.instance.menuStart.PlayPressed();
        Match.PlayUntil(() => Controller.IsCreato && Controller.Instance.controllerMenu.interazioneAttiva);
        Assert.Empty(Duels.Where(id => !AnswersAfter(id)));
    }

    private static bool AnswersAfter(string id)
    {
        var hands = new WindowHands();
        Launch(id);
        Leave(hands);
        Launch("12_AIRHOCKEY");
        Match.PlayUntil(() => Side.Red.CanAct && Side.Blue.CanAct);
        foreach (var side in Enum.GetValues<Side>()) hands.Press(Hands.KeyOf(side, HandKey.Up));
        Match.Play(0.1f);
        var fingers = Fingers.Touches.Count; var turn = Hands.InTurn;
        foreach (var side in Enum.GetValues<Side>()) hands.Release(Hands.KeyOf(side, HandKey.Up));
        Leave(hands);
        if (fingers != 2) Console.WriteLine($"{id}: {fingers} {turn}");
        return fingers == 2;
    }

    private static void Launch(string id) =>
        Controller.Instance.LaunchAtOnce(Catalogue.All.First(entry => entry.id == id), Difficolta.Medium, cpu: false, solo: false);

    /// <summary>The back key warns first.</summary>
    private static void Leave(WindowHands hands)
    {
        for (var presses = 0; presses < 2; presses++)
        {
            Match.Play(0.3f);
            hands.GoBack();
        }

        Match.PlayUntil(() => !Controller.Instance.controllerMenu.isInGioco);
    }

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
        var lesson = Hands.LessonFor(side);
        var keys = lesson.Keys;
        if (keys.Count == 0) return ["it has no keys"];
        var hasGlove = Scenes.FindAll<HandBinding>().Any(hand => hand.Side == side && hand.Enabled && hand is ChoosingKeys or PointerKeys);
        var silent = keys.Take(firstOnly ? 1 : keys.Count).ToList();
        var faults = new List<string>();

        // What somebody holds or waits for may be the other one's in this match.
        for (var matches = 0; matches < 3 && silent.Count > 0 && (matches == 0 || match.OpenNext()); matches++)
        {
            foreach (var key in silent.ToList())
            {
                if (!IsAnswered(match, lesson, key, out var answering)) continue;
                silent.Remove(key);
                if (answering == side.Other && !hasGlove) faults.Add($"{key} moves {side.Other}'s things");
            }

            // A glove at the edge of what can be chosen goes the other way only.
            if (hasGlove) silent.RemoveAll(key => key != HandKey.Action && !silent.Contains(Opposite(key)));
        }

        if (firstOnly && !hasGlove && !match.IsAnswered([], [Slide(Side.Blue)], FirstAnswer, gloveCounts: false, out _)
            && match.IsAnswered([], [Slide(Side.Red)], FirstAnswer, gloveCounts: false, out _))
        {
            faults.Add("a finger on the other half does nothing");
        }

        return [.. faults, .. silent.Select(key => $"{key} does nothing")];
    }

    private static bool IsAnswered(PressedMatch match, HandLesson lesson, HandKey key, out Side? answering)
    {
        var isAction = key == HandKey.Action;
        if (match.IsAnswered([], [new(key, 0, Slow)], FirstAnswer, gloveCounts: !isAction, out answering)) return true;
        if (isAction) return match.IsAnswered([], [.. Perform(lesson.Moves)], LastAnswer, gloveCounts: false, out answering);

        // A direction may lean what another key holds, or choose among what that one has brought.
        var other = lesson.Moves.Where(move => move.Keys.Contains(key)).SelectMany(move => move.Keys).FirstOrDefault(held => held != key, key);
        var before = other != key ? new Stroke(other, 0, LastAnswer)
            : lesson.Keys.Contains(HandKey.Action) ? new Stroke(HandKey.Action, 0, Quick)
            : new Stroke(key is HandKey.Up or HandKey.Down ? HandKey.Left : HandKey.Up, 0, Slow);
        var first = before.Key == HandKey.Action ? AfterAction : Slow;
        var again = Enumerable.Range(0, (LastAnswer - first) / Rhythm).Select(time => new Stroke(key, first + time * Rhythm, Slow));
        return match.IsAnswered([before], [.. again], LastAnswer, gloveCounts: true, out answering);
    }

    private static Stroke Slide(Side half) => new(default, 0, Slow, Screen.MiddleOf(half));

    /// <summary>Does what people are shown, again and again.</summary>
    private static IEnumerable<Stroke> Perform(IReadOnlyList<HandMove> moves)
    {
        for (var time = 0; time < LastAnswer; time += Slow)
        {
            foreach (var move in moves)
            {
                foreach (var key in move.Keys) yield return new Stroke(key, time, Slow);
                time += Slow;
            }
        }
    }

    private static HandKey Opposite(HandKey key) => key switch
    {
        HandKey.Up => HandKey.Down,
        HandKey.Down => HandKey.Up,
        HandKey.Left => HandKey.Right,
        _ => HandKey.Left,
    };
}
