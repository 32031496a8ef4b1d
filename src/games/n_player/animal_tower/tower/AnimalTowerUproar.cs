namespace Corvane.NPlayers.AnimalTower;

/// <summary>Something has fallen in a match: whoever lives around the tower wakes up and looks at the loser.</summary>
public sealed class AnimalTowerUproar : Component
{
    private const float HopHeight = 0.35f;
    private const float HopTime = 0.3f;

    public AnimalTowerController controller { get; set; } = null!;

    public List<Figure> Neighbours { get; } = [];

    public AudioClip Alarm { get; set; } = null!;

    /// <summary>What else happens then.</summary>
    public Action Begun { get; set; } = static () => { };

    public void Begin(Side loser)
    {
        Alarm.Play();
        Begun();
        var view = controller.mainCamera.View;
        var culprit = Owner.AddPoint(loser == Side.Red ? view.X : view.Right, view.Center.Y);
        foreach (var neighbour in Neighbours)
        {
            (neighbour.Eyes.Mood, neighbour.Eyes.Target) = (Mood.Awake, culprit);
            TarselTween.Salta(neighbour.Owner, new Vector3(0, HopHeight, 0), HopTime).SetLocalCoordinate();
        }
    }
}
