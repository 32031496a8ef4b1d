namespace Corvane.FerrowShared;

/// <content>Judges whether a finger's way is a swipe.</content>
public sealed partial class SwipeDetector
{
    // The nearer a way comes to a diagonal, the longer it has to be: steepness, and factor of the length.
    private static readonly (float Ratio, float Length)[] Steps =
        [(2.3f, 1), (2.1f, 1.07f), (1.85f, 1.14f), (1.6f, 1.24f), (1.45f, 1.32f), (1.4f, 1.47f), (1.35f, 1.7f)];

    private Vector2Int FindSwipe(PosAndTime start, Wishes wishes, bool lifted)
    {
        if (fingerUp.Time - start.Time > swipeTimeThreshold) return Vector2Int.Zero;
        var way = fingerUp.Position - start.Position;
        var (flat, steep) = (Ratio(way.X, way.Y), Ratio(way.Y, way.X));
        var horizontal = way.X > 0 ? Vector2Int.Right : Vector2Int.Left;
        var vertical = way.Y > 0 ? Vector2Int.Up : Vector2Int.Down;

        var needed = GetNeededLength(wishes, lifted);
        if (wishes.IsHard(flat > steep ? horizontal : vertical)) needed *= 1.36f;
        if (IsLongEnough(way.X, flat, needed)) return horizontal;
        if (IsLongEnough(way.Y, steep, needed)) return vertical;
        if (lifted && flat < 1.2f && steep < 1.2f) wishes.OnDiagonal?.Invoke();
        return Vector2Int.Zero;

        static float Ratio(float a, float b) => b == 0 ? 10000 : MathF.Abs(a / b);
    }

    private bool IsLongEnough(float length, float ratio, float needed)
    {
        var isFirst = alreadySwipedN < 1;
        if (!isFirst && ratio > 1) ratio = (ratio - 1) * 0.95f + 0.975f;
        foreach (var (steepness, factor) in Steps)
        {
            if (ratio <= steepness) continue;
            return MathF.Abs(length) > needed * (isFirst || factor == 1 ? factor : (factor - 1) * 1.2f + 1.005f);
        }

        return false;
    }

    private float GetNeededLength(Wishes wishes, bool lifted)
    {
        var needed = swipeDistanceThreshold * 1.04f;
        if (swipeType == SwipeType.SwipeOrTap) needed *= (1 - (float)RatioAverage) * 0.2f + 1;
        if (alreadySwipedN > 0) needed *= 1.25f;
        if (!lifted && beforeFingerUpIncreaseThresholdIfAllowing) needed *= increaseThresholdAsNotTouchUpAmount;
        if (wishes.LowerThreshold) needed *= 0.67f;
        return previousSwipeTime is { } previous ? needed * GetHasteFactor((float)(fingerUp.Time - previous)) : needed;
    }

    /// <summary>Swipes in quick succession have to be longer, lest one is taken for two.</summary>
    private float GetHasteFactor(float sincePrevious)
    {
        var factor = 1f;
        var sinceOneBefore = (float)(fingerUp.Time - prevPrevSwipeTime ?? double.MaxValue);
        if (alreadySwipedN > 1)
        {
            if (sinceOneBefore < 0.5f && sincePrevious < 0.25f) factor *= (0.25f - sincePrevious) * 2.55f + 1;
            if (sinceOneBefore < 0.3333f && sincePrevious < 0.17f) factor *= (0.17f - sincePrevious) * 2.9f + 1.02f;
        }

        var missing = timeSinceLastBelowWhichToIncreaseMinDistThreshold - sincePrevious;
        return missing > 0 ? factor * (missing * 2.4f + 1) : factor;
    }
}
