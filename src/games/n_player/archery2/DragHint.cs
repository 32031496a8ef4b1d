using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Archery2;

/// <summary>A glove that shows how to steer: it holds on, and drags to one side and the other.</summary>
public sealed class DragHint : Component
{
    private const float Reach = 0.55f;
    private const float SecondsAround = 1.6f;

    /// <summary>Red's, then blue's.</summary>
    public Sprite[] Gloves { get; set; } = [];

    public SpriteRenderer Glove { get; set; } = null!;

    public void Show(Player player)
    {
        Glove.Sprite = Gloves[player - Player.RED];
        Owner.Active = true;
    }

    protected override void OnFrame()
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * Clock.Now / SecondsAround);
        Glove.Transform.LocalPosition = new Vector3(Reach * sin, 0.25f * Reach * cos, 0);
    }
}
