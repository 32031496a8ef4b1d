namespace Corvane.NPlayers.SpikeAttacks;

/// <summary>Steers a balloon dog, and feels each prick.</summary>
public sealed partial class PlayerSpikeAttacks : Component
{
    public ControllerSpikeAttacks gameController { get; set; } = null!;

    public Runner Runner { get; set; } = null!;

    public JoystickMobile Stick { get; set; } = null!;

    public BalloonDog Look { get; set; } = null!;

    public AudioClip playerGettingHitSoundEffect { get; set; } = null!;

    public bool isKnockedOut { get; private set; }

    public Side Side => Runner.Side;

    public Vector2 Place => Runner.Body.Position;

    public float Radius => Get<CircleCollider2D>()!.Radius;

    public int Lives => gameController.GetPoints(Side);

    protected override void OnPhysicsStep()
    {
        if (isKnockedOut || !gameController.canTap) Runner.Body.Velocity = Vector2.Zero;
        else Runner.Run(Side.IsComputer ? PlayCpu() : Stick.direzione);
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (!isKnockedOut && other.Owner.Get<Quill>() is { Spikes.IsStriking: true }) PlayerGetHit();
    }

    private void PlayerGetHit()
    {
        isKnockedOut = true;
        feared = null;
        SetSolid(false);
        playerGettingHitSoundEffect.Play(randomPitch: 0.1f);
        gameController.DecreasePlayerScore(Side.Player);
        gameController.UpdateCrownsAndSweats();
        var time = gameController.Times.playerKnockOutDuration;
        Look.Whistle(time, isEmpty: Lives == 0);
        if (Lives > 0) TarselTween.DelayedCall(Owner, StandUp, time);
    }

    private void StandUp()
    {
        isKnockedOut = false;
        SetSolid(true);
    }

    private void SetSolid(bool value) => Get<Collider2D>()!.IsTrigger = !value;
}
