namespace Corvane.Lumira.FlappyDunk;

/// <summary>A hoop of one bat's row. It is used again and again.</summary>
public sealed class Hoop : Component
{
    private const float AppearTime = 0.1f;
    private const float LeaveTime = 0.5f;
    private const float LeaveSize = 1.3f;

    /// <summary>From the hoop to where its cords meet.</summary>
    private const float KnotHeight = 1.1f;

    /// <summary>Beyond every window's upper edge.</summary>
    private const float CordEnd = 20;

    private ControllerFlappyDunk controller = null!;
    private bool leaves;

    public HoopScoreArea ScoreArea { get; set; } = null!;

    public Collider2D RightCollider { get; set; } = null!;

    public Collider2D LeftCollider { get; set; } = null!;

    /// <summary>All that is seen of it.</summary>
    public SceneObject Look { get; set; } = null!;

    /// <summary>The half behind the bat; <see cref="SpriteFront"/> is the one before it.</summary>
    public SpriteRenderer SpriteBack { get; set; } = null!;

    public SpriteRenderer SpriteFront { get; set; } = null!;

    public LineRenderer Cords { get; set; } = null!;

    /// <summary>Shows from where to fall into it.</summary>
    public Particles Particle { get; set; } = null!;

    /// <summary>How far behind its bat it no longer counts.</summary>
    public float MissOffset { get; set; } = 1;

    /// <summary>Whose it is.</summary>
    public BallController Target { get; private set; } = null!;

    /// <summary>Its bat has touched the rim.</summary>
    public bool IsTouched { get; set; }

    public void Spawn(ControllerFlappyDunk controller)
    {
        this.controller = controller;
        leaves = IsTouched = false;
        Transform.LocalScale = new Vector3(controller.HoopsSize);
        Fade(1, AppearTime);
        Hang();
        Particle.Play();
        EnableCollision(true);
    }

    public void SetTarget(BallController target)
    {
        Target = target;
        SpriteBack.Color = SpriteFront.Color = controller.RingColors[target.Side].WithAlpha(0);
    }

    /// <summary>Grows and fades away, to be used again.</summary>
    public void Despawn()
    {
        leaves = true;
        Fade(0, LeaveTime);
        Particle.Stop(clear: true);
        EnableCollision(false);
        TarselTween.Scala(Owner, LeaveSize * Transform.LocalScale.X, LeaveTime).SetOnComplete(() =>
        {
            TarselTween.Cancella(Owner);
            Owner.Active = false;
            controller.HoopsManager.AddHoopToPool(this);
        });
    }

    public void EnableCollision(bool enabled)
    {
        LeftCollider.Enabled = RightCollider.Enabled = enabled;
        ScoreArea.Owner.Active = enabled;
    }

    /// <summary>Whether a point lies on the side from which to fall into it.</summary>
    public bool IsAbove(Vector2 place) => Vector2.Dot(place - Transform.Position2D, Transform.Up.ToVector2()) > 0;

    protected override void OnLateFrame()
    {
        if (leaves) return;
        var ahead = Transform.Position.X - Target.Transform.Position.X;
        if (ahead < -MissOffset && ScoreArea.Owner.Active)
        {
            controller.HoopsManager.HoopMissed(this);
            ScoreArea.Owner.Active = false;
        }

        if (ahead < controller.HoopsManager.HoopDespawnPosition) controller.HoopsManager.DespawnHoop(this);
    }

    private void Fade(float alpha, float time)
    {
        TarselTween.Cancella(Look);
        TarselTween.Alpha(Look, alpha, time);
    }

    private void Hang()
    {
        var knot = Transform.Position + KnotHeight * Transform.Up;
        var end = knot.ModificaY(CordEnd);
        Cords.SetPoints(LeftCollider.Transform.Position, knot, end, knot, RightCollider.Transform.Position);
    }
}
