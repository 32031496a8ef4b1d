namespace Corvane.Lumira.Basket;

/// <summary>A glove on a sleeve that stretches to the ball while its side holds it, and snaps back.</summary>
public sealed class Arm : Component
{
    private const float Quickness = 0.5f;
    private const float Slowness = 0.14f;

    /// <summary>The longer the sleeve, the thinner it gets.</summary>
    private const float Substance = 31;

    private static readonly Vector2 Widths = new(0.95f, 1.5f);

    private Vector3 rest;

    public ControllerBasket Game { get; set; } = null!;

    public ControllerBasket.PossessoPalla Side { get; set; }

    public Transform Ball { get; set; } = null!;

    /// <summary>Where the sleeve comes from.</summary>
    public Vector3 Shoulder { get; set; }

    /// <summary>From its shade to its light.</summary>
    public LineRenderer[] Sleeve { get; set; } = [];

    protected override void OnCreated() => rest = Transform.Position;

    protected override void OnLateFrame()
    {
        var holds = Game.pallaInMano && Game.possessoPalla == Side;
        Transform.Position = Vector3.Lerp(Transform.Position, holds ? Ball.Position : rest, holds ? Quickness : Slowness);
        var way = Transform.Position - Shoulder;
        Transform.Angle = Rotations.Of(way.ToVector2()) - 90;
        var width = Math.Clamp(Substance / way.Length(), Widths.X, Widths.Y);
        for (var i = 0; i < Sleeve.Length; i++)
        {
            Sleeve[i].SetPoints(Shoulder, Transform.Position);
            Sleeve[i].StartWidth = Sleeve[i].EndWidth = width * (i == 0 ? 1 : 0.7f);
        }
    }
}
