using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.BallHit;

/// <summary>The ball. It shrinks in a goal and comes back in the middle.</summary>
public sealed class BeachBallHandler : Component
{
    private float targetRotationValue;

    public BallHitController game { get; set; } = null!;

    public Body2D beachBallRigidbody { get; private set; } = null!;

    /// <summary>What is seen of it turning.</summary>
    public SceneObject ballIcon { get; set; } = null!;

    public Transform spawnPos { get; set; } = null!;

    public float timeToScaleDown { get; set; }

    public float timeToScaleBack { get; set; }

    public float spinDuration { get; set; } = 1;

    /// <summary>Degrees by which a hit turns it.</summary>
    public float spinValue { get; set; } = 30;

    /// <summary>Whose bullet was the last to hit it since it came back.</summary>
    public Player? lastPlayerTouch { get; private set; }

    /// <summary>A bullet of that player has hit it.</summary>
    public void Touch(Player player) => lastPlayerTouch = player;

    /// <summary>The ball is in a goal. It counts only when somebody has shot it there, whoever that was.</summary>
    public void ProcessGoal(GoalBehaviour goal)
    {
        if (lastPlayerTouch is not null)
        {
            beachBallRigidbody.Simulated = false;
            TarselTween.Scala(Owner, 0, timeToScaleDown);
            goal.Swallow();
            game.ConfirmGoal(goal.isRed ? Player.BLUE : Player.RED);
        }

        game.RestartMatch();
    }

    public void ResetBallOnCenter()
    {
        lastPlayerTouch = null;
        beachBallRigidbody.Velocity = Vector2.Zero;
        TarselTween.DelayedCall(Owner, ComeBack, game.timeToReArmCannon);
    }

    protected override void OnCreated() => beachBallRigidbody = Get<Body2D>()!;

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Get<GoalBehaviour>() is { } goal) ProcessGoal(goal);
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (contact.Object.Get<BulletSettings>() is null) return;

        // The way a push at that spot would roll it.
        targetRotationValue += contact.Normal.X * contact.Normal.Y > 0 ? -spinValue : spinValue;
        TarselTween.RuotaZ(ballIcon, targetRotationValue, spinDuration).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica).SetCancellaTweenSimili();
    }

    private void ComeBack()
    {
        beachBallRigidbody.Position = spawnPos.Position2D;
        beachBallRigidbody.Velocity = Vector2.Zero;
        beachBallRigidbody.Simulated = true;
        TarselTween.Scala(Owner, 1, timeToScaleBack).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }
}
