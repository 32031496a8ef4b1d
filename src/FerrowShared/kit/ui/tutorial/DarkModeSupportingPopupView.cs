namespace Corvane.FerrowShared;

/// <summary>A popup that takes on the light or the dark look when it opens.</summary>
public abstract class DarkModeSupportingPopupView : VelmoraPopupView
{
    private readonly DarkModeReapplier darkModeReapplier = new();

    /// <summary>The popup looks right as it is made.</summary>
    protected virtual bool AvoidFirstReapplyIfNotNecessary => true;

    public override void Open()
    {
        base.Open();
        ReapplyDarkModeSetting();
    }

    public void ReapplyDarkModeSetting() => darkModeReapplier.Reapply(this);

    protected override void OnCreated()
    {
        base.OnCreated();
        if (AvoidFirstReapplyIfNotNecessary) darkModeReapplier.OnAwake();
    }
}
