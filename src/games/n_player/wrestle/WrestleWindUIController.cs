/*
 * Shows the wind by switching ready-made arrows and words on and off; WrestleArenaManager calls
 * SetWindUI once for each new arena.
 */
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
        // The place in the list is the number of arrows: among 0, 1, 2, 3 a force of 2 lights two.
        // A force that is not in the list gives -1, which lights none.
        var arrows = settings.windForces.IndexOf(windForce);
        // The side that the wind does not blow to gets 0, which clears the arrows of the round
        // before.
        Show(leftWindForceGameObjects, windDirection < 1 ? arrows : 0);
        Show(rightWindForceGameObjects, windDirection < 1 ? 0 : arrows);
        noWindTextGameObject.Active = windForce == 0;
        windTextGameObject.Active = windForce != 0;
    }

    private static void Show(SceneObject[] arrows, int count)
    {
        for (var i = 0; i < arrows.Length; i++) arrows[i].Active = i < count;
    }
}
