namespace Corvane.NPlayers.GravityRun;

/// <summary>What is seen of a runner: it patters along, stretches as it leaps, and taps its foot while it waits.</summary>
public sealed class Gecko : Component
{
    /// <summary>Steps for each unit of the way, in radians.</summary>
    private const float Pace = 1.1f;

    private const float Swing = 32;
    private const float Spread = 25;

    /// <summary>How much of its way across the street is seen in how it is turned.</summary>
    private const float Lean = 0.75f;

    /// <summary>How squarely it has to hit something to be hurt, from 0 to 1.</summary>
    private const float HeadOn = 0.8f;

    private float step;
    private float lean;
    private float leanVelocity;
    private bool wasGrounded;

    public GravityRunEntity Runner { get; set; } = null!;

    /// <summary>Front left and right, hind left and right.</summary>
    public Transform[] Legs { get; set; } = [];

    public Transform Tail { get; set; } = null!;

    /// <summary>The sound of its sticky feet.</summary>
    public MotorSound Patter { get; set; } = null!;

    public AudioClip Bump { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    /// <summary>The order of whoever is ahead: the other one's face lies over its tail.</summary>
    public int Order { get; set; }

    protected override void OnEnabled() => Runner.game.OnRoundReset += Recover;

    protected override void OnDisabled() => Runner.game.OnRoundReset -= Recover;

    protected override void OnFrame()
    {
        Figure.Owner.Active = !Runner.isDead;
        var rival = Runner.game.playersEntity[Runner.myPlayer.Side.Other];
        Figure.SortingOrder = Transform.Position.X < rival.Transform.Position.X ? Order + 1 : Order;
        var velocity = Runner.hasRoundStarted ? Runner.Velocity : new Vector2(1, 0);
        var goal = Runner.isGrounded ? 0 : Rotations.Difference(0, Rotations.Of(velocity)) * Lean;
        lean = Approach.StepAngle(lean, goal, ref leanVelocity, 0.12f, Clock.Delta);
        Figure.Transform.LocalAngle = lean - 90;
        if (Runner.isGrounded && !wasGrounded && Runner.hasRoundStarted) Figure.Squash();
        wasGrounded = Runner.isGrounded;

        Patter.Speed = Runner.isGrounded ? Runner.currentXVelocity : 0;
        step += Runner.currentXVelocity * Clock.Delta * Pace;
        for (var leg = 0; leg < Legs.Length; leg++) Legs[leg].LocalAngle = AngleOf(leg);
        Tail.LocalAngle = 14 * MathF.Sin(step / 2);
    }

    /// <summary>Something on the wall holds it up.</summary>
    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (!Runner.hasRoundStarted || MathF.Abs(Vector2.Dot(contact.Normal, Transform.Right.ToVector2())) < HeadOn) return;
        Bump.Play(randomPitch: 0.08f);
        Figure.Squash();
        Figure.Eyes.Show(Mood.Ouch);
    }

    private void Recover() => Figure.Eyes.Mood = Mood.Awake;

    private float AngleOf(int leg)
    {
        var side = leg % 2 == 0 ? 1 : -1;
        if (Runner.isJumping) return (leg < 2 ? -Spread : Spread) * side;
        if (Runner.game.IsWaiting) return leg == 1 && !Runner.game.HasTapped(Runner.myPlayer.Side) ? Swing * MathF.Max(0, MathF.Sin(Clock.Now * 14)) : 0;

        // The legs across from each other go together.
        return Swing * MathF.Sin(step) * (leg is 0 or 3 ? 1 : -1) * side;
    }
}
