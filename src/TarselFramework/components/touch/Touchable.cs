using System.Diagnostics.CodeAnalysis;

/// <summary>
/// Touch area of an object with a 2D or 3D collider, or half the screen. It follows each finger that meets the area
/// until it lifts and tells of it through <see cref="eventiTocco"/>. Areas never cover each other. Distances on the
/// screen are shares of the playfield.
/// </summary>
public class Touchable : Component
{
    internal const int FirstVirtualFinger = -11;

    private readonly List<Tocco> liveTouches = [];
    private readonly HashSet<int> cancelledFingers = [];
    private readonly List<TapInstance> taps = [];
    private bool gestureWaitsForFinger;

    public EventiTocco eventiTocco { get; } = new();

    /// <summary>
    /// The area is this side's half of the screen, however wide the window is, and needs no collider. Whoever plays alone has all
    /// of the screen. A finger belongs to the half in which it went down.
    /// </summary>
    public Side? Half { get; set; }

    /// <summary>The area is the whole screen, and needs no collider.</summary>
    public bool dontRequirePressesToBeOnGameObject { get; set; }

    /// <summary>The camera that shows the area, when it isn't the one under the finger.</summary>
    public Camera? telecamera { get; set; }

    /// <summary>Fingers that may press the area at once; 0 ignores every one.</summary>
    public int tocchiMassimiConsentiti { get; set; } = 5;

    /// <summary>Real fingers are ignored.</summary>
    public bool permettiSoloTocchiVirtuali { get; set; }

    /// <summary>A finger that slides onto the area holds it from then on.</summary>
    public bool onEnterCountsAsPressed { get; set; }

    /// <summary>A finger that goes down on the area presses it without entering it.</summary>
    public bool onPressNotCallOnEnter { get; set; }

    /// <summary>Feels fingers through the user interface.</summary>
    public bool canPassThroughUI { get; set; }

    public float dragDistanceThreshold { get; set; } = 0.01f;

    public float tapTimeThreshold { get; set; } = 0.26f;

    public float longPressTimeThreshold { get; set; } = 0.5f;

    public float swipeTimeThreshold { get; set; } = 0.3f;

    public float swipeDistanceThreshold { get; set; } = 0.03f;

    /// <summary>The slowest swipe, in shares of the playfield a second.</summary>
    public float swipeSpeedThreshold { get; set; } = 0.2f;

    public float doubleTapTimeThreshold { get; set; } = 0.5f;

    public float doubleTapDistanceThreshold { get; set; } = 0.03f;

    /// <summary>The live touches, oldest first.</summary>
    public IReadOnlyList<Tocco> activeTouches => liveTouches;

    /// <summary>What two fingers do together while both hold the area.</summary>
    public Gesture? gesture { get; private set; }

    /// <summary>The taps of the last moment, each of which a second one may follow.</summary>
    protected IList<TapInstance> Taps => taps;

    /// <summary>
    /// Whether fingers beside the area count, too, from the moment when they go down, and each of the mouse's buttons as one.
    /// </summary>
    protected virtual bool FollowsEveryFinger => false;

    protected virtual bool HasRoom => liveTouches.Count(static tocco => tocco.objectPressed) < tocchiMassimiConsentiti;

    /// <summary>
    /// Puts down a scripted finger at a point of the world or, in pixels, of the playfield. None when the area takes
    /// no more.
    /// </summary>
    public Tocco? CreaToccoVirtuale(Vector3 posizioneVirtualePixelIniziale, bool usaPosizioneWorld)
    {
        var fingerId = FindFingerIdForVirtualTouch();
        var pixel = posizioneVirtualePixelIniziale.ToVector2();
        if (!usaPosizioneWorld) return Begin(fingerId, pixel, EyeAt(pixel), pressing: true);
        var eye = telecamera.OrNone() ?? Camera.Showing(posizioneVirtualePixelIniziale, Owner.Layer);
        return Begin(fingerId, eye?.WorldToScreen(posizioneVirtualePixelIniziale) ?? default, eye, pressing: true);
    }

    /// <summary>A number that no scripted finger has.</summary>
    public int FindFingerIdForVirtualTouch()
    {
        var fingerId = FirstVirtualFinger;
        while (Find(fingerId) is not null) fingerId--;
        return fingerId;
    }

    /// <summary>Lifts the finger.</summary>
    public void DistruggiTocco(Tocco? tocco) => Lift(tocco);

    /// <summary>Ends the touch without a release. Its finger is ignored until it presses anew.</summary>
    public void CancellaTocco(Tocco? tocco)
    {
        if (!Remove(tocco)) return;
        if (!tocco.isVirtual) cancelledFingers.Add(tocco.fingerId);
        tocco.wasTakenAway = true;
        Callbacks.Run(eventiTocco.onCancel, tocco);
    }

    public void CancellaTuttiTocchi()
    {
        while (liveTouches.Count > 0) CancellaTocco(liveTouches[^1]);
    }

    /// <summary>Whether the finger is over the area, and where in the world it points.</summary>
    /// <param name="last">A finger beside a 3D area moves in the plane of this point.</param>
    protected internal virtual bool IsUnder(Vector2 pixel, Camera? camera, Vector3 last, out Vector3 world)
    {
        world = last;
        if (camera is null) return false;
        if (!dontRequirePressesToBeOnGameObject && Get<Collider3D>() is { } solid)
        {
            var ray = camera.ScreenRay(pixel);
            var hit = solid.Raycast(ray);
            world = hit?.Point ?? Meet(ray, last, camera.Transform.Forward);
            return hit is not null || Half is not null;
        }

        world = camera.ScreenToWorld(pixel, Transform.Position.Z);
        return dontRequirePressesToBeOnGameObject || Half is not null || Covers(world);
    }

    /// <summary>One of the object's 2D colliders lies there.</summary>
    internal bool Covers(Vector3 world)
    {
        for (var i = 0; i < Owner.Components.Count; i++)
        {
            if (Owner.Components[i] is Collider2D { Running: true } collider && collider.Contains(world.ToVector2())) return true;
        }

        return false;
    }

    protected override void OnFrame()
    {
        if (!permettiSoloTocchiVirtuali) FollowFingers(canPassThroughUI ? Fingers.EveryTouch : WorldFingers.Touches);
        for (var i = liveTouches.Count - 1; i >= 0; i = Math.Min(i, liveTouches.Count) - 1)
        {
            if (liveTouches[i].isVirtual) Follow(liveTouches[i], liveTouches[i].posizioneVirtuale);
            else if (permettiSoloTocchiVirtuali) CancellaTocco(liveTouches[i]);
        }

        FollowGesture();
    }

    protected override void OnDisabled()
    {
        CancellaTuttiTocchi();
        EndGesture(cancelled: true);
        taps.Clear();
    }

    /// <summary>Puts the finger down, after it was lifted if it is down already. None when the area takes no more.</summary>
    protected Tocco? Press(int fingerId, Vector2 pixel)
    {
        cancelledFingers.Remove(fingerId);
        Lift(Find(fingerId));
        return Begin(fingerId, pixel, EyeAt(pixel), pressing: true);
    }

    internal void EndGesture(Gesture ending, bool cancelled)
    {
        if (gesture == ending) EndGesture(cancelled);
    }

    /// <summary>Where a finger meets the object's 3D collider.</summary>
    internal Hit3D? Meet(Vector2 pixel, Camera? camera) => camera is null ? null : Get<Collider3D>()?.Raycast(camera.ScreenRay(pixel));

    protected void BeginGesture(Tocco first, Tocco second)
    {
        gesture = new Gesture(first, second);
        Callbacks.Run(eventiTocco.onGestureBegin, gesture);
    }

    /// <summary>Ends the running gesture. Another one begins with the next finger.</summary>
    protected void EndGesture(bool cancelled)
    {
        if (gesture is not { } ended) return;
        gesture = null;
        gestureWaitsForFinger = true;
        ended.End();
        Callbacks.Run(cancelled ? eventiTocco.onGestureCancel : eventiTocco.onGestureEnd, ended);
    }

    protected Tocco? Find(int fingerId)
    {
        foreach (var tocco in liveTouches)
        {
            if (tocco.fingerId == fingerId) return tocco;
        }

        return null;
    }

    /// <summary>Where the ray meets the plane through a point that faces the viewer.</summary>
    private static Vector3 Meet(Ray ray, Vector3 point, Vector3 forward)
    {
        var speed = Vector3.Dot(ray.Direction, forward);
        return speed == 0 ? point : ray.At(Vector3.Dot(point - ray.Origin, forward) / speed);
    }

    private Camera? EyeAt(Vector2 pixel) =>
        telecamera.OrNone() ?? Camera.Under(Half is { } half ? Screen.MiddleOf(half) : pixel, Owner.Layer);

    private void FollowFingers(IReadOnlyList<Touch> touches)
    {
        for (var i = 0; i < touches.Count; i++)
        {
            var touch = touches[i];
            if (touch.IsOtherButton && !FollowsEveryFinger) continue;
            var tocco = Find(touch.FingerId);
            if (tocco is null && Half is { } half && touch.Side != half) continue;
            switch (touch.Phase)
            {
                case TouchPhase.Began:
                    Press(touch.FingerId, touch.Position);
                    break;
                case TouchPhase.Ended:
                    Lift(tocco);
                    break;
                case TouchPhase.Canceled:
                    Lift(tocco, completed: false);
                    break;
                default:
                    if (tocco is not null) Follow(tocco, touch.Position);
                    else if (!FollowsEveryFinger && !cancelledFingers.Contains(touch.FingerId)) Begin(touch.FingerId, touch.Position, EyeAt(touch.Position), pressing: false);
                    break;
            }
        }
    }

    private Tocco? Begin(int fingerId, Vector2 pixel, Camera? eye, bool pressing)
    {
        // A scripted finger beside the area takes nobody's place.
        if (!Running || !HasRoom) return null;
        var isOver = IsUnder(pixel, eye, Transform.Position, out var world);
        if (!isOver && fingerId > FirstVirtualFinger && !FollowsEveryFinger) return null;
        var tocco = new Tocco(this, eye, fingerId, pixel, isOver, world);
        liveTouches.Add(tocco);
        gestureWaitsForFinger = false;
        if (!isOver) return tocco;
        tocco.objectPressed = pressing || onEnterCountsAsPressed;
        if (!pressing || !onPressNotCallOnEnter) Tell(eventiTocco.onEnter, tocco);
        if (pressing) Tell(eventiTocco.onPress, tocco);
        return tocco;
    }

    private void Follow(Tocco tocco, Vector2 pixel)
    {
        var wasOver = tocco.isOnGameObject;
        tocco.MoveTo(pixel);
        if (tocco.isOnGameObject && !wasOver)
        {
            tocco.objectPressed |= onEnterCountsAsPressed;
            Tell(eventiTocco.onEnter, tocco);
        }
        else if (wasOver && !tocco.isOnGameObject)
        {
            Tell(eventiTocco.onExit, tocco);
        }

        if (tocco.objectPressed || FollowsEveryFinger) Tell(eventiTocco.onKeep, tocco);
        else if (!tocco.isOnGameObject && !tocco.isVirtual) Remove(tocco);
        if (!tocco.objectPressed) return;
        if (!tocco.hasDragged && !tocco.hasLongPressed && tocco.duration >= longPressTimeThreshold)
        {
            tocco.hasLongPressed = true;
            Tell(eventiTocco.onLongPress, tocco);
        }

        if (!tocco.HasMoved || tocco.direzioneSwipeScreen.Length() <= dragDistanceThreshold) return;
        if (!tocco.hasDragged)
        {
            tocco.hasDragged = true;
            Tell(eventiTocco.onBeginDrag, tocco);
        }

        Tell(eventiTocco.onDrag, tocco);
    }

    /// <summary>
    /// Whoever was told of a press is told of the release, also when the finger was taken away; but then it was no tap and no
    /// swipe, and nobody meant to let go.
    /// </summary>
    private void Lift(Tocco? tocco, bool completed = true)
    {
        if (!Remove(tocco) || !tocco.objectPressed) return;
        tocco.wasTakenAway = !completed;
        if (completed && IsSwipe(tocco)) Callbacks.Run(eventiTocco.onSwipe, tocco);
        if (tocco.hasDragged) Callbacks.Run(eventiTocco.onEndDrag, tocco);
        Callbacks.Run(eventiTocco.onRelease, tocco);
        if (completed && !tocco.hasDragged && tocco.duration < tapTimeThreshold) Tap(tocco);
    }

    /// <summary>False when it is gone already.</summary>
    private bool Remove([NotNullWhen(true)] Tocco? tocco)
    {
        if (tocco is null || !liveTouches.Remove(tocco)) return false;
        tocco.End();
        return true;
    }

    private bool IsSwipe(Tocco tocco) =>
        tocco.duration < swipeTimeThreshold
        && tocco.distanzaPercorsaScreen > swipeDistanceThreshold
        && tocco.distanzaPercorsaScreen > swipeSpeedThreshold * tocco.duration;

    private void Tap(Tocco tocco)
    {
        taps.RemoveAll(tap => tap.tempoVita > doubleTapTimeThreshold);
        var first = taps.Find(tap => Vector2.Distance(tap.positionScreen, tocco.posizioneScreen) <= doubleTapDistanceThreshold);
        if (first is not null && eventiTocco.onDoubleTap is not null)
        {
            taps.Remove(first);
            Callbacks.Run(eventiTocco.onDoubleTap, tocco);
            return;
        }

        taps.Add(new TapInstance(tocco.posizioneScreen));
        Callbacks.Run(eventiTocco.onTap, tocco);
    }

    private void FollowGesture()
    {
        if (gesture is not null)
        {
            if (liveTouches.Contains(gesture.firstTouch) && liveTouches.Contains(gesture.secondTouch))
            {
                gesture.Follow();
                Callbacks.Run(eventiTocco.onGestureKeep, gesture);
                return;
            }

            EndGesture(cancelled: false);
            gestureWaitsForFinger = false;
        }

        if (liveTouches.Count < 2 || gestureWaitsForFinger) return;
        var first = liveTouches.Find(tocco => tocco.objectPressed || FollowsEveryFinger);
        var second = liveTouches.FindLast(tocco => tocco.objectPressed || FollowsEveryFinger);
        if (first is not null && second is not null && first != second) BeginGesture(first, second);
    }

    /// <summary>Tells nothing of a touch that an earlier handler has ended.</summary>
    private void Tell(Action<Tocco>? handler, Tocco tocco)
    {
        if (liveTouches.Contains(tocco)) Callbacks.Run(handler, tocco);
    }
}
