namespace Corvane.Lumira.GuardieLadri;

/// <summary>The torch's beam. It ends at plants, and whoever stands behind one is in its shadow.</summary>
public sealed class FascioTorcia : Component
{
    /// <summary>Degrees from one edge of the beam to the other.</summary>
    private const float Width = 30;

    private const int Steps = 12;

    /// <summary>Width of the bright middle, as a share of the beam's.</summary>
    private const float CoreWidth = 0.62f;

    /// <summary>Length of the bright middle, as a share of the beam's.</summary>
    private const float CoreLength = 0.9f;

    /// <summary>Degrees beside the edge of a shadow, where the beam goes on.</summary>
    private const float Beside = 0.05f;

    /// <summary>What throws shadows.</summary>
    public Transform[] ostacoli { get; set; } = [];

    public float ObstacleRadius { get; set; }

    public float Length { get; set; }

    /// <summary>It ends at these walls.</summary>
    public Rect Room { get; set; }

    public PolygonRenderer Glow { get; set; } = null!;

    public PolygonRenderer Core { get; set; } = null!;

    private Vector2 Source => Transform.Position2D;

    /// <summary>It would fall there if no plant stood in the way.</summary>
    public bool PointsAt(Vector2 place)
    {
        var way = place - Source;
        return way.Length() < Length && MathF.Abs(Rotations.Difference(Transform.Angle, Rotations.Of(way))) < Width / 2;
    }

    /// <summary>A plant stands between the torch and that place.</summary>
    public bool IsShaded(Vector2 place) => Reach(Rotations.Of(place - Source)) < Vector2.Distance(place, Source);

    protected override void OnLateFrame()
    {
        Glow.Outlines = [Outline(Width, Length)];
        Core.Outlines = [Outline(CoreWidth * Width, CoreLength * Length)];
    }

    /// <summary>In the beam's own units.</summary>
    private Vector2[] Outline(float width, float length)
    {
        float[] angles = [.. Enumerable.Range(0, Steps + 1).Select(i => width * ((float)i / Steps - 0.5f))
            .Concat(ostacoli.SelectMany(EdgesOf).Where(angle => MathF.Abs(angle) < width / 2))
            .Order()];
        var reaches = Array.ConvertAll(angles, angle => MathF.Min(length, Reach(Transform.Angle + angle)));

        // A ray that is alone between two shadows would be as thin as a hair.
        return [Vector2.Zero, .. angles.Select((angle, i) =>
            MathF.Min(reaches[i], MathF.Max(reaches.ElementAtOrDefault(i - 1), reaches.ElementAtOrDefault(i + 1))) * Rotations.Direction(angle))];
    }

    /// <summary>Where a plant's shadow begins and ends, in degrees from the beam's middle.</summary>
    private float[] EdgesOf(Transform plant)
    {
        var way = plant.Position2D - Source;
        if (way.Length() <= ObstacleRadius) return [];
        var middle = Rotations.Difference(Transform.Angle, Rotations.Of(way));
        var half = float.RadiansToDegrees(MathF.Asin(ObstacleRadius / way.Length()));
        return [middle - half - Beside, middle - half + Beside, middle + half - Beside, middle + half + Beside];
    }

    /// <summary>How far light gets in that direction.</summary>
    private float Reach(float angle)
    {
        var direction = Rotations.Direction(angle);
        var toWall = MathF.Min(ToWall(Source.X, direction.X, Room.X, Room.Right), ToWall(Source.Y, direction.Y, Room.Y, Room.Top));

        // A guard who faces the wall holds the torch beyond it.
        var reach = Math.Clamp(toWall, 0, Length);
        foreach (var plant in ostacoli)
        {
            var way = plant.Position2D - Source;
            if (way.Length() < ObstacleRadius) return 0;
            var along = Vector2.Dot(way, direction);
            var beside = way.LengthSquared() - along * along;
            if (along > 0 && beside < ObstacleRadius * ObstacleRadius) reach = MathF.Min(reach, along - MathF.Sqrt(ObstacleRadius * ObstacleRadius - beside));
        }

        return reach;
    }

    private static float ToWall(float place, float speed, float low, float high) => speed switch
    {
        > 0 => (high - place) / speed,
        < 0 => (low - place) / speed,
        _ => float.PositiveInfinity,
    };
}
