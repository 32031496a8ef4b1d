namespace Corvane.FerrowShared;

/// <summary>Gives a screen its light or its dark look.</summary>
public sealed class DarkModeToggler : Component
{
    private bool? lastTimeAppliedWasDarkMode;

    /// <summary>To be seen in the light look only.</summary>
    public List<SceneObject> lightObjects { get; } = [];

    public List<SceneObject> darkObjects { get; } = [];

    public List<ImageColorAdjustment> imageColorAdjustments { get; } = [];

    public List<SpriteColorAdjustment> spriteColorAdjustments { get; } = [];

    public List<TextColorAdjustment> textColorAdjustments { get; } = [];

    public List<CameraColorAdjustment> cameraColorAdjustments { get; } = [];

    public void Apply()
    {
        var dark = FerrowSharedUserSettings.Instance.DarkModeEnabled;
        if (lastTimeAppliedWasDarkMode == dark) return;
        lastTimeAppliedWasDarkMode = dark;

        ApplyTo(lightObjects, "lightObject", item => item.Active = !dark);
        ApplyTo(darkObjects, "darkObject", item => item.Active = dark);
        foreach (var (image, light, night) in imageColorAdjustments) ApplyTo([image], "image", item => item.Color = dark ? night : light);
        foreach (var (sprites, light, night) in spriteColorAdjustments) ApplyTo(sprites, "sprite", item => item.Color = dark ? night : light);
        foreach (var (texts, light, night) in textColorAdjustments) ApplyTo(texts, "txt", item => item.Color = dark ? night : light);
        foreach (var (camera, light, night) in cameraColorAdjustments) ApplyTo([camera], "camera", item => item.Background = dark ? night : light);
    }

    protected override void OnFirstFrame() => Apply();

    /// <summary>What is gone is logged and left out.</summary>
    private void ApplyTo<T>(IEnumerable<T> items, string kind, Action<T> change) where T : class
    {
        foreach (var item in items)
        {
            if (Enforce.NotNullEngine(item, () => $"DarkModeToggler({Owner.Name}) - {kind} is null")) change(item);
        }
    }
}
