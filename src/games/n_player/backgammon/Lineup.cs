namespace Corvane.NPlayers.Backgammon;

/// <summary>
/// Who lies where, without a scene, and what the rules allow. Places are counted by whoever moves: so many steps from home.
/// </summary>
public sealed class Lineup
{
    public const int Home = 0;

    /// <summary>Where those begin anew who were thrown out.</summary>
    public const int Camel = 25;

    private const int LastQuarter = 6;

    private static readonly int[] Start = [0, 0, 0, 0, 0, 0, 5, 0, 3, 0, 0, 0, 0, 5, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 2, 0];

    private readonly int[] own;
    private readonly int[] rivals;

    /// <summary>As a match begins, alike for both.</summary>
    public Lineup()
        : this(Start, [.. Start.Reverse()])
    {
    }

    /// <param name="own">How many of the mover's campers lie in each place, from home to the camel.</param>
    /// <param name="rivals">The rival's in the same places: they go up, so that the mover's home is their camel.</param>
    public Lineup(int[] own, int[] rivals)
    {
        this.own = own;
        this.rivals = rivals;
    }

    public IReadOnlyList<int> Own => own;

    public IReadOnlyList<int> Rivals => rivals;

    /// <summary>The same, as the rival counts.</summary>
    public Lineup Turned => new([.. rivals.Reverse()], [.. own.Reverse()]);

    /// <summary>Steps that bring everybody home.</summary>
    public int StepsLeft => own.Select((count, place) => count * place).Sum();

    /// <summary>All plays with the dice that are left.</summary>
    public IEnumerable<BackgammonPlayData> GetPlays(IReadOnlyList<int> dice) =>
        Enumerable.Range(1, Camel).Where(place => own[place] > 0).SelectMany(place => GetPlays(place, dice));

    /// <summary>
    /// The plays of a camper there: with one die, and on to further tents with more of them. Of two ways to the same place it
    /// takes the one that throws out more, or else begins with the smaller die.
    /// </summary>
    public List<BackgammonPlayData> GetPlays(int from, IReadOnlyList<int> dice)
    {
        var plays = new List<BackgammonPlayData>();
        foreach (var die in GetSteps(from, dice)) Add(new BackgammonPlayData([from, TargetOf(from, die)], [die]));

        // Each new one may go on as well.
        for (var i = 0; i < plays.Count; i++)
        {
            foreach (var longer in GoOn(plays[i], dice)) Add(longer);
        }

        return plays;

        void Add(BackgammonPlayData play)
        {
            var other = plays.FindIndex(known => known.Destiny == play.Destiny);
            if (other < 0) plays.Add(play);
            else if (CountVictims(play) > CountVictims(plays[other])) plays[other] = play;
        }
    }

    /// <summary>Rivals whom it would throw out.</summary>
    public int CountVictims(BackgammonPlayData play) => play.Steps.Skip(1).Count(place => place != Home && rivals[place] == 1);

    public Lineup After(BackgammonPlayData play)
    {
        var after = new Lineup([.. own], [.. rivals]);
        after.own[play.Origin]--;
        after.own[play.Destiny]++;
        foreach (var place in play.Steps)
        {
            if (place == Home || place == play.Origin || rivals[place] != 1) continue;
            after.rivals[place]--;
            after.rivals[Home]++;
        }

        return after;
    }

    private int Farthest => own.AsSpan().LastIndexOfAnyExcept(0);

    private static int TargetOf(int from, int die) => Math.Max(from - die, Home);

    /// <summary>The same camper with another die. Home is reached with one die alone.</summary>
    private IEnumerable<BackgammonPlayData> GoOn(BackgammonPlayData play, IReadOnlyList<int> dice)
    {
        if (play.Destiny == Home || play.Dice.Count == dice.Count) yield break;
        var left = dice.ToList();
        foreach (var die in play.Dice) left.Remove(die);
        foreach (var die in After(play).GetSteps(play.Destiny, left))
        {
            if (play.Destiny > die) yield return new BackgammonPlayData([.. play.Steps, play.Destiny - die], [.. play.Dice, die]);
        }
    }

    /// <summary>
    /// The dice that a camper there may use now. If both can be used in a turn, they have to be, and otherwise the larger one
    /// if it can be. Dice that are alike never spoil each other’s steps, whoever goes first.
    /// </summary>
    private IEnumerable<int> GetSteps(int from, IReadOnlyList<int> dice)
    {
        if (dice.Count == 0) yield break;
        var (smaller, larger) = (dice.Min(), dice.Max());
        var areBothUsable = smaller != larger && (CanUse(smaller, before: larger) || CanUse(larger, before: smaller));
        if (smaller != larger && (areBothUsable ? CanStep(from, smaller, before: larger) : !CanUse(larger) && CanStep(from, smaller)))
        {
            yield return smaller;
        }

        if (areBothUsable ? CanStep(from, larger, before: smaller) : CanStep(from, larger)) yield return larger;
    }

    private bool CanStep(int from, int die)
    {
        if (own[from] == 0 || (own[Camel] > 0 && from != Camel)) return false;
        if (from > die) return rivals[from - die] < 2;

        // A die that is too large takes only whoever has the longest way.
        return Farthest <= LastQuarter && (from == die || from == Farthest);
    }

    /// <summary>Whether the other die can be used then, or nobody is left who would need it.</summary>
    private bool CanStep(int from, int die, int before)
    {
        if (!CanStep(from, die)) return false;

        // Whom it would throw out bars nobody’s way.
        var after = new Lineup([.. own], rivals);
        after.own[from]--;
        after.own[TargetOf(from, die)]++;
        return after.Farthest == Home || after.CanUse(before);
    }

    private bool CanUse(int die)
    {
        for (var place = Camel; place > Home; place--)
        {
            if (CanStep(place, die)) return true;
        }

        return false;
    }

    private bool CanUse(int die, int before)
    {
        for (var place = Camel; place > Home; place--)
        {
            if (CanStep(place, die, before)) return true;
        }

        return false;
    }
}
