namespace Corvane.Lumira.Basket;

/// <summary>Shows a side where to throw the ball, until it has taken it for the first time.</summary>
public sealed class Hint : Component
{
    private const float Distance = 2.9f;
    private const float Beat = 0.4f;
    private const float Pace = 9;

    private readonly PerSide<bool> hasPlayed = new(false, false);

    public ControllerBasket Game { get; set; } = null!;

    public Transform Ball { get; set; } = null!;

    public SceneObject Picture { get; set; } = null!;

    protected override void OnLateFrame()
    {
        var side = Game.PallaInCampoNord() ? Side.Blue : Side.Red;
        if (Game.pallaInMano) hasPlayed[side] = true;
        Picture.Active = !hasPlayed[side] && !Game.pallaRigid.IsKinematic && !side.IsComputer;
        if (!Picture.Active) return;
        var hoop = side == Side.Blue ? Game.canestroRosso : Game.canestroBlu;
        var way = Vector2.Normalize(Court.Seen(hoop.Transform.Position).ToVector2() - Ball.Position2D);
        Transform.Position2D = Ball.Position2D + way * (Distance + Beat * MathF.Sin(Pace * Clock.Now));
        Transform.Angle = Rotations.Of(way) - 90;
    }
}
