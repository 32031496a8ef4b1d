using System.Text;

namespace Corvane.FerrowShared;

/// <summary>
/// Packs values of any width, up to 64 bits, one after another into text, lowest bit first. Whoever reads it has to
/// know the widths.
/// </summary>
public sealed class Base64Writer(StringBuilder sb)
{
    private ulong group;
    private int groupLength;

    public Base64Writer() : this(new StringBuilder())
    {
    }

    public Base64Writer(int capacity) : this(new StringBuilder(capacity))
    {
    }

    /// <summary>Empties the text, a shared one too.</summary>
    public void Reset()
    {
        sb.Clear();
        group = 0;
        groupLength = 0;
    }

    public void Add(bool b) => Add(b ? 1ul : 0, 1);

    public void Add(ulong v, int bits)
    {
        while (bits > 0)
        {
            var taken = Math.Min(bits, Base64.BitsPerCharacter - groupLength);
            group |= (v & (1ul << taken) - 1) << groupLength;
            groupLength += taken;
            v >>= taken;
            bits -= taken;
            if (groupLength == Base64.BitsPerCharacter) WriteGroup();
        }
    }

    public void Add(uint v, int bits) => Add((ulong)v, bits);

    public void Add(long v, int bits) => Add((ulong)v, bits);

    /// <summary>A sign, then the amount in what is left of the width.</summary>
    public void AddSigned(long v, int bits)
    {
        Add(v > 0);
        Add((ulong)(v < 0 ? -v : v), bits - 1);
    }

    public void AddSigned(int v, int bits) => AddSigned((long)v, bits);

    /// <summary>Rounded to whole parts of 1 / multiplier.</summary>
    public void AddSignedFloat(float f, int multiplier, int bits) => AddSigned((int)MathF.Round(f * multiplier), bits);

    public void AddSignedFloat(float f) => Add(BitConverter.SingleToUInt32Bits(f), 32);

    public void AddSignedDouble(double v) => Add(BitConverter.DoubleToUInt64Bits(v), 64);

    public void Add(Vector2 v)
    {
        AddSignedFloat(v.X);
        AddSignedFloat(v.Y);
    }

    public void Add(Vector3 v)
    {
        AddSignedFloat(v.X);
        AddSignedFloat(v.Y);
        AddSignedFloat(v.Z);
    }

    public void Add(Quaternion v)
    {
        AddSignedFloat(v.X);
        AddSignedFloat(v.Y);
        AddSignedFloat(v.Z);
        AddSignedFloat(v.W);
    }

    public void Add(Vector2? v)
    {
        Add(v.HasValue);
        if (v is { } vector) Add(vector);
    }

    public void Add(Vector3? v)
    {
        Add(v.HasValue);
        if (v is { } vector) Add(vector);
    }

    public void Add(TimerExcludingAppPauses? t)
    {
        Add(t is not null);
        if (t is not null) AddSignedFloat(t.TimePassedInSeconds);
    }

    public void Add(NullableTimerExAppPauses t)
    {
        Add(!t.IsNull);
        if (!t.IsNull) AddSignedFloat(t.TimePassedInSeconds);
    }

    /// <summary>All that was written; what follows begins a new character.</summary>
    public string OutputToString()
    {
        if (groupLength > 0) WriteGroup();
        return sb.ToString();
    }

    private void WriteGroup()
    {
        sb.Append(Base64.ToCharacter(group));
        group = 0;
        groupLength = 0;
    }
}
