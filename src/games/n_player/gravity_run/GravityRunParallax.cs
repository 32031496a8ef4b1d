namespace Corvane.NPlayers.GravityRun;

/// <summary>Something far away, which moves along with the camera for a part of the way, and comes back ahead of it.</summary>
public sealed class GravityRunParallax : Component
{
    private float start;

    public Transform cameraToFollow { get; set; } = null!;

    /// <summary>0 stands still in the world, 1 goes with the camera.</summary>
    public float parallexEffect { get; set; }

    /// <summary>Length after which it comes back.</summary>
    public float length { get; set; }

    protected override void OnCreated() => start = Transform.LocalPosition.X;

    protected override void OnLateFrame()
    {
        var passed = cameraToFollow.LocalPosition.Y * (1 - parallexEffect);
        if (passed > start + length / 2) start += length;
        if (passed < start - length / 2) start -= length;
        Transform.LocalPosition = Transform.LocalPosition with { X = cameraToFollow.LocalPosition.Y * parallexEffect + start };
    }
}
