using System.Globalization;

/// <summary>What each side has achieved, once the podium appears, where that says who has won.</summary>
public sealed class PodiumScores : Component
{
    public (SceneObject Disc, Label Number)[] Scores { get; set; } = [];

    protected override void OnEnabled()
    {
        var hud = Controller.Instance.hud;
        foreach (var (i, (disc, number)) in Scores.Index())
        {
            disc.Active = hud.ScoresTellWinner;
            number.Text = hud.ScoreOf((Giocatore)i).ToString(CultureInfo.InvariantCulture);
        }
    }
}
