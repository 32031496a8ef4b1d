/// <summary>The five shades of one colour, from the light on top to the thick lip below.</summary>
public sealed record ColorRamp(Color Glint, Color Light, Color Base, Color Shade, Color Lip)
{
    internal ColorRamp(string glint, string light, string @base, string shade, string lip)
        : this(Color.Hex(glint), Color.Hex(light), Color.Hex(@base), Color.Hex(shade), Color.Hex(lip))
    {
    }
}
