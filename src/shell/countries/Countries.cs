/*
 * Holds the fixed table of countries and turns it once, when the class is first used, into a
 * sorted list with the world in front. World must stay declared above All, because static
 * initializers run in textual order and All would otherwise take in a null. CountriesManager
 * relies on the world being at index 0, where it sends codes it can't find. The rest are sorted by
 * the culture in force at that moment, so an index may mean another country under another culture,
 * and only the code is fit to be stored.
 */
namespace Corvane.Packages.Countries;

/// <summary>The countries whose flags the collection has.</summary>
internal static class Countries
{
    /// <summary>For those who play for nobody, or whose country nobody knows.</summary>
    public static readonly CountryData World = New("WORLD", new("The world"), CountryRegion.Other);

    /// <summary>By name, after the world.</summary>
    public static IReadOnlyList<CountryData> All { get; } = [World, .. Nations().OrderBy(country => country.Name, StringComparer.CurrentCulture)];

    /// <summary>
    /// Written in order of code, which has no effect on the result, since All sorts by name: CH
    /// stands before CI here, yet Switzerland comes after Ivory Coast in an English list. Codes
    /// must be unique, because a lookup takes the first match. No entry uses the region Other,
    /// which marks the world alone. Some regions, such as Oceania and Africa, have no popular
    /// country, and the rival draw has to cope with that.
    /// </summary>
    private static IEnumerable<CountryData> Nations() =>
    [
        New("AE", new("United Arab Emirates"), CountryRegion.ArabStates),
        New("AR", new("Argentina"), CountryRegion.SouthAmerica, isPopular: true),
        New("AT", new("Austria"), CountryRegion.Europe),
        New("AU", new("Australia"), CountryRegion.Oceania),
        New("BE", new("Belgium"), CountryRegion.Europe),
        New("BR", new("Brazil"), CountryRegion.SouthAmerica, isPopular: true),
        New("CA", new("Canada"), CountryRegion.NorthAmerica),
        New("CH", new("Switzerland"), CountryRegion.Europe),
        New("CI", new("Ivory Coast"), CountryRegion.Africa),
        New("CL", new("Chile"), CountryRegion.SouthAmerica),
        New("CN", new("China"), CountryRegion.Asia),
        New("CO", new("Colombia"), CountryRegion.SouthAmerica),
        New("CR", new("Costa Rica"), CountryRegion.CentralAmerica),
        New("CZ", new("Czechia"), CountryRegion.Europe),
        New("DE", new("Germany"), CountryRegion.Europe, isPopular: true),
        New("DK", new("Denmark"), CountryRegion.Europe),
        New("EE", new("Estonia"), CountryRegion.Europe),
        New("ES", new("Spain"), CountryRegion.Europe, isPopular: true),
        New("FI", new("Finland"), CountryRegion.Europe),
        New("FR", new("France"), CountryRegion.Europe, isPopular: true),
        New("GB", new("United Kingdom"), CountryRegion.Europe, isPopular: true),
        New("GR", new("Greece"), CountryRegion.Europe),
        New("HU", new("Hungary"), CountryRegion.Europe),
        New("ID", new("Indonesia"), CountryRegion.Asia),
        New("IE", new("Ireland"), CountryRegion.Europe),
        New("IL", new("Israel"), CountryRegion.MiddleEast),
        New("IN", new("India"), CountryRegion.Asia, isPopular: true),
        New("IS", new("Iceland"), CountryRegion.Europe),
        New("IT", new("Italy"), CountryRegion.Europe, isPopular: true),
        New("JP", new("Japan"), CountryRegion.Asia, isPopular: true),
        New("KR", new("South Korea"), CountryRegion.Asia),
        New("MA", new("Morocco"), CountryRegion.ArabStates),
        New("MX", new("Mexico"), CountryRegion.NorthAmerica, isPopular: true),
        New("NG", new("Nigeria"), CountryRegion.Africa),
        New("NL", new("Netherlands"), CountryRegion.Europe),
        New("NO", new("Norway"), CountryRegion.Europe),
        New("NZ", new("New Zealand"), CountryRegion.Oceania),
        New("PA", new("Panama"), CountryRegion.CentralAmerica),
        New("PE", new("Peru"), CountryRegion.SouthAmerica),
        New("PL", new("Poland"), CountryRegion.Europe),
        New("PT", new("Portugal"), CountryRegion.Europe),
        New("RO", new("Romania"), CountryRegion.Europe),
        New("SE", new("Sweden"), CountryRegion.Europe),
        New("SN", new("Senegal"), CountryRegion.Africa),
        New("TH", new("Thailand"), CountryRegion.Asia),
        New("TR", new("Turkey"), CountryRegion.MiddleEast),
        New("UA", new("Ukraine"), CountryRegion.Europe),
        New("US", new("United States"), CountryRegion.NorthAmerica, isPopular: true),
        New("VN", new("Vietnam"), CountryRegion.Asia),
    ];

    /// <summary>
    /// Gives the entries a short form and makes a country not popular unless it says so, which
    /// keeps a new one out of the draws reserved for popular countries. The code is saved as the
    /// person's choice and compared exactly, so renaming one makes an earlier choice fall back to
    /// the world.
    /// </summary>
    private static CountryData New(string code, StringaTradotta name, CountryRegion region, bool isPopular = false) =>
        new(code, name, region, isPopular);
}
