namespace Corvane.Lumira.Topolini;

/// <summary>What is seen of a mouse: its key turns, its tail wags, and a dotted line shows where it would run.</summary>
public sealed class MouseLook : Component
{
    private const float KeyPace = 9;
    private const float KeyPaceOnTheSpot = 2.5f;
    private const float TailSwing = 25;
    private const float Stretch = 0.1f;
    private const float HappyTime = 0.8f;

    private float keyPhase;

    public Figure Figure { get; set; } = null!;

    /// <summary>A dotted line where it would run.</summary>
    public SceneObject Gaze { get; set; } = null!;

    public Transform Key { get; set; } = null!;

    public Transform Tail { get; set; } = null!;

    /// <summary>It stretches while it runs.</summary>
    public bool IsFermo
    {
        get;
        set
        {
            field = value;
            Figure.Stretch = value ? 0 : Stretch;
        }
    }
    = true;

    public bool IsDizzy
    {
        get;
        set
        {
            field = value;
            Figure.Eyes.Mood = value ? Mood.Ouch : Mood.Awake;
            if (value) Figure.Squash();
        }
    }

    public void Eat()
    {
        Figure.Eyes.Show(Mood.Hooray, HappyTime);
        Figure.Squash();
    }

    protected override void OnFrame()
    {
        if (!IsDizzy) keyPhase += (IsFermo ? KeyPaceOnTheSpot : KeyPace) * Clock.Delta;
        Key.LocalScale = new Vector3(MathF.Cos(keyPhase), 1, 1);
        Tail.LocalAngle = TailSwing * MathF.Sin(2 * keyPhase);

        // Closed eyes that stand on their heads would look open, and the other way round.
        Figure.Eyes.Transform.LocalAngle = Vector2.Dot(Transform.Up.ToVector2(), Screen.Up) < 0 ? 180 : 0;
    }
}
