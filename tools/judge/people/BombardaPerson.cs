using Corvane.Lumira.Bombarda;

/// <summary>Holds as soon as the cannon points to where a knight will be, and lets go when the ring is there.</summary>
[Plays("12_BOMBARDA")]
internal sealed class BombardaPerson(Seat seat) : Person(seat)
{
    private readonly Vector2 place = Screen.MiddleOf(seat.Side);

    private static ControllerBombarda Field => Game.Get<ControllerBombarda>()!;

    private Bombarda Mine => Side == Side.Red ? Field.giocatoreRosso : Field.giocatoreBlu;

    protected override void Watch()
    {
        var muzzle = Mine.boccaCannone;
        var target = Field.Soldiers
            .Where(knight => knight.Side != Side && knight.IsOnFoot && Mine.CanHit(Meeting(knight)))
            .MinBy(knight => Vector2.Distance(knight.Transform.Position2D, muzzle.Position2D));
        if (target is null || !Notices()) return;
        var way = Rotations.Direction(muzzle.Angle + 90);
        var early = 2 * Mine.velocitaRiempimentoCannone * Field.Field.Y * Slip;
        Hand.Hold(place, () => Vector2.Dot(Mine.Aim - See(target).In(Mine.velocitaPalla), way) >= early || MathF.Abs(Mine.Aim.X) > Field.SideOfField - 0.01f);
    }

    /// <summary>Where a ball could meet a knight, if they held now.</summary>
    private Vector2 Meeting(SoldatoMedievale knight)
    {
        var distance = Vector2.Distance(knight.Transform.Position2D, Mine.boccaCannone.Position2D);
        return See(knight).In(distance / (2 * Mine.velocitaRiempimentoCannone * Field.Field.Y) + Mine.velocitaPalla);
    }
}
