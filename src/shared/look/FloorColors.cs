/// <summary>The colours of a floor: its surface, the quiet pattern on it, and its edge.</summary>
public sealed record FloorColors(Color Base, Color Pattern, Color Lip)
{
    internal FloorColors(string @base, string pattern, string lip)
        : this(Color.Hex(@base), Color.Hex(pattern), Color.Hex(lip))
    {
    }
}
