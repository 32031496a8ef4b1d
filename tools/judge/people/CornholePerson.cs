using Corvane.Lumira.Cornhole;

/// <summary>Flicks each bag at the hole. With the keys it waits until the arrow should point there.</summary>
[Plays("33_CORNHOLE")]
internal sealed class CornholePerson(Seat seat) : Person(seat)
{
    /// <summary>Speed of a flick, in units of the world a second.</summary>
    private const float Speed = 45;

    /// <summary>Degrees.</summary>
    private const float GoodEnough = 1.5f;

    public override bool CanAct => base.CanAct && Game.ReadyBag is { IsReady: true } bag && IsMine(bag.Player);

    protected override float Thinking => 0.4f;

    private static new ControllerCornhole Game => Person.Game.Get<ControllerCornhole>()!;

    private ThrowKeys? Keys => Hand is KeyHand ? Person.Game.Components.OfType<ThrowKeys>().First(keys => keys.Side == Side) : null;

    protected override void Watch()
    {
        if (Keys is { IsAiming: true } keys && MathF.Abs(Rotations.Difference(0, See(keys.Arrow.Owner).AngleIn(Slip))) < GoodEnough) Tap(Vector2.Zero);
    }

    protected override void Choose()
    {
        if (Keys is { IsAiming: false }) Tap(Vector2.Zero);
        if (Keys is not null) return;
        var (bag, hole) = (Game.ReadyBag!.Place, Game._board.Hole.Middle);
        Hand.Throw(Pixel(bag), Pixel(hole), Vector2.Distance(Pixel(bag), Pixel(bag + Speed * Vector2.Normalize(hole - bag))));
    }
}
