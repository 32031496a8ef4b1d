namespace Engine;

/// <summary>What decides when a renderer or a sorting group is drawn among those beside it.</summary>
internal sealed class DrawPlace(Component owner)
{
    private static long lastAge;

    private readonly long age = ++lastAge;
    private DrawPlace? group;
    private int nesting;
    private float depth;

    public int Order { get; set => Display.Set(ref field, value); }

    /// <summary>The sorting group that holds it.</summary>
    public DrawPlace? Group
    {
        get => group;
        set
        {
            group = value;
            nesting = value is null ? 0 : value.nesting + 1;
        }
    }

    /// <summary>Notes how far away it is, as seen in a direction.</summary>
    public void Measure(Vector3 forward)
    {
        depth = Vector3.Dot(owner.Transform.Position, forward);
        group?.Measure(forward);
    }

    /// <summary>Nothing but their distance decides which one comes first.</summary>
    public bool IsBeside(DrawPlace other) => Order == other.Order && group == other.group;

    /// <summary>Negative when the first is drawn before the second. Those of one group stay together.</summary>
    public static int Compare(DrawPlace a, DrawPlace b)
    {
        while (a.nesting > b.nesting) a = a.group!;
        while (b.nesting > a.nesting) b = b.group!;
        while (a.group != b.group) (a, b) = (a.group!, b.group!);
        if (a.Order != b.Order) return a.Order.CompareTo(b.Order);
        if (a.depth != b.depth) return b.depth.CompareTo(a.depth);
        return a.age.CompareTo(b.age);
    }
}
