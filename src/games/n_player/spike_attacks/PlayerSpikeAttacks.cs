/*
 * Drives one balloon dog each physics step, by stick or by PlayCpu, and carries it through a
 * prick. A striking quill leads to PlayerGetHit, which passes Land to the look's flight as its
 * callback. Until Land clears isKnockedOut, the body is held still and further quills do nothing.
 */
namespace Corvane.NPlayers.SpikeAttacks;

/// <summary>Steers a balloon dog, and feels each prick.</summary>
public sealed partial class PlayerSpikeAttacks : Component
{
    /// <summary>Seconds for which it flies about when its last life is lost.</summary>
    public const float LastFlight = 1.9f;

    private const float Nearness = 2.6f;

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
        else Runner.Run(Side.IsComputer ? Pace * PlayCpu() : Stick.direzione);
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (!isKnockedOut && other.Owner.Get<Quill>() is { Spikes.IsStriking: true }) PlayerGetHit();
    }

    private void PlayerGetHit()
    {
        isKnockedOut = true;
        // If the same hedgehog still attacks when the dog gets up, PlayCpu sees a change and plans
        // a new escape.
        feared = null;
        SetSolid(false);
        gameController.Prick(Side);
        // Read after Prick, Lives decides both pitch and flight: 1 with lives left, 0.7 without.
        playerGettingHitSoundEffect.Play(pitch: Lives > 0 ? 1 : 0.7f, randomPitch: 0.1f);
        gameController.UpdateCrownsAndSweats();
        if (Lives > 0) Look.Whistle(gameController.Times.playerKnockOutDuration, nearness: 0, Land);
        else Look.Whistle(LastFlight, Nearness, Land);
    }

    private void Land()
    {
        // Without lives it stays knocked out, and its collider stays a trigger.
        if (Lives == 0)
        {
            Look.LieDown();
            return;
        }

        Look.StandUp();
        isKnockedOut = false;
        SetSolid(true);
    }

    private void SetSolid(bool value) => Get<Collider2D>()!.IsTrigger = !value;
}
