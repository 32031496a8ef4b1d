namespace Corvane.NPlayers.AnimalTower;

/// <summary>Finds where an animal would stand best on a surface, by sliding its underside along it, turned in every way.</summary>
public static class AnimalTowerDeviationCalculator
{
    private const float AlmostEqual = 1e-6f;

    /// <param name="hitPoints">The surface, from left to right.</param>
    /// <returns>None when no animal is narrower than the surface.</returns>
    public static AnimalFallInfo? GetBestDropPositionAndRotation(
        IReadOnlyList<Vector2> hitPoints, IEnumerable<AnimalTowerAnimalData> animals, AnimalTowerSettings settings) =>
        animals.SelectMany(animal => GetPlaces(hitPoints, animal, settings)).OrderBy(static place => place.Value)
            .Select(static place => (AnimalFallInfo?)place.Plan).FirstOrDefault();

    /// <summary>The best place for each way to turn an animal, and how bad it is.</summary>
    private static IEnumerable<(AnimalFallInfo Plan, float Value)> GetPlaces(
        IReadOnlyList<Vector2> hitPoints, AnimalTowerAnimalData animal, AnimalTowerSettings settings)
    {
        for (var taps = 0; taps < animal.shapes.Count; taps++)
        {
            var shape = animal.shapes[taps];
            var (index, value, _) = GetDeviationAndPosition(hitPoints, shape, settings);
            if (value == float.PositiveInfinity) continue;
            var rotation = taps * settings.rotationAmountOnTouch;
            yield return (new AnimalFallInfo(animal, hitPoints[index].X, shape.shape[0].X, rotation >= 180 ? rotation - 360 : rotation), value);
        }
    }

    /// <summary>The best place for one underside: its first ray, how bad it is, and the x of its middle.</summary>
    public static (int Index, float Value, float CenterX) GetDeviationAndPosition(
        IReadOnlyList<Vector2> hitPoints, AnimalTowerShapeDescription shape, AnimalTowerSettings settings)
    {
        var best = float.PositiveInfinity;
        var places = new List<int>();
        for (var index = 0; index < hitPoints.Count - shape.count; index++)
        {
            var value = EvaluateDeviation(shape, hitPoints, index, settings).value;
            if (MathF.Abs(value - best) < AlmostEqual * MathF.Max(MathF.Abs(value), MathF.Abs(best)))
            {
                places.Add(index);
            }
            else if (value < best)
            {
                best = value;
                places = [index];
            }
        }

        if (places.Count == 0) return (0, best, 0);
        var chosen = TarselFramework.RandomElemento(places);
        return (chosen, best, hitPoints[chosen + shape.count / 2].X);
    }

    /// <param name="index">The ray under the left end of the underside.</param>
    public static FallData EvaluateDeviation(
        AnimalTowerShapeDescription shape, IReadOnlyList<Vector2> hitPoints, int index, AnimalTowerSettings settings)
    {
        var gaps = shape.shape.Select((point, i) => point.Y - hitPoints[index + i].Y).Order().ToArray();
        var touching = Math.Max(1, (int)MathF.Round(settings.contactCountPercentage * shape.count));
        var factor = settings.factorCoefficient;
        var x = hitPoints[index + shape.count / 2].X;
        return new FallData(
            GetDeviation(gaps.AsSpan(0, touching)) * factor.deviation,
            GetFloorDeviation(hitPoints, index, shape.count) * factor.floorDeviation,
            shape.count * factor.size,
            MathF.Min(MathF.Abs(x / settings.raycastSpreadWidth), 1) * factor.position);
    }

    public static float GetFloorDeviation(IReadOnlyList<Vector2> hitPoints, int index, int windowSize) =>
        GetDeviation(hitPoints.Skip(index).Take(windowSize).Select(static point => point.Y).ToArray());

    private static float GetDeviation(ReadOnlySpan<float> values)
    {
        var (sum, squares) = (0f, 0f);
        foreach (var value in values) sum += value;
        var middle = sum / values.Length;
        foreach (var value in values) squares += (value - middle) * (value - middle);
        return MathF.Sqrt(squares / values.Length);
    }
}
