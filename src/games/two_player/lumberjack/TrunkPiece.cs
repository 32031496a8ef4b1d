using System.Collections;

namespace Corvane.Lumira.LumberjackChop;

/// <summary>A piece of a tree, with or without a branch. Cut out, it flies off.</summary>
public sealed class TrunkPiece : Component
{
    private Tree myTree = null!;

    public bool hasBranch { get; private set; }

    public bool isLeft { get; private set; }

    public bool isCut { get; private set; }

    // What it looks like without a branch, and with one on either side.
    public SceneObject middlePart { get; set; } = null!;

    public SceneObject leftBranch { get; set; } = null!;

    public SceneObject rightBranch { get; set; } = null!;

    /// <summary>Seconds until the flying piece is gone.</summary>
    public float timeToFadeOut { get; set; }

    public float gravity { get; set; }

    /// <summary>The flying piece's speed when it is cut from the left.</summary>
    public Vector2 force { get; set; }

    /// <summary>Between these degrees a second it turns.</summary>
    public Vector2 rotation { get; set; }

    public void Setup(bool hasBranch, bool isLeft, Tree tree)
    {
        (this.hasBranch, this.isLeft, myTree) = (hasBranch, isLeft, tree);
        middlePart.Active = !hasBranch;
        leftBranch.Active = hasBranch && isLeft;
        rightBranch.Active = hasBranch && !isLeft;
    }

    /// <summary>Its branch is where a player on that side stands.</summary>
    public bool Blocks(bool left) => hasBranch && isLeft == left;

    public void Cut(bool fromLeft)
    {
        if (isCut) return;
        isCut = true;
        Run(Fly(fromLeft));
    }

    private IEnumerator Fly(bool fromLeft)
    {
        var part = !hasBranch ? middlePart : isLeft ? leftBranch : rightBranch;
        part.Transform.SetParent(myTree.Transform);
        var spriteGroup = part.Get<SpriteGroup>()!;
        var speed = fromLeft ? force : force with { X = -force.X };
        var spin = Randomness.Range(rotation) * (fromLeft ? -1 : 1);
        for (var elapsed = 0f; elapsed < timeToFadeOut; elapsed += Clock.Delta)
        {
            part.Transform.Position2D += speed * Clock.Delta;
            part.Transform.LocalAngle += spin * Clock.Delta;
            speed.Y -= gravity * Clock.Delta;
            spriteGroup.SetAlfa(MathF.Min(1, timeToFadeOut - elapsed));
            yield return null;
        }

        part.Destroy();
    }
}
