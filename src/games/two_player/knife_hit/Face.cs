namespace Corvane.Lumira.KnifeHit;

/// <summary>A pair of eyes that watches something, blinks, and shows for a moment how its owner feels.</summary>
public sealed class Face : Component
{
    private const float BlinkTime = 0.12f;

    /// <summary>How quickly the eyes turn, as a share a second.</summary>
    private const float Quickness = 14;

    private Vector2 gaze;
    private float moodEnd;

    /// <summary>A picture for each <see cref="Mood"/>.</summary>
    public SceneObject[] moods { get; set; } = [];

    /// <summary>Each is the child of its eye.</summary>
    public Transform[] pupils { get; set; } = [];

    /// <summary>How far the pupils move from the middle of the eye.</summary>
    public float reach { get; set; }

    public float secondsBetweenBlinks { get; set; } = 4;

    public Transform watched { get; set; } = null!;

    /// <summary>What it shows when nothing happens.</summary>
    public Mood rest { get; set; }

    public void Show(Mood mood, float seconds = 0.7f)
    {
        moodEnd = Clock.Now + seconds;
        SetPicture(mood);
    }

    protected override void OnLateFrame()
    {
        if (Clock.Now >= moodEnd) SetPicture(Clock.Now % secondsBetweenBlinks < BlinkTime ? Mood.Asleep : rest);
        var way = watched.Position2D - Transform.Position2D;
        var aim = way.Length() < reach ? Vector2.Zero : Vector2.Normalize(way) * reach;
        gaze = Vector2.Lerp(gaze, aim, MathF.Min(1, Quickness * Clock.Delta));
        foreach (var pupil in pupils)
        {
            // The head may turn; the eyes stay on what they watch.
            pupil.Position2D = pupil.Parent!.Position2D + gaze;
            pupil.Angle = 0;
        }
    }

    private void SetPicture(Mood mood)
    {
        for (var i = 0; i < moods.Length; i++) moods[i].Active = i == (int)mood;
    }
}
