namespace Engine;

public static class Discs
{
    /// <summary>A round body that slides over a table seen from above, and never turns.</summary>
    /// <param name="drag">How soon it comes to rest; without any it never does.</param>
    public static Body2D AddDisc(this SceneObject item, float radius, float mass, float drag, Material2D surface)
    {
        item.Add<CircleCollider2D>(circle => circle.Radius = radius);
        return item.Add<Body2D>(body =>
        {
            body.Mass = mass;
            body.Drag = drag;
            body.Material = surface;
            body.GravityScale = 0;
            body.FreezeRotation = true;
        });
    }
}
