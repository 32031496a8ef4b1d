/// <summary>The figures that end with GO, each of which covers the one before, and what is there from the beginning.</summary>
public sealed class CountdownNumbers : Component
{
    private const float LastMoment = 0.4f;

    /// <summary>In the order in which they are shown.</summary>
    public SceneObject[] figures { get; set; } = [];

    /// <summary>The reader's.</summary>
    public SceneObject keys { get; set; } = null!;

    public void Begin()
    {
        Hide();
        keys.Appari();
    }

    public void Show(int step)
    {
        figures[step].Transform.SiblingIndex = figures.Length;
        figures[step].Appari();
    }

    /// <summary>The last figure stays for a moment, then all of it goes.</summary>
    public void Leave()
    {
        foreach (var figure in figures.SkipLast(1)) figure.Active = false;
        keys.Scompari();
        TarselTween.DelayedCall(Owner, () => figures[^1].Scompari(), LastMoment);
    }

    public void Hide()
    {
        TarselTween.Cancella(Owner);
        foreach (var figure in figures) figure.Active = false;
        keys.Active = false;
    }
}
