/// <summary>How often each side has won since the program was opened: a match against the computer is no match among friends.</summary>
public sealed class EveningWins
{
    private readonly Dictionary<(Giocatore Side, bool AgainstComputer), int> wins = [];

    public int Of(Giocatore side, bool againstComputer) => wins.GetValueOrDefault((side, againstComputer));

    public void Add(Giocatore winner, bool againstComputer) => wins[(winner, againstComputer)] = Of(winner, againstComputer) + 1;
}
