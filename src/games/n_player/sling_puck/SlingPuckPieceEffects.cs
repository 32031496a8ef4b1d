/*
 * Plays the sounds of one clock and switches its trail and winning particle. SlingPuckPiece calls
 * the Play methods from its touches and collisions. A hit passes through PlayHit, which closes its
 * kind, and OnFrame lets Forget open it again after the interval. OnCreated has to find the clock
 * first, because trail and loudness are read from its speeds.
 */
namespace Corvane.NPlayers.SlingPuck;

/// <summary>What is heard of a clock, and what is seen when it wins the match.</summary>
public sealed class SlingPuckPieceEffects : Component
{
    private const float LoudestSpeed = 15;

    /// <summary>Slower clocks leave no trail.</summary>
    private const float TrailSpeed = 2.5f;

    /// <summary>
    /// True from a hit until Forget clears it; meanwhile further hits of that kind are silent.
    /// Pieces and walls have separate flags, so one does not hush the other.
    /// </summary>
    private bool playedPieceCollision;
    private bool playedWallCollision;
    private float pieceCollisionTimer;
    private float wallCollisionTimer;
    private SlingPuckPiece piece = null!;

    /// <summary>Its clip is the stretching of the band.</summary>
    public AudioSource slingAudioSource { get; set; } = null!;

    public AudioClip dragStartAudio { get; set; } = null!;

    public AudioClip dragFlickAudio { get; set; } = null!;

    public AudioClip slingThrowAudio { get; set; } = null!;

    public AudioClip pieceCollisionAudio { get; set; } = null!;

    public AudioClip wallCollisionAudio { get; set; } = null!;

    public TrailRenderer Trail { get; set; } = null!;

    public SceneObject winningParticle { get; set; } = null!;

    /// <summary>Seconds in which no second hit of the kind is heard.</summary>
    public float pieceCollisionInterval { get; set; }

    public float wallCollisionInterval { get; set; }

    /// <summary>Slower flicks are silent.</summary>
    public float flickVelocityThreshold { get; set; }

    public bool SlingAudioIsPlaying => slingAudioSource.IsPlaying;

    public void PlayPieceCollisionEffect(Vector2 point) => PlayHit(pieceCollisionAudio, ref playedPieceCollision);

    public void PlayWallCollisionEffect(Vector2 point) => PlayHit(wallCollisionAudio, ref playedWallCollision);

    public void PlayWinningParticle() => winningParticle.Active = true;

    public void PlayDragStartAudio() => dragStartAudio.Play(volume: 0.4f);

    /// <summary>
    /// A speed right at the threshold is heard. Only the sound depends on this; the clock flies off
    /// either way.
    /// </summary>
    public void PlayDragFlickAudio(float flickVelocity)
    {
        if (flickVelocity >= flickVelocityThreshold) dragFlickAudio.Play();
    }

    public void PlaySlingThrowAudio() => slingThrowAudio.Play(volume: 0.3f);

    public void ResumeSlingStretchAudio() => slingAudioSource.Resume();

    public void PauseSlingStretchAudio() => slingAudioSource.Pause();

    /// <summary>The band is silent until it is stretched.</summary>
    protected override void OnCreated()
    {
        piece = Get<SlingPuckPiece>()!;
        // Started and paused at once, so that ResumeSlingStretchAudio only has to let it go on.
        slingAudioSource.Play();
        slingAudioSource.Pause();
    }

    protected override void OnFrame()
    {
        // Asked anew in each frame, so the trail also ends by itself when the clock slows down.
        Trail.Emitting = piece.PieceSpeed > TrailSpeed;
        Forget(ref playedPieceCollision, ref pieceCollisionTimer, pieceCollisionInterval);
        Forget(ref playedWallCollision, ref wallCollisionTimer, wallCollisionInterval);
    }

    private void PlayHit(AudioClip clip, ref bool played)
    {
        if (played) return;
        played = true;
        // The impact has already changed the velocity when it is reported, so the loudness follows
        // the speed from before the step. For a held clock that is the speed of the drag.
        clip.PlayHit(piece.SpeedBeforeStep, LoudestSpeed);
    }

    /// <summary>
    /// Time counts only after a hit. With an interval of 0.08 and frames of 0.03 seconds, the timer
    /// reads 0.03, 0.06 and 0.09, and the third frame opens the kind again.
    /// </summary>
    private static void Forget(ref bool played, ref float timer, float interval)
    {
        if (!played) return;
        timer += Clock.Delta;
        if (timer <= interval) return;
        played = false;
        // Without this the next hit would start with a spent timer and be forgotten in the
        // following frame.
        timer = 0;
    }
}
