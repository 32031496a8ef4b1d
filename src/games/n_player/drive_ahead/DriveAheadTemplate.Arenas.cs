/*
 * Builds what a match is played in: the rising concrete, the fence, the panel and the arenas
 * themselves. BuildArena turns a plan into a floor with its storeys, perhaps a ball, and two cars,
 * then gives the blue car a bot with waypoints and makes the cars rivals. Its order matters: the
 * bot's settings need the floor's highest storey and a finished car, and MakeRivals needs both
 * cars with their heads.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.DriveAhead;

internal static partial class DriveAheadTemplate
{
    private const float CraneHeight = 3.35f;

    /// <summary>Height of the fence's middle. Its top ends below the match's interface.</summary>
    private const float FenceHeight = -5.75f;

    /// <summary>From where it is time to brake to where it is too late.</summary>
    private const float BeyondEdge = 0.8f;

    private static Transform AddWater(SceneObject root)
    {
        var water = new SceneObject("Concrete", root);
        water.Add<BoxCollider2D>(box =>
        {
            // With a height of 40 and its middle 20 below, the box has its top at the object's own
            // height. Moving the object therefore sets the level of the concrete directly.
            box.Size = new Vector2(80, 40);
            box.Offset = new Vector2(0, -20);
            box.IsTrigger = true;
        });
        water.AddPicture($"{Folder}/concrete", WaterOrder, new Vector2(0.5f, 1 - 40 / 1640f)).Color = Color.White.WithAlpha(0.9f);
        return water.Transform;
    }

    /// <summary>Where the world ends. It is seen only in windows that are wider than the playfield.</summary>
    private static void AddFence(SceneObject root, int way) => AddPart(root, "fence", way * (Width / 2 + 0.45f), FenceHeight, FenceOrder);

    private static Renderer AddPanel(SceneObject root) => new SceneObject("Panel", root).Add<PolygonRenderer>(panel =>
    {
        panel.Outlines = [[new(-40, -40), new(40, -40), new(40, 40), new(-40, 40)]];
        // Starts fully transparent; the renderer is returned so that the caller can change that.
        panel.Color = Palette.Ink.WithAlpha(0);
        panel.SortingOrder = PanelOrder;
    });

    private static void BuildArena(SceneObject arena, ArenaPlan plan)
    {
        arena.AddPicture($"{Folder}/place-{plan.Name}", PlaceOrder);
        var highest = AddFloor(arena, plan.Floor);
        if (plan.Ball is { } height) AddBall(arena, height);

        // What touches both heads in one step is told to the older one first: that must not always be the same.
        var isRedFirst = Randomness.Value < 0.5f;
        var first = AddCar(arena, plan, isRedFirst ? Player.RED : Player.BLUE);
        var second = AddCar(arena, plan, isRedFirst ? Player.BLUE : Player.RED);
        // Undoes the random order, so that the bot goes to blue whichever car was made first.
        var (red, blue) = isRedFirst ? (first, second) : (second, first);
        AddBot(blue, arena.Add<DriveAheadArenaSettings>(settings =>
        {
            settings.safeSurface = highest;
            // The body's middle when its wheels stand on the floor: 0.4 for the wheel's radius
            // plus 0.4 for how low it hangs, so 0.8 above the floor at the arena's middle.
            settings.safeWaypoints = [new(0, plan.Floor.HeightAt(0) + WheelRadius - Wheel.Y)];
            // Takes over the car's starting height and replaces X alone. A plan without a run-up
            // gives an empty list.
            settings.initialWaypoints = plan.RunUp is { } runUp ? [blue.Transform.Position2D with { X = runUp }] : [];
            if (plan.Edge is not { } edge) return;
            settings.brakingWaypoints = [new(-edge, 0), new(edge, 0)];
            // Both pairs mirror one edge over the middle. An edge at 4 gives braking points at -4
            // and 4, and hole points at -4.8 and 4.8.
            settings.holeWaypoints = [new(-edge - BeyondEdge, 0), new(edge + BeyondEdge, 0)];
        }));
        MakeRivals(red, blue);
        MakeRivals(blue, red);
    }

    /// <summary>Gives its highest storey.</summary>
    private static DriveAheadSurface AddFloor(SceneObject arena, Floor floor)
    {
        var item = new SceneObject("Floor", arena) { Layer = Layers.Get(GroundLayer) };

        // Its lip and its light lie inside it, so that it is as large as it looks.
        var whole = floor.Outline;
        AddShape(item, whole, floor.Colors.Lip, ArenaOrder);
        // The inner cut gives the strip of 0.13 along the undersides; taking it away from the
        // whole leaves that strip to show the lip's colour drawn beneath.
        AddShape(item, Outlines.Without(whole, [.. Outlines.Without(whole, Shift(whole, 0.13f))]), floor.Colors.Base, ArenaOrder + 1);
        // What a copy lowered by 0.09 does not cover is a thin strip along the upper sides, which
        // catches the light.
        AddShape(item, Outlines.Without(whole, Shift(whole, -0.09f)), floor.Colors.Light, ArenaOrder + 2);
        if (floor.Swing is { } swing) LayOnMiddle(item, swing, floor.HeightAt(0));
        // The last storey is returned as the highest, so a plan must list its storeys from low to
        // high and have at least one. ToArray also makes them all, since Select alone would create
        // nothing.
        return floor.Storeys.Select(storey => AddStorey(item, storey.Outline, storey.Height)).ToArray()[^1];
    }

    private static DriveAheadSurface AddStorey(SceneObject floor, IReadOnlyList<Vector2[]> outline, int height)
    {
        var storey = new SceneObject("Storey", floor);
        storey.Add<PolygonCollider2D>(shape => shape.Outlines = outline);
        return storey.Add<DriveAheadSurface>(surface => surface.surfaceHeight = height);
    }

    /// <summary>Lets a floor tip over its middle.</summary>
    private static void LayOnMiddle(SceneObject floor, float swing, float height)
    {
        floor.Add<Body2D>(body =>
        {
            body.Mass = 8;
            body.AngularDrag = 1;
        });
        floor.Add<HingeJoint2D>(hinge =>
        {
            // The pivot lies on the floor's surface at its middle, and the limits let it tip
            // equally far to both sides.
            hinge.Anchor = new Vector2(0, height);
            hinge.Limits = (-swing, swing);
        });
        // The trestle hangs on the arena and not on the floor, so it stays upright while the floor
        // tips.
        var trestle = floor.Transform.Parent!.Owner.AddItem(0, height - 0.3f);
        trestle.AddPicture($"{Folder}/trestle", ArenaOrder - 1, new Vector2(0.5f, 1 - 30 / 280f));
    }

    /// <summary>Hangs a ball from the crane, which swings when it is hit.</summary>
    private static void AddBall(SceneObject arena, float height)
    {
        var ball = arena.AddItem(0, height);
        ball.Layer = Layers.Get("Ball");
        ball.Add<CircleCollider2D>(circle => circle.Radius = 0.7f);
        ball.AddPicture($"{Folder}/ball", CarOrder + 5);
        ball.Add<Body2D>(body =>
        {
            body.Mass = 3;
            body.Drag = 0.1f;
        });
        // The anchor counts from the ball's own middle. For a ball at 0.35 it is 3 above, which
        // puts the pivot at 3.35, where the crane and the chain's top are.
        ball.Add<HingeJoint2D>(chain => chain.Anchor = new Vector2(0, CraneHeight - height));
        AddPart(arena, "crane", 0, CraneHeight, ArenaOrder);
        ball.Add<Chain>(chain =>
        {
            chain.Top = new Vector3(0, CraneHeight, 0);
            chain.Line = new SceneObject("Chain", arena).AddLine(0.12f, Palette.Steel.Lip, CarOrder - 1);
        });
    }

    /// <summary>
    /// Makes new points and leaves the given outlines as they are, because AddFloor goes on using
    /// the unshifted ones.
    /// </summary>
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
