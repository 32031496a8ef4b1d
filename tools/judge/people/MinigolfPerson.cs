using Corvane.Lumira.Minigolf;

/// <summary>Knows the way that each course wants, and pulls until the line points there as far as they can tell.</summary>
[Plays("60_MINIGOLF")]
internal sealed class MinigolfPerson(Seat seat) : Person(seat)
{
    /// <summary>Units by which they misjudge where the ball will go at the far end.</summary>
    private const float WrongEnd = 14;

    private const float WayToTheEnd = 17.6f;
    private const float NearEnough = 0.3f;
    private const float Patience = 2.5f;

    private Vector2? pull;
    private float impatientAt;

    protected override float Thinking => 0.6f;

    private static ControllerMinigolf Golf => Game.Get<ControllerMinigolf>()!;

    private static Vector2 Ball => Golf.pallinaRigid.Position;

    protected override void Choose()
    {
        var perfect = -Up * Golf.Course.posizioneLancioCpuPerfetto.Position2D - Ball;
        var aim = Random.Around(WayToTheEnd * Vector2.Normalize(perfect), WrongEnd * Skill.Misjudges);
        pull = perfect.Length() * Vector2.Normalize(aim);
        impatientAt = Clock.RealNow + Random.Time(Patience);
        if (Hand is not FingerHand) Hand.Drag(Pixel(Golf.Armadillo), Pixel(Ball + pull.Value));
    }

    protected override void Watch()
    {
        if (pull is not { } wanted || Hand is not FingerHand) return;
        Hand.Steer(Golf.Armadillo.Owner, Pixel(Ball + wanted));
        var isRight = Golf.Aim.Strength > 0.3f && MathF.Abs(Rotations.Difference(Rotations.Of(Golf.Aim.Direction), Rotations.Of(-wanted))) < NearEnough;
        if (!isRight && Clock.RealNow < impatientAt) return;
        Hand.LetGo();
        pull = null;
    }
}
