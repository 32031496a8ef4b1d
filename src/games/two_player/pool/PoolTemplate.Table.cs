namespace Corvane.Lumira.Pool;

/// <summary>The table and its pockets.</summary>
internal static partial class PoolTemplate
{
    private const float Lip = 0.7f;
    private const string WantedLayer = "Pockets for the sides";
    private const string UnwantedLayer = "Pockets for the others";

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

    /// <summary>Wide for the balls of the sides, and narrower for the others, which nobody wants in it.</summary>
    private static SceneObject AddPocket(SceneObject root, ControllerPool pool, Vector2 place)
    {
        var pocket = root.AddItem(place.X, place.Y);
        var reach = place.Y == 0 ? Table.MiddleReach : Table.CornerReach;
        AddMouth(pocket, reach.Wanted, WantedLayer, pool);
        AddMouth(pocket, reach.Unwanted, UnwantedLayer, pool);
        return pocket;
    }

    private static void AddMouth(SceneObject pocket, float reach, string layer, ControllerPool pool)
    {
        var mouth = new SceneObject("Mouth", pocket) { Layer = Layers.Get(layer) };
        mouth.Add<CircleCollider2D>(circle =>
        {
            circle.IsTrigger = true;
            circle.Radius = reach - Table.BallRadius;
        });
        mouth.Add<BucaBiliardo>(hole => hole.controllerPool = pool);
    }
}
