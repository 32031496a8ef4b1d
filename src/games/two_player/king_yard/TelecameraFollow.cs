namespace Corvane.Lumira.KingYard;

/// <summary>Lets a view follow its player, without ever showing what lies beyond the garden.</summary>
public sealed class TelecameraFollow : Component
{
    /// <summary>The share of the way to its player that a view makes up in a second.</summary>
    public float velocitaLerp { get; set; }

    public Transform target { get; set; } = null!;

    /// <summary>All that may be seen.</summary>
    public Rect Garden { get; set; }

    public Camera Camera { get; set; } = null!;

    protected override void OnFirstFrame() => Transform.Position2D = Goal();

    protected override void OnLateFrame() =>
        Transform.Position2D = Vector2.Lerp(Transform.Position2D, Goal(), MathF.Min(1, Clock.Delta * velocitaLerp));

    private Vector2 Goal()
    {
        var half = Camera.View.Size / 2;
        return new Vector2(
            Inside(target.Position2D.X, Garden.X + half.X, Garden.Right - half.X),
            Inside(target.Position2D.Y, Garden.Y + half.Y, Garden.Top - half.Y));
    }

    private static float Inside(float value, float low, float high) => low < high ? Math.Clamp(value, low, high) : (low + high) / 2;
}
