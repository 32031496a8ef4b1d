namespace Corvane.Lumira.FlappyDunk;

/// <summary>The face of a bat, which falls asleep whenever it doesn't flap.</summary>
public sealed class BallLook : Component
{
    /// <summary>Units a second downwards at which its eyes close.</summary>
    private const float Drowsy = 0.8f;

    private const float FrightTime = 0.35f;

    public BallController Ball { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    /// <summary>Red's and blue's.</summary>
    public Sprite[] Bodies { get; set; } = [];

    public SpriteRenderer[] Wings { get; set; } = [];

    public Sprite[] WingPictures { get; set; } = [];

    public void Dress(int id)
    {
        Figure.Body.Sprite = Bodies[id];
        foreach (var wing in Wings) wing.Sprite = WingPictures[id];
    }

    public void Fade(float alpha, float time) => TarselTween.Alpha(Figure.Body, alpha, time);

    /// <summary>Something has woken it.</summary>
    public void Gasp()
    {
        Figure.Eyes.Show(Mood.Ouch, FrightTime);
        Figure.Squash();
    }

    protected override void OnFrame()
    {
        var falls = !Ball.Body.Simulated || Ball.Body.Velocity.Y < -Drowsy || Ball.Body.Velocity == Vector2.Zero;
        Figure.Eyes.Mood = falls ? Mood.Asleep : Mood.Awake;
    }
}
