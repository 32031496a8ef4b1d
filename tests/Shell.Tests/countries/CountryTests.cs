using Corvane.Packages.Countries;

public sealed class CountryTests
{
    private readonly TestWorld world = new();
    private readonly CountriesManager manager = new SceneObject("Countries").Add<CountriesManager>();

    [Theory]
    [InlineData("", 200, "IT", "IT", "IT")]
    [InlineData("", 500, "", "WORLD", "")]
    [InlineData("", 200, "XX", "WORLD", "WORLD")]
    [InlineData("JP", 200, "IT", "JP", "JP")]
    public void APersonPlaysForTheStoredOrTheDetectedCountryOrForTheWorld(
        string stored, int status, string detected, string selected, string storedThen)
    {
        ServiceAddresses.Country = "https://country.test/";
        Services.Web = new TestWeb(status, detected);
        LumiraUser.instance.countrySelected = stored;
        manager.Initialize();
        Assert.Equal((selected, storedThen), (manager.CountrySelected!.Code, LumiraUser.instance.countrySelected));
    }

    [Fact]
    public void RivalsComeMostlyFromNearby()
    {
        Randomness.Seed(1);
        manager.SetCountrySelected(manager.AllCountries.FindIndex(country => country.Code == "CR"));
        var rivals = Enumerable.Range(0, 1000).Select(_ => manager.SortNewCountryRival()).ToList();
        Assert.DoesNotContain(rivals, rival => rival.Code == "WORLD");
        Assert.InRange(rivals.Count(rival => rival.Code == "CR"), 170, 250);
        Assert.InRange(rivals.Count(rival => rival.Code == "PA"), 220, 310);
    }

    [Fact]
    public void EveryCountryHasItsFlag()
    {
        foreach (var country in manager.AllCountries) Assert.Equal(new Vector2(0.9f, 0.6f), country.Flag.Size);
        Assert.Empty(world.LoggedLines);
    }
}
