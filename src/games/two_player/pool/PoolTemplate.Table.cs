namespace Corvane.Lumira.Pool;

/// <summary>The table, and who stands around it.</summary>
internal static partial class PoolTemplate
{
    private const float Lip = 0.7f;
    private const float ClothDepth = 0.4f;
    private const float PocketRadius = 0.15f;

    /// <summary>From the cushions to walls that nothing ever passes.</summary>
    private const float Beyond = 1.5f;

    private static readonly Material2D Cushion = new(friction: 0, bounce: 0.75f);

    private static void AddTable(SceneObject root)
    {
        var table = root.AddItem(0, 0);
        table.AddPicture("pool/table-lip", order: -12).Hang = Lip;
        table.AddPicture("pool/cloth", order: -11).Color = new Color(0.78f, 0.57f, 0.28f);
        table.AddPicture("pool/cloth", order: -10).Hang = ClothDepth;
        table.AddPicture("pool/rails", order: -9);
        table.Add<PolygonCollider2D>(cushions =>
        {
            cushions.Outlines = Table.Outlines;
            cushions.Material = Cushion;
        });
        table.AddRail(new Vector2(Table.HalfWidth, Table.HalfLength) + new Vector2(Beyond), corner: 0.5f, halfGoal: 0.5f, goalDepth: 0.1f, Cushion);
    }

    private static void AddPocket(SceneObject root, ControllerPool pool, Vector2 place)
    {
        var pocket = root.AddItem(place.X, place.Y);
        pocket.Add<CircleCollider2D>(mouth =>
        {
            mouth.IsTrigger = true;
            mouth.Radius = PocketRadius;
        });
        pocket.Add<BucaBiliardo>(hole => hole.controllerPool = pool);
        pocket.AddPicture("pool/pouch", order: -5);
    }
}
