namespace Corvane.Lumira.MathGame;

/// <summary>A side's answers, which come and go together.</summary>
public sealed class ContainerAnimation : Component
{
    private const float FadeTime = 0.1f;

    /// <summary>From left to right.</summary>
    public ButtonAnswerHandler[] buttonObjects { get; set; } = [];

    public bool IsInPlace => Owner.Active && Get<Transizione>() is { isAppearing: false, isDisappearing: false };

    public void Show(IEnumerable<int> answers)
    {
        foreach (var (card, answer) in buttonObjects.Zip(answers)) card.Show(answer);
        Owner.Appari();
    }

    public void Release()
    {
        foreach (var card in buttonObjects) card.button.AttivaInterazione();
    }

    /// <summary>All but the one that was chosen turn pale.</summary>
    public void Block(ButtonAnswerHandler chosen, float alpha)
    {
        foreach (var card in buttonObjects)
        {
            card.button.DisattivaInterazione();
            if (card == chosen) continue;
            var group = card.Get<CanvasGroup>()!;
            TarselTween.Valore(card.Owner, 1f, alpha, FadeTime).SetOnUpdate((float value) => group.Alpha = value);
        }
    }
}
