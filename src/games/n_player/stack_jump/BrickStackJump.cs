namespace Corvane.NPlayers.StackJump;

/// <summary>A book on its way to the pile, or two that lie on each other.</summary>
public sealed class BrickStackJump : Component
{
    /// <summary>Seconds from where it came from to the middle.</summary>
    public float speed { get; set; }

    /// <summary>Where it came from.</summary>
    public float Start { get; set; }

    public int Books { get; set; } = 1;

    /// <summary>Lines that are seen behind it while it moves.</summary>
    public SceneObject Lines { get; set; } = null!;

    /// <summary>The worm is above it.</summary>
    public bool isBrickPassed { get; set; }

    /// <summary>Nobody can land on it any more.</summary>
    public bool scoreCalculated { get; set; }

    public float X { get => Transform.LocalPosition.X; set => Transform.LocalPosition = Transform.LocalPosition with { X = value }; }

    /// <summary>Seconds until it is in the middle.</summary>
    public float SecondsLeft => speed * X / Start;

    public void Slide()
    {
        var next = X - Start / speed * Clock.Delta;
        X = next * Start > 0 ? next : 0;
    }
}
