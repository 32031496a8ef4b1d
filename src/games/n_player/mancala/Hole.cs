using System.Collections;

namespace Corvane.NPlayers.Mancala;

/// <summary>A pit or a store in the log, with its acorns.</summary>
public sealed class Hole : Component
{
    private const float GoldenAngle = 137.5f;
    private const float HopHeight = 0.6f;
    private const float Pull = 0.4f;

    /// <summary>The more, the flatter the middle, and the steeper the edge.</summary>
    private const float Steepness = 10;

    /// <summary>Seconds for which the acorns roll after another one has come.</summary>
    private const float RollingTime = 0.6f;

    /// <summary>In order of their arrival.</summary>
    private readonly List<Hopper> balls = [];

    private float restsAt;

    /// <summary>Its place in the order of sowing.</summary>
    public int index { get; set; }

    /// <summary>Half its width and height, within which acorns lie.</summary>
    public Vector2 Size { get; set; }

    /// <summary>A store has none: the scores tell.</summary>
    public TextRenderer? countText { get; set; }

    public SpriteRenderer border { get; set; } = null!;

    public AudioClip DropSound { get; set; } = null!;

    public int Count => balls.Count;

    /// <summary>An acorn has arrived.</summary>
    public Action? Caught { get; set; }

    /// <summary>Takes an acorn that is somewhere else.</summary>
    public void AddBall(Hopper ball, float seconds)
    {
        Run(CatchBall(ball, Transform.Position + SpotOf(balls.Count), seconds));
        balls.Add(ball);
    }

    /// <summary>Takes all balls that lie in it.</summary>
    public List<Hopper> TakeBalls()
    {
        var taken = balls.ToList();
        foreach (var ball in taken) ball.Get<Body2D>()!.Simulated = false;
        balls.Clear();
        ShowCount();
        return taken;
    }

    public void ShowCount()
    {
        if (countText is not null) countText.Text = $"{balls.Count}";
    }

    /// <summary>Acorns roll towards the middle.</summary>
    protected override void OnPhysicsStep()
    {
        if (Clock.Now > restsAt) return;
        foreach (var ball in balls)
        {
            var body = ball.Get<Body2D>()!;
            var place = (body.Position - Transform.Position2D) / Size;
            body.Velocity = -Pull * MathF.Pow(MathF.Min(place.Length(), 1), Steepness) * place / Size;
        }
    }

    private IEnumerator CatchBall(Hopper ball, Vector3 place, float seconds)
    {
        yield return ball.HopTo(place, seconds, HopHeight);
        ball.Get<Body2D>()!.Simulated = true;
        restsAt = Clock.Now + RollingTime;
        ShowCount();
        DropSound.Play(randomPitch: 0.06f, volume: 0.7f);
        TarselTween.Punch(border.Owner, 1.06f, tempo: 0.15f);
        Caught?.Invoke();
    }

    /// <summary>From the middle outwards, as in a sunflower.</summary>
    private Vector3 SpotOf(int number)
    {
        var distance = MathF.Min(MathF.Sqrt((number + 0.35f) / 9), 1);
        return (Rotations.Direction(number * GoldenAngle) * distance * Size).ToVector3();
    }
}
