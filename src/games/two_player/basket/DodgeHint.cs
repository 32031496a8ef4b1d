using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Basket;

/// <summary>Shows a side where its moose could flee from a throw, until it has fled for the first time.</summary>
public sealed class DodgeHint : Component
{
    private const float Distance = 5.3f;
    private const float Beat = 0.4f;
    private const float Pace = 18;

    public ControllerBasket Game { get; set; } = null!;

    public Canestro Hoop { get; set; } = null!;

    public SceneObject Picture { get; set; } = null!;

    private bool IsNeeded =>
        !Hoop.Moose.HasDodged && !Game.pallaInMano && Game.CanDodge(Hoop.player) && !Hoop.player.Side.IsComputer;

    protected override void OnLateFrame()
    {
        Picture.Active = IsNeeded;
        if (!Picture.Active) return;
        var way = Hoop.Moose.Sway.WayBack;
        Picture.Transform.Position = Court.Seen(Hoop.Transform.Position) + way * (Distance + Beat * MathF.Sin(Pace * Clock.Now)) * Vector3.UnitX;
        Picture.Transform.Angle = -90 * way;
    }
}
