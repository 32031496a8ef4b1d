namespace Engine;

/// <summary>Two colliders that touch, the older one first.</summary>
internal sealed class Touch2D(Collider2D older, Collider2D younger)
{
    public Collider2D Older { get; } = older;

    public Collider2D Younger { get; } = younger;

    public (Collider2D, Collider2D) Pair => (Older, Younger);

    public bool IsTrigger { get; } = older.IsTrigger || younger.IsTrigger;

    /// <summary>The last step in which they touched.</summary>
    public long Step { get; set; }

    /// <summary>Whether their objects know of it.</summary>
    public bool IsTold { get; set; }

    /// <summary>One of them was switched off since.</summary>
    public bool IsCut { get; set; }

    public Contact2D ForOlder { get; private set; }

    public Contact2D ForYounger => Mirror(ForOlder);

    /// <summary>Takes how one of the two sees it.</summary>
    public void See(in Contact2D contact) => ForOlder = contact.Own == Older ? contact : Mirror(contact);

    private static Contact2D Mirror(in Contact2D contact) =>
        new(contact.Other, contact.Own, contact.Point, -contact.Normal, -contact.RelativeVelocity);
}
