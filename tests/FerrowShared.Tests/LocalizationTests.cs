using System.Globalization;

public sealed class LocalizationTests : IDisposable
{
    private const int Italian = 3;

    private readonly TestWorld world = new();
    private readonly LocalizationData? shipped = LocalizationData.Shipped;

    public LocalizationTests() => LocalizationData.Shipped = new LocalizationData
    {
        languages = [Language.English, Language.Portuguese, Language.German, Language.Italian],
        localizationEntries =
        [
            new LocalizationEntry("Level {0}", "Nível {0}", "Stufe {0}", "Livello {0}"),
            new LocalizationEntry("Tap", "Toque", "Tippe", " "),
        ],
    };

    public void Dispose()
    {
        LocalizationData.Shipped = shipped;
        LocalizationManager.PreLoad(0);
    }

    [Fact]
    public void TheScreenFollowsTheLanguage()
    {
        var canvas = UiObject.Create("canvas");
        var (caption, name, sign) = (AddText("Level {0}"), AddText(""), new SceneObject("sign").Add<TextRenderer>(text => text.Text = "Level {0}"));
        sign.Owner.Add<Localizer>();
        name.SetText("Tap");

        LocalizationManager.Relocalize(new CultureInfo("it-IT"));
        Assert.Equal(("Livello {0}", "Livello {0}", "Tap", "Livello 7"), (caption.text, sign.Text, name.text, new LocalizedString("Level {0}").FormatString(7)));
        LocalizationManager.Relocalize(new CultureInfo("nl-NL"));
        Assert.Equal(("Level {0}", "Level {0}", "Tap"), (caption.text, caption.OriginalKey, name.text));
        Assert.Empty(world.LoggedLines);

        LocalizedText AddText(string text) => canvas.AddLabel(text, 24).Owner.Add<LocalizedTextMeshProUGUI>();
    }

    [Fact]
    public void WhatIsNotTranslatedStaysReadable()
    {
        LocalizationManager.PreLoad(Italian);
        Assert.Null(LocalizationManager.Instance.GetLocalizedStr(null));
        Assert.Equal(("Tap", "Swipe"), (new LocalizedString("Tap").GetLocalized(), new LocalizedString("Swipe").GetLocalized()));
        Assert.Equal(2, world.LoggedLines.Count);

        LocalizationData.Shipped!.localizationEntries.Add(new LocalizationEntry("Half", "Metade"));
        LocalizationManager.PreLoad(Italian);
        Assert.Equal((0, "Level {0}"), (LocalizationManager.Instance.CurrentLanguageIndex, new LocalizedString("Level {0}").GetLocalized()));

        LocalizationData.Shipped = null;
        LocalizationManager.PreLoad(Italian);
        Assert.Equal("Tap", new LocalizedString("Tap").GetLocalized());
        Assert.Empty(LocalizationManager.Instance.Laguages);
    }

    [Fact]
    public void TranslatorsFindWhatIsMissing()
    {
        var data = LocalizationData.Shipped!;
        Assert.Equal(["Tap"], data.FilteredEntries(null, 0, onlyMissingTranslations: true, false).Select(entry => entry.key));
        Assert.Equal(["Level {0}"], data.FilteredEntries("LIVELLO", 3, false, false).Select(entry => entry.key));
        Assert.Equal(["key(English)", "Portuguese", "German", "Italian"], data.GetLocalizationCSVHeader()!);
        Assert.Equal((true, false), (data.TryRemoveWithKey("Tap"), data.HasKey("Tap")));

        LocalizationScannerHelper.StartTracking();
        foreach (var text in (string[])["Tap", "Swipe", "Tap"]) LocalizationScannerHelper.Add(text);
        Assert.Equal(2, LocalizationScannerHelper.TrackingStringsCount());
    }
}
