namespace Corvane.FerrowShared;

/// <summary>A label that reads in the chosen language.</summary>
public sealed class LocalizedTextMeshProUGUI : LocalizedText
{
    private Label Label => field ??= Get<Label>()!;

    protected override string Shown
    {
        get => Label.Text;
        set => Label.Text = value;
    }
}
