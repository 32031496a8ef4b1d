namespace Corvane.Lumira.Snake;

/// <content>The armchair, and the ball of wool beside the blanket.</content>
internal static partial class SnakeTemplate
{
    private const float NeedleAngle = 18;

    private static void AddChair(SceneObject chair)
    {
        chair.AddFloor("snake/floor");
        AddPart("back", -3.45f, 0, 0.1f);
        foreach (var end in new[] { -1, 1 })
        {
            AddPart("arm", 3.3f, end * 5.35f, 0.1f);
            var fringe = AddPart("fringe", 0, end * (Field.Size.Y / 2 + 0.26f), 0.05f);
            fringe.Transform.Angle = end > 0 ? 180 : 0;
        }

        AddPart("blanket", 0, 0, 0.08f);

        SceneObject AddPart(string name, float x, float y, float thickness)
        {
            var part = chair.AddItem(x, y);
            part.AddThickPicture($"snake/{name}", GroundOrder, thickness);
            return part;
        }
    }

    private static Wool AddWool(SceneObject root)
    {
        var item = root.AddItem(2.45f, -4.8f).InWideWindow(-4.46f, -1.55f);
        var ball = item.AddItem(0, 0);
        ball.AddThickPicture("snake/wool", WoolOrder, thickness: 0.08f);
        return item.Add<Wool>(wool =>
        {
            wool.Ball = ball.Transform;
            wool.Needles = [AddNeedle(item, 1), AddNeedle(item, -1)];
        });
    }

    private static SceneObject AddNeedle(SceneObject wool, int side)
    {
        var needle = wool.AddItem(side * 0.1f, 0.1f);
        needle.Transform.LocalAngle = -side * NeedleAngle;
        needle.AddPicture("snake/needle", WoolOrder - 3, pivot: new Vector2(0.5f, 0));
        return needle;
    }
}
