using Corvane.Lumira.RockPaperScissors;
using static Corvane.Lumira.RockPaperScissors.RockPaperScissorsController;

/// <summary>Looks at the other side's card and takes the one that beats it, until it is too late.</summary>
[Plays("13_ROCKPAPER")]
internal sealed class RockPaperScissorsPerson(Seat seat) : Person(seat)
{
    /// <summary>From the middle of a card: nearer to its edge they could miss it.</summary>
    private const float Reach = 60;

    private Vector2 finger = new(Screen.Width / 2, 0);

    public override bool CanAct => base.CanAct && Table.choosingAllowed;

    private static RockPaperScissorsController Table => Game.Get<RockPaperScissorsController>()!;

    protected override void Choose()
    {
        var (me, other) = Side == Side.Red ? (Table.red, Table.blue) : (Table.blue, Table.red);
        var wanted = other.choice != RPSType.NONE && Notices() ? WinnerOver(other.choice)
            : me.choice == RPSType.NONE ? (RPSType)Random.Next(3)
            : me.choice;
        if (wanted == me.choice) return;

        // Nobody goes farther than to the near side of a card.
        var card = Pixel(me.buttons[(int)wanted]);
        var row = Vector2.One - Vector2.Abs(Screen.Up);
        finger = card + row * Math.Clamp(Vector2.Dot(finger - card, row), -Reach, Reach);
        Tap(finger);
    }
}
