namespace Corvane.Lumira.Basket;

/// <summary>Tells what its object feels of the ball.</summary>
public sealed class Feeler : Component
{
    private bool isTouched;

    public Action<Contact3D>? Hit { get; set; }

    /// <summary>Every frame in which the ball lies on it.</summary>
    public Action? Touched { get; set; }

    /// <summary>The ball came into an area that lets it pass.</summary>
    public Action? Entered { get; set; }

    protected override void OnCollisionStarted(Contact3D contact)
    {
        if (!IsBall(contact.Other)) return;
        isTouched = true;
        Hit?.Invoke(contact);
    }

    protected override void OnCollisionEnded(Contact3D contact) => isTouched &= !IsBall(contact.Other);

    protected override void OnFrame()
    {
        if (isTouched) Touched?.Invoke();
    }

    protected override void OnTriggerEntered(Collider3D other)
    {
        if (IsBall(other)) Entered?.Invoke();
    }

    /// <summary>Nothing else has a body, and fingers feel for the ball around it.</summary>
    private static bool IsBall(Collider3D other) => other is { IsTrigger: false, Body: not null };
}
