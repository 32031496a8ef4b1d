using System.Collections;

namespace Corvane.Shared.Loader;

/// <summary>Loads the program's other scenes beside its own, one after the other.</summary>
public abstract class SceneLoader(params IEnumerable<string> gameInitialScenes) : Component
{
    private readonly List<string> scenesToLoad = [.. gameInitialScenes];
    private readonly HashSet<string> loadedScenes = [];
    private string ownSceneName = "";
    private string? sceneNameCurrentlyLoading;
    private bool initialized;

    public static SceneLoader? instance { get; private set; }

    /// <summary>Begins by itself.</summary>
    public bool autoLoad { get; set; }

    public bool isLoading => scenesToLoad.Count > 0 || sceneNameCurrentlyLoading is not null;

    /// <summary>Switches on what waited for it in the scenes that are there already.</summary>
    public void Initialize()
    {
        if (initialized) return;
        initialized = true;
        foreach (var name in loadedScenes) ActivateGameObjectsOnStart(name);
    }

    public void Load()
    {
        Initialize();
        Run(LoadNextSceneCo());
    }

    public IEnumerator LoadSceneCo(string sceneName)
    {
        if (!loadedScenes.Contains(sceneName) && !scenesToLoad.Contains(sceneName)) scenesToLoad.Add(sceneName);
        while (scenesToLoad.Count > 0)
        {
            Enabled = true;
            if (sceneNameCurrentlyLoading is null) yield return LoadNextSceneCo();
            else yield return null;
        }
    }

    public IEnumerator UnloadSceneCo(string sceneName)
    {
        if (sceneName == ownSceneName || !loadedScenes.Remove(sceneName)) yield break;
        if (Find(sceneName) is { } scene) Scenes.Unload(scene);
    }

    /// <summary>Makes a scene ready that has just come.</summary>
    public void PostProcessScene(string sceneName) => ActivateGameObjectsOnStart(sceneName);

    public void ActivateGameObjectsOnStart(string sceneName)
    {
        foreach (var waiting in FindComponentsInScene<ActivateOnStart>(sceneName)) waiting.Owner.Active = true;
    }

    /// <summary>It is on again with the next scene to load.</summary>
    public void AllScenesLoaded()
    {
        if (!isLoading) Enabled = false;
    }

    /// <summary>Those of all scenes, also on inactive objects.</summary>
    public List<T> FindComponents<T>() where T : class => Scenes.FindAll<T>(includeInactive: true);

    /// <summary>Those of one scene, also on inactive objects.</summary>
    public List<T> FindComponentsInScene<T>(string sceneName) where T : class =>
        [.. Find(sceneName)!.Roots.SelectMany(static root => root.GetAllInChildren<T>(includeInactive: true))];

    protected override void OnCreated()
    {
        if (instance is not null)
        {
            Enabled = false;
            return;
        }

        instance = this;
        ownSceneName = Scenes.Active.Name;
        loadedScenes.UnionWith(Scenes.Loaded.Select(scene => scene.Name));
        if (autoLoad) Load();
    }

    protected override void OnDestroyed()
    {
        if (instance == this) instance = null;
    }

    private static Scene? Find(string sceneName) => Scenes.Loaded.FirstOrDefault(scene => scene.Name == sceneName);

    private IEnumerator LoadNextSceneCo()
    {
        if (sceneNameCurrentlyLoading is not null) yield break;
        while (scenesToLoad.Count > 0)
        {
            var name = scenesToLoad[0];
            scenesToLoad.RemoveAt(0);
            if (!loadedScenes.Add(name)) continue;
            sceneNameCurrentlyLoading = name;

            // Building a scene takes all of a frame: what came before it is shown first.
            yield return null;
            Scenes.Load(name, beside: true);
            PostProcessScene(name);
            sceneNameCurrentlyLoading = null;
        }

        AllScenesLoaded();
    }
}
