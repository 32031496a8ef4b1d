namespace Corvane.Lumira.HotPotato;

/// <summary>
/// One of the ring. It faces the potato, catches it when its turn has come, and spins with it until it throws. Its front
/// is where its object's lower side is.
/// </summary>
public sealed class Character : Component
{
    /// <summary>By how many degrees the computer misses when it throws well, and when it throws badly.</summary>
    private const float GoodOffset = 10;
    private const float BadOffset = 30;

    private const float Beckoning = 0.09f;
    private const float BeckoningPace = 14;

    /// <summary>Seconds for which the first holder may wait until it spins as well.</summary>
    private const float Patience = 5;

    private float waited;

    public Giocatore color { get; set; }

    /// <summary>Where it holds the potato.</summary>
    public Transform ballPivot { get; set; } = null!;

    /// <summary>Catches what comes into it.</summary>
    public CircleCollider2D circleCollider { get; set; } = null!;

    /// <summary>Its angle when it faces the next one of the ring.</summary>
    public float aimingEulerAngle { get; set; }

    public SceneObject armsActive { get; set; } = null!;

    public SceneObject armsInactive { get; set; } = null!;

    public Marshmallow look { get; set; } = null!;

    /// <summary>Where the computer will throw.</summary>
    public float botThrowAngle { get; private set; }

    /// <summary>Degrees since it caught the potato.</summary>
    public float totalRotated { get; private set; }

    /// <summary>Degrees a second.</summary>
    public float rotationSpeed { get; private set; }

    public bool hasBall { get; private set; }

    /// <summary>Holds the potato first in the round, and takes its time.</summary>
    public bool isFirst { get; private set; }

    public Vector2 front => -Transform.Up.ToVector2();

    private static HotPotatoController Game => HotPotatoController.instance;

    public void CatchBall(Ball ball, bool first)
    {
        (isFirst, hasBall) = (first, true);
        rotationSpeed = Game.GetRotationSpeed();
        Game.UpdateColliders(this);
        ball.PutInto(ballPivot);
        totalRotated = waited = 0;
        Game.TakeNoteOfCatch(this);
        if (first) Transform.Angle = aimingEulerAngle;
        else Game.catchClip.Play(randomPitch: 0.1f);
        look.figure.Squash();
        if (color.Side.IsComputer) botThrowAngle = aimingEulerAngle + DrawBotOffset();
    }

    public void ThrowBall()
    {
        look.figure.Squash();
        Game.Throw(this, GetThrowDirection());
        (hasBall, isFirst) = (false, false);
    }

    public void SetColliderState(bool state)
    {
        circleCollider.Enabled = state;
        armsActive.Active = hasBall || state;
        armsInactive.Active = !armsActive.Active;
    }

    protected override void OnFrame()
    {
        if (!hasBall) Transform.Angle = Rotations.Of(Game.ball.Transform.Position2D - Transform.Position2D) + 90;
        else if (!isFirst || HasWaited()) Spin(rotationSpeed * Clock.Delta);

        // Whoever is to catch beckons.
        var beckoning = circleCollider.Enabled ? Beckoning * MathF.Sin(BeckoningPace * Clock.Now) : 0;
        armsActive.Transform.LocalScale = new Vector3(1 + beckoning, 1 + beckoning, 1);
    }

    protected override void OnTriggerEntered(Collider2D other) => CatchBall(Game.ball, first: false);

    private bool HasWaited()
    {
        if (Game.canTap) waited += Clock.Delta;
        return waited > Patience;
    }

    private void Spin(float step)
    {
        totalRotated += step;
        if (totalRotated >= Game.maxAngle)
        {
            ThrowBall();
        }
        else if (color.Side.IsComputer && Rotations.Wrap(Transform.Angle - botThrowAngle) <= step)
        {
            // However fast it spins, the angle is not missed between two frames.
            Transform.Angle = botThrowAngle;
            ThrowBall();
        }
        else
        {
            Transform.Angle -= step;
        }
    }

    /// <summary>People are helped when they nearly face the next one.</summary>
    private Vector2 GetThrowDirection()
    {
        var target = Game.GetNextCharacter(this)!.Transform.Position2D - Game.ball.Transform.Position2D;
        var isAimed = !color.Side.IsComputer && MathF.Abs(Rotations.Difference(Rotations.Of(front), Rotations.Of(target))) <= Game.GetAngleSnap();
        return isAimed ? Vector2.Normalize(target) : front;
    }

    private float DrawBotOffset()
    {
        if (Game.GetBotScoreChance(rotationSpeed) > Randomness.Value) return Randomness.Range(-GoodOffset, GoodOffset);
        return Randomness.Value < 0.5f ? Randomness.Range(-BadOffset, -GoodOffset) : Randomness.Range(GoodOffset, BadOffset);
    }
}
