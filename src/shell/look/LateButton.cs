/// <summary>Lets a screen's button come up only after a while, so that nobody presses it who still plays.</summary>
public sealed class LateButton : Component
{
    private const float TimeToSee = 1.2f;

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

    /// <summary>A game is over, but hands still play: until everybody has seen it, keys don't lead to the way out either.</summary>
    public void RestAfterPlay()
    {
        Rest(TimeToSee);
        ControllerMenu.Instance!.Rest(TimeToSee);
    }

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
