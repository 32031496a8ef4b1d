namespace Engine;

public enum CanvasSpace
{
    /// <summary>Over everything, in the playfield's pixels.</summary>
    Screen,

    /// <summary>In the world, where its object stands.</summary>
    World,
}
