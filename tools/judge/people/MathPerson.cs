using Corvane.Lumira.MathGame;

/// <summary>Works the sum out, which takes longer the larger it is, and looks again before pressing. Now and then both looks miss.</summary>
[Plays("12_MATH")]
internal sealed class MathPerson(Seat seat) : Person(seat)
{
    /// <summary>Seconds for the smallest step of a sum: who is slow at every choice is slow at sums.</summary>
    private readonly float step = seat.Skill.Choice;

    private static MathController Sums => Game.Get<MathController>()!;

    public override bool CanAct => base.CanAct && Sums.animationController.canAnswer;

    protected override float Thinking => step * Effort(Sums.mathGameLogic);

    protected override void Choose()
    {
        var answers = Side == Side.Red ? Sums.animationController.redAnswersToAnimate : Sums.animationController.blueAnswersToAnimate;
        var isRight = Notices() || Notices();
        Tap(Pixel(Random.Pick([.. answers.buttonObjects.Where(card => card.Answer == Sums.mathGameLogic.correctAnswer == isRight)])));
    }

    /// <summary>What a sum and a look at its answers cost, in steps.</summary>
    private static float Effort(MathGameLogic sum) => sum.operators switch
    {
        MathOperators.addition => 2,
        MathOperators.subtraction => 2.4f,
        _ => 2.8f,
    } + Math.Max(sum.firstValue, sum.correctAnswer) / 30f;
}
