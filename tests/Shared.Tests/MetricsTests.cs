using System.Text.Json;

public sealed class MetricsTests
{
    private readonly TestWeb web = new();

    public MetricsTests()
    {
        _ = new TestWorld();
        Services.Web = web;
    }

    private IEnumerable<string> Records => web.Asked.Select(question => question.Body!.ReadAsStringAsync().Result);

    [Theory]
    [InlineData("https://metrics.test/", true, 1)]
    [InlineData("https://metrics.test", false, 0)]
    [InlineData("http://metrics.test", true, 0)]
    [InlineData("", true, 0)]
    public void NothingIsSentWithoutASafeAddressAndThePlayersConsent(string address, bool consent, int sent)
    {
        Start(address, consent);
        SharedTracking.instance.TrackShare();
        Assert.Equal(Enumerable.Repeat("https://metrics.test/lumira", sent), web.Asked.Select(question => question.Address));
    }

    [Fact]
    public void ARecordKeepsItsOrderAndItsDecimalPoints()
    {
        Start(sampling: 0);
        Tracking.instance.TrackLevelFinished("\"tris\"", "MultiPlayer", "", 3, 12, "tie");
        var os = OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "macOS" : "Linux";
        Assert.Equal(
            $$"""{"action":"level_finished","env":"live","os":"{{os}}","level_name":"\u0022tris\u0022","level_number":3,"play_type":"MultiPlayer","difficulty":"","play_time":12.0,"winner":"tie"}""",
            Records.Single());
    }

    [Theory]
    [InlineData(3, "3.0")]
    [InlineData(0.25, "0.25")]
    [InlineData(0.00005, "5.0E-05")]
    [InlineData(1.5E-07, "1.5E-07")]
    [InlineData(double.NaN, "null")]
    public void NumbersWithDecimalsAlwaysShowThem(double revenue, string expected)
    {
        var record = new MetricsRecord();
        record.Add("revenue", revenue);
        Assert.Equal($$"""{"revenue":{{expected}}}""", record.ToJson());
    }

    /// <summary>The same players belong to the sample at every start.</summary>
    [Theory]
    [InlineData("Ada", 1, true)]
    [InlineData("Ada", 4, false)]
    [InlineData("Bob", 4, false)]
    [InlineData("Cleo", 4, true)]
    public void OnlyASampleOfPlayersTellsMore(string user, int sampling, bool tells)
    {
        Preferences.SetString("User.id", user);
        Start(sampling: sampling);
        SharedTracking.instance.TrackNotificationClick("day");
        var record = JsonDocument.Parse(Records.Single()).RootElement;
        Assert.Equal("day", record.GetProperty("key").GetString());
        Assert.Equal(tells, record.TryGetProperty("user", out var name) && name.GetString() == user);
    }

    [Fact]
    public void OfTooManyRecordsTheOldestAreDropped()
    {
        Start(sampling: 0);
        for (var shows = 1; shows <= 14; shows++) SharedTracking.instance.TrackToastShow("tris", "hint", shows);
        for (var i = 0; i < 12; i++) web.Answer(i % 2 * 500, "");
        Assert.Equal([1, .. Enumerable.Range(4, 11)], Records.Select(record => JsonDocument.Parse(record).RootElement.GetProperty("total_shows").GetInt32()));
    }

    [Fact]
    public void ErrorsAreRecordedButNotThoseOfRecording()
    {
        Start(sampling: 0);
        Log.Warning("odd");
        Log.Error($"broken {Environment.GetFolderPath(Environment.SpecialFolder.UserProfile)}/score");
        Assert.Contains("\"action\":\"Error\"", Records.Single());
        Assert.Contains("\"stack\":\"broken ~/score\\n", Records.Single());

        Container.instance = new Container();
        Log.Error("broken again");
        Assert.Single(web.Asked);
    }

    private void Start(string address = "https://metrics.test", bool consent = true, int sampling = 1)
    {
        ServiceAddresses.Metrics = address;
        Preferences.SetInt("RemoteConfigModel.trackingsLogstashSampling", sampling);
        if (consent) User.instance.startConsentGivenAt = WallClock.UtcNow;
        new LumiraLogstashTracking().Initialize();
    }
}
