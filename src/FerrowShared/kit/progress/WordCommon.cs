namespace Corvane.FerrowShared;

/// <summary>
/// Chooses the words of a word game from a list that goes from the easiest to the hardest, and remembers the last sixty,
/// so that they don't come again soon.
/// </summary>
public sealed class WordCommon
{
    private const string RECENT_WORDS_PREF = "recentWords";
    private const int MostRecent = 60;
    private const int DrawsForNewWord = 10;
    private const int MostDraws = 31;

    // How likely a word comes from each fifth of the list.
    private static readonly float[] EasyShares = [0.4f, 0.35f, 0.25f, 0, 0];
    private static readonly float[] MediumShares = [0.3f, 0.25f, 0.2f, 0.15f, 0.1f];
    private static readonly float[] HardShares = [0.1f, 0.15f, 0.22f, 0.25f, 0.28f];

    private readonly Model model;
    private readonly RollingWindow<string> recentWords;

    public WordCommon(string key)
    {
        model = new Model($"WordCommon_{key}");
        model.TryGet(RECENT_WORDS_PREF, out string[]? stored);
        recentWords = new RollingWindow<string>(MostRecent, stored?.TakeLast(MostRecent).ToArray());
    }

    public int RecentWordsCount => recentWords.Count;

    /// <summary>None when hardly a word of the list is fit.</summary>
    /// <param name="wordIsOk">Gets the word in capitals.</param>
    /// <param name="extraEasiness">From 0 to 5, for easier words than the difficulty's.</param>
    public string? SelectWord(IReadOnlyList<string> solutions, Difficulty diff, Func<string, bool> wordIsOk, int extraEasiness = 0)
    {
        var word = SelectWord(solutions, diff, wordIsOk, extraEasiness, recentWords.queue);
        if (word is null) return null;
        recentWords.Add(word);
        model.Set(RECENT_WORDS_PREF, recentWords.ToArray());
        return word;
    }

    /// <summary>Chooses a word for a game that remembers the recent ones by itself; none when hardly a word of the list is fit.</summary>
    public static string? SelectWord(
        IReadOnlyList<string> solutions, Difficulty diff, Func<string, bool> wordIsOk, int extraEasiness, IReadOnlyCollection<string> recentWords)
    {
        using var timer = new DisposableTimer(nameof(SelectWord));
        if (!Enforce.NotEmpty(solutions)) return null;
        for (var draw = 1; draw <= MostDraws; draw++)
        {
            var word = solutions[DrawPlace(solutions.Count, diff, extraEasiness)].Trim().ToUpperSafe();
            if (!wordIsOk(word)) Log.Warning($"Word from file is wrong length: '{word}'");
            else if (draw > DrawsForNewWord || !recentWords.Contains(word)) return word;
        }

        Log.Error("Something messed-up with word dictionary - not finding 'ok' words!?");
        return null;
    }

    private static int DrawPlace(int count, Difficulty diff, int extraEasiness)
    {
        // The list is cut into portions, from easy to hard. Those beyond the number of shares are never drawn from.
        var (shares, portions) = diff switch
        {
            Difficulty.Easy => (EasyShares, 5 + extraEasiness),
            Difficulty.Medium when extraEasiness == 0 => ([1], 1),
            Difficulty.Medium => (MediumShares, 4 + extraEasiness),
            Difficulty.Hard => ([.. HardShares.Select(share => share + (0.2f - share) * extraEasiness / 5)], 5),
            _ => (HardShares, 5),
        };
        var size = (count + portions - 1) / portions;
        var portion = 0;
        for (var left = Randomness.Value - shares[0]; left > 0 && portion < shares.Length - 1; left -= shares[portion]) portion++;
        return Math.Min(Randomness.Range(portion * size, (portion + 1) * size), count - 1);
    }
}
