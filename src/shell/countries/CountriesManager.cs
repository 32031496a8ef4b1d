/*
 * Tracks the person's country and the rival's, and announces each change by an event. Initialize
 * either reads the stored code or asks for detection, whose answer arrives in OnCountryDetected.
 * Both ways normally pass through SelectStoredCountry and SetCountrySelected, which also saves.
 * The rival is drawn separately, weighted by the person's region.
 */
namespace Corvane.Packages.Countries;

/// <summary>Knows for which country the person plays, and draws one for the rival.</summary>
public sealed class CountriesManager : SingletonBaseView<CountriesManager>
{
    /// <summary>
    /// These three are rising limits for one roll from 0 to 100, not shares. Of 101 values, 51 give
    /// the own region, 20 the own country, 20 a popular country and 10 any candidate.
    /// </summary>
    private const int SortSameRegionPercentage = 50;
    private const int SortSameCountryPercentage = 70;
    private const int SortPopularCountryPercentage = 90;

    public event Action<CountryData>? OnCountrySelected;

    public event Action<CountryData>? OnCountryRivalSelected;

    public List<CountryData> AllCountries { get; } = [.. Countries.All];

    /// <summary>No rival plays for them by chance.</summary>
    public List<CountryData> ExcludeCountriesFromMatchmaking { get; } = [Countries.World];

    public CountryData? CountrySelected { get; private set; }

    public CountryData? CountryRival { get; private set; }

    /// <summary>Selects the country that was chosen before, else the one in which the program runs.</summary>
    public void Initialize()
    {
        if (LumiraUser.instance.countrySelected.Length > 0)
        {
            SelectStoredCountry();
            return;
        }

        Log.Info("CountriesManager detecting country");
        ApplicationUtil.DetectCountryCode(OnCountryDetected);
    }

    /// <summary>
    /// Gives -1 while nothing is selected.
    /// </summary>
    public int GetCountrySelectedIndex() => AllCountries.IndexOf(CountrySelected!);

    public void SetCountrySelected(int countryIndex)
    {
        Select(AllCountries[countryIndex]);
        LumiraUser.instance.countrySelected = CountrySelected!.Code;
        LumiraUser.instance.Save();
    }

    public void UpdateCountryRival()
    {
        CountryRival = SortNewCountryRival();
        OnCountryRivalSelected?.Invoke(CountryRival);
    }

    /// <summary>Rivals come mostly from the person's own region and from where many people play.</summary>
    public CountryData SortNewCountryRival()
    {
        var candidates = AllCountries.Except(ExcludeCountriesFromMatchmaking).ToList();
        // With no country yet, or with the world, there is no region to prefer, so all candidates
        // are equally likely.
        if (CountrySelected is not { Region: not CountryRegion.Other } own) return Draw(candidates);

        var others = candidates.Where(country => country != own).ToList();
        var sameRegion = others.Where(country => country.Region == own.Region).ToList();
        var popularSameRegion = sameRegion.Where(country => country.IsPopular).ToList();
        List<CountryData> drawnFrom = Randomness.Range(0, 101) switch
        {
            <= SortSameRegionPercentage => Randomness.Range(0, 2) == 0 ? sameRegion : popularSameRegion,
            <= SortSameCountryPercentage => [own],
            <= SortPopularCountryPercentage => [.. others.Where(country => country.IsPopular)],
            _ => candidates,
        };
        // A group can be empty: for Morocco no other country of its region is popular. Drawing
        // from an empty list would fail, so all candidates step in.
        return Draw(drawnFrom.Count > 0 ? drawnFrom : candidates);
    }

    /// <summary>The country itself included.</summary>
    public List<CountryData> GetCountriesInRegionOf(CountryData countrySelected) =>
        [.. AllCountries.Where(country => country.Region == countrySelected.Region)];

    private static CountryData Draw(List<CountryData> countries) => countries[Randomness.Range(0, countries.Count)];

    private void OnCountryDetected(string code)
    {
        Log.Info($"CountriesManager detected country: {code}");
        // A country chosen while detection was running wins over the detected one.
        if (LumiraUser.instance.countrySelected.Length == 0)
        {
            if (code.Length == 0)
            {
                // Not stored, so that the next start asks again.
                Select(Countries.World);
                return;
            }

            LumiraUser.instance.countrySelected = code;
        }

        SelectStoredCountry();
    }

    private void SelectStoredCountry()
    {
        var code = LumiraUser.instance.countrySelected;
        // An unlisted code gives -1, which becomes 0, the world. SetCountrySelected then saves
        // WORLD in its place, so the next start doesn't detect again.
        SetCountrySelected(Math.Max(0, AllCountries.FindIndex(country => country.Code == code)));
    }

    private void Select(CountryData country)
    {
        // Set before the event, so that handlers reading CountrySelected see the new country.
        CountrySelected = country;
        OnCountrySelected?.Invoke(country);
    }
}
