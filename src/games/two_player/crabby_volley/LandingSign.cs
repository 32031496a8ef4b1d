namespace Corvane.Lumira.CrabbyVolley;

/// <summary>
/// Shows where the ball will land, and with a ring that closes, when. Arrows of a side's colour say that its player can still
/// move the place.
/// </summary>
public sealed class LandingSign : Component
{
    private const float WidestRing = 2.2f;

    public ControllerCrabbyVolley controller { get; set; } = null!;

    public SceneObject Spot { get; set; } = null!;

    public SceneObject Ring { get; set; } = null!;

    public SpriteRenderer Arrows { get; set; } = null!;

    protected override void OnLateFrame()
    {
        var flown = controller.Flown;
        Spot.Active = flown is not null || controller.scriptPalla.vergine;
        Ring.Active = flown is not null;
        Transform.Position2D = controller.posizioneArrivo.Position2D;
        Ring.Transform.LocalScale = new Vector3(float.Lerp(WidestRing, 1, flown ?? 0));
        var striker = controller.scriptPalla.ultimoGiocatoreCheHaColpito.Side;
        var power = controller.canEffetto && !striker.IsComputer ? controller.BendingPower : 0;
        Arrows.Color = striker.Colors.Base with { A = power };
    }
}
