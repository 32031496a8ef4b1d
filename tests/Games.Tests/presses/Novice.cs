/// <summary>Tries what a side is shown, and tells what is wrong with the answers.</summary>
internal sealed class Novice(PressedMatch match, Side side)
{
    /// <summary>Frames for which a slow hand holds a key, and a quick one.</summary>
    private const int Slow = 18;
    private const int Quick = 6;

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

            // A glove at the edge of what can be chosen goes the other way only.
            if (match.HasGlove) silent.RemoveAll(key => key.Way != Vector2.Zero && !silent.Exists(other => other.Way == -key.Way));
        }

        return [.. faults, .. silent.Select(key => $"{side}'s key {key} changes nothing.")];
    }

    private bool IsAnswered(HandKey key, out Side? answering)
    {
        var leads = key.Way != Vector2.Zero;
        if (match.IsAnswered([new(key, 0, Slow)], FirstAnswer, gloveCounts: leads, out answering)) return true;
        if (!leads) return match.IsAnswered(FollowLesson(), LastAnswer, gloveCounts: false, out answering);

        // A direction may bend what another key does, choose among what that one brings, or be the way that all goes anyhow.
        var again = Enumerable.Range(0, LastAnswer / (2 * Slow)).Select(time => new Stroke(key, time * 2 * Slow, Slow));
        return match.IsAnswered(again, LastAnswer, gloveCounts: true, out answering, before: HelpFor(key));
    }

    private Stroke HelpFor(HandKey key)
    {
        foreach (var move in Lesson.Moves.Where(move => move.Keys.Contains(key)))
        {
            foreach (var other in move.Keys.Where(other => other != key)) return new Stroke(other, 0, LastAnswer);
        }

        return Lesson.Keys.Contains(HandKey.Action)
            ? new Stroke(HandKey.Action, 2 * Slow + Quick, Quick)
            : new Stroke(Lesson.Keys.First(other => other.Way != key.Way && other.Way != -key.Way), 0, Slow);
    }

    /// <summary>Does what the card shows, again and again.</summary>
    private IEnumerable<Stroke> FollowLesson()
    {
        for (var time = 0; time < LastAnswer; time += Slow)
        {
            foreach (var move in Lesson.Moves)
            {
                foreach (var key in move.Keys) yield return new Stroke(key, time, Slow);
                time += Slow;
            }
        }
    }
}
