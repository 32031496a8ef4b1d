namespace Corvane.Lumira.KnifeHit;

/// <summary>Which slots of the target are taken when a round begins. Each digit of a layout is the number of a slot.</summary>
/// <param name="firstRound">The layout that a match opens with.</param>
/// <param name="rounds">One of these follows in every later round.</param>
public sealed record KnifeChoice(string firstRound, IReadOnlyList<string> rounds)
{
    public IEnumerable<int> GetKnives(int round) =>
        (round == 0 ? firstRound : TarselFramework.RandomElemento(rounds)!).Select(digit => digit - '0');
}
