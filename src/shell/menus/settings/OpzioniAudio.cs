/// <summary>Volumes from 0 to 1.</summary>
public sealed class OpzioniAudio
{
    public float volume { get; set; } = 1;

    public float volumeMusica { get; set; } = 1;

    public float volumeSFX { get; set; } = 1;
}
