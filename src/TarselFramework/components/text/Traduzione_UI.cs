/// <summary>Writes a translated text into the label or the world text of its object.</summary>
public sealed class Traduzione_UI : Component
{
    public StringaTradotta? assetTraduzione { get; set; }

    public void Traduci()
    {
        if (assetTraduzione?.GetStringaTradotta() is not { } text) return;
        if (Get<Label>() is { } label) label.Text = text;
        else if (Get<TextRenderer>() is { } worldText) worldText.Text = text;
    }

    protected override void OnEnabled() => Traduci();
}
