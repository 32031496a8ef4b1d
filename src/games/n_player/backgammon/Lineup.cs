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
        var longest = GetSteps(from, dice).Select(die => new BackgammonPlayData([from, TargetOf(from, die)], [die]));
        while (true)
        {
            var next = longest.GroupBy(play => play.Destiny).Select(ways => ways.MaxBy(CountVictims)!).ToList();
            if (next.Count == 0) return plays;
            plays.AddRange(next);
            longest = next.Where(play => play.Destiny != Home).SelectMany(play => GoOn(play, dice));
        }
    }

    /// <summary>Rivals whom it would throw out.</summary>
    public int CountVictims(BackgammonPlayData play) => play.Steps.Skip(1).Count(place => place != Home && rivals[place] == 1);

    public Lineup After(BackgammonPlayData play) => play.Dice.Aggregate((Lineup: this, Place: play.Origin), (at, die) =>
        (at.Lineup.After(at.Place, die), TargetOf(at.Place, die))).Lineup;

    private int Farthest => Array.FindLastIndex(own, static count => count > 0);

    private static int TargetOf(int from, int die) => Math.Max(from - die, Home);

    private static int[] Without(IReadOnlyList<int> dice, int die)
    {
        var left = dice.ToList();
        left.Remove(die);
        return [.. left];
    }

    /// <summary>The same camper with another die. Home is reached with one die alone.</summary>
    private IEnumerable<BackgammonPlayData> GoOn(BackgammonPlayData play, IReadOnlyList<int> dice)
    {
        var left = play.Dice.Aggregate(dice, Without);
        return from die in After(play).GetSteps(play.Destiny, left)
            let target = TargetOf(play.Destiny, die)
            where target != Home
            select new BackgammonPlayData([.. play.Steps, target], [.. play.Dice, die]);
    }

    /// <summary>
    /// The dice that a camper there may use now. As many as possible have to be used in a turn, and the larger one when only
    /// one can be.
    /// </summary>
    private IEnumerable<int> GetSteps(int from, IReadOnlyList<int> dice)
    {
        var usable = dice.Distinct().Order().Where(die => CanStep(from, die)).ToList();
        if (usable.Count == 0 || dice.Count == 1) return usable;
        var most = CountUsable(dice);
        var largest = dice.Max();
        if (most == 1 && CanUse(largest)) return usable.Where(die => die == largest);
        return usable.Where(die => 1 + After(from, die).CountUsable(Without(dice, die)) == most);
    }

    private bool CanStep(int from, int die)
    {
        if (own[from] == 0 || (own[Camel] > 0 && from != Camel)) return false;
        if (from > die) return rivals[from - die] < 2;

        // A die that is too large takes only whoever has the longest way.
        return Farthest <= LastQuarter && (from == die || from == Farthest);
    }

    private bool CanUse(int die) => Enumerable.Range(1, Camel).Any(place => CanStep(place, die));

    /// <summary>How many of the dice can be used one after the other, at best. Once everybody is home, none is left to use.</summary>
    private int CountUsable(IReadOnlyList<int> dice)
    {
        if (Farthest == Home) return dice.Count;
        var most = 0;
        foreach (var die in dice.Distinct())
        {
            for (var place = Camel; place > Home; place--)
            {
                if (!CanStep(place, die)) continue;
                most = Math.Max(most, 1 + After(place, die).CountUsable(Without(dice, die)));
                if (most == dice.Count) return most;
            }
        }

        return most;
    }

    private Lineup After(int from, int die)
    {
        var target = TargetOf(from, die);
        var isHit = target != Home && rivals[target] == 1;
        var after = new Lineup([.. own], isHit ? [.. rivals] : rivals);
        after.own[from]--;
        after.own[target]++;
        if (isHit)
        {
            after.rivals[target]--;
            after.rivals[Home]++;
        }

        return after;
    }
}
