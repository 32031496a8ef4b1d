namespace Corvane.Packages.Countries;

/// <summary>A country in the list to choose from.</summary>
public sealed class CountryOptionUI : Component
{
    public Button button { get; set; } = null!;

    public Image countryFlag { get; set; } = null!;

    public Label countryName { get; set; } = null!;

    /// <summary>Marks the country that is chosen.</summary>
    public SceneObject tick { get; set; } = null!;

    public void Configure(CountryData country, Action chosen)
    {
        countryFlag.Sprite = country.Flag;
        countryName.Text = country.Name;
        button.Clicked = chosen;
    }

    public void SetActive(bool active) => tick.Active = active;
}
