namespace Corvane.NPlayers.GravityRun;

/// <summary>Goes along the track at its pace. Whoever it leaves behind is out.</summary>
public sealed class GravityRunCamera : Component
{
    /// <summary>From the middle of a word to the edge of the picture, at least.</summary>
    private const float WordReach = 5.5f;

    private const float WordSize = 3;

    private readonly GravityRunPace pace = new();
    private Vector3 startPosition;
    private bool hasRoundStarted;
    private Vector2 lastDeath;

    public GravityRunController game { get; set; } = null!;

    /// <summary>What every window shows along the street and across it.</summary>
    public float Length { get; set; }

    public float Breadth { get; set; }

    /// <summary>One for each side, where somebody leaves the picture.</summary>
    public Particles[] deathParticles { get; set; } = [];

    /// <summary>Where its view begins, along the track.</summary>
    public float RearEdge => Transform.LocalPosition.Y - Length / 2;

    public void PlayDeathParticle(Vector3 position, Side side)
    {
        var reach = new Vector2(Breadth, Length) / 2;
        lastDeath = Vector2.Clamp(Transform.ToLocal(position).ToVector2(), -reach, reach);
        deathParticles[(int)side].Transform.LocalPosition = lastDeath.ToVector3();
        deathParticles[(int)side].Play();
    }

    /// <summary>Says what happened there, while the picture comes to a halt.</summary>
    public void Announce(string word, Side side)
    {
        var reach = new Vector2(Breadth / 2 - WordReach, Length / 2 - WordReach);
        var halt = new Vector2(0, pace.Speed * game.settings.movementBrakeDuration / 2);
        Effects.Announce(Transform.ToWorld((Vector2.Clamp(lastDeath, -reach, reach) + halt).ToVector3()), word, side.Colors, WordSize);
    }

    protected override void OnCreated() => startPosition = Transform.LocalPosition;

    protected override void OnEnabled()
    {
        game.OnRoundStart += EnableCameraMovement;
        game.OnRoundReset += ResetState;
        game.OnRoundEnd += HandleRoundEnd;
        game.Track.OnTrackChange += HandleVelocityChange;
    }

    protected override void OnDisabled()
    {
        game.OnRoundStart -= EnableCameraMovement;
        game.OnRoundReset -= ResetState;
        game.OnRoundEnd -= HandleRoundEnd;
        game.Track.OnTrackChange -= HandleVelocityChange;
    }

    protected override void OnPhysicsStep()
    {
        if (!hasRoundStarted) return;
        pace.Step();
        Transform.LocalPosition += new Vector3(0, pace.Speed * Clock.PhysicsStep, 0);
    }

    private void EnableCameraMovement()
    {
        pace.Take(game.Track.currentTrackInfo.speed);
        hasRoundStarted = true;
    }

    private void HandleVelocityChange(GravityRunTrackInfo info) => pace.ChangeTo(info.speed, info.speedLerpDuration);

    private void HandleRoundEnd() => pace.ChangeTo(0, game.settings.movementBrakeDuration);

    private void ResetState()
    {
        hasRoundStarted = false;
        Transform.LocalPosition = startPosition;
    }
}
