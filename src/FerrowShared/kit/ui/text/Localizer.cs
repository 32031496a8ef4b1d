namespace Corvane.FerrowShared;

/// <summary>Has the text beside it translated, a label's or one in the world.</summary>
public sealed class Localizer : Component, ILocalizer
{
    private LocalizedText? cachedTMText;

    /// <summary>Without one, it is what the text shows at first.</summary>
    public LocalizedString? localizedString { get; set; }

    public void Relocalize()
    {
        cachedTMText ??= Get<Label>() is null ? Owner.Add<LocalizedTextMeshPro>() : Owner.Add<LocalizedTextMeshProUGUI>();
        localizedString ??= new LocalizedString(cachedTMText.OriginalKey);
        cachedTMText.text = localizedString.baseLocString;
    }

    protected override void OnCreated() => Relocalize();
}
