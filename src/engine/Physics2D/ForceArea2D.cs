namespace Engine;

/// <summary>Pushes every body that overlaps its triggers, like wind or a current, whatever the number of its colliders.</summary>
public sealed class ForceArea2D : Component
{
    private readonly HashSet<Body2D> pushed = [];
    private long step;

    public Vector2 Force { get; set; }

    protected internal override void OnTriggerEntered(Collider2D other) => Push(other.Body);

    protected internal override void OnTriggerStayed(Collider2D other) => Push(other.Body);

    private void Push(Body2D? body)
    {
        if (step != Contacts2D.Step) pushed.Clear();
        step = Contacts2D.Step;
        if (body is not null && pushed.Add(body)) body.AddForce(Force);
    }
}
