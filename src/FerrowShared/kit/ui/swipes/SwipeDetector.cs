using System.Globalization;

namespace Corvane.FerrowShared;

/// <summary>
/// Turns one finger into directions: a swipe's own, or that of the place where a tap lands. It learns from what the
/// person has done so far how long a swipe has to be. It has to be asked in every frame.
/// </summary>
public sealed partial class SwipeDetector : Component
{
    // All distances are those of a playfield of this width.
    private const float VirtualWidth = 1242;

    private readonly DragManager dragManager = new();
    // 1 for each swipe, 0 for each tap: near 1 the person swipes most of the time.
    private readonly WeightedAverage recentSwipeRatio = new(0.82, 0.5, 16);
    private readonly List<PosAndTime> touchPositions = [];
    private PosAndTime fingerDown;
    private PosAndTime fingerUp;
    private (Vector2 Down, Vector2 Up) previousFinger;
    private int alreadySwipedN;
    private double? previousSwipeTime;
    private double? prevPrevSwipeTime;

    public enum AllowedPlanes
    {
        Horizontal = 0,
        Vertical = 1,
        Both = 2,
    }

    public SwipeType swipeType { get; set; } = SwipeType.Swipe;

    public bool detectSwipeOnlyAfterRelease { get; set; }

    /// <summary>One swipe a touch.</summary>
    public bool requireFingerUpBetweenSwipes { get; set; } = true;

    /// <summary>A swipe has to be longer while the finger is still down.</summary>
    public bool beforeFingerUpIncreaseThresholdIfAllowing { get; set; }

    /// <summary>With one plane only, a tap leads to one of its two directions wherever it lands.</summary>
    public bool tapControlsAlwaysLeadToChangeInDirection { get; set; } = true;

    public float swipeDistanceThreshold { get; set; } = 40;

    /// <summary>Seconds that a swipe may take.</summary>
    public float swipeTimeThreshold { get; set; } = 0.3f;

    public float increaseThresholdAsNotTouchUpAmount { get; set; } = 1.25f;

    /// <summary>Swipes that follow each other within these seconds have to be longer.</summary>
    public float timeSinceLastBelowWhichToIncreaseMinDistThreshold { get; set; } = 0.17f;

    /// <summary>Taps on these count for nothing.</summary>
    public List<ObjWithGameObject> ignoreTapOverUIElements { get; } = [];

    private static float Ratio => VirtualWidth / MathF.Min(Screen.Width, Screen.Height);

    private static Vector2 VirtualScreen => Screen.Size * Ratio;

    private double RatioAverage => recentSwipeRatio.Average;

    /// <summary>As "09:05:07.250".</summary>
    public static string TimeToString(DateTime time) => time.ToString("hh:mm:ss.fff", CultureInfo.InvariantCulture);

    /// <summary>Seconds of real time since then.</summary>
    public static double TimeSince(double start) => Clock.RealNowExact - start;

    /// <summary>The way of this frame's swipe or tap, or zero.</summary>
    /// <param name="allowedPlanes">Where taps can lead; swipes go any way.</param>
    /// <param name="lowerThreshold">Takes shorter swipes, too.</param>
    /// <param name="incThreshForDir1">A way that needs a longer swipe.</param>
    /// <param name="incThreshForDir2">Another one.</param>
    /// <param name="onDiagonalSwipe">Called when a finger lifted between two ways.</param>
    public Vector2Int GetSwipe(
        AllowedPlanes allowedPlanes, bool lowerThreshold = false, Vector2Int? incThreshForDir1 = null,
        Vector2Int? incThreshForDir2 = null, Action? onDiagonalSwipe = null)
    {
        if (!dragManager.GetTouch(out var touch)) return Vector2Int.Zero;
        var wishes = new Wishes(allowedPlanes, lowerThreshold, incThreshForDir1, incThreshForDir2, onDiagonalSwipe);
        var found = Judge(touch, wishes);
        if (found != Vector2Int.Zero) alreadySwipedN++;
        return found;
    }

    public void EndAnyDrag() => dragManager.EndAnyDrag();

    protected override void OnAppPaused(bool paused) => dragManager.GameIsAboutToPause();

    private Vector2Int Judge(Touch touch, Wishes wishes)
    {
        var here = new PosAndTime(touch.Position * Ratio, Clock.RealNowExact);
        WarnBeyondWindow(touch.Position, here.Position);
        if (touch.Phase == TouchPhase.Began)
        {
            previousFinger = (fingerDown.Position, fingerUp.Position);
            fingerDown = fingerUp = here;
            alreadySwipedN = 0;
            touchPositions.Clear();
            return swipeType == SwipeType.Tap ? FindTap(wishes.Planes) : Vector2Int.Zero;
        }

        var lifted = touch.Phase == TouchPhase.Ended;
        var moved = touch.Phase == TouchPhase.Moved && !detectSwipeOnlyAfterRelease;
        if (swipeType == SwipeType.Tap || !(lifted || moved)) return Vector2Int.Zero;

        fingerUp = here;
        if (FindSwipeOfTouch(wishes, lifted) is var swipe && swipe != Vector2Int.Zero)
        {
            recentSwipeRatio.Add(1);
            touchPositions.Clear();
            prevPrevSwipeTime = previousSwipeTime;
            previousSwipeTime = here.Time;
            return swipe;
        }

        var hasSwiped = !requireFingerUpBetweenSwipes && alreadySwipedN > 0;
        if (!lifted || hasSwiped || touch.IsOver(ignoreTapOverUIElements)) return Vector2Int.Zero;
        var tap = FindTap(wishes.Planes);
        if (tap == Vector2Int.Zero) return tap;
        var meant = !IsFailedSwipe(tap, wishes);
        recentSwipeRatio.Add(0);
        return meant ? tap : Vector2Int.Zero;
    }

    /// <summary>A mouse that is held may leave the window.</summary>
    private static void WarnBeyondWindow(Vector2 pixel, Vector2 place)
    {
        var (width, height) = (Screen.Window.Right, Screen.Window.Top);
        if (pixel.X > width) Warn("x", "W", width);
        if (pixel.Y > height) Warn("y", "H", height);

        void Warn(string axis, string side, float limit) => Log.Warning(
            $"{axis} out of bounds!? t.pos:{pixel}, ti.pos:{place}, screen{side}:{limit}, virtualScreen{side}:{limit * Ratio}, ratio:{Ratio}");
    }

    private Vector2Int FindSwipeOfTouch(Wishes wishes, bool lifted)
    {
        if (requireFingerUpBetweenSwipes) return alreadySwipedN > 0 ? Vector2Int.Zero : FindSwipe(fingerDown, wishes, lifted);

        // The finger may have begun to swipe anywhere on its way.
        var swipe = Vector2Int.Zero;
        for (var i = touchPositions.Count - 1; i >= 0 && swipe == Vector2Int.Zero; i--)
        {
            if (fingerUp.Time - touchPositions[i].Time > swipeTimeThreshold) break;
            swipe = FindSwipe(touchPositions[i], wishes, lifted);
        }

        touchPositions.Add(fingerUp);
        return swipe != Vector2Int.Zero || alreadySwipedN > 0 ? swipe : FindSwipe(fingerDown, wishes, lifted);
    }

    /// <summary>A person who always swipes did not mean to tap.</summary>
    private bool IsFailedSwipe(Vector2Int tap, Wishes wishes)
    {
        if (RatioAverage > 0.85 && wishes.IsHard(tap)) return true;
        if (RatioAverage <= 0.88) return false;
        var nearby = RatioAverage switch
        {
            > 0.98 => 140,
            > 0.97 => 130,
            > 0.955 => 120,
            > 0.94 => 110,
            > 0.92 => 100,
            > 0.9 => 90,
            _ => 80,
        };
        return 0.75f * Vector2.Distance((previousFinger.Down + previousFinger.Up) / 2, fingerUp.Position) < nearby;
    }

    private Vector2Int FindTap(AllowedPlanes planes)
    {
        const float shortlyAfterSwipe = 0.15f;
        if (swipeType == SwipeType.Swipe || fingerUp.Time - previousSwipeTime < shortlyAfterSwipe || !IsShortAndQuick()) return Vector2Int.Zero;

        var fromCentre = (2 * fingerDown.Position + fingerUp.Position) / 3 - VirtualScreen / 2;
        var horizontal = fromCentre.X < 0 ? Vector2Int.Left : Vector2Int.Right;
        var vertical = fromCentre.Y < 0 ? Vector2Int.Down : Vector2Int.Up;
        if (tapControlsAlwaysLeadToChangeInDirection && planes != AllowedPlanes.Both)
        {
            return planes == AllowedPlanes.Vertical ? vertical : horizontal;
        }

        // The longer side counts as if it were half way to a square.
        var screen = VirtualScreen;
        var share = Vector2.Abs(fromCentre) / Vector2.Min(screen, new Vector2((screen.X + screen.Y) / 2));
        if (share is { X: < 0.1f, Y: < 0.1f }) return Vector2Int.Zero;
        return share.X > share.Y ? horizontal : vertical;
    }

    private bool IsShortAndQuick()
    {
        if (swipeType == SwipeType.Tap) return true;
        var taps = 1 - (float)RatioAverage;
        var limit = swipeDistanceThreshold * (taps * 0.4f + 0.9f);
        var way = Vector2.Abs(fingerUp.Position - fingerDown.Position);
        return way.X < limit && way.Y < limit && fingerUp.Time - fingerDown.Time < 0.25f * (taps * 0.6f + 1);
    }

    private readonly record struct PosAndTime(Vector2 Position, double Time);

    private readonly record struct Wishes(AllowedPlanes Planes, bool LowerThreshold, Vector2Int? Hard1, Vector2Int? Hard2, Action? OnDiagonal)
    {
        public bool IsHard(Vector2Int way) => way == Hard1 || way == Hard2;
    }
}
