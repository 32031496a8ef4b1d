using System.Collections;

public static partial class TarselFramework
{
    /// <summary>Calls the function after that many frames, unless the caller's object ends before.</summary>
    public static void InvokeNextFrame(Component chiamante, Action funzione, int numeroFrameDaAspettare = 1) =>
        chiamante.Run(AfterFrames(funzione, numeroFrameDaAspettare));

    /// <summary>Loads a scene in the next frame, in place of the open ones or beside them.</summary>
    public static void CaricaScenaAsync(
        string sceneName, Component chiamante, bool additive = false, Action? onLoaded = null, Action<float>? onProgress = null) =>
        chiamante.Run(LoadScene(sceneName, additive, onLoaded, onProgress));

    private static IEnumerator AfterFrames(Action action, int frames)
    {
        for (; frames > 0; frames--) yield return null;
        action();
    }

    private static IEnumerator LoadScene(string name, bool beside, Action? onLoaded, Action<float>? onProgress)
    {
        onProgress?.Invoke(0);
        yield return null;
        Scenes.Load(name, beside);
        onProgress?.Invoke(1);
        onLoaded?.Invoke();
    }
}
