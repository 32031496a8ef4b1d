namespace Corvane.NPlayers.Arkanoid;

/// <summary>Shows one of its layouts of blocks, never the same one twice running.</summary>
public sealed class GameObjectRandomizerArkanoid : Component
{
    private SceneObject? activeLayOut;

    public IReadOnlyList<SceneObject> gameObjects { get; set; } = [];

    public void Randomize()
    {
        var candidates = gameObjects.Where(layout => layout != activeLayOut).ToList();
        foreach (var layout in gameObjects) layout.Active = false;
        activeLayOut = TarselFramework.RandomElemento(candidates)!;
        activeLayOut.Active = true;
    }
}
