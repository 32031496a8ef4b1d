namespace Corvane.NPlayers.GravityRun;

/// <summary>Goes along the track at its pace. Whoever it leaves behind is out.</summary>
public sealed class GravityRunCamera : Component
{
    private const float WordSize = 3.5f;

    /// <summary>From the middle of the picture to a word, so that it leaves whoever is left in sight.</summary>
    private const float WordLead = 3;

    private readonly GravityRunPace pace = new();
    private Vector3 startPosition;
    private bool hasRoundStarted;

    public GravityRunController game { get; set; } = null!;

    /// <summary>What every window shows along the street and across it.</summary>
    public float Length { get; set; }

    public float Breadth { get; set; }

    /// <summary>Where somebody leaves the picture.</summary>
    public PerSide<Particles> deathParticles { get; set; } = null!;

    public Color Sky { set => Get<Camera>()!.Background = value; }

    /// <summary>Where its view begins, along the track.</summary>
    public float RearEdge => Transform.LocalPosition.Y - Length / 2;

    public void PlayDeathParticle(Vector3 position, Side side)
    {
        var reach = new Vector2(Breadth, Length) / 2;
        deathParticles[side].Transform.LocalPosition = Vector2.Clamp(Transform.ToLocal(position).ToVector2(), -reach, reach).ToVector3();
        deathParticles[side].Play();
    }

    public void Announce(string word, ColorRamp colors) =>
        Effects.Announce(Transform.ToWorld(new Vector3(0, WordLead, 0)), word, colors, WordSize);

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

    private void HandleRoundEnd() => hasRoundStarted = false;

    private void ResetState() => Transform.LocalPosition = startPosition;
}
