namespace Corvane.Packages.Countries;

/// <summary>A country that one can play for.</summary>
/// <param name="Code">Two letters; also names the picture of the flag.</param>
public sealed record CountryData(string Code, StringaTradotta LocalizedName, CountryRegion Region, bool IsPopular = false)
{
    public string Name => LocalizedName.GetStringaTradotta();

    public Sprite Flag => Sprite.Load($"flags/{Code.ToLowerInvariant()}");
}
