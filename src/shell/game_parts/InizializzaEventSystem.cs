using System.Collections;

/// <summary>Clicks a button once, shortly after the start.</summary>
public sealed class InizializzaEventSystem : Component
{
    public SceneObject bottone { get; set; } = null!;

    public float delayInizializzazione { get; set; } = 0.1f;

    protected override void OnFirstFrame() => Run(ClickCo());

    private IEnumerator ClickCo()
    {
        yield return Wait.RealSeconds(delayInizializzazione);
        bottone.Get<Button>()?.Click();
    }
}
