/// <summary>A shuffle bag: draws whole numbers in [minimo, massimo) and repeats none before every one had its turn.</summary>
public sealed class RandomizerNonRipete(int minimo, int massimo)
{
    private const int TriesToAvoidLast = 100;

    private readonly HashSet<int> drawn = [];
    private int? last;

    public bool haEstrattoTuttiAlmenoUnaVolta { get; private set; }

    public int Estrai()
    {
        var value = Draw();
        for (var tries = 0; value == last && tries < TriesToAvoidLast; tries++) value = Draw();
        last = value;
        SetNumeroComeGiaEstratto(value);
        return value;
    }

    public void SetNumeroComeGiaEstratto(int value)
    {
        if (value < minimo || value >= massimo) return;
        drawn.Add(value);
        if (drawn.Count < massimo - minimo) return;
        drawn.Clear();
        haEstrattoTuttiAlmenoUnaVolta = true;
    }

    private int Draw()
    {
        var steps = Randomness.Range(0, massimo - minimo - drawn.Count);
        var value = minimo;
        while (true)
        {
            if (!drawn.Contains(value) && steps-- == 0) return value;
            value++;
        }
    }
}
