namespace Corvane.FerrowShared;

/// <summary>Brings a screen's togglers in line with the setting, if that has changed since the last time.</summary>
public sealed class DarkModeReapplier
{
    private bool? lastDarkModeAppliedVal;
    private IReadOnlyList<DarkModeToggler>? darkModeTogglers;

    private static bool Setting => FerrowSharedUserSettings.Instance.DarkModeEnabled;

    /// <summary>The screen looks right as it is.</summary>
    public void OnAwake() => lastDarkModeAppliedVal = Setting;

    /// <summary>Names the togglers, instead of those found below the first parent.</summary>
    public void SetDarkModeTogglers(IReadOnlyList<DarkModeToggler> togglers)
    {
        if (Enforce.Null(darkModeTogglers)) darkModeTogglers = togglers;
    }

    public void Reapply(Component parent)
    {
        if (lastDarkModeAppliedVal == Setting) return;
        using var timer = new DisposableTimer("DarkModeReapplier.Reapply()");
        darkModeTogglers ??= parent.Owner.GetAllInChildren<DarkModeToggler>();
        foreach (var toggler in darkModeTogglers) toggler.Apply();
        lastDarkModeAppliedVal = Setting;
    }
}
