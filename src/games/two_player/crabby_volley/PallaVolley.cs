namespace Corvane.Lumira.CrabbyVolley;

/// <summary>The ball. Its height is its way towards the viewer: seen from above, it is drawn further up, over its shadow.</summary>
public sealed class PallaVolley : Component
{
    /// <summary>It hops while it waits for its serve.</summary>
    private const float HopHeight = 0.9f;

    private const float HopPace = 7;

    /// <summary>How far the shadow slips towards the middle of the court, on the ground and at the top of a flight.</summary>
    private static readonly Vector2 ShadowSlip = new(-0.08f, 0.9f);

    private Vector2 oldPosition;

    public Transform ombraPalla { get; set; } = null!;

    /// <summary>Where the highest flight is.</summary>
    public float altezzaMassimaPalla { get; set; } = -3;

    public ControllerCrabbyVolley controller { get; set; } = null!;

    public float velocitaRotazione { get; set; } = 1;

    /// <summary>What is seen of it, where its height puts it.</summary>
    public SceneObject Look { get; set; } = null!;

    /// <summary>The part that spins; light stays where it is.</summary>
    public Transform Skin { get; set; } = null!;

    public TrailRenderer Trail { get; set; } = null!;

    public Giocatore ultimoGiocatoreCheHaColpito { get; private set; }

    /// <summary>It lies there for a serve.</summary>
    public bool vergine { get; private set; } = true;

    public void LieAt(Vector3 place)
    {
        Transform.Position = place;
        oldPosition = place.ToVector2();
        vergine = true;
        Show();
        Trail.Clear();
    }

    protected override void OnPhysicsStep()
    {
        var place = Transform.Position;
        if (!controller.canTap || place.Z < -controller.altezzaGranchio) return;
        var side = place.Y < 0 ? Giocatore.ROSSO : Giocatore.BLU;
        if (!vergine && side == ultimoGiocatoreCheHaColpito) return;
        var crab = controller.GranchioDi(side);
        if (Vector2.Distance(crab.Transform.Position2D, place.ToVector2()) > crab.Reach) return;
        controller.Rimbalza(place, side);
        vergine = false;
        ultimoGiocatoreCheHaColpito = side;
    }

    protected override void OnLateFrame()
    {
        var way = Transform.Position2D - oldPosition;
        oldPosition += way;
        Skin.LocalAngle -= Clock.Delta * velocitaRotazione * way.Length() * (way.X < 0 ? -1 : 1);
        Show();
    }

    private void Show()
    {
        var (ground, height) = (Transform.Position2D, -Transform.Position.Z);
        if (vergine) height += HopHeight * MathF.Abs(MathF.Sin(HopPace * Clock.Now));
        Look.Transform.Position = (ground + height * ControllerCrabbyVolley.Up).ToVector3();
        var slip = float.Lerp(ShadowSlip.X, ShadowSlip.Y, height / -altezzaMassimaPalla);
        ombraPalla.Position = (ground * (1 - slip / MathF.Max(1, ground.Length()))).ToVector3();
    }
}
