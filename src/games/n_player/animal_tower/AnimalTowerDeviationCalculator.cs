/*
 * Rates places by comparing two rows of heights point by point: the surface's rays and an animal's
 * underside, which must be spaced alike. GetBestDropPositionAndRotation tries each shape of each
 * animal, GetDeviationAndPosition slides it along, and EvaluateDeviation rates one place; the
 * lowest value wins. Nothing is kept between calls, but near ties are settled at random, so equal
 * input can give different places.
 */
namespace Corvane.NPlayers.AnimalTower;

/// <summary>Finds where an animal would stand best on a surface, by sliding its underside along it, turned in every way.</summary>
public static class AnimalTowerDeviationCalculator
{
    private const float AlmostEqual = 1e-6f;

    /// <param name="hitPoints">The surface, from left to right.</param>
    /// <returns>None when no animal is narrower than the surface.</returns>
    public static AnimalFallInfo? GetBestDropPositionAndRotation(
        IReadOnlyList<Vector2> hitPoints, IEnumerable<AnimalTowerAnimalData> animals, AnimalTowerSettings settings)
    {
        var best = float.PositiveInfinity;
        AnimalFallInfo? found = null;
        foreach (var animal in animals)
        {
            for (var taps = 0; taps < animal.shapes.Count; taps++)
            {
                var shape = animal.shapes[taps];
                var (index, value, _) = GetDeviationAndPosition(hitPoints, shape, settings);
                // A shape that fits nowhere comes back with infinity and is skipped here, so found
                // stays null if none fits.
                if (value >= best) continue;
                best = value;
                // The index of a shape is its number of taps. At 30 degrees a tap, 7 taps are 210
                // and become -150, the shorter way round.
                var rotation = taps * settings.rotationAmountOnTouch;
                found = new AnimalFallInfo(animal, hitPoints[index].X, shape.shape[0].X, rotation >= 180 ? rotation - 360 : rotation);
            }
        }

        return found;
    }

    /// <summary>The best place for one underside: its first ray, how bad it is, and the x of its middle.</summary>
    public static (int Index, float Value, float CenterX) GetDeviationAndPosition(
        IReadOnlyList<Vector2> hitPoints, AnimalTowerShapeDescription shape, AnimalTowerSettings settings)
    {
        var best = float.PositiveInfinity;
        var places = new List<int>();
        // With 50 hits and an underside of 12 points, indexes 0 to 37 are tried.
        for (var index = 0; index < hitPoints.Count - shape.count; index++)
        {
            var value = EvaluateDeviation(shape, hitPoints, shape.count, index, settings).value;
            // The tolerance grows with the values. Against the first best, infinity, this is
            // false, so the first place goes to the branch below.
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

    public static FallData EvaluateDeviation(
        AnimalTowerShapeDescription shape, IReadOnlyList<Vector2> hitPoints, int windowSize, int index, AnimalTowerSettings settings)
    {
        // At a share of 0.9, 12 points give 10.8, so 11 count. At least one must, as an average of
        // nothing throws.
        var touching = Math.Max(1, (int)MathF.Round(settings.contactCountPercentage * windowSize));
        // The smallest gaps close first when the animal comes down, so the widest are left out and
        // a notch in the underside costs little.
        var gaps = shape.shape.Select((point, i) => point.Y - hitPoints[index + i].Y).Order().Take(touching);
        return ApplyCoefficients(
            GetDeviation([.. gaps]), GetFloorDeviation(hitPoints, index, windowSize), windowSize, hitPoints[index + windowSize / 2].X, settings);
    }

    public static float GetFloorDeviation(IReadOnlyList<Vector2> hitPoints, int index, int windowSize) =>
        GetDeviation([.. hitPoints.Skip(index).Take(windowSize).Select(point => point.Y)]);

    public static FallData ApplyCoefficients(float deviation, float floorDeviation, int windowSize, float xPosition, AnimalTowerSettings settings)
    {
        var factor = settings.factorCoefficient;
        // A negative size factor favours wide undersides. The position term grows with the
        // distance from the middle and stops at one full spread width.
        return new FallData(
            deviation * factor.deviation,
            floorDeviation * factor.floorDeviation,
            windowSize * factor.size,
            MathF.Min(MathF.Abs(xPosition / settings.raycastSpreadWidth), 1) * factor.position);
    }

    /// <summary>
    /// Standard deviation: 0 for equal heights, 1 for heights 1 and 3. Needs at least one value.
    /// </summary>
    private static float GetDeviation(float[] values)
    {
        var middle = values.Average();
        return MathF.Sqrt(values.Average(value => (value - middle) * (value - middle)));
    }
}
