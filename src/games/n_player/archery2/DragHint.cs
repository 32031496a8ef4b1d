using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Archery2;

/// <summary>A glove that shows how to steer: it drags around.</summary>
public sealed class DragHint : Component
{
    private const float Reach = 0.5f;
    private const float Height = 0.2f;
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
        Glove.Transform.LocalPosition = new Vector3(Reach * sin, Height * cos, 0);
    }
}
