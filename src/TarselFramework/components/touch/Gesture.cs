/// <summary>What two fingers on one <see cref="Touchable"/> do together. Changes are those of the last frame.</summary>
public sealed class Gesture
{
    private const float Up = 90;

    internal Gesture(Tocco firstTouch, Tocco secondTouch)
    {
        this.firstTouch = firstTouch;
        this.secondTouch = secondTouch;
        Measure();
        startDistance = distanza;
        distanzaTocchiInizialeWorld = distanzaTocchiWorld;
        posizioneMediaInizialeScreen = posizioneMediaScreen;
        posizioneMediaInizialeWorld = posizioneMediaWorld;
        rotazioneIniziale = rotazione;
    }

    public Tocco firstTouch { get; }

    public Tocco secondTouch { get; }

    /// <summary>Set by whoever tells a pinch from other gestures.</summary>
    public bool hasPinched { get; set; }

    public bool hasPanned { get; set; }

    public bool hasRotated { get; set; }

    /// <summary>Between the fingers, in shares of the playfield.</summary>
    public float distanza { get; private set; }

    public float startDistance { get; }

    public float distanceChange { get; private set; }

    /// <summary>Between the fingers, in the world.</summary>
    public float distanzaTocchiWorld { get; private set; }

    public float distanzaTocchiInizialeWorld { get; }

    public float deltaDistanzaTocchiWorld { get; private set; }

    /// <summary>Midway between the fingers, in shares of the playfield.</summary>
    public Vector2 posizioneMediaScreen { get; private set; }

    public Vector2 posizioneMediaInizialeScreen { get; }

    public Vector2 deltaPosizioneScreen { get; private set; }

    /// <summary>Midway between the fingers.</summary>
    public Vector3 posizioneMediaWorld { get; private set; }

    public Vector3 posizioneMediaInizialeWorld { get; }

    public Vector3 deltaPosizioneWorld { get; private set; }

    /// <summary>How far the first finger is turned round the second one, in degrees, counter-clockwise from straight above it.</summary>
    public float rotazione { get; private set; }

    public float rotazioneIniziale { get; }

    public float deltaRotazione { get; private set; }

    /// <summary>In real time.</summary>
    public float tempoInizioGesture { get; } = Clock.RealNow;

    /// <summary>None while it goes on.</summary>
    public float? tempoFineGesture { get; private set; }

    /// <summary>Seconds since it began.</summary>
    public float tempoGesture => (tempoFineGesture ?? Clock.RealNow) - tempoInizioGesture;

    public Touchable GetTouchable() => firstTouch.GetTouchable();

    /// <summary>Ends it, though its fingers are down.</summary>
    public void Destroy() => GetTouchable().EndGesture(this, cancelled: false);

    /// <summary>Ends it without telling of its end.</summary>
    public void Cancel() => GetTouchable().EndGesture(this, cancelled: true);

    internal void Follow()
    {
        var (distance, distanceInWorld, rotation) = (distanza, distanzaTocchiWorld, rotazione);
        var (middle, middleInWorld) = (posizioneMediaScreen, posizioneMediaWorld);
        Measure();
        distanceChange = distanza - distance;
        deltaDistanzaTocchiWorld = distanzaTocchiWorld - distanceInWorld;
        deltaPosizioneScreen = posizioneMediaScreen - middle;
        deltaPosizioneWorld = posizioneMediaWorld - middleInWorld;
        deltaRotazione = Rotations.Difference(rotation, rotazione);
    }

    internal void End() => tempoFineGesture = Clock.RealNow;

    private void Measure()
    {
        distanza = Vector2.Distance(firstTouch.posizioneScreen, secondTouch.posizioneScreen);
        distanzaTocchiWorld = Vector3.Distance(firstTouch.posizioneWorld, secondTouch.posizioneWorld);
        posizioneMediaScreen = (firstTouch.posizioneScreen + secondTouch.posizioneScreen) / 2;
        posizioneMediaWorld = (firstTouch.posizioneWorld + secondTouch.posizioneWorld) / 2;
        rotazione = Rotations.Difference(Up, Rotations.Of(firstTouch.posizionePixel - secondTouch.posizionePixel));
    }
}
