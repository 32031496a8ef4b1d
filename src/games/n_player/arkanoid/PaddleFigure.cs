namespace Corvane.NPlayers.Arkanoid;

/// <summary>What is seen of a paddle: two ends with a face between them, which follow its length.</summary>
public sealed class PaddleFigure : Component
{
    private const float Quickness = 0.25f;

    private float length;

    /// <summary>Its y scale is the length to show.</summary>
    public Transform middlePart { get; set; } = null!;

    public SpriteRenderer upperEnd { get; set; } = null!;

    public SpriteRenderer middle { get; set; } = null!;

    public SpriteRenderer lowerEnd { get; set; } = null!;

    /// <summary>Length of the two ends together.</summary>
    public float shortestLength { get; set; }

    public Eyes occhi { get; set; } = null!;

    /// <summary>Its length changes.</summary>
    public void Blink() => Get<Animator>()!.Trigger("Blink");

    /// <summary>Gives way under a ball.</summary>
    public void Recoil() => Get<Animator>()!.Trigger("Recoil");

    protected override void OnLateFrame()
    {
        var goal = middlePart.LocalScale.Y;
        if (length == goal) return;
        length = length == 0 || MathF.Abs(goal - length) < 0.005f ? goal : float.Lerp(length, goal, Quickness);
        var (stretch, squeeze) = (MathF.Max(0, length - shortestLength), MathF.Min(1, length / shortestLength));
        upperEnd.Transform.LocalPosition = new Vector3(0, stretch / 2, 0);
        lowerEnd.Transform.LocalPosition = new Vector3(0, -stretch / 2, 0);
        upperEnd.Transform.LocalScale = lowerEnd.Transform.LocalScale = new Vector3(1, squeeze, 1);
        middle.Size = new Vector2(middle.Sprite!.Size.X, stretch);
    }
}
