using Corvane.NPlayers.Sushi;

/// <summary>Follows the plate with their eyes, and taps when a piece should be in the ring as the chopsticks close. Some they let pass.</summary>
[Plays("83_SUSHI")]
internal sealed class SushiPerson(Seat seat) : Person(seat)
{
    private const float FrameOfTheTouch = 0.02f;

    /// <summary>Degrees past the ring at which they see that it is too late.</summary>
    private const float TooLate = 20;

    private readonly Vector2 place = Screen.MiddleOf(seat.Side);
    private Sashimi? judged;

    private static ControllerSushi Table => Game.Get<ControllerSushi>()!;

    protected override void Watch()
    {
        var mine = Table.Owner.GetAllInChildren<BacchetteSushi>().First(chopsticks => chopsticks.Side == Side);
        var plate = See(Table.scriptRotazione).AngleIn(mine.velocitaRaccolta + FrameOfTheTouch + Slip);
        var ring = Rotations.Of(mine.posizioneSushi.Position2D);
        var coming = Table.pezziInCampo.Find(piece => !piece.IsTaken && IsDue(piece));
        if (coming == judged) return;
        judged = coming;
        if (coming is not null && Table.Spin < -0.3f && Notices()) Tap(place);

        bool IsDue(Sashimi piece) => Rotations.Difference(plate + Rotations.Of(piece.Transform.LocalPosition.ToVector2()), ring) is >= 0 and < TooLate;
    }
}
