using System.Collections;

namespace Corvane.NPlayers.Wrestle;

/// <summary>Follows the wrestlers, and comes nearer to see who has lost.</summary>
public sealed class WrestleCameraController : Component
{
    private const float zoomInRatio = 0.7f;
    private const float SmoothTime = 0.2f;

    private readonly List<Body2D> followed = [];
    private float originHeadroom;
    private float originCameraOrtographicSize;
    private Vector2 velocity;

    public WrestleSettings settings { get; set; } = null!;

    public Camera myCamera { get; set; } = null!;

    protected override void OnEnabled()
    {
        WrestlerEntity.OnPlayerSpawn += OnPlayerSpawned;
        WrestleController.OnRoundEnd += OnRoundEnd;
        WrestleArenaManager.OnArenaInstantiated += OnArenaInstantiated;
    }

    protected override void OnDisabled()
    {
        WrestlerEntity.OnPlayerSpawn -= OnPlayerSpawned;
        WrestleController.OnRoundEnd -= OnRoundEnd;
        WrestleArenaManager.OnArenaInstantiated -= OnArenaInstantiated;
    }

    protected override void OnFirstFrame()
    {
        originCameraOrtographicSize = myCamera.Size;
        originHeadroom = myCamera.Transform.LocalPosition.Y;
    }

    protected override void OnPhysicsStep()
    {
        if (followed.Count == 0) return;
        var center = followed.Aggregate(Vector2.Zero, (sum, body) => sum + body.Position) / followed.Count;
        Transform.Position2D = Approach.Step(Transform.Position2D, center, ref velocity, SmoothTime, Clock.Delta);
    }

    private void OnPlayerSpawned(SceneObject wrestler) => followed.Add(wrestler.GetInChildren<Body2D>()!);

    private void OnRoundEnd()
    {
        followed.Clear();
        Run(Zoom());
    }

    private IEnumerator Zoom()
    {
        var far = originCameraOrtographicSize;
        var near = settings.ortographicSizeOnZoomIn;
        yield return Zoom(far, near, settings.zoomInAnimationCurve, settings.newRoundDelay * zoomInRatio);
        yield return Zoom(near, far, settings.zoomOutAnimationCurve, settings.newRoundDelay * (1 - zoomInRatio));
    }

    private IEnumerator Zoom(float from, float to, Curve curve, float time)
    {
        for (var passed = 0f; passed < time; passed += Clock.Delta)
        {
            myCamera.Size = float.Lerp(from, to, Math.Clamp(curve.Evaluate(passed / time), 0, 1));
            yield return null;
        }

        myCamera.Size = to;
    }

    private void OnArenaInstantiated() => myCamera.Background = WrestleArenaManager.instance.currentArenaInfo.cameraBackgroundColor;
}
