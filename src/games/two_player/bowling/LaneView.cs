namespace Corvane.Lumira.Bowling;

/// <summary>Sees all of the lane while somebody aims, and goes along with the ball to see the pins fall.</summary>
public sealed class LaneView : Component
{
    private const float FollowingTime = 0.45f;

    /// <summary>Share of the way that isn't worth another picture.</summary>
    private const float Unseen = 0.001f;

    /// <summary>From 0, all of the lane, to 1, the pins.</summary>
    private float nearness;
    private float approaching;

    public Camera Camera { get; set; } = null!;

    public Body3D Ball { get; set; } = null!;

    public LaneShot WholeLane { get; set; }

    public LaneShot Pins { get; set; }

    /// <summary>Width by height of the narrowest window for <see cref="Pins"/>. Narrower ones keep farther away.</summary>
    public float PinsShape { get; set; }

    /// <summary>What lies beside the lane, where the scores would cover it from nearby: it shrinks away.</summary>
    public IReadOnlyList<Transform> Signs { get; set; } = [];

    /// <summary>A ball that comes back, or lies ready, is not on its way.</summary>
    private bool IsBallRolling => !Ball.IsKinematic;

    /// <summary>Lets a wide window come as close as it can to a part of the floor, with some room above its far edge.</summary>
    /// <param name="corner">The part's near left one.</param>
    /// <param name="top">Above its far edge.</param>
    public void Show(Vector3 corner, Vector3 top)
    {
        // Only to measure it: the view stays as near as it is.
        Look(WholeLane);
        var left = Camera.WorldToScreen(corner);
        Camera.Needed = Rect.Between(left, new Vector2(Screen.Width - left.X, Camera.WorldToScreen(top).Y));
    }

    protected override void OnLateFrame()
    {
        var goal = IsBallRolling ? 1 : 0;
        nearness = Approach.Step(nearness, goal, ref approaching, FollowingTime, Clock.Delta);
        if (MathF.Abs(goal - nearness) < Unseen) (nearness, approaching) = (goal, 0);
        foreach (var sign in Signs) sign.LocalScale = new Vector3(1 - nearness);
        var farther = MathF.Max(1, PinsShape * Screen.Window.Height / Screen.Window.Width);
        Look(LaneShot.Between(WholeLane, Pins with { Distance = farther * Pins.Distance }, nearness));
    }

    private void Look(LaneShot shot)
    {
        Transform.LocalRotation = Rotations.FromAngles(shot.Tilt, 0, 0);
        Transform.LocalPosition = shot.Middle - shot.Distance * Vector3.Transform(Vector3.UnitZ, Transform.LocalRotation);
    }
}
