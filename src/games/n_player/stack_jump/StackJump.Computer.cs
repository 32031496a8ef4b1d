namespace Corvane.NPlayers.StackJump;

/// <content>The computer jumps by chance when a book is near, and tries again a moment later.</content>
public sealed partial class StackJump
{
    private float cpuSpamTimeLeft;

    /// <summary>How near a book has to be, from the worm's foot to the book's upper edge: one that needs no time, and one that needs a second.</summary>
    public Vector2 cpuJumpDistance { get; set; }

    /// <summary>Seconds from one try to the next.</summary>
    public float cpuSpamProtectTime { get; set; }

    private void PlayCpu(BrickStackJump book)
    {
        cpuSpamTimeLeft -= Clock.Delta;
        if (cpuSpamTimeLeft > 0 || book.isBrickPassed) return;
        var way = new Vector2(MathF.Abs(book.X) - brickSize.X, book.Books * brickSize.Y - character.Height);
        if (way.Length() >= float.Lerp(cpuJumpDistance.X, cpuJumpDistance.Y, MathF.Min(1, book.speed))) return;
        cpuSpamTimeLeft = cpuSpamProtectTime;
        var interval = stackJumpController.GetDifficultyInterval();
        if (Randomness.Value < float.Lerp(interval.X, interval.Y, stackJumpController.difficultyCalculated)) Jump();
    }
}
