public sealed class WebTests
{
    private readonly TestWorld world = new();
    private readonly TestWeb web = new();
    private readonly List<object> answers = [];

    public WebTests() => Services.Web = web;

    [Fact]
    public void WithoutAnAddressNobodyIsAsked()
    {
        ApplicationUtil.CheckInternetConnection(answer => answers.Add(answer));
        ApplicationUtil.DetectCountryCode(answers.Add);
        ApplicationUtil.RequestStoreReview();
        Assert.Equal([true, ""], answers);
        Assert.Empty(web.Asked);
        Assert.Empty(world.Desktop.Opened);
    }

    [Fact]
    public void OneProbeAnswersAllAndTheNextOneWaits()
    {
        ServiceAddresses.Ping = "https://ping.test/";
        var probe = new ConnectionProbe();
        probe.Ask(answer => answers.Add(answer));
        probe.Ask(answer => answers.Add(answer));
        web.Answer(200, "");
        Assert.Equal([true, true], answers);

        probe.Ask(answer => answers.Add(answer));
        world.Play(9);
        Assert.Single(web.Asked);
        world.Play(2);
        web.Answer(302, "");
        Assert.Equal([true, true, false], answers);
    }

    [Fact]
    public void ACountryIsAskedForUntilItIsKnown()
    {
        ServiceAddresses.Country = "https://country.test/";
        var country = new CountryDetection();
        country.Ask(answers.Add);
        web.Answer(0, "");
        country.Ask(answers.Add);
        web.Answer(200, "<!DOCTYPE html><title>Hotel login</title>");
        country.Ask(answers.Add);
        web.Answer(200, "LOGIN");
        country.Ask(answers.Add);
        web.Answer(200, " IT;ITA;Italy\n");
        country.Ask(answers.Add);
        Assert.Equal(["", "", "", "IT", "IT"], answers);
        Assert.Equal(4, web.Asked.Count);
    }
}
