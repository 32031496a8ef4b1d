using System.Globalization;

namespace Corvane.Lumira.Robot;

/// <summary>The life that a robot has left, above it as long as it runs down.</summary>
public sealed class LifeCounter : Component
{
    private const float Duration = 0.9f;

    private float until;

    public Label Number { get; set; } = null!;

    public void Show(int life)
    {
        until = Clock.Now + Duration;
        Number.Text = life.ToString(CultureInfo.InvariantCulture);
        Number.Owner.Active = true;
    }

    protected override void OnFrame()
    {
        if (Clock.Now > until) Number.Owner.Active = false;
    }
}
