/// <summary>Tries what a side is shown, and tells what is wrong with the answers.</summary>
internal sealed class Novice(PressedMatch match, Side side)
{
    /// <summary>Frames for which a slow hand holds a key.</summary>
    private const int Slow = 18;

    /// <summary>In frames, too: until a press must have been answered, and until nobody goes on trying.</summary>
    private const int FirstAnswer = 75;
    private const int LastAnswer = 300;

    /// <summary>What one holds or waits for may be with the other side.</summary>
    private const int Matches = 3;

    private HandLesson Lesson => match.Lesson;

    public IEnumerable<string> TryAllKeys()
    {
        if (!match.OpenNext()) return [$"{side} never comes to act."];
        return Lesson.Keys.Count == 0 ? [$"{side} is shown no keys."] : Try(Lesson.Keys);
    }

    /// <summary>Whoever plays alone has both hands, and the whole window.</summary>
    public IEnumerable<string> TryBothHands()
    {
        if (!match.OpenNext()) return ["Nobody comes to act."];
        if (!match.HasGlove && !IsFelt(Side.Blue) && IsFelt(Side.Red)) return ["A finger in the right or upper half does nothing, and one in the other half does."];
        return Try(Lesson.Keys.Take(1));
    }

    private bool IsFelt(Side half) =>
        match.IsAnswered([new(default, 0, Slow, Screen.MiddleOf(half))], FirstAnswer, gloveCounts: false, out _);

    private List<string> Try(IEnumerable<HandKey> keys)
    {
        var faults = new List<string>();
        var silent = keys.ToList();
        for (var matches = 0; silent.Count > 0 && (matches == 0 || (matches < Matches && match.OpenNext())); matches++)
        {
            foreach (var key in silent.ToList())
            {
                if (!IsAnswered(key, out var answering)) continue;
                silent.Remove(key);
                if (answering == side.Other && !match.HasGlove) faults.Add($"{side}'s key {key} moves what is {side.Other}'s.");
            }

            // A glove at the edge of what can be chosen goes the other way only, and without a choice it stays.
            if (match.HasGlove) silent.RemoveAll(key => key.Way != Vector2.Zero && !(match.HasChoice && silent.Exists(other => other.Way == -key.Way)));
        }

        return [.. faults, .. silent.Select(key => $"{side}'s key {key} changes nothing.")];
    }

    private bool IsAnswered(HandKey key, out Side? answering)
    {
        var leads = key.Way != Vector2.Zero;
        if (match.IsAnswered([new(key, 0, Slow)], FirstAnswer, gloveCounts: leads, out answering)) return true;

        // It may have its moment, or do its part only together with other keys. What leads a glove needs none of them held.
        var isShown = Lesson.Moves.Any(move => move.Keys.Contains(key));
        var strokes = Perform(isShown || !match.HasGlove ? Lesson.Moves : [.. Lesson.Moves, new HandMove(HandGesture.Point, key)]).ToLookup(stroke => stroke.Key == key);
        return match.IsAnswered(strokes[true].Any() ? strokes[true] : Repeat(key), LastAnswer, gloveCounts: leads, out answering, before: strokes[false]);
    }

    private static IEnumerable<Stroke> Repeat(HandKey key)
    {
        for (var time = 0; time < LastAnswer; time += 2 * Slow) yield return new Stroke(key, time, Slow);
    }

    /// <summary>Does what a card shows, again and again.</summary>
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
}
