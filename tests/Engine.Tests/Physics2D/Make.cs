/// <summary>Things for the worlds of these tests.</summary>
internal static class Make
{
    public static CircleCollider2D Circle(Vector2 at, float radius = 0.5f, bool trigger = false, string name = "circle") =>
        At(at, name).Add<CircleCollider2D>(circle => (circle.Radius, circle.IsTrigger) = (radius, trigger));

    public static BoxCollider2D Box(Vector2 at, Vector2 size, bool trigger = false, string name = "box") =>
        At(at, name).Add<BoxCollider2D>(box => (box.Size, box.IsTrigger) = (size, trigger));

    public static Body2D Body(Collider2D collider, BodyKind kind = BodyKind.Dynamic, float gravity = 0) =>
        collider.Owner.Add<Body2D>(body => (body.Kind, body.GravityScale, body.AngularDrag) = (kind, gravity, 0));

    /// <summary>Four thin walls around the origin.</summary>
    public static void Room(float width, float height, Material2D? material = null)
    {
        foreach (var side in new[] { -1, 1 })
        {
            Box(new Vector2(side * (width / 2 + 0.1f), 0), new Vector2(0.2f, height + 0.4f), name: "wall").Material = material;
            Box(new Vector2(0, side * (height / 2 + 0.1f)), new Vector2(width + 0.4f, 0.2f), name: "wall").Material = material;
        }
    }

    private static SceneObject At(Vector2 position, string name)
    {
        var item = new SceneObject(name);
        item.Transform.Position2D = position;
        return item;
    }
}
