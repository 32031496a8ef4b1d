using System.Collections;

namespace Corvane.Lumira.MathGame;

/// <summary>Brings sums and answers, takes them away, and says when they can be answered.</summary>
public sealed class AnimationController : Component
{
    /// <summary>Blue's and red's.</summary>
    public Slate[] tasksToAnimate { get; set; } = [];

    public ContainerAnimation blueAnswersToAnimate { get; set; } = null!;

    public ContainerAnimation redAnswersToAnimate { get; set; } = null!;

    /// <summary>Seconds in which a sum is written.</summary>
    public float taskAnimationDuration { get; set; }

    /// <summary>Seconds from the beginning of the sum to its answers.</summary>
    public float delay { get; set; }

    /// <summary>How much of the other answers is seen when one was chosen.</summary>
    public float blockedButtonAlphaValue { get; set; } = 0.7f;

    /// <summary>The sum is open: the first answer counts.</summary>
    public bool canAnswer { get; private set; }

    private ContainerAnimation[] Answers => [blueAnswersToAnimate, redAnswersToAnimate];

    public bool AreAnswersInPlace() => Answers.All(answers => answers.IsInPlace);

    /// <summary>Ends when people can answer.</summary>
    public IEnumerator ReturnToGameAreaAnimation(MathGameLogic question)
    {
        foreach (var slate in tasksToAnimate) slate.Write(question.mathQuestion, taskAnimationDuration);
        yield return Wait.Seconds(delay);
        blueAnswersToAnimate.Show(question.answersList);
        redAnswersToAnimate.Show(question.AnswersForRed);
        yield return Wait.Until(AreAnswersInPlace);
        foreach (var answers in Answers) answers.Release();
        canAnswer = true;
    }

    public void FadeOutObjectsAnimation()
    {
        foreach (var slate in tasksToAnimate) slate.Wipe();
        foreach (var answers in Answers) answers.Owner.Scompari();
    }

    public void BlockAllButtonsAfterAnswer(ButtonAnswerHandler chosen)
    {
        canAnswer = false;
        foreach (var answers in Answers) answers.Block(chosen, blockedButtonAlphaValue);
    }
}
