/// <summary>Plays a film, and shows its picture until that is ready.</summary>
public sealed class VideoStreaming : Component
{
    public Sprite? thumbnail { get; set; }

    /// <summary>Lies over the picture.</summary>
    public VideoPlayer videoPlayer { get; set; } = null!;

    public void ApplicaThumbnail()
    {
        if (Get<Image>() is { } image) image.Sprite = thumbnail;
    }
}
