public sealed class AnswersTests
{
    private readonly StartedShell shell = new();

    [Fact]
    public void ASidesNewWordTakesThePlaceOfItsLast()
    {
        Side.Red.AskToWait(Vector2.Zero);
        Side.Blue.AskToWait(Vector2.Zero);
        shell.Play(0.2f);
        Side.Red.AskToWait(Vector2.UnitX);
        var words = Effects.Instance.Owner.GetAllInChildren<TextRenderer>();
        Assert.Equal([0, 1], words.Select(word => (int)MathF.Round(word.Transform.Position.X)).Order());
    }

    [Theory]
    [InlineData(1280, 720, false)]
    [InlineData(1280, 720, true)]
    [InlineData(720, 1280, true)]
    public void TheWindowsEdgeCutsNoWord(int width, int height, bool liesDown)
    {
        Display.WindowSize = new Vector2(width, height);
        var camera = new SceneObject("Camera").Add<Camera>(camera => camera.LiesDown = liesDown);
        Side.Red.AskToHold(camera.ScreenToWorld(Screen.Window.Min).ToVector2());
        Side.Blue.AskToHold(camera.ScreenToWorld(Screen.Window.Max).ToVector2());
        shell.Play(0.16f);
        foreach (var word in Effects.Instance.Owner.GetAllInChildren<TextRenderer>())
        {
            var half = word.Bounds.Width / 2 * (camera.WorldToScreen(Vector3.UnitX) - camera.WorldToScreen(Vector3.Zero)).Length();
            var toEnd = half * (Screen.IsLying ? Vector2.UnitY : Vector2.UnitX);
            Assert.True(Screen.Window.Contains(camera.WorldToScreen(word.Transform.Position) - toEnd));
            Assert.True(Screen.Window.Contains(camera.WorldToScreen(word.Transform.Position) + toEnd));
        }
    }
}
