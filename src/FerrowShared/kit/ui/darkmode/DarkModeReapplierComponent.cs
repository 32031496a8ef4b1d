namespace Corvane.FerrowShared;

/// <summary>A <see cref="DarkModeReapplier"/> for a screen without one of its own.</summary>
public sealed class DarkModeReapplierComponent : Component
{
    private readonly DarkModeReapplier darkModeReapplier = new();

    /// <summary>The screen looks right as it is made.</summary>
    public bool noteAppliedOnAwake { get; set; }

    /// <summary>The screen's togglers; found by themselves when empty.</summary>
    public List<DarkModeToggler> darkModeTogglersList { get; } = [];

    public void Reapply(Component parent) => darkModeReapplier.Reapply(parent);

    protected override void OnCreated()
    {
        if (darkModeTogglersList.Count > 0) darkModeReapplier.SetDarkModeTogglers(darkModeTogglersList);
        if (noteAppliedOnAwake) darkModeReapplier.OnAwake();
    }
}
