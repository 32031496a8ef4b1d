/// <summary>Shows on the playfield what is left.</summary>
public static class Displays
{
    private const float BarWidth = 24;
    private const int RingSteps = 48;

    /// <summary>A bar with its middle at the object's place, which empties to the left.</summary>
    public static Gauge AddBar(this SceneObject item, float length, ColorRamp colors, int order) =>
        item.AddGauge([new(-length / 2, 0, 0), new(length / 2, 0, 0)], BarWidth / item.PixelsPerUnit(), colors, order);

    /// <summary>A ring around the object's place, which empties like a clock.</summary>
    public static Gauge AddRing(this SceneObject item, float diameter, ColorRamp colors, int order) => item.AddGauge(
        [.. Enumerable.Range(0, RingSteps + 1).Select(i => (Rotations.Direction(90 + i * 360f / RingSteps) * diameter / 2).ToVector3())],
        0.12f * diameter,
        colors,
        order);

    /// <summary>A row of one picture around the object's place. Set <see cref="Stakes.Left"/> when something is lost.</summary>
    public static Stakes AddStakes(this SceneObject item, string picture, int count, float distance, int order)
    {
        var row = new SceneObject("Stakes", item);
        return row.Add<Stakes>(stakes => stakes.Items = [.. Enumerable.Range(0, count).Select(i =>
        {
            var place = row.AddPoint((i - (count - 1) / 2f) * distance, 0).Owner;
            place.AddPicture(picture, order);
            return place;
        })]);
    }

    private static Gauge AddGauge(this SceneObject item, Vector3[] way, float width, ColorRamp colors, int order) =>
        new SceneObject("Gauge", item).Add<Gauge>(gauge =>
        {
            gauge.Way = way;
            gauge.Width = width;
            gauge.Colors = colors;
            gauge.SortingOrder = order;
        });
}
