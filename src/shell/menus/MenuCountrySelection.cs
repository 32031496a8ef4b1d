/// <summary>Lets people choose the country for which they play.</summary>
public sealed class MenuCountrySelection : MenuInterfaccia
{
    /// <summary>
    /// In the order of CountriesManager.AllCountries: an option's place here is the country's
    /// index, on which UpdateOptionSelected relies.
    /// </summary>
    private readonly List<CountryOptionUI> countryOptions = [];

    public Template countryOptionPrefab { get; set; } = null!;

    public ScrollView countryList { get; set; } = null!;

    public void OnOptionSelected(int optionSelected)
    {
        CountriesManager.instance!.SetCountrySelected(optionSelected);
        UpdateOptionSelected();
    }

    public override void Chiudi() => Esci();

    protected override void OnEnabled()
    {
        // The rows are made when the screen is first enabled, and kept; later only the tick and
        // the scroll position are renewed.
        if (countryOptions.Count == 0) AddCountryOptions();
        UpdateOptionSelected();
        var selected = CountriesManager.instance!.GetCountrySelectedIndex();
        // The first country gives 1 and the last 0; with 11 countries, index 5 gives 0.5. A
        // negative index, when none is selected, counts as the first.
        countryList.NormalizedPosition = new Vector2(0, 1 - Math.Max(0, selected) / (countryOptions.Count - 1f));
    }

    private void AddCountryOptions()
    {
        var countries = CountriesManager.instance!.AllCountries;
        for (var i = 0; i < countries.Count; i++)
        {
            // Each row's action needs its own copy: the loop has a single i, which would be past
            // the end by the time of a press.
            var index = i;
            var option = countryOptionPrefab.Instantiate(countryList.Content.Owner).Get<CountryOptionUI>()!;
            option.Configure(countries[i], () => OnOptionSelected(index));
            countryOptions.Add(option);
        }
    }

    private void UpdateOptionSelected()
    {
        var selected = CountriesManager.instance!.GetCountrySelectedIndex();
        for (var i = 0; i < countryOptions.Count; i++) countryOptions[i].SetActive(i == selected);
    }
}
