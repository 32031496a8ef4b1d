namespace Corvane.Lumira.Screens;

/// <summary>The end of a simulated online match.</summary>
public sealed class VictoryScreenOnline : Component
{
    /// <summary>From the middle, where the winner's stands, to where each stands after a tie.</summary>
    public const float PodiumDistance = 175;

    private static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    public Graphic _background { get; set; } = null!;
    public Label _titleWinner { get; set; } = null!;
    public Label _titleDraw { get; set; } = null!;
    public SceneObject _playerRed { get; set; } = null!;
    public SceneObject _playerBlue { get; set; } = null!;
    public SceneObject _podiumLeft { get; set; } = null!;
    public SceneObject _podiumRight { get; set; } = null!;
    public SceneObject _trophyLeft { get; set; } = null!;
    public SceneObject _trophyRight { get; set; } = null!;
    public Color _backgroundColorRed { get; set; } = Palette.Red.Light;
    public Color _titleColorRed { get; set; } = Color.White;
    public Color _backgroundColorBlue { get; set; } = Palette.Blue.Light;
    public Color _titleColorBlue { get; set; } = Color.White;

    /// <summary>Without a side it was a tie.</summary>
    public void ConfigureForPlayer(Giocatore? giocatore)
    {
        var (isTie, redWon, blueWon) = (giocatore is null, giocatore == Giocatore.ROSSO, giocatore == Giocatore.BLU);
        _titleDraw.Owner.Active = isTie;
        _titleWinner.Owner.Active = !isTie;
        _titleWinner.Color = redWon ? _titleColorRed : _titleColorBlue;
        _background.Color = isTie ? Grey : redWon ? _backgroundColorRed : _backgroundColorBlue;
        _playerRed.Active = redWon;
        _playerBlue.Active = blueWon;
        _podiumLeft.Active = isTie || blueWon;
        _podiumRight.Active = isTie || redWon;
        _podiumLeft.Rect().AnchoredPosition = _podiumLeft.Rect().AnchoredPosition with { X = isTie ? -PodiumDistance : 0 };
        _podiumRight.Rect().AnchoredPosition = _podiumRight.Rect().AnchoredPosition with { X = isTie ? PodiumDistance : 0 };
        _trophyLeft.Active = redWon;
        _trophyRight.Active = blueWon;
    }
}
