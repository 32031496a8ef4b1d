namespace Corvane.FerrowShared;

/// <summary>
/// A <see cref="Touchable"/> that follows up to two fingers wherever they are, is covered by what lies in front of it, and knows
/// what two fingers mean: a pinch, a pan or a turn, as on a map.
/// </summary>
public sealed partial class JTouchable : Touchable
{
    private long followed;

    public JTouchable()
    {
        maximumTouchesAllowedOnThisTouchable = 2;
        touchEvents.onGestureBegin += gesture => gestureEvents.onGestureBegin?.Invoke(gesture);
        touchEvents.onGestureKeep += Follow;
        touchEvents.onGestureEnd += gesture => gestureEvents.onGestureEnd?.Invoke(gesture);
        touchEvents.onGestureCancel += gesture => gestureEvents.onGestureCancel?.Invoke(gesture);
    }

    public EventiTocco touchEvents => eventiTocco;

    public GestureEvents gestureEvents { get; } = new();

    /// <summary>What else there is before the area covers it.</summary>
    public ulong layerMask { get; set; } = Physics2D.DefaultMask;

    /// <summary>Farther away from the camera, the area feels nothing.</summary>
    public float raycastLength { get; set; } = 100;

    /// <summary>Fingers that are followed, on the area or not.</summary>
    public int maximumTouchesAllowed { get; set; } = 2;

    public int maximumTouchesAllowedOnThisTouchable
    {
        get => tocchiMassimiConsentiti;
        set => tocchiMassimiConsentiti = value;
    }

    public bool allowOnlyVirtualTouches
    {
        get => permettiSoloTocchiVirtuali;
        set => permettiSoloTocchiVirtuali = value;
    }

    /// <summary>Tells of fingers before the physics step, for what moves bodies.</summary>
    public bool runOnFixedUpdate { get; set; }

    public IReadOnlyList<Tocco> touchesList => activeTouches;

    public Gesture? activeGesture => gesture;

    public IReadOnlyCollection<TapInstance> tapInstancesList => [.. Taps];

    /// <summary>How many of the fingers are on the area.</summary>
    public int NumTouches => activeTouches.Count(static touch => touch.isOnGameObject);

    public int NumGestures => gesture is null ? 0 : 1;

    protected override bool FollowsEveryFinger => true;

    protected override bool HasRoom =>
        activeTouches.Count < maximumTouchesAllowed && NumTouches < maximumTouchesAllowedOnThisTouchable;

    /// <summary>None when there is no room.</summary>
    /// <param name="posizioneVirtualeIniziale">In the playfield's pixels, for a scripted finger; a real one is where it is.</param>
    public Tocco? CreateTouch(int fingerId, TouchType touchType, Vector3 posizioneVirtualeIniziale) => Press(
        fingerId,
        touchType == TouchType.Virtuale
            ? posizioneVirtualeIniziale.ToVector2()
            : InputUtil.touches.FirstOrDefault(touch => touch.FingerId == fingerId).Position);

    public Tocco? CreateVirtualTouch(Vector3 posizioneVirtualePixelIniziale, bool usaPosizioneWorld) =>
        CreaToccoVirtuale(posizioneVirtualePixelIniziale, usaPosizioneWorld);

    public Tocco? FindTouchWithFingerId(int id) => Find(id);

    /// <summary>Lifts the finger.</summary>
    public void DestroyTouch(Tocco touch) => DistruggiTocco(touch);

    public void DestroyAllTouches()
    {
        while (activeTouches.Count > 0) DestroyTouch(activeTouches[^1]);
    }

    /// <summary>Takes the touch away without a release.</summary>
    public void CancelTouch(Tocco touch) => CancellaTocco(touch);

    public void CancelAllTouches() => CancellaTuttiTocchi();

    public void CreateTapInstance(TapInstance tap) => Taps.Add(tap);

    public void DestroyTapInstance(TapInstance tap) => Taps.Remove(tap);

    protected override bool IsUnder(Vector2 pixel, Camera? camera, Vector3 last, out Vector3 world) =>
        base.IsUnder(pixel, camera, last, out world)
        && (dontRequirePressesToBeOnGameObject || FindFirst(camera!, pixel, world.ToVector2()) == Owner);

    protected override void OnPhysicsStep()
    {
        if (runOnFixedUpdate) FollowOnce();
    }

    protected override void OnFrame() => FollowOnce();

    /// <summary>A frame may have several physics steps, or none.</summary>
    private void FollowOnce()
    {
        if (followed == Fingers.Changes) return;
        followed = Fingers.Changes;
        base.OnFrame();
    }

    private SceneObject? FindFirst(Camera camera, Vector2 pixel, Vector2 point)
    {
        if (Get<Collider2D>() is null) return Physics3D.Raycast(camera.ScreenRay(pixel), raycastLength, layerMask)?.Collider.Owner;
        var isNear = MathF.Abs(camera.Transform.Position.Z - Transform.Position.Z) <= raycastLength;
        return isNear ? Physics2D.OverlapPoint(point, layerMask)?.Owner : null;
    }
}
