namespace Corvane.FerrowShared;

/// <summary>Cheers for a moment between two levels, never twice in a row with the same words.</summary>
public sealed class NextLevelTransition : Component
{
    private const int FirstTexts = 10;
    private const string LastChosen = "lastChosen";

    private static readonly string[] Texts =
    [
        "Next level", "Amazing!", "Well Done!", "Fantastic!", "Congrats!", "Awesome!", "Brilliant!", "Great!", "Outstanding!", "Victory!",
        "You crushed it!", "Unstoppable!", "Brilliant work!", "On fire!", "Epic win!", "Flawless!", "Masterful!", "Phenomenal!",
        "Impressive skills!", "Nailed it!", "Legendary!", "Excellent!", "Puzzle completed", "Good work!", "Way to go!", "Great success!",
        "Let's gooo!", "Leveled up!", "Pure genius!", "Beyond amazing!", "Rock on!",
    ];

    private readonly Model model = new("next_level_transition");

    public JTransition transition { get; set; } = null!;

    public LocalizedTextMeshProUGUI text { get; set; } = null!;

    public CanvasGroup? canvasGroup { get; set; }

    public bool BlocksInput
    {
        get => canvasGroup?.BlocksTouches ?? false;
        set
        {
            if (Enforce.NotNullEngine(canvasGroup)) canvasGroup.BlocksTouches = value;
        }
    }

    /// <param name="onComplete">Called when it begins to leave.</param>
    /// <param name="levelN">The higher the level, the more it has to say.</param>
    public void Appear(Action? onComplete, int levelN)
    {
        text.text = Choose(levelN);
        transition.Appear(() =>
        {
            transition.Disappear();
            onComplete?.Invoke();
        });
    }

    private string Choose(int levelN)
    {
        var plainShare = 0.2f + 0.3f * Math.Max(0, 50 - levelN) / 50;
        var count = Randomness.Value < plainShare ? FirstTexts : Math.Clamp(levelN, FirstTexts, Texts.Length);
        var last = model.GetInt(LastChosen, -1);
        var chosen = Enumerable.Range(0, count).Where(index => index != last).GetRandomElement();
        model.SetInt(LastChosen, chosen);
        return Texts[chosen];
    }
}
