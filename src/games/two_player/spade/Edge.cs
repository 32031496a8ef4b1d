namespace Corvane.Lumira.Spade;

/// <summary>The line along which a blade cuts.</summary>
internal readonly record struct Edge(Vector2 Start, Vector2 End)
{
    public Vector2 Middle => (Start + End) / 2;

    public float DistanceTo(Vector2 point)
    {
        var way = End - Start;
        return Vector2.Distance(point, Start + way * Math.Clamp(Vector2.Dot(point - Start, way) / way.LengthSquared(), 0, 1));
    }

    public bool Crosses(Edge other) => Parts(other) && other.Parts(this);

    /// <summary>The other one's ends lie on different sides of this line.</summary>
    private bool Parts(Edge other) => SideOf(other.Start) * SideOf(other.End) < 0;

    private float SideOf(Vector2 point) => Vector2.Cross(End - Start, point - Start);
}
