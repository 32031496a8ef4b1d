using System.Collections;

namespace Corvane.NPlayers.AnimalTower;

/// <summary>
/// Carries the camera up with the tower, and shows all of it when it falls. In a wide window it begins close, and steps
/// back as the tower grows.
/// </summary>
public sealed class AnimalTowerCamera : Component
{
    private const float TimeToStepBack = 0.35f;
    private const float RoomAboveFall = 1;

    /// <summary>For the next one in its glove.</summary>
    private const float RoomAboveTower = 3.2f;

    /// <summary>For what an upright window says above the glove.</summary>
    private const float RoomForSign = 0.9f;

    /// <summary>Up to that size, the ground stays in view in a wide window.</summary>
    private const float LargestShare = 1.45f;

    /// <summary>It steps back now and then, and not a little at each turn.</summary>
    private const float Step = 0.15f;

    /// <summary>Whoever has fallen comes up again that far down.</summary>
    private const float LowestGround = -4;

    /// <summary>Size of buttons and signs, where the playfield comes closer.</summary>
    private const float WideInterface = 0.62f;

    /// <summary>What a wide window shows at first.</summary>
    private static readonly Rect FirstView = new(-3.2f, -3.55f, 6.4f, 4.8f);

    /// <summary>What an upright one does, from the button to a sign above the second animal.</summary>
    private static readonly Rect UprightView = new(-2.8f, -5.1f, 5.6f, 8.5f);

    private bool isWide;
    private float usualSize;
    private Vector3 interfaceScale;

    /// <summary>How large the view is for the next turn, and how high it lies.</summary>
    private (float Size, float Height) NextView => Display.IsWideForGames ? GetWideView() : (usualSize, GetTargetHeight());

    public AnimalTowerController controller { get; set; } = null!;

    public Camera mainCamera { get; set; } = null!;

    public AnimalTowerSettings settings { get; set; } = null!;

    /// <summary>Stays as large as it is in the window.</summary>
    public Transform Interface
    {
        get;
        set
        {
            field = value;
            interfaceScale = value.LocalScale;
        }
    } = null!;

    /// <summary>Steps back until all can be seen from the ground up.</summary>
    public void ShowFall()
    {
        StopSequences();
        Interface.Owner.Get<AnimalTowerOverlay>()!.FadeOut();
        var top = AnimalTowerUtils.GetTopOfStack() + RoomAboveFall;
        if (Display.IsWideForGames)
        {
            var share = MathF.Max(1, (top - LowestGround) / FirstView.Height);
            Run(ZoomRoutine(usualSize * share, LowestGround - share * FirstView.Y, TimeToStepBack));
        }
        else
        {
            var size = MathF.Max(usualSize, (top + usualSize) / 2);
            Run(ZoomRoutine(size, size - usualSize, TimeToStepBack));
        }
    }

    protected override void OnCreated()
    {
        usualSize = mainCamera.Size;
        FitWindow();
        AnimalTowerController.onGameStateChanged += OnStateChanged;
    }

    protected override void OnDestroyed() => AnimalTowerController.onGameStateChanged -= OnStateChanged;

    /// <summary>Somebody may turn the window while an animal hangs in its glove.</summary>
    protected override void OnFrame()
    {
        if (isWide == Display.IsWideForGames || controller.gameState == AnimalTowerGameState.PreparingCamera) return;
        GoToStart();
        GoTo(NextView);
    }

    private void OnStateChanged(AnimalTowerGameState state)
    {
        if (state == AnimalTowerGameState.Restart) Restart();
        if (state == AnimalTowerGameState.PreparingCamera) Run(ChangeTurnRoutine());
    }

    private void Restart()
    {
        StopSequences();
        GoToStart();
    }

    private void GoToStart()
    {
        GoTo((usualSize, 0));
        FitWindow();
    }

    private void FitWindow()
    {
        isWide = Display.IsWideForGames;
        mainCamera.Needs(isWide ? FirstView : UprightView);
    }

    private void GoTo((float Size, float Height) view)
    {
        var (size, height) = view;
        Transform.Position2D = new Vector2(0, height);
        mainCamera.Size = size;
        Interface.LocalScale = interfaceScale * (size / usualSize * (Display.IsWideForGames ? WideInterface : 1));
    }

    private IEnumerator ChangeTurnRoutine()
    {
        var (size, target) = NextView;
        var way = MathF.Abs(target - Transform.Position.Y);
        if (mainCamera.Size != size || way > 1e-3f)
        {
            var (shortest, longest) = (settings.cameraMinimumMoveDuration, settings.cameraDurationToMove2Units);
            yield return ZoomRoutine(size, target, Math.Clamp(way * longest / 2, shortest, longest));
        }

        controller.FinishStateAndNotify(AnimalTowerGameState.PreparingCamera);
    }

    /// <summary>The ground and the whole tower, as long as that is near enough; then its upper part.</summary>
    private (float Size, float Height) GetWideView()
    {
        var top = AnimalTowerUtils.GetTopOfStack() + RoomAboveTower;
        var share = Math.Clamp(MathF.Ceiling((top - FirstView.Y) / FirstView.Height / Step) * Step, 1, LargestShare);
        return (usualSize * share, MathF.Max(FirstView.Y * (1 - share), top - share * FirstView.Top));
    }

    private float GetTargetHeight()
    {
        var height = mainCamera.Size == usualSize ? Transform.Position.Y : 0;
        var distance = height - AnimalTowerUtils.GetTopOfStack();
        var topOfView = (2 * Screen.Room.Top / Screen.Height - 1) * usualSize;
        var least = MathF.Max(settings.distanceRangeBetweenCameraAndStackTop.X, RoomAboveTower + RoomForSign - topOfView);
        var greatest = settings.distanceRangeBetweenCameraAndStackTop.Y;
        if (distance < least) return height + least - distance;
        return distance > greatest ? MathF.Max(height - distance + greatest, 0) : height;
    }

    private IEnumerator ZoomRoutine(float size, float height, float duration)
    {
        var (startSize, startHeight) = (mainCamera.Size, Transform.Position.Y);
        for (var t = 0f; t < 1;)
        {
            t = MathF.Min(t + Clock.PlayDelta / duration, 1);
            var share = Math.Clamp(settings.cameraScrollCurve.Evaluate(t), 0, 1);
            GoTo((float.Lerp(startSize, size, share), float.Lerp(startHeight, height, share)));
            yield return null;
        }
    }
}
