using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Throw;

/// <summary>A pale glove that shows how a ball is thrown: it pulls back from the thrower and lets go.</summary>
public sealed class ThrowHint : Component
{
    private const float Cycle = 1.6f;

    private static readonly Vector2 Reach = new(-1.5f, -1.3f);
    private static readonly Curve Way = Curve.Smooth((0, 0), (0.25f, 0), (0.7f, 1), (1, 1));
    private static readonly Curve Strength = Curve.Through((0, 0), (0.12f, 0.85f), (0.82f, 0.85f), (0.95f, 0), (1, 0));

    private float time;
    private int direction;

    public SpriteRenderer Glove { get; set; } = null!;

    public LineRenderer Band { get; set; } = null!;

    public PerSide<Sprite> Gloves { get; set; } = null!;

    public void Show(ThrowPlayer player)
    {
        direction = player.throwDirection;
        Glove.Sprite = Gloves[player.Player.Side];
        Transform.Position2D = player.GetBodyPosition();
        time = 0;
        Owner.Active = true;
    }

    protected override void OnFrame()
    {
        time = (time + Clock.Delta) % Cycle;
        var place = new Vector3(direction, 1, 1) * new Vector3(Reach * Way.Evaluate(time / Cycle), 0);
        var color = Color.White.WithAlpha(Strength.Evaluate(time / Cycle));
        Glove.Transform.LocalPosition = place;
        Glove.Color = color;
        Band.SetPoints(Vector3.Zero, place);
        Band.StartColor = Band.EndColor = color;
    }
}
