using System.Globalization;

/// <summary>Who has just won, between the matches that each side has won against this rival since the program was opened.</summary>
public sealed class EveningSign : Component
{
    public Label Winner { get; set; } = null!;

    public Label[] Wins { get; set; } = [];

    /// <summary>Without a side it was a tie.</summary>
    public void Show(Giocatore? winner, MatchMode mode)
    {
        Owner.Active = true;
        Winner.Text = winner switch
        {
            null => Texts.Tie,
            Giocatore.BLU when mode.Online => Texts.RivalWins,
            { } side => Texts.Wins(side, mode.Cpu),
        };
        Winner.Color = winner?.Side.Colors.Lip ?? Palette.Ink;
        var wins = Controller.Instance.wins;
        foreach (var (i, number) in Wins.Index()) number.Text = wins.Of((Giocatore)i, mode.Cpu).ToString(CultureInfo.InvariantCulture);
    }
}
