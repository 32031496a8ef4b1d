public static class ResultSigns
{
    /// <summary>A round sign for red, and a square one for blue.</summary>
    public static ResultSign AddResultSign(this SceneObject item, Side side, float size, int order) => item.Add<ResultSign>(sign =>
    {
        // A line as thick as the sign is wide has round corners: the shorter it is, the rounder.
        var corner = side == Side.Red ? 0.005f : size / 4;
        sign.Colors = side.Colors;
        sign.Plate = item.AddLine(size - 2 * corner, Color.White, order,
            new(-corner, -corner, 0), new(corner, -corner, 0), new(corner, corner, 0), new(-corner, corner, 0), new(-corner, -corner, 0));
        sign.Number = new SceneObject("Number", item).Add<TextRenderer>(number =>
        {
            number.Size = 0.73f * size;
            number.Color = Color.White;
            number.SortingOrder = order + 1;
        });
    });
}
