namespace Corvane.Lumira.FlappyDunk;

/// <summary>What is seen of a bat, which falls asleep whenever it doesn't flap.</summary>
public sealed class BallLook : Component
{
    /// <summary>Units a second downwards at which its eyes close.</summary>
    private const float Drowsy = 0.8f;

    /// <summary>How far a sleeping bat tips over, in degrees.</summary>
    private const float MostTilt = 50;

    private const float Quickness = 0.25f;
    private const float FrightTime = 0.35f;

    private float tilt;
    private Mood? lastMood;

    public BallController Ball { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    public PerSide<Sprite> Bodies { get; set; } = null!;

    public SpriteRenderer[] Wings { get; set; } = [];

    public PerSide<Sprite> WingPictures { get; set; } = null!;

    public void Dress(Side side)
    {
        Figure.Body.Sprite = Bodies[side];
        foreach (var wing in Wings) wing.Sprite = WingPictures[side];
    }

    public void Fade(float alpha, float time) => TarselTween.Alpha(Figure.Body, alpha, time);

    /// <summary>Something has woken it.</summary>
    public void Gasp()
    {
        Figure.Eyes.Show(Mood.Ouch, FrightTime);
        Figure.Squash();
    }

    /// <summary>The match is over.</summary>
    public void End(bool hasWon) => lastMood = hasWon ? Mood.Hooray : Mood.Ouch;

    protected override void OnLateFrame()
    {
        var velocity = Ball.Body.Velocity;
        var sleeps = !Ball.Body.Simulated || velocity.Y < -Drowsy || velocity.LengthSquared() < Drowsy;
        Figure.Eyes.Mood = lastMood ?? (sleeps ? Mood.Asleep : Mood.Awake);
        Figure.Eyes.Target = Ball.NextHoop?.Transform;
        tilt = float.Lerp(tilt, sleeps ? Math.Clamp(Rotations.Difference(0, Ball.Body.Angle), -MostTilt, MostTilt) : 0, Quickness);
        Figure.Transform.Angle = tilt;
    }
}
