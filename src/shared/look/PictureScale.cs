/// <summary>On a game's root: how many pixels of a picture make a unit of its world.</summary>
internal sealed class PictureScale : Component
{
    public float PixelsPerUnit { get; set; }
}
