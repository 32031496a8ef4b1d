namespace Corvane.FerrowShared;

/// <summary>What the person chose for the look and the language. Each change is saved at once.</summary>
public sealed class FerrowSharedUserSettings
{
    private const string DARK_MODE_PREF = "darkMode";
    private const string LOCALIZATION_INDEX = "locIndex";

    private readonly Model model = new("FS_UserSettings");

    private FerrowSharedUserSettings()
    {
    }

    public static FerrowSharedUserSettings Instance { get; } = new();

    public bool DarkModeEnabled
    {
        get => model.GetBool(DARK_MODE_PREF);
        set
        {
            model.SetBool(DARK_MODE_PREF, value);
            model.Save();
        }
    }

    /// <summary>-1 when none was chosen.</summary>
    public int LocalizationIndex
    {
        get => model.GetInt(LOCALIZATION_INDEX, -1);
        set
        {
            model.SetInt(LOCALIZATION_INDEX, value);
            model.Save();
        }
    }
}
