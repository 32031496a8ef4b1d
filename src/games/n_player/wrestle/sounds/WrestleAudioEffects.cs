namespace Corvane.NPlayers.Wrestle;

/// <summary>The sound of a thing in an arena, until a head is hit. What it does decides when it is heard, and how loudly.</summary>
public sealed class WrestleAudioEffects : Component
{
    private const float LoudestHit = 10;

    /// <summary>How far out of the view a thing still is in it, as a share of the view.</summary>
    private const float Margin = 0.05f;

    private AudioSource source = null!;
    private Body2D? body;
    private float lastCollisionTime;

    public AudioClip Clip { get; set; } = null!;

    /// <summary>Each hit is heard, the louder, the harder it is.</summary>
    public bool playOnCollision { get; set; }

    /// <summary>A wrestler who comes in is heard instead.</summary>
    public bool useTriggerCollision { get; set; }

    /// <summary>It is heard all the time while it is in view, the louder, the nearer it is to the middle.</summary>
    public bool playWithinCameraView { get; set; }

    /// <summary>It is heard all the time, the louder, the faster it turns.</summary>
    public bool playWithRotation { get; set; }

    /// <summary>Seconds.</summary>
    public float audioCooldownOnCollision { get; set; } = 0.1f;

    /// <summary>In degrees a second: from the first it is heard, with the second it is loudest.</summary>
    public Vector2 rotationRangeForVolume { get; set; }

    /// <summary>In units: within the first it is loudest, and softest from the second on.</summary>
    public Vector2 distanceRangeForVolume { get; set; } = new(0.5f, 10);

    public Vector2 volumeRange { get; set; } = new(0.1f, 1);

    protected override void OnCreated()
    {
        body = Get<Body2D>();
        source = Owner.AddLoop(Clip, waits: true);
    }

    protected override void OnEnabled() => WrestleController.OnRoundEnd += DestroyScript;

    protected override void OnDisabled()
    {
        WrestleController.OnRoundEnd -= DestroyScript;
        source.Stop();
    }

    protected override void OnFrame()
    {
        if (playWithinCameraView) PlayAt(VolumeInView());
        else if (playWithRotation) PlayAt(VolumeOfRotation());
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (!playOnCollision || useTriggerCollision || !IsOffCooldown()) return;
        Clip.PlayHit(contact.RelativeVelocity.Length(), LoudestHit);
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (!playOnCollision || !useTriggerCollision || WrestlerEntity.OfLimb(other.Owner) is null || !IsOffCooldown()) return;
        Clip.Play(volume: volumeRange.Y);
    }

    private void PlayAt(float volume)
    {
        source.Volume = volume;
        if (volume == 0) source.Stop();
        else if (!source.IsPlaying) source.Play();
    }

    private float VolumeInView()
    {
        var camera = Camera.Main!;
        var place = camera.WorldToViewport(Transform.Position);
        var isInView = place is { X: > -Margin and < 1 + Margin, Y: > -Margin and < 1 + Margin };
        if (!isInView || !WrestleController.instance.isPlayersReleased) return 0;
        var distance = Vector2.Distance(Transform.Position2D, camera.Transform.Position2D);
        return float.Lerp(volumeRange.Y, volumeRange.X, Share(distance, distanceRangeForVolume));
    }

    private float VolumeOfRotation()
    {
        var speed = MathF.Abs(body!.AngularVelocity);
        return speed < rotationRangeForVolume.X ? 0 : float.Lerp(volumeRange.X, volumeRange.Y, Share(speed, rotationRangeForVolume));
    }

    private bool IsOffCooldown()
    {
        if (Clock.Now < lastCollisionTime + audioCooldownOnCollision) return false;
        lastCollisionTime = Clock.Now;
        return true;
    }

    private void DestroyScript() => Destroy();

    private static float Share(float value, Vector2 range) => Math.Clamp((value - range.X) / (range.Y - range.X), 0, 1);
}
