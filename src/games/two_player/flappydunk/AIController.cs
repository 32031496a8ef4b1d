namespace Corvane.Lumira.FlappyDunk;

/// <summary>Flies blue's bat for the computer: flaps whenever it sinks below the next hoop, and rests a little after each flap.</summary>
public sealed class AIController : Component
{
    /// <summary>How far above or below the hoop it is when it doesn't rest at all.</summary>
    private const float Hurry = 5;

    /// <summary>Units a second below which it lies on the clouds, from where nobody drops into a hoop.</summary>
    private const float Stillness = 0.5f;

    private readonly List<Hoop> hoops = [];
    private ControllerFlappyDunk controller = null!;
    private BallController ball = null!;
    private float jumpDelay;

    public void Init(ControllerFlappyDunk controller)
    {
        this.controller = controller;
        ball = Get<BallController>()!;
        ball.Body.Simulated = false;
        controller.HoopsManager.OnHoopSpawned += AddHoop;
        controller.HoopsManager.OnHoopDespawned += RemoveHoop;
        controller.HoopsManager.OnHoopMissed += RemoveHoop;
    }

    public void AddHoop(Hoop hoop)
    {
        if (hoop.Target.Id == ball.Id) hoops.Add(hoop);
    }

    public void RemoveHoop(Hoop hoop) => hoops.Remove(hoop);

    /// <summary>Flaps, and rests the less the further away the next hoop's height is.</summary>
    public void Jump()
    {
        ball.Jump();
        var way = MathF.Abs(hoops[0].Transform.Position.Y - ball.Body.Position.Y);
        jumpDelay = controller.GetRandomDelay() * (1 - MathF.Min(way / Hurry, 1));
    }

    protected override void OnFrame()
    {
        if (!ball.Body.Simulated && controller.canTap && !controller.gameWon)
        {
            ball.Body.Simulated = true;
            ball.Jump();
        }

        if (jumpDelay > 0)
        {
            jumpDelay -= Clock.Delta;
            return;
        }

        var place = ball.Body.Position;
        if (hoops.Count == 0)
        {
            if (place.Y >= 0) return;
            ball.Jump();
            jumpDelay = controller.GetRandomDelay();
            return;
        }

        var hoop = hoops[0].Transform;
        var tilt = (hoop.Angle % 360 + 360) % 360;
        if (place.Y >= hoop.Position.Y + controller.GetHeightOffset() + Math.Clamp(tilt / 90, 0, 1)) return;
        var isOverHoop = MathF.Abs(place.X - hoop.Position.X) <= controller.GetDistanceToStopJumping();
        var lies = ball.Body.Velocity.Length() < Stillness;
        if (isOverHoop && !lies && Randomness.Value > controller.JumpOutChance) jumpDelay = controller.GetRandomDelay();
        else Jump();
    }
}
