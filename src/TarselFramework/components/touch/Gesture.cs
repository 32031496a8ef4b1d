/// <summary>What two fingers on one <see cref="Touchable"/> do together. Changes are those of the last frame.</summary>
public sealed class Gesture
{
    internal Gesture(Tocco firstTouch, Tocco secondTouch)
    {
        this.firstTouch = firstTouch;
        this.secondTouch = secondTouch;
        Measure();
        startDistance = distanza;
    }

    public Tocco firstTouch { get; }

    public Tocco secondTouch { get; }

    /// <summary>Between the fingers, in shares of the playfield.</summary>
    public float distanza { get; private set; }

    public float startDistance { get; }

    public float distanceChange { get; private set; }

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
        distanceChange = distanza - distance;
        deltaPosizioneWorld = posizioneMediaWorld - middle;
        deltaRotazione = Rotations.Difference(rotation, rotazione);
    }

    private void Measure()
    {
        distanza = Vector2.Distance(firstTouch.posizioneScreen, secondTouch.posizioneScreen);
        posizioneMediaWorld = (firstTouch.posizioneWorld + secondTouch.posizioneWorld) / 2;
        rotazione = Rotations.Of(secondTouch.posizionePixel - firstTouch.posizionePixel);
    }
}
