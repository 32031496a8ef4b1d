using Corvane.Shared.NPlayers;

namespace Corvane.Packages.Countries;

/// <summary>Shows the country for which a side plays: red is the person, blue the rival.</summary>
public sealed class PlayerCountryFlag : Component
{
    public Player player { get; set; }

    public Image playerFlag { get; set; } = null!;

    public Label countryName { get; set; } = null!;

    public void OnUpdateCountryFlag(CountryData? country)
    {
        playerFlag.Sprite = country?.Flag;
        playerFlag.Enabled = country is not null;
        countryName.Text = country?.Name ?? "";
    }

    protected override void OnEnabled()
    {
        var manager = CountriesManager.instance!;
        if (player == Player.BLUE)
        {
            manager.OnCountryRivalSelected += OnUpdateCountryFlag;
            OnUpdateCountryFlag(manager.CountryRival);
        }
        else
        {
            manager.OnCountrySelected += OnUpdateCountryFlag;
            OnUpdateCountryFlag(manager.CountrySelected);
        }
    }

    protected override void OnDisabled()
    {
        if (CountriesManager.instance is not { } manager) return;
        manager.OnCountryRivalSelected -= OnUpdateCountryFlag;
        manager.OnCountrySelected -= OnUpdateCountryFlag;
    }
}
