using System.Collections;

/// <summary>Lets its object disappear some time after it appeared.</summary>
internal sealed class HidesLater : Component
{
    public float Seconds { get; set; } = 3;

    protected override void OnEnabled() => Run(HideCo());

    private IEnumerator HideCo()
    {
        yield return Wait.RealSeconds(Seconds);
        Owner.Scompari();
    }
}
