/// <summary>The figures 3, 2, 1 and GO for one reader, each of which covers the one before, and the reader's keys.</summary>
public sealed class CountdownNumbers : Component
{
    public const int Steps = 4;

    /// <summary>In the order in which they are shown.</summary>
    public SceneObject[] figures { get; set; } = [];

    /// <summary>Shows which keys the reader's hand has.</summary>
    public SceneObject keys { get; set; } = null!;

    public void Begin(bool showsKeys)
    {
        Hide();
        if (showsKeys) keys.Appari();
    }

    public void Show(int step)
    {
        figures[step].Transform.SiblingIndex = figures.Length;
        figures[step].Appari();
    }

    /// <summary>The last figure stays for a moment, then all of it goes.</summary>
    public void Leave()
    {
        for (var step = 0; step < Steps - 1; step++) figures[step].Active = false;
        keys.Scompari();
        TarselTween.DelayedCall(Owner, () => figures[^1].Scompari(), 0.4f);
    }

    public void Hide()
    {
        TarselTween.Cancella(Owner);
        foreach (var figure in figures) figure.Active = false;
        keys.Active = false;
    }
}
