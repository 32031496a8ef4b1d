namespace Engine;

public enum CanvasSpace
{
    /// <summary>Over everything, in the playfield's pixels.</summary>
    Screen,

    /// <summary>In the world, where its object stands. It may lean, but not lie edge on to the z axis.</summary>
    World,
}
