using System.Collections;

/// <summary>A scripted finger, which follows its object: computer players use it as people use theirs.</summary>
public sealed class ToccoVirtuale : Component
{
    private readonly List<(Touchable Area, Tocco Tocco)> pressed = [];
    private bool pressing;

    /// <summary>The areas that it touches; all of the scene when there are none.</summary>
    public List<Touchable> touchables { get; } = [];

    public void SetPosizione(Vector3 posizione) => Transform.Position = posizione;

    public void Press()
    {
        if (pressing) return;
        pressing = true;
        foreach (var area in touchables.Count > 0 ? touchables : Scenes.FindAll<Touchable>())
        {
            if (area.CreaToccoVirtuale(Transform.Position, usaPosizioneWorld: true) is { } tocco) pressed.Add((area, tocco));
        }
    }

    public void Release()
    {
        if (!pressing) return;
        pressing = false;

        // Whoever hears of it may press again.
        var released = pressed.ToArray();
        pressed.Clear();
        foreach (var (area, tocco) in released) area.DistruggiTocco(tocco);
    }

    /// <summary>A press, and a release in the next frame.</summary>
    public void Tap()
    {
        if (pressing) return;
        Press();
        Run(ReleaseInNextFrame());
    }

    protected override void OnFrame()
    {
        foreach (var (_, tocco) in pressed) tocco.SetPosizioneVirtuale(Transform.Position, usaPosizioneWorld: true);
    }

    protected override void OnDisabled() => Release();

    private IEnumerator ReleaseInNextFrame()
    {
        yield return null;
        Release();
    }
}
