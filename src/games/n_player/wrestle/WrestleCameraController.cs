using System.Collections;

namespace Corvane.NPlayers.Wrestle;

/// <summary>
/// Follows the wrestlers. Between two rounds it stays where it is, and comes nearer for a moment. It does so in real time:
/// the slow motion is for what it shows.
/// </summary>
public sealed class WrestleCameraController : Component
{
    private const float zoomInRatio = 0.7f;
    private const float SmoothTime = 0.2f;

    /// <summary>By how much it sinks for each unit that it comes nearer: whoever falls meanwhile stays in view.</summary>
    private const float Sinking = 0.6f;

    private readonly List<Transform> playersTransform = [];
    private float originCameraOrtographicSize;
    private Vector2 velocity;

    public WrestleSettings settings { get; set; } = null!;

    /// <summary>How far it goes to either side: both of them must stay in view.</summary>
    public float Reach { get; set; }

    /// <summary>On an object below this one's, higher than what is followed.</summary>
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

    protected override void OnFirstFrame() => originCameraOrtographicSize = myCamera.Size;

    protected override void OnLateFrame()
    {
        if (playersTransform.Count == 0) return;
        var center = playersTransform.Aggregate(Vector2.Zero, (sum, wrestler) => sum + wrestler.Position2D) / playersTransform.Count;
        center.X = Math.Clamp(center.X, -Reach, Reach);
        Transform.Position2D = Approach.Step(Transform.Position2D, center, ref velocity, SmoothTime, Clock.PlayDelta);
    }

    private void OnPlayerSpawned(SceneObject wrestler) => playersTransform.Add(wrestler.GetInChildren<Body2D>()!.Transform);

    private void OnRoundEnd() => Run(Zoom());

    private IEnumerator Zoom()
    {
        // Once the point is counted, the match may be over. Then it follows them to the ground: no slow motion holds them up.
        yield return null;
        if (WrestleController.instance.gameWon) yield break;
        playersTransform.Clear();
        var far = originCameraOrtographicSize;
        var near = settings.ortographicSizeOnZoomIn;
        yield return Zoom(far, near, settings.zoomInAnimationCurve, settings.newRoundDelay * zoomInRatio);
        yield return Zoom(near, far, settings.zoomOutAnimationCurve, settings.newRoundDelay * (1 - zoomInRatio));
    }

    private IEnumerator Zoom(float from, float to, Curve curve, float time)
    {
        var height = myCamera.Transform.LocalPosition.Y - Sinking * from;
        for (var passed = 0f; passed < time; passed += Clock.PlayDelta)
        {
            Show(float.Lerp(from, to, Math.Clamp(curve.Evaluate(passed / time), 0, 1)));
            yield return null;
        }

        Show(to);

        void Show(float size)
        {
            myCamera.Size = size;
            myCamera.Transform.LocalPosition = new Vector3(0, height + Sinking * size, 0);
        }
    }

    private void OnArenaInstantiated() => myCamera.Background = WrestleArenaManager.instance.currentArenaInfo.cameraBackgroundColor;
}
