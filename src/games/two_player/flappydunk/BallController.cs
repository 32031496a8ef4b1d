namespace Corvane.Lumira.FlappyDunk;

/// <summary>A bat: each flap kicks it up and forward, in between it drops.</summary>
public sealed class BallController : Component
{
    /// <summary>The layers of the two bats and their hoops, which never meet.</summary>
    public static readonly string[] LayerNames = ["Due", "NonCollideConDue"];

    private const float AppearDelay = 0.75f;
    private const float AppearTime = 0.5f;
    private const float FadeTime = 0.3f;
    private const float DimAlpha = 0.5f;

    /// <summary>Units a second that it loses in a second where it slides backwards.</summary>
    private const float Brake = 10;

    /// <summary>Degrees a second.</summary>
    private static readonly Vector2 Spin = new(-90, -45);

    private readonly Dictionary<Collider2D, Vector2> triggerCollisions = [];
    private ControllerFlappyDunk controller = null!;
    private Vector2 speed;
    private bool interactable;

    /// <summary>0 for red's, 1 for blue's.</summary>
    public int Id { get; private set; }

    public Side Side => Id == 0 ? Side.Red : Side.Blue;

    /// <summary>None before the first ones hang.</summary>
    public Hoop? NextHoop => controller.HoopsManager.NextFor(this);

    public Body2D Body => field ??= Get<Body2D>()!;

    public TrailRenderer Trail { get; set; } = null!;

    public BallLook Look { get; set; } = null!;

    public BallWings Wings { get; set; } = null!;

    public void Init(ControllerFlappyDunk controller, int playerId)
    {
        this.controller = controller;
        Id = playerId;
        ResetBall();
        Trail.StartColor = controller.PlayerColors[Side].WithAlpha(0.6f);
        Trail.EndColor = controller.PlayerColors[Side].WithAlpha(0);
        Trail.Emitting = true;
        Look.Dress(Side);
        TarselTween.DelayedCall(Owner, PlaySpawnAnimation, AppearDelay);
        Owner.SetLayerOnHierarchy(Layers.Get(LayerNames[Id]));
        SetInteractable(true);
    }

    public void ResetBall()
    {
        Transform.LocalPosition = Transform.LocalPosition.ModificaY(0);
        Transform.LocalScale = Vector3.Zero;
        Body.Simulated = false;
        Body.Velocity = Vector2.Zero;
        speed = controller.GetBallSpeed();
        Owner.Active = true;
    }

    public void PlaySpawnAnimation() => PlaySpawnAnimation(() => Body.Simulated = true);

    public void PlaySpawnAnimation(Action callback)
    {
        TarselTween.Scala(Owner, controller.BallConfigs.Size, AppearTime).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut).SetOnComplete(callback);
        TarselTween.RuotaZ(Owner, 0, AppearTime).SetFrom(-180).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    /// <summary>Flaps, which also wakes it.</summary>
    public void Jump()
    {
        if (!interactable || controller.gameWon || !controller.canTap || Body.Position.Y > controller.BallConfigs.MaxBallHeight) return;
        Body.Angle = 0;
        if (Body.AngularVelocity >= 0) Body.AngularVelocity = Randomness.Range(Spin);
        Body.Velocity = speed;
        var angle = float.RadiansToDegrees(MathF.Acos(-speed.Y / speed.Length()));
        controller.ParticlesManager.SpawnParticle("JumpParticle", Body.Position, Owner.Layer, angle);
        controller.PlayAudio(TarselFramework.RandomElemento(controller.Audio.Jump)!, channel: 0, volume: 0.5f);
        Wings.Animate();
    }

    /// <summary>One that isn't ignores its player, and is pale.</summary>
    public void SetInteractable(bool interactable)
    {
        this.interactable = interactable;
        Look.Fade(interactable ? 1 : DimAlpha, FadeTime);
    }

    protected override void OnLateFrame() => Wings.Transform.Angle = 0;

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (contact.Other.Owner.GetInParents<Hoop>() is { } hoop)
        {
            hoop.IsTouched = true;
            Look.Gasp();
            controller.PlayAudio(controller.Audio.Ring[Side], channel: 1);
        }
        else
        {
            controller.PlayAudio(TarselFramework.RandomElemento(controller.Audio.Bounce)!, channel: 1);
        }
    }

    /// <summary>Whoever is thrown back by a rim doesn't slide away from the hoops.</summary>
    protected override void OnCollisionStayed(Contact2D contact)
    {
        if (Body.Velocity.X >= 0 || contact.Other.Owner.GetInParents<Hoop>() is not null) return;
        Body.Velocity = Body.Velocity with { X = MathF.Min(0, Body.Velocity.X + Brake * Clock.PhysicsStep) };
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Get<HoopScoreArea>() is not null) triggerCollisions[other] = Body.Position;
    }

    protected override void OnTriggerLeft(Collider2D other)
    {
        if (controller.gameWon || other.Get<HoopScoreArea>()?.Parent is not { } hoop || !triggerCollisions.TryGetValue(other, out var entry)) return;
        var rises = Body.Velocity.Y > 0;
        if (rises && !controller.BallConfigs.AllowScoreFromBelow) return;
        triggerCollisions.Remove(other);
        if (hoop.IsAbove(entry) != hoop.IsAbove(Body.Position)) controller.Score(this, hoop);
    }
}
