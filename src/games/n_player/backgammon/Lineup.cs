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

    /// <summary>Steps that bring everybody home.</summary>
    public int StepsLeft => own.Select((count, place) => count * place).Sum();

    /// <summary>All plays with the dice that are left. Whoever sits on the camel comes first.</summary>
    public IEnumerable<BackgammonPlayData> GetPlays(IReadOnlyList<int> dice) => own[Camel] > 0
        ? GetPlays(Camel, dice)
        : Enumerable.Range(1, Camel - 1).Where(place => own[place] > 0).SelectMany(place => GetPlays(place, dice));

    /// <summary>
    /// The plays of a camper there: with one die, and on to further tents with more of them. Of two ways to the same place it
    /// takes the one that throws out more, or else begins with the first die.
    /// </summary>
    public List<BackgammonPlayData> GetPlays(int from, IReadOnlyList<int> dice)
    {
        var plays = new List<BackgammonPlayData>();
        foreach (var die in dice.Distinct())
        {
            if (from - die > Home ? IsOpen(from - die) : MayGoHome(from, die, dice)) plays.Add(new BackgammonPlayData([from, Math.Max(from - die, Home)], [die]));
        }

        // Each new one may go on as well.
        for (var i = 0; i < plays.Count; i++)
        {
            foreach (var longer in GoOn(plays[i], dice))
            {
                var other = plays.FindIndex(known => known.Destiny == longer.Destiny);
                if (other < 0) plays.Add(longer);
                else if (CountVictims(longer) > CountVictims(plays[other])) plays[other] = longer;
            }
        }

        return plays;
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

    /// <summary>No two rivals lie there.</summary>
    private bool IsOpen(int place) => rivals[place] < 2;

    /// <summary>Once all are in the last quarter, any die that is large enough brings anybody home; of two, the smaller one does.</summary>
    private bool MayGoHome(int from, int die, IReadOnlyList<int> dice) =>
        own.AsSpan().LastIndexOfAnyExcept(0) <= LastQuarter && die == dice.Where(other => other >= from).Min();

    /// <summary>Plays that take the same camper on with another die. Home is reached with one die alone.</summary>
    private IEnumerable<BackgammonPlayData> GoOn(BackgammonPlayData play, IReadOnlyList<int> dice)
    {
        var left = dice.ToList();
        foreach (var die in play.Dice) left.Remove(die);
        return left.Distinct()
            .Where(die => play.Destiny > die && IsOpen(play.Destiny - die))
            .Select(die => new BackgammonPlayData([.. play.Steps, play.Destiny - die], [.. play.Dice, die]));
    }
}
