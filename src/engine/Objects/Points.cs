namespace Engine;

/// <summary>Places that a scene only marks.</summary>
public static class Points
{
    public static Transform AddPoint(this SceneObject parent, float x, float y)
    {
        var point = new SceneObject("Point", parent);
        point.Transform.LocalPosition = new Vector3(x, y, 0);
        return point.Transform;
    }
}
