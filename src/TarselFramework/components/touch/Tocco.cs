/// <summary>One finger on a <see cref="Touchable"/>, from the moment it meets the area until it lifts.</summary>
public sealed class Tocco
{
    private readonly Touchable area;

    /// <summary>The camera where it began. Its world stays that one's, also when it slides on into another's view.</summary>
    private readonly Camera? eye;

    internal Tocco(Touchable area, Camera? eye, int fingerId, Vector2 pixel, bool isOver, Vector3 world)
    {
        this.area = area;
        this.eye = eye;
        this.fingerId = fingerId;
        isOnGameObject = isOver;
        posizionePixel = posizioneInizialePixel = posizioneVirtuale = pixel;
        posizioneInizialeScreen = posizioneScreen;
        posizioneWorld = posizioneInizialeWorld = world;
        raycastInfo = isOver ? area.Meet(pixel, eye) : null;
        var position = area.Transform.Position;
        offsetToccoInizialeWorld = position - world;
        offsetToccoInizialeScreen = ToPixel(position) / Screen.Size - posizioneScreen;
    }

    public int fingerId { get; }

    /// <summary>Scripted, with no real finger behind it.</summary>
    public bool isVirtual => fingerId <= Touchable.FirstVirtualFinger;

    public TouchType touchType => isVirtual ? TouchType.Virtuale : fingerId <= Fingers.Mouse ? TouchType.Mouse : TouchType.Touch;

    public Vector3 posizioneWorld { get; private set; }

    public Vector3 posizioneInizialeWorld { get; }

    /// <summary>Movement since the previous frame.</summary>
    public Vector3 deltaPosizioneWorld { get; private set; }

    /// <summary>Mean of this and the previous frame's movement.</summary>
    public Vector3 deltaPosizioneWorldSmooth { get; private set; }

    /// <summary>In the playfield's pixels.</summary>
    public Vector2 posizionePixel { get; private set; }

    public Vector2 posizioneInizialePixel { get; }

    /// <summary>In shares of the playfield.</summary>
    public Vector2 posizioneScreen => posizionePixel / Screen.Size;

    public Vector2 posizioneInizialeScreen { get; }

    /// <summary>Movement since the previous frame.</summary>
    public Vector2 deltaPosizioneScreen { get; private set; }

    /// <summary>Mean of this and the previous frame's movement.</summary>
    public Vector2 deltaPosizioneScreenSmooth { get; private set; }

    /// <summary>Length of the finger's way so far, in shares of the playfield.</summary>
    public float distanzaPercorsaScreen { get; private set; }

    /// <summary>Length of the finger's way so far, in the world.</summary>
    public float distanzaPercorsaWorld { get; private set; }

    /// <summary>From where the touch began to where it is.</summary>
    public Vector2 direzioneSwipeScreen => posizioneScreen - posizioneInizialeScreen;

    public Vector3 direzioneSwipeWorld => posizioneWorld - posizioneInizialeWorld;

    /// <summary>From the finger to the object's position, when the touch began.</summary>
    public Vector2 offsetToccoInizialeScreen { get; }

    public Vector3 offsetToccoInizialeWorld { get; }

    /// <summary>Seconds of real time since it began.</summary>
    public float duration { get; private set; }

    /// <summary>In real time.</summary>
    public float startTouchTime { get; } = Clock.RealNow;

    /// <summary>None while the finger is down.</summary>
    public float? endTouchTime { get; private set; }

    /// <summary>Nobody let go: a pause, the other side's turn, the system or the game ended it.</summary>
    public bool wasTakenAway { get; internal set; }

    public bool isDestroyed => endTouchTime is not null;

    public bool isOverUI => !isVirtual && UserInterface.IsOver(posizionePixel);

    /// <summary>The finger is over the area now.</summary>
    public bool isOnGameObject { get; private set; }

    /// <summary>The object's 2D collider lies where the finger went down, though either may have moved since.</summary>
    public bool beganOnGameObject => area.Covers(posizioneInizialeWorld);

    /// <summary>Where it last met the area's 3D collider.</summary>
    public Hit3D? raycastInfo { get; private set; }

    /// <summary>Where a scripted finger goes in the next frame, in pixels.</summary>
    internal Vector2 posizioneVirtuale { get; private set; }

    /// <summary>It pressed the area and is told of until it lifts, wherever it goes.</summary>
    public bool objectPressed { get; internal set; }

    public bool hasDragged { get; internal set; }

    public bool hasLongPressed { get; internal set; }

    internal bool HasMoved { get; private set; }

    public Touchable GetTouchable() => area;

    /// <summary>Lifts the finger.</summary>
    public void Destroy() => area.DistruggiTocco(this);

    /// <summary>Ends the touch without a release.</summary>
    public void Cancel() => area.CancellaTocco(this);

    /// <summary>A second, over all of its way.</summary>
    public float VelocitaMediaScreen() => duration > 0 ? distanzaPercorsaScreen / duration : 0;

    public float VelocitaMediaWorld() => duration > 0 ? distanzaPercorsaWorld / duration : 0;

    /// <summary>Moves a scripted finger to a point of the world or, in pixels, of the playfield.</summary>
    public void SetPosizioneVirtuale(Vector3 posizioneVirtuale, bool usaPosizioneWorld) =>
        this.posizioneVirtuale = usaPosizioneWorld ? ToPixel(posizioneVirtuale) : posizioneVirtuale.ToVector2();

    internal void MoveTo(Vector2 pixel)
    {
        HasMoved = pixel != posizionePixel;
        var step = pixel / Screen.Size - posizioneScreen;
        deltaPosizioneScreenSmooth = (step + deltaPosizioneScreen) / 2;
        deltaPosizioneScreen = step;
        distanzaPercorsaScreen += step.Length();
        posizionePixel = pixel;
        duration += Clock.RealDelta;

        isOnGameObject = area.IsUnder(pixel, eye.OrNone(), posizioneWorld, out var world);
        deltaPosizioneWorldSmooth = (world - posizioneWorld + deltaPosizioneWorld) / 2;
        deltaPosizioneWorld = world - posizioneWorld;
        distanzaPercorsaWorld += deltaPosizioneWorld.Length();
        posizioneWorld = world;
        if (isOnGameObject) raycastInfo = area.Meet(pixel, eye.OrNone()) ?? raycastInfo;
    }

    internal void End() => endTouchTime = Clock.RealNow;

    private Vector2 ToPixel(Vector3 position) => eye.OrNone()?.WorldToScreen(position) ?? default;
}
