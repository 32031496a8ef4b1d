using Corvane.Lumira.Bombarda;

/// <summary>Holds as soon as the cannon points at a knight, and lets go when the ring should be just before it.</summary>
[Plays("12_BOMBARDA")]
internal sealed class BombardaPerson(Seat seat) : Person(seat)
{
    /// <summary>How far beside a knight they take the line for good, in units of the world.</summary>
    private const float Sight = 0.8f;

    private readonly Vector2 place = Screen.MiddleOf(seat.Side);

    private static ControllerBombarda Field => Game.Get<ControllerBombarda>()!;

    private Bombarda Mine => Side == Side.Red ? Field.giocatoreRosso : Field.giocatoreBlu;

    protected override void Watch()
    {
        var muzzle = Mine.boccaCannone;
        var way = Rotations.Direction(See(muzzle.Owner).AngleIn(Slip) + 90);
        var target = Field.Soldiers
            .Where(knight => knight.Side != Side && knight.IsOnFoot && IsInLine(knight.Transform.Position2D - muzzle.Position2D, way))
            .MinBy(knight => Vector2.Distance(knight.Transform.Position2D, muzzle.Position2D));
        if (target is null || !Notices()) return;
        var early = 2 * Mine.velocitaRiempimentoCannone * Field.Field.Y * Slip;
        Hand.Hold(place, () => Vector2.Dot(Mine.Aim - See(target).In(Mine.velocitaPalla), way) >= early);
    }

    private static bool IsInLine(Vector2 from, Vector2 way) =>
        Vector2.Dot(from, way) > 0 && MathF.Abs(from.X * way.Y - from.Y * way.X) < Sight;
}
