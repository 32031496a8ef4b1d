namespace Corvane.Lumira.Pool;

/// <summary>The table and its pockets.</summary>
internal static partial class PoolTemplate
{
    private const float Lip = 0.7f;

    /// <summary>From the cushions to walls that nothing ever passes.</summary>
    private const float Beyond = 1.5f;

    private static readonly Material2D Cushion = new(friction: 0, bounce: 0.85f);

    private static void AddTable(SceneObject root)
    {
        foreach (var (x, y, size) in new[] { (12f, 23f, 1.5f), (-14, -21, 1.3f) })
        {
            var patch = root.AddItem(x, y);
            patch.Transform.LocalScale = new Vector3(size);
            patch.AddPicture("pool/blob", order: -20);
        }

        var table = root.AddItem(0, 0);
        table.AddPicture("pool/table-lip", order: -12).Hang = Lip;
        table.AddPicture("pool/table", order: -11);
        table.Add<PolygonCollider2D>(cushions =>
        {
            cushions.Outlines = Table.Outlines;
            cushions.Material = Cushion;
        });
        table.AddRail(new Vector2(Table.HalfWidth, Table.HalfLength) + new Vector2(Beyond), corner: 0.5f, halfGoal: 0.5f, goalDepth: 0.1f, Cushion);
    }

    private static SceneObject AddPocket(SceneObject root, ControllerPool pool, Vector2 place)
    {
        var pocket = root.AddItem(place.X, place.Y);
        pocket.Add<CircleCollider2D>(mouth =>
        {
            mouth.IsTrigger = true;
            mouth.Radius = (place.Y == 0 ? Table.MiddleReach : Table.CornerReach) - Table.BallRadius;
        });
        pocket.Add<BucaBiliardo>(hole => hole.controllerPool = pool);
        return pocket;
    }
}
