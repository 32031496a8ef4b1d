namespace Engine;

/// <summary>A picture of pixels that can be written and read while the game runs. (0, 0) is the lower left one.</summary>
public sealed class Texture(int width, int height)
{
    public int Width { get; } = width;

    public int Height { get; } = height;

    public Color this[int x, int y]
    {
        get => throw new NotImplementedException();
        set => throw new NotImplementedException();
    }

    /// <summary>Makes what was written visible.</summary>
    public void Apply() => throw new NotImplementedException();

    /// <summary>A smaller copy, to be read pixel by pixel.</summary>
    public Texture Reduced(int width, int height) => throw new NotImplementedException();
}
