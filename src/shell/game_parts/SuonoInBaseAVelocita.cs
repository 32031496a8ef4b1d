/// <summary>A loop that grows louder, and higher if wanted, the farther its target moves in a frame.</summary>
public sealed class SuonoInBaseAVelocita : Component
{
    private const float Still = 1e-10f;

    private Vector3 oldPosizione;
    private bool fermo = true;

    public AudioSource myAudioSource { get; set; } = null!;

    public Transform target { get; set; } = null!;

    /// <summary>The way in a frame that gives full volume.</summary>
    public float deltaPosizioneMassimo { get; set; } = 2;

    public float modificatoreVolume { get; set; } = 1;

    /// <summary>How fast the sound follows the movement.</summary>
    public float velocitaLerp { get; set; } = 10;

    /// <summary>The pitch follows, too.</summary>
    public bool pitch { get; set; }

    public float pitchIniziale { get; set; } = 0.1f;

    public float modificatorePitch { get; set; } = 1;

    protected override void OnCreated()
    {
        myAudioSource.Volume = 0;
        if (pitch) myAudioSource.Pitch = pitchIniziale;
    }

    protected override void OnFrame()
    {
        var follow = Math.Clamp(Clock.Delta * velocitaLerp, 0, 1);
        var way = target.Position - oldPosizione;
        var share = fermo ? 0 : way.Length() / deltaPosizioneMassimo;
        myAudioSource.Volume += (share * modificatoreVolume - myAudioSource.Volume) * follow;
        if (pitch && !fermo)
        {
            myAudioSource.Pitch += pitchIniziale + (share * modificatorePitch - myAudioSource.Pitch) * follow;
        }

        fermo = way.LengthSquared() < Still;
        oldPosizione = target.Position;
    }
}
