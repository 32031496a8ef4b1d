namespace Corvane.Lumira.Cornhole;

/// <summary>What there is to say about one kind of fate, one after the other.</summary>
internal sealed class Remarks(params StringaTradotta[] remarks)
{
    private int next;

    public string Next() => remarks[next++ % remarks.Length];
}
