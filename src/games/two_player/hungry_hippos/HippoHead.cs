namespace Corvane.Lumira.HungryHippos;

/// <summary>The inside of an open beak: what comes there is eaten.</summary>
public sealed class HippoHead : Component
{
    public Side hippoColor { get; set; }

    public ControllerHungryHippos _controller { get; set; } = null!;

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Get<Fish>() is { } fish) _controller.Catch(fish, hippoColor);
    }
}
