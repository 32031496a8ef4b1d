using System.Reflection;
using Corvane.Lumira.Loader;

/// <summary>Starts matches in the whole program, and lets time pass in them.</summary>
internal static class Match
{
    /// <summary>Gives the match's controller while the countdown begins.</summary>
    public static T Open<T>(string id, bool cpu, int seed = 1, bool solo = false, Difficolta difficulty = Difficolta.Medium) where T : Component
    {
        Assembly.Load("Games");
        EngineLoop.Reset();
        Container.instance = new Container();
        LumiraLoaderView.RegisterModels(Container.instance);
        Scenes.Load("Gioco");

        // The menus draw numbers, too: the more games they show, the more.
        Randomness.Seed(seed);
        var mode = solo ? PlayMode.Solo : cpu ? PlayMode.Cpu : PlayMode.Two;
        Controller.Instance.LaunchAtOnce(Catalogue.All.First(entry => entry.id == id), mode, difficulty);
        PlayUntil(() => Controller.Instance.gameScene is not null);
        return Controller.Instance.gameScene!.Get<T>()!;
    }

    /// <summary>As people do, up to the catalogue.</summary>
    public static void StartProgram()
    {
        Assembly.Load("Games");
        EngineLoop.Reset();
        Container.instance = new Container();
        Scenes.Load("Loader");
        PlayUntil(() => LumiraLoaderView.instance.menuStart.Owner.ActiveInHierarchy);
        Play(0.5f);
        LumiraLoaderView.instance.menuStart.PlayPressed();
        PlayUntil(() => Controller.IsCreato && Controller.Instance.controllerMenu.interazioneAttiva);
    }

    public static void Play(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds * Clock.FramesPerSecond); frames > 0; frames--) EngineLoop.PlayFrame();
    }

    /// <summary>Fails when it does not happen within that many seconds.</summary>
    public static void PlayUntil(Func<bool> condition, float atMost = 60)
    {
        for (var end = Clock.RealNow + atMost; !condition();)
        {
            Assert.True(Clock.RealNow < end, "It does not happen.");
            EngineLoop.PlayFrame();
        }
    }

    /// <summary>Where everything is that is seen of the match itself.</summary>
    public static List<(string Name, Vector3 Place)> Places() =>
        [.. Controller.Instance.gameScene!.GetAllInChildren<Renderer>().Select(part => (part.Owner.Name, part.Transform.Position))];

    /// <summary>What is farther than that from all places where something of its name was.</summary>
    public static List<(string Name, Vector3 Place)> GoneFrom(this List<(string Name, Vector3 Place)> places, List<(string Name, Vector3 Place)> before, float distance) =>
        places.FindAll(thing => !before.Exists(other => other.Name == thing.Name && Vector3.Distance(other.Place, thing.Place) < distance));

    public static void Tap(Vector2 pixel)
    {
        Fingers.Press(1, pixel);
        Play(0.05f);
        Fingers.Release(1);
        Play(0.05f);
    }

    public static void Tap(Vector3 place) => Tap(Camera.Main!.WorldToScreen(place));

    /// <param name="rest">Seconds until the test goes on.</param>
    public static void Press(Key key, float rest = 0.05f)
    {
        Keyboard.Press(key);
        Play(0.05f);
        Keyboard.Release(key);
        Play(rest);
    }
}
