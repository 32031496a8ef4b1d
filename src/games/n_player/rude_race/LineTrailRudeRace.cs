namespace Corvane.NPlayers.RudeRace;

/// <summary>The track of a wheel. It runs down with the road on which the trolley itself stands still.</summary>
public sealed class LineTrailRudeRace : Component
{
    /// <summary>The share of a trolley's way to the side that its track shows.</summary>
    private const float Slant = 0.25f;

    /// <summary>When each point but the first was made, the newest first.</summary>
    private readonly List<float> spawnTimes = [];

    private readonly List<Vector3> points = [];

    public float trailLifetime { get; set; } = 0.5f;

    public float minimumVertexDistance { get; set; } = 0.1f;

    public LineRenderer Line { get; set; } = null!;

    /// <summary>Once in each physics step.</summary>
    /// <param name="right">How fast the trolley rolls sideways.</param>
    public void DrawTrail(float right, float currentMovementSpeed)
    {
        var step = new Vector3(-right * Slant, -currentMovementSpeed, 0) * Clock.Delta;
        while (spawnTimes.Count > 0 && spawnTimes[^1] + trailLifetime < Clock.Now) RemovePoint();
        for (var i = 1; i < points.Count; i++) points[i] += step;

        var place = Transform.Position;
        if (points.Count < 2 || Vector3.Distance(points[1], place) > minimumVertexDistance) AddPoint(place);
        points[0] = place;
        Line.SetPoints([.. points]);
    }

    protected override void OnCreated() => points.Add(Transform.Position);

    private void AddPoint(Vector3 position)
    {
        points.Insert(1, position);
        spawnTimes.Insert(0, Clock.Now);
    }

    private void RemovePoint()
    {
        points.RemoveAt(points.Count - 1);
        spawnTimes.RemoveAt(spawnTimes.Count - 1);
    }
}
