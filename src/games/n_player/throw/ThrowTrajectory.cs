namespace Corvane.NPlayers.Throw;

/// <summary>Dots that march along the first part of a ball's way. The rest is up to the thrower's memory.</summary>
public sealed class ThrowTrajectory : Component
{
    private const float FlipPause = 0.1f;

    private readonly List<Vector2> trajectoryPoints = [];
    private readonly List<SceneObject> dots = [];
    private float animationOffset;
    private bool disableAfterFlip;

    public Template dotPrefab { get; set; } = null!;

    /// <summary>Where a ball leaves the hand.</summary>
    public Transform launchPoint { get; set; } = null!;

    /// <summary>How many steps are shown of the weakest and of the strongest throw.</summary>
    public Vector2 numberOfStepsRange { get; set; }

    public float timeStep { get; set; } = 0.02f;

    public int dotCount { get; set; } = 12;

    public float dotMoveSpeed { get; set; } = 2;

    /// <summary>What ends it.</summary>
    public ulong ObstacleMask { get; set; }

    public void ShowTrajectory(Vector2 velocity, float throwForcePercentage)
    {
        if (disableAfterFlip) return;
        SimulateTrajectory(velocity, (int)TarselFramework.Lerpa(numberOfStepsRange, throwForcePercentage));
        EnsureDotsExist();
    }

    public void HideTrajectory()
    {
        trajectoryPoints.Clear();
        animationOffset = 0;
        foreach (var dot in dots) dot.Destroy();
        dots.Clear();
    }

    public void HideTrajectoryAfterFlip()
    {
        HideTrajectory();
        if (disableAfterFlip) return;
        disableAfterFlip = true;
        TarselTween.DelayedCall(Owner, () => disableAfterFlip = false, FlipPause);
    }

    /// <summary>A place on the way, whose ends are 0 and 1; beyond them it begins anew.</summary>
    public Vector2 GetPointOnTrajectory(float t)
    {
        var place = (t - MathF.Floor(t)) * (trajectoryPoints.Count - 1);
        var index = (int)place;
        return Vector2.Lerp(trajectoryPoints[index], trajectoryPoints[Math.Min(index + 1, trajectoryPoints.Count - 1)], place - index);
    }

    protected override void OnFrame()
    {
        if (trajectoryPoints.Count < 2 || dots.Count == 0) return;
        animationOffset += Clock.Delta * dotMoveSpeed;
        for (var i = 0; i < dots.Count; i++)
        {
            var place = (animationOffset + i) / dots.Count;
            dots[i].Transform.Position2D = GetPointOnTrajectory(place);
            dots[i].Transform.LocalScale = new Vector3(1 - 0.6f * (place - MathF.Floor(place)));
        }
    }

    /// <summary>Foresees the way without a ball, so that nothing else moves.</summary>
    private void SimulateTrajectory(Vector2 velocity, int steps)
    {
        var place = launchPoint.Position2D;
        trajectoryPoints.Clear();
        trajectoryPoints.Add(place);
        for (var step = 0; step < steps; step++)
        {
            velocity += Physics2D.Gravity * timeStep;
            var way = velocity * timeStep;
            if (Physics2D.Raycast(place, way, way.Length(), ObstacleMask) is not null) return;
            place += way;
            trajectoryPoints.Add(place);
        }
    }

    private void EnsureDotsExist()
    {
        while (dots.Count < dotCount) dots.Add(dotPrefab.Instantiate(launchPoint.Position, Owner));
    }
}
