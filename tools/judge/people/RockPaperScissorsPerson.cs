using Corvane.Lumira.RockPaperScissors;
using static Corvane.Lumira.RockPaperScissors.RockPaperScissorsController;

/// <summary>Looks at the other side's card and takes the one that beats it, until it is too late.</summary>
[Plays("8_ROCKPAPER")]
internal sealed class RockPaperScissorsPerson(Seat seat) : Person(seat)
{
    public override bool CanAct => base.CanAct && Table.choosingAllowed;

    private static RockPaperScissorsController Table => Game.Get<RockPaperScissorsController>()!;

    protected override void Choose()
    {
        var (me, other) = Side == Side.Red ? (Table.red, Table.blue) : (Table.blue, Table.red);
        var wanted = other.choice != RPSType.NONE && Notices() ? WinnerOver(other.choice)
            : me.choice == RPSType.NONE ? (RPSType)Random.Next(3)
            : me.choice;
        if (wanted != me.choice) Tap(Pixel(me.buttons[(int)wanted]));
    }
}
