namespace Corvane.NPlayers.Arkanoid;

/// <summary>What is seen of a paddle: two ends with a face between them, which follow its length.</summary>
public sealed class PaddleFigure : Component
{
    private const float Quickness = 0.25f;

    private float length;

    /// <summary>Its y scale is the length to show.</summary>
    public Transform MiddlePart { get; set; } = null!;

    public SpriteRenderer UpperEnd { get; set; } = null!;

    public SpriteRenderer Middle { get; set; } = null!;

    public SpriteRenderer LowerEnd { get; set; } = null!;

    /// <summary>Length of the two ends together.</summary>
    public float ShortestLength { get; set; }

    public Eyes Eyes { get; set; } = null!;

    /// <summary>Its length changes.</summary>
    public void Blink() => Get<Animator>()!.Trigger("Blink");

    /// <summary>Gives way under a ball.</summary>
    public void Recoil() => Get<Animator>()!.Trigger("Recoil");

    protected override void OnLateFrame()
    {
        var goal = MiddlePart.LocalScale.Y;
        if (length == goal) return;
        length = length == 0 || MathF.Abs(goal - length) < 0.005f ? goal : float.Lerp(length, goal, Quickness);
        var (stretch, squeeze) = (MathF.Max(0, length - ShortestLength), MathF.Min(1, length / ShortestLength));
        UpperEnd.Transform.LocalPosition = new Vector3(0, stretch / 2, 0);
        LowerEnd.Transform.LocalPosition = new Vector3(0, -stretch / 2, 0);
        UpperEnd.Transform.LocalScale = LowerEnd.Transform.LocalScale = new Vector3(1, squeeze, 1);
        Middle.Size = new Vector2(Middle.Sprite!.Size.X, stretch);
    }
}
