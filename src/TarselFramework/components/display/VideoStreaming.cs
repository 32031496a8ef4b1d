/// <summary>Stands where a clip of a game plays, and shows its picture.</summary>
public sealed class VideoStreaming : Component
{
    public Sprite? thumbnail { get; set; }

    public void ApplicaThumbnail()
    {
        if (Get<Image>() is { } image) image.Sprite = thumbnail;
    }
}
