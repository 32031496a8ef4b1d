namespace Corvane.Lumira.LumberjackChop;

/// <summary>Sparrows that circle round a head.</summary>
public sealed class Sparrows : Component
{
    private const float Pace = 420;

    private static readonly Vector2 Reach = new(0.78f, 0.22f);

    public SpriteRenderer[] birds { get; set; } = [];

    /// <summary>The order of the head. Sparrows behind it are drawn before it.</summary>
    public int headOrder { get; set; }

    protected override void OnFrame()
    {
        for (var i = 0; i < birds.Length; i++)
        {
            var place = Rotations.Direction(Pace * Clock.Now + i * 360f / birds.Length);
            birds[i].Transform.LocalPosition = new Vector3(place * Reach, 0);
            birds[i].SortingOrder = place.Y > 0 ? headOrder - 1 : headOrder + 1;
        }
    }
}
