using System.Collections;
using Corvane.Shared.Loader;

/// <summary>A loader whose steps only note that they were reached. It asks no person and loads one small scene.</summary>
internal sealed class TestLoader : LoaderView
{
    public const string SceneName = "After the start";

    public List<string> Steps { get; } = [];

    public int MemoryForAds { get; set; } = -1;

    /// <summary>Starts anew with what was saved.</summary>
    public static TestLoader Start(TestWorld world, bool loads = true)
    {
        EngineLoop.Reset();
        world.Restart();
        Container.instance = new Container();
        var root = UiObject.Create("Loader");
        root.Add<Canvas>();
        var cover = UiObject.Create("Cover", root);
        var group = root.Add<CanvasGroup>();
        var look = cover.Add<LoaderCover>();
        if (loads) root.Add<TestSceneLoader>();
        return root.Add<TestLoader>(loader => (loader.loaderCover, loader.loaderCoverCanvasGroup) = (look, group));
    }

    [Scene(SceneName)]
    internal static void BuildScene() => new SceneObject("Waiting") { Active = false }.Add<ActivateOnStart>();

    protected override void RegisterSingletons(Container container)
    {
        container.RegisterSingleton<User, LumiraUser>();
        container.RegisterSingleton<RemoteConfigBase, RemoteConfigModel>();
    }

    protected override IEnumerator OpenAndWaitForConsentPopupCo()
    {
        Steps.Add("consent");
        User.instance.startConsentGivenAt = WallClock.UtcNow;
        yield return null;
    }

    protected override IEnumerator OpenAndWaitForTargetedAdsPopupCo()
    {
        Steps.Add("targeted ads");
        User.instance.targetedAds = false;
        yield return null;
    }

    protected override void InitializeTracking() => throw new InvalidOperationException("No tracking today.");

    protected override float GetInitialAdsVolume() => 1;

    protected override int GetMinimumRAMToLoadAds() => MemoryForAds;

    protected override void InitializeAdPlacements() => Steps.Add("ads");

    protected override IEnumerator WaitForMainViewCo()
    {
        Steps.Add(Scenes.FindAll<ActivateOnStart>().Count > 0 ? "main view" : "no main scene");
        yield return null;
    }

    protected override void OnLoadCoComplete() => Steps.Add("done");

    private sealed class TestSceneLoader() : SceneLoader(SceneName);
}
