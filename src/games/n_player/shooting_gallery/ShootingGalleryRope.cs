namespace Corvane.NPlayers.ShootingGallery;

/// <summary>A rope of links that hang on each other. Shots make it swing, and the cable cars with it.</summary>
public sealed class ShootingGalleryRope : Component
{
    /// <summary>How far from a shot links are pushed away, and how strongly for each unit that they are nearer.</summary>
    private const float ShotReach = 2;
    private const float ShotPush = 2;

    /// <summary>From its left end to its right one.</summary>
    public Transform[] Points { get; set; } = [];

    public Body2D[] Rigidbodies { get; set; } = [];

    /// <summary>Its upper side, and the lip below.</summary>
    public LineRenderer[] Lines { get; set; } = [];

    /// <param name="progress">0 at its left end, 1 at its right one.</param>
    public Vector2 GetPositionInProgress(float progress)
    {
        var place = Math.Clamp(progress, 0, 1) * (Points.Length - 1);
        var point = Math.Min((int)place, Points.Length - 2);
        return Vector2.Lerp(Points[point].Position2D, Points[point + 1].Position2D, place - point);
    }

    public void Push(Vector2 shot)
    {
        foreach (var link in Rigidbodies)
        {
            var way = link.Position - shot;
            var distance = way.Length();
            if (distance is > 0 and < ShotReach) link.AddForceAt(ShotPush * (ShotReach - distance) * way / distance, shot, ForceKind.Impulse);
        }
    }

    protected override void OnLateFrame()
    {
        Span<Vector3> places = stackalloc Vector3[Points.Length];
        for (var i = 0; i < places.Length; i++) places[i] = Points[i].Position;
        foreach (var line in Lines) line.SetPoints(places);
    }
}
