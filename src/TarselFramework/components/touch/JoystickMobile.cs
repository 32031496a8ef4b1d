/// <summary>On-screen stick of the user interface, moved by a finger or by a script.</summary>
public sealed class JoystickMobile : Component, IPointerHandler
{
    private const float SecondsToReturn = 0.12f;

    private Vector2 pull;
    private Vector2 shown;

    /// <summary>Events are objects, so that two sticks can share them.</summary>
    public EventoWrapped eventoOnPress { get; set; } = new();

    public EventoWrapped eventoOnBeginDrag { get; set; } = new();

    /// <summary>Every frame while held, with the direction.</summary>
    public EventoWrapped<Vector2> eventoOnKeep { get; set; } = new();

    public EventoWrapped eventoOnRelease { get; set; } = new();

    /// <summary><see cref="eventoOnKeep"/> comes with every physics step instead.</summary>
    public bool onFixedUpdate { get; set; }

    /// <summary>Where it points, in the playfield; length 1 at most.</summary>
    public Vector2 direzione { get; set; }

    /// <summary>The finger that holds it.</summary>
    public int? Finger { get; private set; }

    public bool isPremuto => Finger is not null;

    /// <summary>Nobody let go of it: a pause or the game ended the touch, or another finger got it.</summary>
    public bool wasTakenAway { get; private set; }

    /// <summary>Whoever holds it, or did last, has pushed it somewhere.</summary>
    public bool dragged { get; private set; }

    /// <summary>Accepts fingers.</summary>
    public bool interactable { get; set; } = true;

    /// <summary>How far the knob goes, in the playfield's pixels.</summary>
    public float raggio { get; set; } = 70;

    /// <summary>Share of the way in which the stick still rests.</summary>
    public float deadZone { get; set; } = 0.1f;

    /// <summary>The direction's length over the share of the way beyond that.</summary>
    public Curve sensitivityCurve { get; set; } = CurvaAnimazione.Lineare();

    public RectTransform manopola { get; set; } = null!;

    /// <summary>All that is seen and touched, below the stick's own object.</summary>
    public SceneObject picture { get; set; } = null!;

    /// <summary>Shown while the stick is not.</summary>
    public SceneObject? idleMark { get; set; }

    public void SetDirezione(Vector2 vector) => direzione = Shorten(vector);

    public void SetDirezione(Vector3 vector) => SetDirezione(vector.ToVector2());

    /// <summary>Shows the stick or, instead of it, its placeholder.</summary>
    public void SetJoystickActive(bool active)
    {
        if (!active) LetGo(isMeant: false);
        picture.Active = active;
        if (idleMark is not null) idleMark.Active = !active;
    }

    public void AttivaCompletamente()
    {
        interactable = true;
        picture.Active = true;
    }

    public void DisattivaCompletamente()
    {
        LetGo(isMeant: false);
        interactable = false;
        picture.Active = false;
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (isPremuto || !interactable) return;
        Finger = pointer.PointerId;
        dragged = false;
        Follow(pointer.Position);
        eventoOnPress.Invoke();
    }

    public void OnPointerMoved(PointerEvent pointer)
    {
        if (Finger != pointer.PointerId) return;
        Follow(pointer.Position);
        if (dragged || direzione == Vector2.Zero) return;
        dragged = true;
        eventoOnBeginDrag.Invoke();
    }

    public void OnPointerUp(PointerEvent pointer, bool cancelled)
    {
        if (Finger == pointer.PointerId) LetGo(isMeant: !cancelled);
    }

    protected override void OnPhysicsStep()
    {
        if (isPremuto && onFixedUpdate) eventoOnKeep.Invoke(direzione);
    }

    protected override void OnFrame()
    {
        if (isPremuto && !onFixedUpdate) eventoOnKeep.Invoke(direzione);
    }

    protected override void OnLateFrame()
    {
        var goal = isPremuto ? pull : direzione;
        if (shown == goal) return;
        var way = goal - shown;
        var step = Clock.RealDelta / SecondsToReturn;
        shown = isPremuto || way.Length() <= step ? goal : shown + Vector2.Normalize(way) * step;
        manopola.AnchoredPosition = shown * raggio;
    }

    protected override void OnDisabled()
    {
        if (!Destroyed) LetGo(isMeant: false);
    }

    private static Vector2 Shorten(Vector2 vector) => vector.Length() > 1 ? Vector2.Normalize(vector) : vector;

    private void Follow(Vector2 pixel)
    {
        pull = Shorten((pixel - Transform.Position2D) / (raggio * Transform.Scale.X));
        var length = pull.Length();
        direzione = length <= deadZone
            ? Vector2.Zero
            : pull / length * Math.Clamp(sensitivityCurve.Evaluate((length - deadZone) / (1 - deadZone)), 0, 1);
    }

    private void LetGo(bool isMeant)
    {
        if (!isPremuto) return;
        wasTakenAway = !isMeant;
        Finger = null;
        direzione = Vector2.Zero;
        eventoOnRelease.Invoke();
    }
}
