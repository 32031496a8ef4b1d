/// <summary>Turns a ball's mesh as far as the ball has moved over the floor.</summary>
public sealed class Rolling : Component
{
    private Vector2 last;

    public float Radius { get; set; }

    /// <summary>Lies there anew, turned like that, without having rolled to its place.</summary>
    public void PutDown(Quaternion rotation)
    {
        last = Transform.Position2D;
        Transform.Rotation = rotation;
    }

    protected override void OnCreated() => last = Transform.Position2D;

    protected override void OnLateFrame()
    {
        var way = Transform.Position2D - last;
        last += way;
        if (way == Vector2.Zero) return;
        var turn = Quaternion.CreateFromAxisAngle(Vector3.Normalize(new Vector3(way.Y, -way.X, 0)), way.Length() / Radius);
        Transform.Rotation = Quaternion.Normalize(turn * Transform.Rotation);
    }
}
