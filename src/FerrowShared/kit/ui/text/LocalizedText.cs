namespace Corvane.FerrowShared;

/// <summary>Translates what its object's label, or text in the world, shows.</summary>
public sealed class LocalizedText : Component, ILocalizer
{
    private Label? label;
    private TextRenderer? worldText;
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

    private string Shown
    {
        get => Label?.Text ?? WorldText?.Text ?? "";
        set
        {
            if (Label is { } label) label.Text = value;
            else if (WorldText is { } worldText) worldText.Text = value;
        }
    }

    private Label? Label => label ??= Get<Label>();

    private TextRenderer? WorldText => worldText ??= Get<TextRenderer>();

    /// <summary>Shows a text as it is, in every language.</summary>
    public void SetText(string sourceText)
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
