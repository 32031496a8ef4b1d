namespace Corvane.Lumira.MathGame;

/// <summary>A card with an answer. Whoever presses it settles the sum.</summary>
public sealed class ButtonAnswerHandler : Component
{
    private const float ShakeWidth = 12;

    /// <summary>Whose card it is.</summary>
    public Giocatore player { get; set; }

    public MathController mathController { get; set; } = null!;

    public Bottone button { get; set; } = null!;

    public SceneObject defaultAnswerFrame { get; set; } = null!;

    public SceneObject correctAnswerFrame { get; set; } = null!;

    public SceneObject wrongAnswerFrame { get; set; } = null!;

    public Particles correctAnswerParticleEffect { get; set; } = null!;

    public Particles wrongAnswerParticleEffect { get; set; } = null!;

    public int Answer { get; private set; }

    /// <summary>Bears a new answer.</summary>
    public void Show(int answer)
    {
        Answer = answer;
        foreach (var text in Owner.GetAllInChildren<Label>(includeInactive: true)) text.Text = $"{answer}";
        ShowFrame(defaultAnswerFrame);
        Owner.Get<CanvasGroup>()!.Alpha = 1;
    }

    /// <summary>Counts when the sum is still open.</summary>
    public void SelectAnwers()
    {
        if (!mathController.animationController.canAnswer) return;
        mathController.animationController.BlockAllButtonsAfterAnswer(this);
        VerifyAnswer();
    }

    private void VerifyAnswer()
    {
        var isCorrect = Answer == mathController.mathGameLogic.correctAnswer;
        ShowFrame(isCorrect ? correctAnswerFrame : wrongAnswerFrame);
        var effect = isCorrect ? correctAnswerParticleEffect : wrongAnswerParticleEffect;
        effect.Transform.Position = Transform.Position;
        effect.Play();
        if (isCorrect) TarselTween.Punch(correctAnswerFrame, 1.25f);
        else TarselTween.Shake(wrongAnswerFrame, 0.3f, ShakeWidth);
        mathController.SettleQuestion(this, isCorrect);
    }

    private void ShowFrame(SceneObject shown)
    {
        foreach (var frame in new[] { defaultAnswerFrame, correctAnswerFrame, wrongAnswerFrame }) frame.Active = frame == shown;
    }
}
