namespace Corvane.FerrowShared;

/// <summary>Translates what a text on the same object shows.</summary>
public abstract class LocalizedText : Component, ILocalizer
{
    // Empty for a text that is not to be translated.
    private LocalizedString? localizedStr;

    /// <summary>Shows whatever is written into it.</summary>
    public bool disableAutoTranslate { get; set; }

    /// <summary>The text before its translation.</summary>
    public string OriginalKey => localizedStr?.baseLocString ?? Shown;

    /// <summary>Reads as it is shown; what is written is translated.</summary>
    public string text
    {
        get
        {
            AdoptShownText();
            return Shown;
        }
        set
        {
            if (!disableAutoTranslate) localizedStr = value;
            Shown = disableAutoTranslate ? value : localizedStr!;
        }
    }

    protected abstract string Shown { get; set; }

    /// <summary>Shows a text as it is, in every language.</summary>
    /// <param name="syncTextInputBox">There is no other box that it could stand in.</param>
    public void SetText(string sourceText, bool syncTextInputBox = true)
    {
        localizedStr = "";
        Shown = sourceText;
    }

    public void Relocalize()
    {
        if (localizedStr is { baseLocString.Length: > 0 }) Shown = localizedStr;
    }

    protected override void OnCreated() => AdoptShownText();

    private void AdoptShownText()
    {
        if (!disableAutoTranslate && localizedStr is null) text = Shown;
    }
}
