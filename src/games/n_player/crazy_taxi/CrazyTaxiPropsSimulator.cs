namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>The road of a race, which is the same for both taxis: its bends, and what stands beside it.</summary>
public sealed class CrazyTaxiPropsSimulator
{
    /// <summary>Nothing distracts from the finish.</summary>
    private const float ClearEnd = 1000;

    private readonly CrazyTaxiSettings settings;

    public CrazyTaxiPropsSimulator(CrazyTaxiSettings settings)
    {
        this.settings = settings;
        CreateCurves();
        CreateProps();
        CreateMilestones();
    }

    public List<PropsInformation> propsInformation { get; } = [];

    /// <summary>Places along the road, and how far it bends there.</summary>
    public List<(float Position, float Bend)> curveInformation { get; } = [(0, 0)];

    /// <summary>How far the road bends where a taxi is.</summary>
    public float GetBend(float carPosition)
    {
        var next = curveInformation.FindIndex(curve => curve.Position > carPosition);
        if (next <= 0) return 0;
        var (before, after) = (curveInformation[next - 1], curveInformation[next]);
        var share = (carPosition - before.Position) / (after.Position - before.Position);
        return float.Lerp(before.Bend, after.Bend, settings.curveEasing.Evaluate(share));
    }

    /// <summary>Two bends to different sides have a straight between them, and so has the end.</summary>
    private void CreateCurves()
    {
        var (step, most) = (settings.maxAdjacentAmplitudeDifference, settings.curveMaxAmplitude);
        for (var position = 0f; position < settings.roadLength;)
        {
            var last = curveInformation[^1].Bend;
            var bend = Randomness.Range(MathF.Max(last - step, -most), MathF.Min(last + step, most));
            position += Randomness.Range(settings.distanceBetweenCurvesRange);
            curveInformation.Add((position, bend * last < 0 ? 0 : bend));
        }

        // The last two places are straight, and those before lead there.
        for (var i = 1; i <= 4; i++)
        {
            var next = i == 1 ? 0 : curveInformation[^(i - 1)].Bend;
            var room = i <= 2 ? 0 : step;
            var (position, bend) = curveInformation[^i];
            curveInformation[^i] = (position, Math.Clamp(bend, next - room, next + room));
        }
    }

    private void CreateProps()
    {
        for (var position = 0f; position < settings.roadLength - ClearEnd;)
        {
            position += Randomness.Range(settings.distanceBetweenPropsRange);
            var prop = TarselFramework.RandomElemento(settings.propsPrefabs)!;
            propsInformation.Add(new PropsInformation(position, Randomness.Value > 0.5f ? 1 : -1, prop));
        }

        propsInformation.Add(new PropsInformation(settings.FinishPosition, 0, settings.endPointPrefab));
    }

    /// <summary>Builds the milestones, which count down to 1.</summary>
    private void CreateMilestones()
    {
        var count = settings.milestonesCount;
        var distance = (settings.roadLength - settings.roadLength / count) / count;
        for (var i = 1; i <= count; i++)
        {
            foreach (var place in new[] { 1, -1 })
            {
                propsInformation.Add(new PropsInformation(i * distance, place, settings.milestonePrefab, count + 1 - i));
            }
        }
    }
}
