using Corvane.Lumira.Bombarda;

/// <summary>Holds as soon as the cannon points to where a knight will be, and lets go when the ring is there.</summary>
[Plays("96_BOMBARDA")]
internal sealed class BombardaPerson(Seat seat) : Person(seat)
{
    /// <summary>From the cannon's line to those whom a ball still hits.</summary>
    private const float Reach = 0.6f;

    private readonly Vector2 place = Screen.MiddleOf(seat.Side);

    private static ControllerBombarda Field => Game.Get<ControllerBombarda>()!;

    private Bombarda Mine => Side == Side.Red ? Field.giocatoreRosso : Field.giocatoreBlu;

    protected override void Watch()
    {
        // While it fires, it can't be held.
        if (!Mine.pendolo.isPlaying) return;
        var muzzle = Mine.boccaCannone;
        var way = Rotations.Direction(muzzle.Angle + 90);
        var target = Mine.Enemies
            .Where(knight => MathF.Abs(Vector2.Dot(Meeting(knight) - muzzle.Position2D, new Vector2(-way.Y, way.X))) < Reach)
            .MinBy(knight => Vector2.Distance(knight.Transform.Position2D, muzzle.Position2D));
        if (target is null || !Notices()) return;
        var early = 2 * Mine.velocitaRiempimentoCannone * Field.Field.Y * Slip;
        Hand.Hold(place, () => Vector2.Dot(Mine.Aim - See(target).In(Mine.velocitaPalla), way) >= early || !target.IsOnFoot);
    }

    /// <summary>Where a ball could meet a knight, if they held now.</summary>
    private Vector2 Meeting(SoldatoMedievale knight)
    {
        var distance = Vector2.Distance(knight.Transform.Position2D, Mine.boccaCannone.Position2D);
        return See(knight).In(distance / (2 * Mine.velocitaRiempimentoCannone * Field.Field.Y) + Mine.velocitaPalla);
    }
}
