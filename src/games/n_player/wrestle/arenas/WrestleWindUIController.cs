namespace Corvane.NPlayers.Wrestle;

/// <summary>Shows on the floor how hard the round's wind blows, and where to.</summary>
public sealed class WrestleWindUIController : Component
{
    public WrestleSettings settings { get; set; } = null!;

    /// <summary>In the order of strength.</summary>
    public SceneObject[] leftWindForceGameObjects { get; set; } = [];

    public SceneObject[] rightWindForceGameObjects { get; set; } = [];

    public SceneObject noWindTextGameObject { get; set; } = null!;

    public SceneObject windTextGameObject { get; set; } = null!;

    public void SetWindUI(int windDirection, float windForce)
    {
        ResetWindUI();
        (windForce == 0 ? noWindTextGameObject : windTextGameObject).Active = true;
        var arrows = windDirection < 1 ? leftWindForceGameObjects : rightWindForceGameObjects;
        foreach (var arrow in arrows.Take(settings.windForces.IndexOf(windForce))) arrow.Active = true;
    }

    /// <summary>Shows nothing.</summary>
    public void ResetWindUI()
    {
        noWindTextGameObject.Active = false;
        windTextGameObject.Active = false;
        foreach (var arrow in leftWindForceGameObjects.Concat(rightWindForceGameObjects)) arrow.Active = false;
    }

    protected override void OnEnabled() => WrestleController.OnRoundEnd += ResetWindUI;

    protected override void OnDisabled() => WrestleController.OnRoundEnd -= ResetWindUI;
}
