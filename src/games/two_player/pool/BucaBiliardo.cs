namespace Corvane.Lumira.Pool;

/// <summary>Where balls fall into a pocket.</summary>
public sealed class BucaBiliardo : Component
{
    public ControllerPool controllerPool { get; set; } = null!;

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Get<TagPallaBiliardo>() is not { } ball) return;
        if (ball.Body.Velocity.Length() <= controllerPool.velocitaMassimaPerEntrareInBuca) return;
        controllerPool.PallaInBuca(ball.tipoPalla, ball.Owner, Owner);
    }
}
