namespace Corvane.NPlayers.Throw;

/// <summary>
/// A finger on the thrower pulls back like a sling: how far is the force, where to is the angle, and letting go throws.
/// </summary>
public sealed class ThrowInput : Component
{
    private const float WrongTouchTime = 0.6f;
    private const float WordHeight = 1.4f;
    private const float WordSize = 1.1f;

    private int? finger;
    private Touch currentTouch;
    private Vector2 touchStartScreenPosition;
    private float throwForcePercentage;
    private float throwAngle;
    private float touchAngleVelocity;
    private int throwDirection;
    private bool touchBeginProcessed;
    private bool hasCalculatedFirstAngle;
    private bool throwIsValid;
    private bool inputIsActive;
    private bool inputIsReadyForTurn;

    /// <summary>Tells the share of the full force.</summary>
    public event Action<float>? OnThrowForceUpdate;

    public Camera gameCamera { get; set; } = null!;

    public ThrowCanvas gameCanvas { get; set; } = null!;

    /// <summary>The length of a pull with full force, as a share of the picture's width.</summary>
    public float screenDragPercentageForMaxForce { get; set; } = 0.35f;

    /// <summary>How far from the thrower a finger may go down.</summary>
    public float touchStartRadiusForPlayer { get; set; }

    public Vector2 ThrowForceRange { get; set; }

    /// <summary>In degrees above the horizontal.</summary>
    public Vector2 ThrowAngleRange { get; set; }

    /// <summary>A weaker pull throws nothing.</summary>
    public float minThrowForcePercentage { get; set; } = 0.1f;

    /// <summary>Seconds in which the angle follows the finger.</summary>
    public float touchAngleSmoothing { get; set; }

    public ThrowPlayer? currentPlayer { get; private set; }

    /// <summary>The picture lies on its side, so its width is the playfield's height.</summary>
    private float FullDrag => screenDragPercentageForMaxForce * Screen.Height;

    public void SetInputActive(bool active) => inputIsActive = active;

    /// <summary>A person's turn begins.</summary>
    public void ConfigureInputForPlayer(ThrowPlayer player)
    {
        currentPlayer = player;
        inputIsReadyForTurn = true;
        gameCanvas.ShowTouchPlayerFeedback(player);
        if (finger is not null && !touchBeginProcessed) ProcessTouchBegin();
    }

    protected override void OnFrame()
    {
        foreach (var touch in InputUtil.touches)
        {
            // A finger that only rests somewhere keeps nobody from throwing.
            if (!touchBeginProcessed && touch.Phase == TouchPhase.Began && !UserInterface.IsOver(touch.Position)) Begin(touch);
            else if (touch.FingerId == finger) Follow(touch);
        }
    }

    private void Begin(Touch touch)
    {
        finger = touch.FingerId;
        currentTouch = touch;
        ProcessTouchBegin();
    }

    private void Follow(Touch touch)
    {
        currentTouch = touch;
        if (touch.Phase is TouchPhase.Moved or TouchPhase.Stationary)
        {
            ProcessTouchMoved();
            return;
        }

        if (touchBeginProcessed) ProcessTouchEnded(isThrown: touch.Phase == TouchPhase.Ended);
        finger = null;
        touchBeginProcessed = false;
    }

    private void ProcessTouchBegin()
    {
        if (!inputIsActive || !inputIsReadyForTurn) return;
        if (!IsTouchStartPositionValid(currentTouch.Position))
        {
            gameCanvas.ShowTouchWrongFeedback(WorldOf(currentTouch.Position), WrongTouchTime);
            gameCanvas.ForceShowTouchPlayerFeedback(currentPlayer!);
            currentPlayer!.StartWaveAnimation();
            Haptic.MediumFeedback();
            return;
        }

        touchStartScreenPosition = currentTouch.Position;
        touchBeginProcessed = true;
        hasCalculatedFirstAngle = throwIsValid = false;
        throwForcePercentage = touchAngleVelocity = 0;
        currentPlayer!.PrepareToThrow();
        gameCanvas.HideTouchPlayerFeedback();
        gameCanvas.HideTouchWrongFeedback();
        Haptic.LightFeedback();
    }

    private void ProcessTouchMoved()
    {
        if (!inputIsActive || !inputIsReadyForTurn) return;
        if (!touchBeginProcessed)
        {
            // A finger that slides onto the thrower begins there.
            if (!IsTouchStartPositionValid(currentTouch.Position)) return;
            ProcessTouchBegin();
        }

        var drag = GetTouchDragInCameraSpace(touchStartScreenPosition - currentTouch.Position);
        throwDirection = drag.X > 0 ? 1 : -1;
        CalculateThrowData(drag with { X = drag.X * throwDirection });
        currentPlayer!.ShowPull(throwForcePercentage * -Vector2.Normalize(drag + new Vector2(0, 1e-5f)));
        if (!currentPlayer.IsThrowAnimationReady()) return;
        if (throwForcePercentage < minThrowForcePercentage)
        {
            if (throwIsValid) StopAiming();
            return;
        }

        if (!throwIsValid) currentPlayer.SetThrowPanelActive(true);
        throwIsValid = true;
        currentPlayer.UpdateThrowVelocity(TarselFramework.Lerpa(ThrowForceRange, throwForcePercentage), throwAngle, throwDirection);
        currentPlayer.UpdateThrowPanel(throwForcePercentage, throwAngle);
        currentPlayer.ShowTrajectory(throwForcePercentage);
        OnThrowForceUpdate?.Invoke(throwForcePercentage);
    }

    private void ProcessTouchEnded(bool isThrown)
    {
        if (!inputIsReadyForTurn) return;
        var isValid = throwIsValid && isThrown;
        currentPlayer!.HidePull();
        if (!isValid)
        {
            StopAiming();
            currentPlayer.CancelThrow();
            if (isThrown) currentPlayer.Player.Side.AskToPull(currentPlayer.GetHeadPosition() + WordHeight * Vector2.UnitY, WordSize);
            return;
        }

        inputIsReadyForTurn = false;
        currentPlayer.SetThrowPanelActive(false);
        currentPlayer.ThrowProjectile();
        Haptic.MediumFeedback();
    }

    private void StopAiming()
    {
        throwIsValid = false;
        currentPlayer!.SetThrowPanelActive(false);
        currentPlayer.HideTrajectory();
        OnThrowForceUpdate?.Invoke(0);
    }

    private void CalculateThrowData(Vector2 drag)
    {
        throwForcePercentage = MathF.Min(drag.Length() / FullDrag, 1);
        var touchAngle = Math.Clamp(float.RadiansToDegrees(MathF.Atan2(drag.Y, drag.X)), ThrowAngleRange.X, ThrowAngleRange.Y);
        throwAngle = hasCalculatedFirstAngle
            ? Approach.StepAngle(throwAngle, touchAngle, ref touchAngleVelocity, touchAngleSmoothing, Clock.Delta)
            : touchAngle;
        hasCalculatedFirstAngle = true;
    }

    private Vector2 GetTouchDragInCameraSpace(Vector2 drag) => Rotations.Turn(drag, gameCamera.Transform.Angle);

    private bool IsTouchStartPositionValid(Vector2 position) =>
        Vector2.Distance(WorldOf(position), currentPlayer!.GetBodyPosition()) <= touchStartRadiusForPlayer;

    private Vector2 WorldOf(Vector2 position) => gameCamera.ScreenToWorld(position).ToVector2();
}
