using System.Collections;

namespace Corvane.Lumira.MathGame;

/// <summary>
/// Both sides see the same sum and three answers. The first answer settles it: a right one is a point for whoever gave
/// it, a wrong one for the other side.
/// </summary>
public sealed class MathController : ControllerLivello
{
    private const float LongestExtraReaction = 0.5f;
    private const float Volume = 0.75f;
    private const float PointVolume = 0.5f;
    private const float RandomPitch = 0.08f;

    public MathGameLogic mathGameLogic { get; private set; } = null!;

    public MathGameLogic easyTasks { get; set; } = null!;

    public MathGameLogic mediumTasks { get; set; } = null!;

    public MathGameLogic hardTasks { get; set; } = null!;

    public AnimationController animationController { get; set; } = null!;

    /// <summary>Seconds for which a settled sum is still seen.</summary>
    public float delayBeforeAnimationStart { get; set; }

    /// <summary>Seconds between two sums.</summary>
    public float nextAnswerTime { get; set; }

    /// <summary>Seconds between the deciding answer and the victory screen.</summary>
    public float winScreenCallbackTime { get; set; }

    /// <summary>Shows that blue is the computer.</summary>
    public SceneObject botPanel { get; set; } = null!;

    /// <summary>Between how many seconds the computer takes for a sum, before its strength adds some.</summary>
    public Vector2 easyBotReaction { get; set; }

    public Vector2 mediumBotReaction { get; set; }

    public Vector2 hardBotReaction { get; set; }

    public Vector2 baseBotReaction { get; private set; }

    /// <summary>How many of its answers are right, from 0 to 1.</summary>
    public float chanceOfCorrectAnswerEasy { get; set; }

    public float chanceOfCorrectAnswerMedium { get; set; }

    public float chanceOfCorrectAnswerHard { get; set; }

    public float definedCorrectAnswerChance { get; private set; }

    public Owl owl { get; set; } = null!;

    public Figure red { get; set; } = null!;

    public Figure blue { get; set; } = null!;

    public AudioClip writingSound { get; set; } = null!;

    public AudioClip correctAnswerSound { get; set; } = null!;

    public AudioClip wrongAnswerSound { get; set; } = null!;

    /// <summary>Somebody has answered.</summary>
    public void SettleQuestion(ButtonAnswerHandler card, bool isCorrect)
    {
        (isCorrect ? correctAnswerSound : wrongAnswerSound).Play(randomPitch: RandomPitch, volume: Volume);
        if (isCorrect) owl.Praise(card);
        else owl.Stare(card);
        Camera.Main!.Shake(isCorrect ? 0.5f : 0.2f);
        foreach (var slate in animationController.tasksToAnimate) slate.Solve(mathGameLogic.correctAnswer);

        var scorer = isCorrect ? card.player : card.player.Inverso();
        scorer.Side.PointSound.Play(volume: PointVolume);
        if (AddPoints(scorer.Side)) EndMatch(winScreenCallbackTime);
        var (winner, loser) = scorer.IsRosso() ? (red, blue) : (blue, red);
        winner.Squash();
        winner.Eyes.Show(Mood.Hooray);
        Effects.Sparkles(winner.Transform.Position, Palette.Sun.Base, 0.7f);
        if (!isCorrect) loser.Eyes.Show(Mood.Ouch);
        if (!vinto) return;
        Celebrate(scorer.Side);
        Effects.Confetti(winner.Transform.Position);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        botPanel.Active = Side.Blue.IsComputer;
        animationController.blueAnswersToAnimate.Get<CanvasGroup>()!.BlocksTouches = !Side.Blue.IsComputer;

        var difficulty = Side.Blue.IsComputer ? impostazioneDifficolta : Difficolta.Medium;
        mathGameLogic = difficulty.Pick(easyTasks, mediumTasks, hardTasks);
        baseBotReaction = difficulty.Pick(easyBotReaction, mediumBotReaction, hardBotReaction);
        definedCorrectAnswerChance = difficulty.Pick(chanceOfCorrectAnswerEasy, chanceOfCorrectAnswerMedium, chanceOfCorrectAnswerHard);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        Run(AskQuestions());
    }

    private IEnumerator AskQuestions()
    {
        while (true)
        {
            mathGameLogic.DefineNextOperation();
            owl.eyes.Target = animationController.tasksToAnimate[^1].chalk.Transform;
            writingSound.Play(randomPitch: RandomPitch, volume: 0.5f);
            yield return animationController.ReturnToGameAreaAnimation(mathGameLogic);
            var solving = Side.Blue.IsComputer ? Run(SolveQuestion()) : null;
            yield return Wait.While(() => animationController.canAnswer);

            // The computer's answer to this sum must not hit the next one.
            solving?.Stop();
            if (vinto) yield break;
            yield return Wait.Seconds(delayBeforeAnimationStart);
            animationController.FadeOutObjectsAnimation();
            yield return Wait.Seconds(nextAnswerTime);
        }
    }

    private IEnumerator SolveQuestion()
    {
        yield return Wait.Seconds(CalculateBotReaction());
        BotSolveQuestion(CanBotAnswerCorrect());
    }

    /// <summary>The computer takes longer while it leads.</summary>
    private float CalculateBotReaction()
    {
        CalcolaDifficolta();
        return Randomness.Range(baseBotReaction) + LongestExtraReaction * difficoltaCalcolataInversa;
    }

    private bool CanBotAnswerCorrect() => Randomness.Value <= definedCorrectAnswerChance;

    private void BotSolveQuestion(bool correct)
    {
        var cards = animationController.blueAnswersToAnimate.buttonObjects
            .Where(card => card.Answer == mathGameLogic.correctAnswer == correct)
            .ToList();
        TarselFramework.RandomElemento(cards)!.SelectAnwers();
    }
}
