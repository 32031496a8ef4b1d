/// <summary>Twenty clocks, each with new digits in every frame.</summary>
internal static class ChangingTexts
{
    public static void Build()
    {
        for (var i = 0; i < 20; i++)
        {
            var clock = new SceneObject($"clock {i}");
            clock.Transform.Position2D = new Vector2(i % 2 * 3.6f - 1.8f, i / 2 * 1.2f - 5.4f);
            clock.Add<TextRenderer>(text => (text.Color, text.LipColor) = (Color.White, Color.Hex("#9C1740")));
            clock.Add<Counting>();
        }
    }

    private sealed class Counting : Component
    {
        protected override void OnFrame() => Get<TextRenderer>()!.Text = Clock.Now.ToString("0.00");
    }
}
