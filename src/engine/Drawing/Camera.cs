namespace Engine;

/// <summary>Draws the scene into a part of the playfield. Screen points are in the playfield's pixels.</summary>
public sealed class Camera : Component
{
    /// <summary>The first running camera that fills the whole playfield, else the first.</summary>
    public static Camera? Main => throw new NotImplementedException();

    /// <summary>Off: a perspective view of 3D meshes.</summary>
    public bool Orthographic { get; set; } = true;

    /// <summary>Half the height that an orthographic camera sees.</summary>
    public float Size { get; set; } = 5;

    /// <summary>Opening angle of a perspective camera from top to bottom, in degrees.</summary>
    public float FieldOfView { get; set; } = 60;

    public Color Background { get; set; } = Color.White;

    /// <summary>Off: draws over what the cameras before it drew.</summary>
    public bool ClearsBackground { get; set; } = true;

    /// <summary>The part of the playfield that it draws into, in shares of its size.</summary>
    public Rect Viewport { get; set; } = new(0, 0, 1, 1);

    public ulong LayerMask { get; set; } = Layers.All;

    /// <summary>Cameras draw from the lowest to the highest.</summary>
    public int Order { get; set; }

    /// <summary>Draws into a texture instead of the playfield.</summary>
    public Texture? Target { get; set; }

    /// <summary>Width ÷ height of what it draws into.</summary>
    public float Aspect => throw new NotImplementedException();

    /// <summary>The world rectangle that an orthographic camera without a turn sees.</summary>
    public Rect View => throw new NotImplementedException();

    public Vector2 WorldToScreen(Vector3 point) => throw new NotImplementedException();

    /// <summary>The point of the plane z = 0 under a screen point, or at the given depth.</summary>
    public Vector3 ScreenToWorld(Vector2 point, float z = 0) => throw new NotImplementedException();

    public Vector2 WorldToViewport(Vector3 point) => throw new NotImplementedException();

    public Vector3 ViewportToWorld(Vector2 point, float z = 0) => throw new NotImplementedException();

    public Ray ScreenRay(Vector2 point) => throw new NotImplementedException();
}
