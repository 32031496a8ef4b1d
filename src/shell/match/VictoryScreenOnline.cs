namespace Corvane.Lumira.Screens;

/// <summary>The end of a simulated online match.</summary>
public sealed class VictoryScreenOnline : Component
{
    /// <summary>The rings of whoever won; grey ones after a tie.</summary>
    public Ripples _background { get; set; } = null!;

    /// <summary>Nobody celebrates the rival.</summary>
    public ConfettiShower Confetti { get; set; } = null!;
    public Label _titleWinner { get; set; } = null!;
    public Label _titleDraw { get; set; } = null!;
    public SceneObject _playerRed { get; set; } = null!;
    public SceneObject _playerBlue { get; set; } = null!;
    public SceneObject _podiumLeft { get; set; } = null!;
    public SceneObject _podiumRight { get; set; } = null!;
    public SceneObject _trophyLeft { get; set; } = null!;
    public SceneObject _trophyRight { get; set; } = null!;

    /// <summary>The figures after a defeat, and after a tie, which tired both.</summary>
    public PerSide<SceneObject> Losers { get; set; } = null!;
    public PerSide<SceneObject> Sleepers { get; set; } = null!;

    /// <summary>Without a side it was a tie.</summary>
    public void ConfigureForPlayer(Giocatore? giocatore)
    {
        var (isTie, redWon, blueWon) = (giocatore is null, giocatore == Giocatore.ROSSO, giocatore == Giocatore.BLU);
        _titleDraw.Owner.Active = isTie;
        _titleWinner.Owner.Active = !isTie;
        var colors = isTie ? Palette.Steel : redWon ? Palette.Red : Palette.Blue;
        _background.Colors = Ripples.From(colors);
        _background.Square = blueWon;
        _background.Winner = giocatore?.Side;
        Confetti.Enabled = !blueWon;
        _titleWinner.Text = redWon ? Texts.YouWin : Texts.RivalWins;
        _titleWinner.LipColor = colors.Lip;
        _playerRed.Active = redWon;
        _playerBlue.Active = blueWon;
        _podiumLeft.Active = isTie || blueWon;
        _podiumRight.Active = isTie || redWon;
        _trophyLeft.Active = redWon;
        _trophyRight.Active = blueWon;
        (Losers[Side.Red].Active, Losers[Side.Blue].Active) = (blueWon, redWon);
        foreach (var sleeper in Sleepers) sleeper.Active = isTie;
    }
}
