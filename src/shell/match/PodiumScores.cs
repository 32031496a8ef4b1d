using System.Globalization;

/// <summary>What a side has achieved, or both have, once the podium appears, where that says who has won.</summary>
public sealed class PodiumScores : Component
{
    public (Side Side, SceneObject Disc, Label Number)[] Scores { get; set; } = [];

    protected override void OnEnabled()
    {
        var hud = Controller.Instance.hud;
        foreach (var (side, disc, number) in Scores)
        {
            disc.Active = hud.ScoresTellWinner;
            number.Text = hud.ScoreOf(side.Giocatore).ToString(CultureInfo.InvariantCulture);
        }
    }
}
