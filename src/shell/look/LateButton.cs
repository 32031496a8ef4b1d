/// <summary>Lets a screen's button come up only after a while, so that nobody presses it who still plays.</summary>
internal sealed class LateButton : Component
{
    private float left;

    /// <summary>The button, or what holds several.</summary>
    public SceneObject Button
    {
        get;
        set
        {
            field = value;
            value.Add<Transizione>(pop => pop.timeIndipendent = true);
        }
    } = null!;

    public void Rest(float seconds)
    {
        left = seconds;
        Button.Active = seconds == 0;
    }

    protected override void OnFrame()
    {
        if (left == 0) return;
        left = MathF.Max(0, left - Clock.RealDelta);
        if (left == 0) Button.Appari();
    }
}
