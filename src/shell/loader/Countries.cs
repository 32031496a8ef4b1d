namespace Corvane.Packages.Countries;

/// <summary>The countries whose flags the collection has.</summary>
internal static class Countries
{
    /// <summary>For those who play for nobody, or whose country nobody knows.</summary>
    public static readonly CountryData World = New("WORLD", "The world", CountryRegion.Other);

    /// <summary>By name, after the world.</summary>
    public static IReadOnlyList<CountryData> All { get; } = [World, .. Nations().OrderBy(country => country.Name, StringComparer.CurrentCulture)];

    private static IEnumerable<CountryData> Nations() =>
    [
        New("AE", "United Arab Emirates", CountryRegion.ArabStates),
        New("AR", "Argentina", CountryRegion.SouthAmerica, isPopular: true),
        New("AT", "Austria", CountryRegion.Europe),
        New("AU", "Australia", CountryRegion.Oceania),
        New("BE", "Belgium", CountryRegion.Europe),
        New("BR", "Brazil", CountryRegion.SouthAmerica, isPopular: true),
        New("CA", "Canada", CountryRegion.NorthAmerica),
        New("CH", "Switzerland", CountryRegion.Europe),
        New("CI", "Ivory Coast", CountryRegion.Africa),
        New("CL", "Chile", CountryRegion.SouthAmerica),
        New("CN", "China", CountryRegion.Asia),
        New("CO", "Colombia", CountryRegion.SouthAmerica),
        New("CR", "Costa Rica", CountryRegion.CentralAmerica),
        New("CZ", "Czechia", CountryRegion.Europe),
        New("DE", "Germany", CountryRegion.Europe, isPopular: true),
        New("DK", "Denmark", CountryRegion.Europe),
        New("EE", "Estonia", CountryRegion.Europe),
        New("ES", "Spain", CountryRegion.Europe, isPopular: true),
        New("FI", "Finland", CountryRegion.Europe),
        New("FR", "France", CountryRegion.Europe, isPopular: true),
        New("GB", "United Kingdom", CountryRegion.Europe, isPopular: true),
        New("GR", "Greece", CountryRegion.Europe),
        New("HU", "Hungary", CountryRegion.Europe),
        New("ID", "Indonesia", CountryRegion.Asia),
        New("IE", "Ireland", CountryRegion.Europe),
        New("IL", "Israel", CountryRegion.MiddleEast),
        New("IN", "India", CountryRegion.Asia, isPopular: true),
        New("IS", "Iceland", CountryRegion.Europe),
        New("IT", "Italy", CountryRegion.Europe, isPopular: true),
        New("JP", "Japan", CountryRegion.Asia, isPopular: true),
        New("KR", "South Korea", CountryRegion.Asia),
        New("MA", "Morocco", CountryRegion.ArabStates),
        New("MX", "Mexico", CountryRegion.NorthAmerica, isPopular: true),
        New("NG", "Nigeria", CountryRegion.Africa),
        New("NL", "Netherlands", CountryRegion.Europe),
        New("NO", "Norway", CountryRegion.Europe),
        New("NZ", "New Zealand", CountryRegion.Oceania),
        New("PA", "Panama", CountryRegion.CentralAmerica),
        New("PE", "Peru", CountryRegion.SouthAmerica),
        New("PL", "Poland", CountryRegion.Europe),
        New("PT", "Portugal", CountryRegion.Europe),
        New("RO", "Romania", CountryRegion.Europe),
        New("SE", "Sweden", CountryRegion.Europe),
        New("SN", "Senegal", CountryRegion.Africa),
        New("TH", "Thailand", CountryRegion.Asia),
        New("TR", "Turkey", CountryRegion.MiddleEast),
        New("UA", "Ukraine", CountryRegion.Europe),
        New("US", "United States", CountryRegion.NorthAmerica, isPopular: true),
        New("VN", "Vietnam", CountryRegion.Asia),
    ];

    private static CountryData New(string code, string name, CountryRegion region, bool isPopular = false) =>
        new(code, new StringaTradotta(code, ("en", name)), region, isPopular);
}
