namespace Corvane.NPlayers.SoccerPhysics;

/// <summary>One end's goal of one sport. The ball has scored when it touches the trigger.</summary>
public sealed class SoccerPhysicsGoal : Component
{
    public SoccerPhysicsController soccerPhysicsController { get; set; } = null!;

    public bool isLeftGoal { get; set; }

    /// <summary>It holds the ball that fell in.</summary>
    public bool isBasketGoal { get; set; }

    /// <summary>Where good kicks go.</summary>
    public Transform Pivot { get; set; } = null!;

    /// <summary>All that is seen of it.</summary>
    public SquashStretch Look { get; set; } = null!;

    /// <summary>Whoever scores here.</summary>
    public Side Scorer => isLeftGoal ? Side.Blue : Side.Red;

    /// <summary>Shows whose it is.</summary>
    public void Glow()
    {
        Look.PlayOneShot();
        Effects.Sparkles(Look.Transform.Position with { Y = Pivot.Position.Y }, Scorer.Colors.Base, size: 1.2f);
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Body?.Get<SoccerPhysicsBall>() is not { } ball) return;
        if (isBasketGoal) ball.EnterNet();
        soccerPhysicsController.HandleGoal(this);
    }
}
