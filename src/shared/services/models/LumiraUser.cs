namespace Corvane.Shared;

/// <summary>The user with what only this collection asks.</summary>
public sealed class LumiraUser : User
{
    public static new LumiraUser instance => (LumiraUser)User.instance;

    /// <summary>Two-letter code of the chosen country, or empty.</summary>
    public string countrySelected { get; set; } = "";

    public override void Load()
    {
        base.Load();
        countrySelected = GetPrefString(nameof(countrySelected));
    }

    public override void Save()
    {
        SetPrefString(nameof(countrySelected), countrySelected);
        base.Save();
    }
}
