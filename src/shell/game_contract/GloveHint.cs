/// <summary>A pale glove that shows a move, again and again, and is gone while the side tries it.</summary>
public sealed class GloveHint : Component
{
    private const float Cycle = 1.6f;

    private static readonly Curve Way = Curve.Smooth((0, 0), (0.25f, 0), (0.7f, 1), (1, 1));
    private static readonly Curve Strength = Curve.Through((0, 0), (0.15f, 0.8f), (0.7f, 0.8f), (0.85f, 0), (1, 0));

    private float time;

    internal Side Side { get; set; }

    internal Transform From { get; set; } = null!;

    internal Transform To { get; set; } = null!;

    internal Func<bool> Until { get; set; } = null!;

    internal PullAim? Aim { get; set; }

    internal Func<bool>? When { get; set; }

    internal SpriteRenderer Glove { get; set; } = null!;

    protected override void OnFrame()
    {
        if (Until())
        {
            Aim?.Hide();
            Owner.Destroy();
            return;
        }

        var isSeen = Side.CanAct && !Hands.IsActing(Side) && When?.Invoke() != false;
        if (!isSeen && time > 0) Aim?.Hide();
        time = isSeen ? (time + Clock.Delta) % Cycle : 0;
        Transform.Position = Vector3.Lerp(From.Position, To.Position, Way.Evaluate(time / Cycle));
        Glove.Color = Color.White.WithAlpha(Strength.Evaluate(time / Cycle));
        if (time > 0) Aim?.Show(Glove.Color.A > 0 ? Transform.Position2D - From.Position2D : Vector2.Zero);
    }
}
