namespace Corvane.Lumira.KnifeHit;

/// <summary>Eyes and a mouth that show for a moment how their owner feels.</summary>
public sealed class Face : Component
{
    private float moodEnd;

    public Eyes eyes { get; set; } = null!;

    /// <summary>The mouth of each <see cref="Mood"/>, where there is one.</summary>
    public SceneObject?[] mouths { get; set; } = [];

    /// <summary>What it shows when nothing happens.</summary>
    public Mood rest { get; set; }

    public void Show(Mood mood, float seconds = 0.7f)
    {
        moodEnd = Clock.Now + seconds;
        Change(mood);
    }

    protected override void OnFrame()
    {
        if (Clock.Now >= moodEnd) Change(rest);
    }

    private void Change(Mood mood)
    {
        if (mood == eyes.Mood) return;
        if (mouths[(int)eyes.Mood] is { } old) old.Active = false;
        if (mouths[(int)mood] is { } mouth) mouth.Active = true;
        eyes.Mood = mood;
    }
}
