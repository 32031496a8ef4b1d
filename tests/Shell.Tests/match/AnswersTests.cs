public sealed class AnswersTests : IDisposable
{
    private readonly StartedShell shell = new();

    public void Dispose() => shell.Dispose();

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
}
