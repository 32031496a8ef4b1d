namespace Corvane.NPlayers.Mancala;

/// <summary>A pit or a store in the log, with its acorns.</summary>
public sealed class Hole : Component
{
    private const float GoldenAngle = 137.5f;

    /// <summary>In order of their arrival.</summary>
    private readonly List<Acorn> balls = [];

    /// <summary>Its place in the order of sowing.</summary>
    public int index { get; set; }

    /// <summary>Half its width and height, within which acorns lie.</summary>
    public Vector2 Size { get; set; }

    /// <summary>A store has none: the scores tell.</summary>
    public TextRenderer? countText { get; set; }

    public SpriteRenderer border { get; set; } = null!;

    public AudioClip DropSound { get; set; } = null!;

    public int Count => balls.Count;

    /// <summary>Takes an acorn that is somewhere else.</summary>
    public void AddBall(Acorn ball, float seconds)
    {
        ball.Fly(Transform.Position + SpotOf(balls.Count), seconds, CatchBall);
        balls.Add(ball);
    }

    /// <summary>Those that lay in it leave.</summary>
    public List<Acorn> TakeBalls()
    {
        var taken = balls.ToList();
        balls.Clear();
        ShowCount();
        return taken;
    }

    public void ShowCount()
    {
        if (countText is not null) countText.Text = $"{balls.Count}";
    }

    private void CatchBall()
    {
        ShowCount();
        DropSound.Play(randomPitch: 0.06f, volume: 0.7f);
        TarselTween.Punch(border.Owner, 1.06f, tempo: 0.15f);
    }

    /// <summary>From the middle outwards, as in a sunflower.</summary>
    private Vector3 SpotOf(int number)
    {
        var distance = MathF.Min(MathF.Sqrt((number + 0.35f) / 9), 1);
        return (Rotations.Direction(number * GoldenAngle) * distance * Size).ToVector3();
    }
}
