namespace Corvane.Lumira.Rigori;

/// <summary>The strings of the goal, which bulge where the ball strikes them, and swing back.</summary>
public sealed class Net : Component
{
    private const float Length = 1.5f;
    private const float Swing = 15;
    private const float Damping = 3;
    private const float Reach = 0.62f;
    private const float Push = 0.5f;

    private Vector3[][] rest = [];
    private Vector3[] moved = [];
    private Vector3 place;
    private float time = Length;

    public LineRenderer[] Strings { get; set; } = [];

    public void Bulge(Vector3 at)
    {
        place = at;
        time = 0;
    }

    protected override void OnCreated()
    {
        rest = Array.ConvertAll(Strings, line => line.Points.ToArray());
        moved = new Vector3[rest.Max(points => points.Length)];
    }

    protected override void OnFrame()
    {
        if (time >= Length) return;
        time += Clock.Delta;
        var strength = time >= Length ? 0 : MathF.Min(1, time / 0.05f) * MathF.Exp(-Damping * time) * MathF.Cos(Swing * MathF.Max(0, time - 0.12f));
        for (var i = 0; i < Strings.Length; i++)
        {
            for (var j = 0; j < rest[i].Length; j++) moved[j] = rest[i][j] + strength * WayAt(rest[i][j]);
            Strings[i].SetPoints(moved.AsSpan(0, rest[i].Length));
        }
    }

    /// <summary>Away from the ball, most of all at its edge, and a little down.</summary>
    private Vector3 WayAt(Vector3 point)
    {
        var way = (point - place) / Reach;
        var share = MathF.Exp(-way.LengthSquared() / 2);
        return Push * share * (way - new Vector3(0, 0.25f, 0));
    }
}
