namespace Corvane.NPlayers.Wheelie;

/// <summary>Shows behind a moped how high its front wheel should be, and where the cake falls.</summary>
public sealed class SweetArc : Component
{
    /// <summary>Degrees between two points of a line.</summary>
    private const float Step = 2;

    private LineRenderer band = null!;

    public WheelieEntity entity { get; set; } = null!;

    public float Radius { get; set; }

    public float Width { get; set; }

    public int SortingOrder { get; set; }

    private (float Low, float High) Interval => entity.game.settings.angleIntervalToWheelie;

    protected override void OnCreated()
    {
        var (low, high) = Interval;

        // Their ends are round.
        var end = Width / 2 / Radius * 180 / MathF.PI;
        AddArc(9, low - 1.5f * end, 0.5f * Width, Color.White.WithAlpha(0.75f), 0);
        AddArc(low + end, high - end, Width, Palette.Sun.Lip, 0).Transform.LocalPosition = new Vector3(0, -0.08f, 0);
        band = AddArc(low + end, high - end, Width, Palette.Sun.Base, 1);
    }

    protected override void OnFrame()
    {
        var color = entity.state == WheelieEntity.State.Wheeling ? Palette.Sun.Glint : Palette.Sun.Base;
        (band.StartColor, band.EndColor) = (color, color);
    }

    private LineRenderer AddArc(float from, float to, float width, Color color, int order) => new SceneObject("Arc", Owner).Add<LineRenderer>(line =>
    {
        line.UsesWorldSpace = false;
        line.StartWidth = line.EndWidth = width;
        line.StartColor = line.EndColor = color;
        line.SortingOrder = SortingOrder + order;
        for (var angle = from; angle < to; angle += Step) AddPoint(angle);
        AddPoint(to);

        void AddPoint(float angle) => line.Points.Add((Radius * Rotations.Direction(angle)).ToVector3());
    });
}
