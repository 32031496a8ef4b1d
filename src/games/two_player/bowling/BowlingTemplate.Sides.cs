namespace Corvane.Lumira.Bowling;

/// <content>What each side has beside the lane.</content>
internal static partial class BowlingTemplate
{
    private const float SignSize = 0.8f;

    /// <summary>An upright window has no room beside the lane.</summary>
    private const float OutOfSight = 8;

    private static IEnumerable<Fan> BuildFans(SceneObject root, Side side, Transform ball, Transform viewer)
    {
        var scarf = GooseShape.InScarf(side.Colors.Base);
        foreach (var place in new Vector2[] { new(2.95f, 4.7f), new(3.4f, 4.25f) })
        {
            var fan = Create("Fan", root);
            root.LayOut(isWide => fan.Transform.Position = new Vector3(-side.Forward * (isWide ? place.X : OutOfSight), Lane.FloorHeight, place.Y));
            fan.Transform.LocalScale = new Vector3(1.3f);
            AddGoose(fan, scarf, ball, viewer);
            yield return fan.Add<Fan>(f => f.Side = side);
        }
    }

    private static ResultSign[] BuildFrameSigns(SceneObject root, Side side, int frames) => [.. Enumerable.Range(0, frames).Select(frame =>
    {
        var place = Create("Place", root);
        place.Transform.Rotation = Rotations.FromAngles(90, 0, 0);
        root.LayOut(isWide =>
        {
            place.Transform.LocalScale = new Vector3(isWide ? 1 : 0.42f);
            place.Transform.Position = isWide
                ? new Vector3(-side.Forward * 3.1f, Lane.FloorHeight, 2.2f - 1.25f * frame)
                : new Vector3((side == Side.Red ? -2.42f : 0.86f) + 0.39f * frame, Lane.FloorHeight, Lane.Start - 0.6f);
        });
        var sign = Create("Frame", Create("Size", place)).AddResultSign(side, SignSize, FrameSignOrder);
        sign.Number.Transform.LocalScale = new Vector3(1, 1.4f, 1);
        return sign;
    })];
}
