using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SlingPuck;

/// <summary>A wall, or what keeps clocks out of the gap that were not slung, and shows that they cannot pass.</summary>
public sealed class SlingPuckBarrier : Component
{
    private Transizione? xMarkerTransition;
    private Transizione? redBlockerTransition;
    private Transizione? blueBlockerTransition;
    private bool disableXMarkerAfterTime;
    private bool disableRedBlockAfterTime;
    private bool disableBlueBlockAfterTime;
    private float disableXMarkerTimer;
    private float disableRedBlockTimer;
    private float disableBlueBlockTimer;

    public Collider2D barrierCollider { get; set; } = null!;

    /// <summary>It is the gap.</summary>
    public bool barrierIsPassthrough { get; set; }

    /// <summary>Closes the gap at the end.</summary>
    public SceneObject? barrierDoors { get; set; }

    public SceneObject? xMarker { get; set; }

    public SceneObject? redBlocker { get; set; }

    public SceneObject? blueBlocker { get; set; }

    public float blockerDuration { get; set; }

    public bool closingBarrier { get; private set; }

    public bool IsPassthrough => barrierIsPassthrough;

    public Rect BarrierBounds => barrierCollider.Bounds;

    public Collider2D BarrierCollider => barrierCollider;

    public void ShowBlockersOnCollision(SlingPuckPiece piece)
    {
        if (closingBarrier) return;
        ShowXMarker();
        if (piece.currentBoardSide == Player.RED) ShowRedBlocker();
        else ShowBlueBlocker();
    }

    public void ShowXMarker() => Show(xMarkerTransition!, out disableXMarkerAfterTime, out disableXMarkerTimer);

    public void ShowRedBlocker() => Show(redBlockerTransition!, out disableRedBlockAfterTime, out disableRedBlockTimer);

    public void ShowBlueBlocker() => Show(blueBlockerTransition!, out disableBlueBlockAfterTime, out disableBlueBlockTimer);

    public void UpdateBlockerTimer(Transizione indicator, ref bool disableAfterTime, ref float timer)
    {
        if (!disableAfterTime) return;
        timer += Clock.Delta;
        if (timer < blockerDuration) return;
        disableAfterTime = false;
        timer = 0;
        if (indicator.Owner.Active) indicator.Scompari(true);
    }

    public void CloseBarrier()
    {
        closingBarrier = true;
        barrierDoors!.Appari();
        xMarker!.Active = redBlocker!.Active = blueBlocker!.Active = false;
    }

    protected override void OnCreated()
    {
        xMarkerTransition = xMarker?.Get<Transizione>();
        redBlockerTransition = redBlocker?.Get<Transizione>();
        blueBlockerTransition = blueBlocker?.Get<Transizione>();
    }

    protected override void OnFrame()
    {
        if (!barrierIsPassthrough || closingBarrier) return;
        UpdateBlockerTimer(xMarkerTransition!, ref disableXMarkerAfterTime, ref disableXMarkerTimer);
        UpdateBlockerTimer(redBlockerTransition!, ref disableRedBlockAfterTime, ref disableRedBlockTimer);
        UpdateBlockerTimer(blueBlockerTransition!, ref disableBlueBlockAfterTime, ref disableBlueBlockTimer);
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (barrierIsPassthrough && other.Owner.Get<SlingPuckPiece>() is { IsSelected: true } piece) ShowBlockersOnCollision(piece);
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (contact.Object.Get<SlingPuckPiece>() is not { } piece) return;
        if (barrierIsPassthrough) ShowBlockersOnCollision(piece);
        else piece.PlayWallCollisionEffect(contact.Point);
    }

    private static void Show(Transizione indicator, out bool disableAfterTime, out float timer)
    {
        disableAfterTime = true;
        timer = 0;
        if (!indicator.Owner.Active || indicator.isDisappearing) indicator.Appari();
    }
}
