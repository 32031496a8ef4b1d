/*
 * Keeps a float average as a running total and a count. It is a mutable struct, so Add on a copy
 * leaves the source as it was.
 */
namespace Corvane.FerrowShared;

/// <summary>An <see cref="AverageFloat"/> that allocates nothing.</summary>
public struct AvFloat
{
    public float total;
    public int n;

    public readonly float Average => n == 0 ? -1 : (float)total / n;

    public static AvFloat operator +(AvFloat a, AvFloat b)
    {
        // Changes only the by-value copy of the caller's operand.
        a.Add(b);
        return a;
    }

    public readonly float GetAverage() => Average;

    public void Add(float v)
    {
        total += v;
        n++;
    }

    public void Add(AvFloat other)
    {
        total += other.total;
        n += other.n;
    }

    public override readonly string ToString() => $"[av:{Average:N3}, n:{n}, total:{total:N3}]";
}
