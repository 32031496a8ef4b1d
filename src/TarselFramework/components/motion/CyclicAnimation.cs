/// <summary>Moves its object along a curve, over and over.</summary>
public abstract class CyclicAnimation : Component
{
    private bool playingOneShot;
    private bool started;

    /// <summary>Off: the object rests where it is, and goes on from there.</summary>
    public bool isPlaying { get; set; } = true;

    /// <summary>It moves, if only for one cycle.</summary>
    public bool isSwinging => isPlaying || playingOneShot;

    /// <summary>Cycles a second.</summary>
    public float velocita { get; set; } = 1;

    /// <summary>How far this object lags behind others of its kind, in shares of a cycle.</summary>
    public float offsetAnimazione { get; set; }

    public Curve curva { get; set; } = CurvaAnimazione.Pulse();

    /// <summary>Share of the cycle.</summary>
    public float percentualeProgresso { get; set; }

    /// <summary>One cycle from its beginning, also while <see cref="isPlaying"/> is off.</summary>
    public void PlayOneShot()
    {
        percentualeProgresso = 0;
        playingOneShot = true;
    }

    protected override void OnFrame()
    {
        if (!isSwinging) return;
        if (!started) TakeStart();
        started = true;

        percentualeProgresso += Clock.Delta * velocita;
        if (percentualeProgresso > 1)
        {
            percentualeProgresso = playingOneShot && !isPlaying ? 0 : percentualeProgresso % 1;
            playingOneShot = false;
        }

        var place = percentualeProgresso - offsetAnimazione;
        Show(curva.Evaluate(place < 0 ? place + 1 : place));
    }

    /// <summary>Remembers how the object stands before it first moves.</summary>
    protected abstract void TakeStart();

    protected abstract void Show(float value);
}
