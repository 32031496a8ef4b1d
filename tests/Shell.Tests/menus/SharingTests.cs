public sealed class SharingTests
{
    private readonly TestCloud cloud = new([]);
    private readonly StartedShell shell;

    public SharingTests()
    {
        new OutsideServices { Cloud = cloud }.Connect();
        shell = new StartedShell();
    }

    [Fact]
    public void TheAnalyticsServiceHearsOfThePress()
    {
        new SceneObject("Share").Add<Sharing>().Share();
        Assert.Equal(["PulsanteSharePremuto"], cloud.Events);
    }
}
