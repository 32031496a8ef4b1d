using System.Collections;

/// <summary>Clicks a button once, shortly after the start, and presses it for a moment.</summary>
public sealed class InizializzaEventSystem : Component
{
    public SceneObject bottone { get; set; } = null!;

    public float delayInizializzazione { get; set; } = 0.1f;

    protected override void OnFirstFrame() => Run(ClickCo());

    private IEnumerator ClickCo()
    {
        yield return Wait.RealSeconds(delayInizializzazione);
        if (bottone.Get<Button>() is not { } button) yield break;
        var pointer = new PointerEvent(Fingers.Mouse, bottone.Transform.Position2D);
        button.Click();
        button.OnPointerDown(pointer);
        button.OnPointerUp(pointer, cancelled: false);
    }
}
