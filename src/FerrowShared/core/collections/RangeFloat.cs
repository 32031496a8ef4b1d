namespace Corvane.FerrowShared;

/// <summary>From one number to another.</summary>
public readonly record struct RangeFloat(float min, float max)
{
    public RangeFloat() : this(0, 1)
    {
    }

    /// <summary>Goes beyond both ends for shares outside 0…1.</summary>
    public float Lerp(float v) => float.Lerp(min, max, v);
}
