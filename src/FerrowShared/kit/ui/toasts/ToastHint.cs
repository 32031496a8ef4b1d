namespace Corvane.FerrowShared;

/// <summary>
/// The bubble that shows one toast at a time, if need be with a finger that points at something. It closes by itself or
/// at a tap, and keeps away for a while after that.
/// </summary>
public sealed class ToastHint : Component
{
    private const int PauseBetweenToastsMs = 3000;
    private const float TimeToPoint = 0.9f;
    private const float TimeToLeave = 0.6f;
    private const float RoomAboveCloseButton = 26;
    private const float FingerDistance = 25;

    private readonly List<(RectTransform Part, float Y, float Height)> ownPlaces = [];
    private Vector3? origPointerHolderLocalScale;
    private TimerExAppPauses timeShowing;
    private TimerExAppPauses timeSinceLastHid;
    private ToastOptions options = new();
    private bool hadTouchDown;
    private bool isRotated180;
    private bool isLandscaped;

    public LocalizedTextMeshProUGUI text { get; set; } = null!;

    public RectTransform background { get; set; } = null!;

    public RectTransform icon { get; set; } = null!;

    /// <summary>Holds the finger, which points down and to the right.</summary>
    public RectTransform pointerHolderRect { get; set; } = null!;

    /// <summary>Without one, it comes and goes at once.</summary>
    public Transizione? transition { get; set; }

    /// <summary>What <see cref="ToastOptions.limitYOffsetToNotBeTooHigh"/> goes by.</summary>
    public RectTransform? gameCanvasRect { get; set; }

    public RectTransform? closeButtonRect { get; set; }

    /// <summary>Up, and not on its way out.</summary>
    public bool CurrentlyShowing { get; private set; }

    public bool CurrentlyVisible { get; private set; }

    public TimerExAppPauses TimeSinceLastHid => timeSinceLastHid;

    public bool ShowToast(StringaTradotta txt, float autoHideAfter, ToastOptions opts, bool rotate180 = false) =>
        ShowToast(txt.GetStringaTradotta(), autoHideAfter, opts, rotate180);

    /// <summary>False when another toast is up, or was until just now.</summary>
    public bool ShowToast(string txt, float autoHideAfter, ToastOptions opts, bool rotate180 = false)
    {
        if (CurrentlyShowing) return false;
        if (!opts.ignoreTimeSinceLastHid && timeSinceLastHid.IsStarted && timeSinceLastHid.Ms < PauseBetweenToastsMs) return false;

        StopSequences();
        options = opts;
        Turn(rotate180 && !opts.landscape, opts.landscape);
        Place(opts.yOffset);
        if (opts.limitYOffsetToNotBeTooHigh) KeepBelowCloseButton(opts.yOffset);
        if (opts.preventAutoTranslate) text.SetText(txt);
        else text.text = txt;

        pointerHolderRect.Owner.Active = false;
        if (transition is null) Owner.Active = true;
        else transition.Appari();
        CurrentlyShowing = CurrentlyVisible = true;
        timeShowing.Reset();
        hadTouchDown = false;
        if (opts.pointAt is { } target) this.DoAfterDelay(TimeToPoint, () => ShowFinger(target, opts.pointAtDir));
        this.DoAfterDelay(autoHideAfter, () => Hide());
        return true;
    }

    /// <param name="instant">Without its transition.</param>
    public void Hide(bool instant = false)
    {
        using var timer = new DisposableTimer($"ToastHint.Hide({instant})");
        var wasShowing = CurrentlyShowing;
        CurrentlyShowing = false;
        if (wasShowing) timeSinceLastHid.Reset();
        var hidden = options;
        if (instant)
        {
            Owner.Active = false;
            Leave();
            return;
        }

        if (!wasShowing) return;
        if (Enforce.NotNullEngine(transition)) transition.Scompari();
        else Owner.Active = false;
        DoAfterDelaySafe(TimeToLeave, Leave);

        void Leave()
        {
            if (!CurrentlyShowing) CurrentlyVisible = false;
            if (wasShowing) hidden.onHide?.Invoke();
        }
    }

    /// <summary>Calls back also when the bubble, whose own sequences end with it, is gone by then.</summary>
    public void DoAfterDelaySafe(float delay, Action callback) => ThreadUtil.CallLater(delay, callback);

    public void ShowFinger(SceneObject pointAt, PointDir pointAtDir)
    {
        if (!pointAt.Exists()) return;
        var center = pointAt.Transform is RectTransform rect ? rect.ToWorld(new Vector3(rect.Rect.Center, 0)) : pointAt.Transform.Position;
        var target = pointerHolderRect.Parent!.ToLocal(center);
        var (right, up) = (pointAtDir is PointDir.DownRight or PointDir.UpRight, pointAtDir is PointDir.UpLeft or PointDir.UpRight);
        var mirrored = new Vector2(right ? 1 : -1, up ? -1 : 1);
        origPointerHolderLocalScale ??= pointerHolderRect.LocalScale;
        pointerHolderRect.LocalScale = origPointerHolderLocalScale.Value * new Vector3(mirrored, 1);
        pointerHolderRect.LocalPosition =
            new Vector3(target.ToVector2() - mirrored * (pointerHolderRect.Rect.Center + new Vector2(FingerDistance, -FingerDistance)), 0);
        pointerHolderRect.Owner.Active = true;
    }

    protected override void OnFrame()
    {
        if (!CurrentlyShowing || options.userHidingDisabled || timeShowing.Ms <= options.minTimeBeforeCanCloseWithTouchMs) return;
        foreach (var touch in InputUtil.touches)
        {
            if (touch.Phase == TouchPhase.Began) hadTouchDown = true;
            else if (touch.Phase == TouchPhase.Ended && hadTouchDown) Hide();
        }
    }

    private void Turn(bool rotate180, bool landscape)
    {
        if (rotate180 != isRotated180) this.Rect().Rotate180();
        if (landscape != isLandscaped) this.Rect().RotateClockwise(landscape ? -90 : 90);
        isRotated180 = rotate180;
        isLandscaped = landscape;
    }

    private void Place(float yOffset)
    {
        if (ownPlaces.Count == 0)
        {
            foreach (var part in new[] { text.Rect(), background, icon }) ownPlaces.Add((part, part.AnchoredPosition.Y, part.SizeDelta.Y));
        }

        foreach (var (part, y, height) in ownPlaces)
        {
            part.SetAnchoredY(y + yOffset + (part == icon ? options.extendHeight / 2 : 0));
            if (part != icon) part.SizeDelta = part.SizeDelta with { Y = height + options.extendHeight };
        }
    }

    private void KeepBelowCloseButton(float yOffset)
    {
        if (!Enforce.NotNull(gameCanvasRect) || !Enforce.NotNull(closeButtonRect)) return;
        var excess = background.TopYInAncestor(gameCanvasRect) - RoomAboveCloseButton - closeButtonRect.TopYInAncestor(gameCanvasRect);
        if (excess > 0) Place(yOffset - excess);
    }
}
