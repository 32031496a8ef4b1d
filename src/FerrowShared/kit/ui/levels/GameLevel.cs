namespace Corvane.FerrowShared;

/// <summary>Tells the level and the difficulty that are played.</summary>
public sealed class GameLevel : Component
{
    private Color? originalTextColor;

    public Label difficultyText { get; set; } = null!;

    public Label levelText { get; set; } = null!;

    /// <summary>Plays whenever it is switched on.</summary>
    public SceneObject newLevelEffect { get; set; } = null!;

    public LocalizedString levelTextString { get; set; } = "Level {0}";

    public void SetTextColor(Color color)
    {
        originalTextColor ??= levelText.Color;
        levelText.Color = color;
    }

    public void ResetTextColor() => levelText.Color = originalTextColor ?? levelText.Color;

    public void SetDifficulty(Difficulty difficulty) => difficultyText.Text = difficulty.ToCamelCaseString();

    public void SetLevel(int level, bool doLevelUpAnimation)
    {
        levelText.Text = levelTextString.FormatString(level);
        if (doLevelUpAnimation) TriggerLevelUpAnimation();
    }

    public void TriggerLevelUpAnimation()
    {
        newLevelEffect.Active = false;
        newLevelEffect.Active = true;
    }

    public void ClearLevelText()
    {
        levelText.Text = "";
        newLevelEffect.Active = false;
    }
}
