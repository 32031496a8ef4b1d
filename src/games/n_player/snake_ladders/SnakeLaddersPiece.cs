namespace Corvane.NPlayers.SnakeLadders;

/// <summary>How a traveller looks: somebody on a cushion that always comes a little late.</summary>
public sealed class SnakeLaddersPiece : Component
{
    private const float SettleTime = 0.1f;
    private const float TrailTime = 0.14f;

    /// <summary>Below the middle of the patch, so that all of it stands on the patch.</summary>
    private const float Feet = -0.36f;

    private const float WinningSize = 3;
    private const float CushionTilt = 14;

    private static readonly Vector3 OnItsHead = new(0, 0.78f, 0);

    /// <summary>Towards the middle of the carpet.</summary>
    private static readonly Vector2 CushionFall = new(0.8f, 0.1f);

    private Vector2 cushionSpeed;
    private Vector2 fallen;

    public Figure Figure { get; set; } = null!;

    public Transform Cushion { get; set; } = null!;

    /// <summary>Holds both; moves aside for somebody else on the same patch.</summary>
    public SceneObject Place { get; set; } = null!;

    public void Settle(float aside, float size)
    {
        TarselTween.Muovi(Place, new Vector3(aside, Feet, 0), SettleTime).SetLocalCoordinate().SetCancellaTweenSimili();
        TarselTween.Scala(Place, size, SettleTime).SetCancellaTweenSimili();
    }

    /// <summary>Shows it larger, for a moment that everybody should see.</summary>
    public void Swell(float size, float seconds) => TarselTween.Scala(Place, size, seconds).SetCancellaTweenSimili();

    /// <summary>Within that time it disappears into a mouth, or comes out of it again. The cushion falls beside the snake, and waits.</summary>
    public void Shrink(bool isGone, float seconds)
    {
        TarselTween.Scala(Place, isGone ? 0 : 1, seconds).SetCancellaTweenSimili();
        fallen = isGone ? new Vector2(-MathF.Sign(Transform.Position.X) * CushionFall.X, CushionFall.Y) : Vector2.Zero;
        Cushion.LocalAngle = isGone ? CushionTilt : 0;
    }

    /// <summary>The winner, with the cup on its head, is larger than anything else.</summary>
    public void Grow(SceneObject cup, float seconds)
    {
        Figure.SortingOrder = Layers.Winner;
        Cushion.Owner.Get<SpriteRenderer>()!.SortingOrder = Layers.Winner - 1;
        cup.Get<SpriteRenderer>()!.SortingOrder = Layers.Winner;
        cup.Transform.SetParent(Figure.Transform);
        TarselTween.Muovi(cup, OnItsHead, seconds / 3).SetLocalCoordinate();
        TarselTween.Scala(Place, WinningSize, seconds).SetCancellaTweenSimili();
        TarselTween.Scala(Cushion.Owner, WinningSize * Cushion.LocalScale.X, seconds);
    }

    protected override void OnLateFrame() =>
        Cushion.Position = new Vector3(Approach.Step(Cushion.Position2D, Place.Transform.Position2D + fallen, ref cushionSpeed, TrailTime, Clock.Delta), 0);
}
