namespace Corvane.NPlayers.SoccerPhysics;

/// <summary>Shapes a goal. Places count from the ground below its front, towards the end of the gym.</summary>
/// <param name="way">1 for the right end, -1 for the left one.</param>
internal sealed class GoalBuilder(SoccerPhysicsGoal goal, int way)
{
    public SoccerPhysicsGoal Goal => goal;

    /// <summary>A convex piece that balls bounce off.</summary>
    public void AddSolid(Material2D surface, params Vector2[] outline) => goal.Owner.Add<PolygonCollider2D>(shape =>
    {
        shape.Outlines = [Array.ConvertAll(outline, Mirror)];
        shape.Material = surface;
    });

    /// <summary>What a ball has to touch.</summary>
    public void SetOpening(float left, float bottom, float right, float top) => goal.Owner.Add<BoxCollider2D>(box =>
    {
        box.IsTrigger = true;
        box.Size = new Vector2(right - left, top - bottom);
        box.Offset = Mirror(new Vector2(left + right, bottom + top) / 2);
    });

    public void SetPivot(float x, float y) => goal.Pivot = goal.Owner.AddPoint(way * x, y);

    private Vector2 Mirror(Vector2 place) => place with { X = way * place.X };
}
