public sealed class SharingTests : IDisposable
{
    private readonly TestCloud cloud = new([]);
    private readonly StartedShell shell;

    public SharingTests()
    {
        new OutsideServices { Cloud = cloud }.Connect();
        shell = new StartedShell();
    }

    public void Dispose()
    {
        new OutsideServices().Connect();
        shell.Dispose();
    }

    [Fact]
    public void TheAnalyticsServiceHearsOfThePress()
    {
        new SceneObject("Share").Add<Sharing>().Share();
        Assert.Equal(["PulsanteSharePremuto"], cloud.Events);
    }
}
