/// <summary>What two fingers on one <see cref="Touchable"/> do together. Changes are those of the last frame.</summary>
public sealed class Gesture
{
    internal Gesture(Tocco toccoUno, Tocco toccoDue)
    {
        this.toccoUno = toccoUno;
        this.toccoDue = toccoDue;
        Measure();
        distanzaIniziale = distanza;
    }

    public Tocco toccoUno { get; }

    public Tocco toccoDue { get; }

    /// <summary>Between the fingers, in shares of the playfield.</summary>
    public float distanza { get; private set; }

    public float distanzaIniziale { get; }

    public float deltaDistanza { get; private set; }

    /// <summary>Midway between the fingers.</summary>
    public Vector3 posizioneMediaWorld { get; private set; }

    public Vector3 deltaPosizioneWorld { get; private set; }

    /// <summary>Direction from the first finger to the second, in degrees.</summary>
    public float rotazione { get; private set; }

    public float deltaRotazione { get; private set; }

    internal void Follow()
    {
        var (distance, middle, rotation) = (distanza, posizioneMediaWorld, rotazione);
        Measure();
        deltaDistanza = distanza - distance;
        deltaPosizioneWorld = posizioneMediaWorld - middle;
        deltaRotazione = Rotations.Difference(rotation, rotazione);
    }

    private void Measure()
    {
        distanza = Vector2.Distance(toccoUno.posizioneScreen, toccoDue.posizioneScreen);
        posizioneMediaWorld = (toccoUno.posizioneWorld + toccoDue.posizioneWorld) / 2;
        rotazione = Rotations.Of(toccoDue.posizionePixel - toccoUno.posizionePixel);
    }
}
