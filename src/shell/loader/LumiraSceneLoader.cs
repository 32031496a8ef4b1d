using Corvane.Shared.Loader;

namespace Corvane.Lumira.Loader;

/// <summary>Loads the main scene beside the loader's.</summary>
public sealed class LumiraSceneLoader() : SceneLoader(GAME_ALL_SCENES)
{
    public enum SceneName
    {
        Loader = 0,
        Gioco = 1,
    }

    public static readonly string[] GAME_ALL_SCENES = Enum.GetNames<SceneName>();
}
