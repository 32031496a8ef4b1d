/// <summary>A hundred balls that fall into a box and are stirred there.</summary>
internal static class Bodies
{
    public static void Build()
    {
        var box = new SceneObject("box").Add<EdgeCollider2D>();
        box.Points = [new Vector2(-3.5f, 6), new Vector2(-3.5f, -6), new Vector2(3.5f, -6), new Vector2(3.5f, 6)];
        for (var i = 0; i < 100; i++)
        {
            var ball = new SceneObject($"ball {i}");
            ball.Transform.Position2D = new Vector2(i % 10 * 0.6f - 2.7f, i / 10 * 0.6f - 3);
            ball.Add<SpriteRenderer>().Sprite = Sprite.Load("toys/ball", pixelsPerUnit: 300);
            ball.Add<CircleCollider2D>().Radius = 0.25f;
            ball.Add<Body2D>();
            ball.Add<Stirring>();
        }
    }

    private sealed class Stirring : Component
    {
        protected override void OnPhysicsStep() => Get<Body2D>()!.AddForce(new Vector2(10 * MathF.Sin(Clock.Now), 0));
    }
}
