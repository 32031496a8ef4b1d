namespace Corvane.NPlayers.Throw;

/// <summary>A snow hill between two places to stand, in several forms.</summary>
internal static class ThrowArenaTemplate
{
    public const string Layer = "Ground";

    /// <summary>Height of the flat ground.</summary>
    public const float Floor = -2.45f;

    private const float HillReach = 2.7f;
    private const float Width = 34;
    private const float Depth = 17;
    private const float Step = 0.1f;
    public const int Order = -5;

    /// <summary>Nearest to the middle, and farthest from it.</summary>
    private static readonly Vector2 StandingPlaces = new(3.3f, 4.8f);

    private static readonly Material2D Snow = new(friction: 1);

    /// <summary>Kept for as long as the program runs: matches remember them.</summary>
    public static readonly IReadOnlyList<Template> All =
    [
        Arena("Round hill", (0, 2.6f), (HillReach, 0)),
        Arena("Rampart", (0, 2.2f), (1, 2.2f), (1.7f, 0.35f), (HillReach, 0)),
        Arena("Peak", (0, 3.3f), (1.2f, 0.9f), (1.6f, 0.9f), (HillReach, 0)),
    ];

    /// <param name="slope">Heights above the ground from the middle outwards; both sides are alike.</param>
    private static Template Arena(string name, params (float X, float Height)[] slope) => new(name, item =>
    {
        var hill = Curve.Smooth(slope);
        item.Layer = Layers.Get(Layer);
        item.Transform.Position2D = new Vector2(0, Floor);
        Vector2[] outline = [.. GetSurface(hill), new Vector2(Width / 2, -Depth), new Vector2(-Width / 2, -Depth)];
        item.Add<PolygonCollider2D>(ground =>
        {
            ground.Outlines = [outline];
            ground.IsHollow = true;
            ground.Material = Snow;
        });
        AddSnow(item, outline, 0, Color.White, Order);
        AddSnow(item, outline, -0.16f, Palette.Floors.Ice.Base, Order + 1);

        // A cold heart of the hill alone: elsewhere it lies too deep to be seen.
        var heart = Array.ConvertAll(outline, static point => point with { Y = 1.3f * point.Y - 2.2f });
        AddSnow(item, heart, 0, Palette.Floors.Ice.Pattern.WithAlpha(0.35f), Order + 2);
        item.Add<ThrowArena>(arena =>
        {
            arena.redSpawnArea = new Rect(-StandingPlaces.Y, Floor, StandingPlaces.Y - StandingPlaces.X, 0);
            arena.blueSpawnArea = new Rect(StandingPlaces.X, Floor, StandingPlaces.Y - StandingPlaces.X, 0);
            arena.Robin = AddRobin(item.AddItem(0, hill.Evaluate(0)));
        });
    });

    private static Robin AddRobin(SceneObject top) => top.Add<Robin>(robin =>
    {
        robin.Figure = top.AddFigure("throw/robin", Order - 1, face: new Vector2(0, 0.5f), faceSize: 0.44f, feet: 0.04f);
        robin.Figure.Eyes.Head = null;
        robin.Chirp = Animals.Tweet();
    });

    private static IEnumerable<Vector2> GetSurface(Curve hill)
    {
        yield return new Vector2(-Width / 2, 0);
        for (var x = -HillReach; x < HillReach + Step / 2; x += Step) yield return new Vector2(x, hill.Evaluate(MathF.Abs(x)));
        yield return new Vector2(Width / 2, 0);
    }

    private static void AddSnow(SceneObject item, Vector2[] outline, float y, Color color, int order) =>
        item.AddItem(0, y).Add<PolygonRenderer>(snow =>
        {
            snow.Outlines = [outline];
            snow.Color = color;
            snow.SortingOrder = order;
        });
}
