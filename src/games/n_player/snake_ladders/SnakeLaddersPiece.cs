namespace Corvane.NPlayers.SnakeLadders;

/// <summary>How a traveller looks: somebody on a cushion that always comes a little late.</summary>
public sealed class SnakeLaddersPiece : Component
{
    private const float SettleTime = 0.1f;
    private const float TrailTime = 0.14f;

    /// <summary>Below the middle of the patch, so that all of it stands on the patch.</summary>
    private const float Feet = -0.36f;

    private Vector2 cushionSpeed;

    public Figure Figure { get; set; } = null!;

    public Transform Cushion { get; set; } = null!;

    /// <summary>Holds both; moves aside for somebody else on the same patch.</summary>
    public SceneObject Place { get; set; } = null!;

    public void Settle(float aside, float size)
    {
        TarselTween.Muovi(Place, new Vector3(aside, Feet, 0), SettleTime).SetLocalCoordinate().SetCancellaTweenSimili();
        TarselTween.Scala(Place, size, SettleTime).SetCancellaTweenSimili();
    }

    /// <summary>Within that time it disappears into a mouth, or comes out of it again.</summary>
    public void Shrink(bool isGone, float seconds) => TarselTween.Scala(Place, isGone ? 0 : 1, seconds).SetCancellaTweenSimili();

    protected override void OnLateFrame() =>
        Cushion.Position = new Vector3(Approach.Step(Cushion.Position2D, Place.Transform.Position2D, ref cushionSpeed, TrailTime, Clock.Delta), 0);
}
