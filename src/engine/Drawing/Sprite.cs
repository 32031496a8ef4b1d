namespace Engine;

/// <summary>A picture of a certain size in the world.</summary>
public sealed class Sprite
{
    /// <summary>Size in world units.</summary>
    public Vector2 Size => throw new NotImplementedException();

    /// <summary>The point of the picture that stands on the object's position, in shares of its size from the lower left.</summary>
    public Vector2 Pivot => throw new NotImplementedException();

    /// <summary>
    /// The SVG picture "folder/name" (the last folder of its path and its file name without ending), cached.
    /// </summary>
    /// <param name="pixelsPerUnit">How many of the picture's own pixels make a world unit.</param>
    /// <param name="pivot">The middle when none is given.</param>
    public static Sprite Load(string name, float pixelsPerUnit = 100, Vector2? pivot = null) => throw new NotImplementedException();

    /// <summary>A part of a texture, in its pixels.</summary>
    public static Sprite FromTexture(Texture texture, Rect? part = null, float pixelsPerUnit = 100, Vector2? pivot = null) => throw new NotImplementedException();
}
