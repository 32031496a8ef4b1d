using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.DriveAhead;

internal static partial class DriveAheadTemplate
{
    private static Transform AddWater(SceneObject root)
    {
        var water = new SceneObject("Concrete", root);
        water.Add<BoxCollider2D>(box =>
        {
            box.Size = new Vector2(80, 40);
            box.Offset = new Vector2(0, -20);
            box.IsTrigger = true;
        });
        water.Add<PolygonRenderer>(sea =>
        {
            sea.Outlines = [[new(-40, 0), new(40, 0), new(40, -40), new(-40, -40)]];
            sea.Color = Palette.Steel.Base.WithAlpha(0.8f);
            sea.SortingOrder = WaterOrder;
        });
        return water.Transform;
    }

    private static Renderer AddPanel(SceneObject root) => new SceneObject("Panel", root).Add<PolygonRenderer>(panel =>
    {
        panel.Outlines = [[new(-40, -40), new(40, -40), new(40, 40), new(-40, 40)]];
        panel.Color = Palette.Ink.WithAlpha(0);
        panel.SortingOrder = PanelOrder;
    });

    private static void BuildArena(SceneObject arena, ArenaPlan plan)
    {
        var surfaces = Array.ConvertAll(plan.Floors, floor => AddFloor(arena, floor));
        var knowledge = arena.Add<DriveAheadArenaSettings>(settings =>
        {
            settings.safeSurface = surfaces[plan.SafeFloor];
            settings.safeWaypoints = plan.SafeWaypoints;
            settings.holeWaypoints = plan.HoleWaypoints;
            settings.brakingWaypoints = plan.BrakingWaypoints;
            settings.initialWaypoints = plan.InitialWaypoints;
        });
        var red = AddCar(arena, Player.RED, plan.Start);
        var blue = AddCar(arena, Player.BLUE, plan.Start with { X = -plan.Start.X });
        AddBot(blue, knowledge);
        MakeRivals(red, blue);
        MakeRivals(blue, red);
    }

    private static DriveAheadSurface AddFloor(SceneObject arena, Floor floor)
    {
        var item = new SceneObject("Floor", arena) { Layer = Layers.Get(GroundLayer) };
        Vector2[][] whole = [floor.Outline];
        item.Add<PolygonCollider2D>(shape => shape.Outlines = whole);

        // Its lip and its light lie inside it, so that it is as large as it looks.
        var body = Outlines.Without(whole, [.. Outlines.Without(whole, Shift(whole, 0.13f))]);
        var light = Outlines.Without(whole, Shift(whole, -0.09f));
        AddShape(item, whole, floor.Colors.Lip, ArenaOrder);
        AddShape(item, body, floor.Colors.Base, ArenaOrder + 1);
        AddShape(item, light, floor.Colors.Light, ArenaOrder + 2);
        return item.Add<DriveAheadSurface>(surface => surface.surfaceHeight = floor.Height);
    }

    private static Vector2[][] Shift(Vector2[][] outlines, float up) =>
        Array.ConvertAll(outlines, outline => Array.ConvertAll(outline, point => point + new Vector2(0, up)));

    private static PolygonRenderer AddShape(SceneObject item, IReadOnlyList<Vector2[]> outlines, Color color, int order) =>
        new SceneObject("Shape", item).Add<PolygonRenderer>(shape =>
        {
            shape.Outlines = outlines;
            shape.Color = color;
            shape.SortingOrder = order;
        });
}
