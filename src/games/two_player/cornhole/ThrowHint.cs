using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Cornhole;

/// <summary>A pale glove that shows how to flick a bag, until somebody takes one.</summary>
public sealed class ThrowHint : Component
{
    private const float Cycle = 1.4f;
    private const float Reach = 8;

    private static readonly Curve Way = Curve.Smooth((0, 0), (0.35f, -0.06f), (0.6f, 1), (1, 1));
    private static readonly Curve Strength = Curve.Through((0, 0), (0.15f, 0.7f), (0.5f, 0.7f), (0.7f, 0), (1, 0));

    private float time;

    public SpriteRenderer Glove { get; set; } = null!;

    public Sprite RedGlove { get; set; } = null!;

    public Sprite BlueGlove { get; set; } = null!;

    public void Show(Player player)
    {
        Glove.Sprite = player == Player.RED ? RedGlove : BlueGlove;
        time = 0;
        Owner.Active = true;
    }

    public void Hide() => Owner.Active = false;

    protected override void OnFrame()
    {
        time = (time + Clock.Delta) % Cycle;
        Glove.Transform.LocalPosition = new Vector3(0, Reach * Way.Evaluate(time / Cycle), 0);
        Glove.Color = Color.White.WithAlpha(Strength.Evaluate(time / Cycle));
    }
}
