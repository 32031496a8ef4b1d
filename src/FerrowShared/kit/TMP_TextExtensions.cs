namespace Corvane.FerrowShared;

public static class TMP_TextExtensions
{
    /// <summary>Shows the text in the chosen language. A label that is missing shows nothing.</summary>
    public static void SetLocalized(this Label? text, string key) => text?.Text = LocalizationManager.Instance.GetLocalizedStr(key);
}
