namespace Corvane.NPlayers.StackJump;

/// <content>The computer decides once for each book whether it hits the right moment.</content>
public sealed partial class StackJump
{
    /// <summary>Seconds before a book reaches the middle: the right moment to jump, a hasty one, and one that is too late.</summary>
    private const float RightMoment = 0.53f;
    private const float TooEarly = 0.75f;
    private const float TooLate = 0.3f;

    /// <summary>How often it is too late when it misses, instead of too early.</summary>
    private const float Dreaming = 0.5f;

    private BrickStackJump? judged;
    private float jumpsAt;

    private void PlayCpu(BrickStackJump book)
    {
        if (book != judged)
        {
            judged = book;
            jumpsAt = Randomness.Value < stackJumpController.difficultyCalculated ? RightMoment : Randomness.Value < Dreaming ? TooLate : TooEarly;
        }

        if (book.SecondsLeft > jumpsAt) return;
        jumpsAt = float.NegativeInfinity;
        Jump();
    }
}
