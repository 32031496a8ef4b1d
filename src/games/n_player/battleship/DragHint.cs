namespace Corvane.NPlayers.Battleship;

/// <summary>A pale glove that shows how to drag a toy in, until there is one in the bath.</summary>
public sealed class DragHint : Component
{
    private const float Cycle = 1.6f;

    private static readonly Curve Way = Curve.Smooth((0, 0), (0.25f, 0), (0.7f, 1), (1, 1));
    private static readonly Curve Strength = Curve.Through((0, 0), (0.15f, 0.8f), (0.7f, 0.8f), (0.85f, 0), (1, 0));

    private float time;

    public Tub Tub { get; set; } = null!;

    /// <summary>Where it begins.</summary>
    public Transform Slot { get; set; } = null!;

    public SpriteRenderer Glove { get; set; } = null!;

    protected override void OnFrame()
    {
        time = (time + Clock.Delta) % Cycle;
        Transform.Position = Vector3.Lerp(Slot.Position, Tub.Transform.Position, Way.Evaluate(time / Cycle));
        Glove.Color = Color.White.WithAlpha(Array.Exists(Tub.Toys, toy => toy.IsInsideBoard) ? 0 : Strength.Evaluate(time / Cycle));
    }
}
