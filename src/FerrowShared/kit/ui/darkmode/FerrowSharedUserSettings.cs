namespace Corvane.FerrowShared;

/// <summary>What the person chose for the look and the language. Each change is saved at once.</summary>
public sealed class FerrowSharedUserSettings
{
    private const string DARK_MODE_PREF = "darkMode";
    private const string LOCALIZATION_INDEX = "locIndex";

    private static FerrowSharedUserSettings? instance;

    private readonly Model model = new("FS_UserSettings");
    private bool darkModeEnabled;
    private int localizationIndex;

    static FerrowSharedUserSettings() => UserData.Reloaded += () => instance = null;

    private FerrowSharedUserSettings() => Load();

    public static FerrowSharedUserSettings Instance => instance ??= new FerrowSharedUserSettings();

    public bool DarkModeEnabled
    {
        get => darkModeEnabled;
        set
        {
            darkModeEnabled = value;
            model.SetBool(DARK_MODE_PREF, value);
            model.Save();
        }
    }

    /// <summary>-1 when none was chosen.</summary>
    public int LocalizationIndex
    {
        get => localizationIndex;
        set
        {
            localizationIndex = value;
            model.SetInt(LOCALIZATION_INDEX, value);
            model.Save();
        }
    }

    /// <summary>Takes what is stored.</summary>
    public void Load()
    {
        darkModeEnabled = model.GetBool(DARK_MODE_PREF);
        localizationIndex = model.GetInt(LOCALIZATION_INDEX, -1);
    }
}
