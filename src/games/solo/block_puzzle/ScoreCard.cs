namespace Corvane.Lumira.BlockPuzzle;

/// <summary>One of the two cards that take turns on the score panel.</summary>
public sealed record ScoreCard(RectTransform score, Label titleText, Label scoreText)
{
    /// <summary>Shows a part of it, as if it turned over: from the lower half while it comes, above while it leaves.</summary>
    public void Turn(float share, bool leaves)
    {
        score.AnchoredPosition = new Vector2(0, (leaves ? 0.5f : -0.5f) * (1 - share) * score.Size.Y);
        score.LocalScale = new Vector3(1, share, 1);
    }

    public void SetColor(Color color) => titleText.Color = scoreText.Color = color;
}
