/// <summary>Three hundred pictures that turn all the time.</summary>
internal static class TurningPictures
{
    private const int Columns = 15;
    private const int Rows = 20;

    private static readonly string[] Names =
        ["ball", "bomb", "box", "coin", "die", "dot", "fish", "frog", "penguin", "robot", "star", "trophy"];

    public static void Build()
    {
        for (var i = 0; i < Columns * Rows; i++)
        {
            var picture = new SceneObject($"picture {i}");
            picture.Transform.Position2D = new Vector2((i % Columns - 7) * 0.46f, (i / Columns - 9.5f) * 0.62f);
            picture.Add<SpriteRenderer>().Sprite = Sprite.Load($"toys/{Names[i % Names.Length]}", pixelsPerUnit: 200);
            picture.Add<Turning>();
        }
    }

    private sealed class Turning : Component
    {
        protected override void OnFrame() => Transform.LocalAngle += 2;
    }
}
