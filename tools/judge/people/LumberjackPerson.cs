using Corvane.Lumira.LumberjackChop;

/// <summary>
/// Reads one branch after the other as they come down, goes to the free side, and bites there until the next one is near.
/// Now and then both looks at a branch miss it.
/// </summary>
[Plays("15_LUMBERJACK")]
internal sealed class LumberjackPerson(Seat seat) : Person(seat)
{
    /// <summary>Nobody takes the hand farther from the middle than this, in the playfield's pixels.</summary>
    private const float Reach = 70;

    private bool left = true;

    public override bool CanAct => base.CanAct && (Side == Side.Red ? Game.redCanHit : Game.blueCanHit);

    private static new LumberjackController Game => Person.Game.Get<LumberjackController>()!;

    private SceneObject LeftPaw => (Side == Side.Red ? Game.redPlayerLeft : Game.bluePlayerLeft).paw;

    private SceneObject RightPaw => (Side == Side.Red ? Game.redPlayerRight : Game.bluePlayerRight).paw;

    private Tree Tree => Side == Side.Red ? Game.redTree : Game.blueTree;

    protected override void Choose()
    {
        var ahead = Tree.pieces.Skip(Tree.currentIndex).Take(3).ToList();
        var next = ahead.FindIndex(piece => piece.hasBranch);
        if (next >= 0 && (Notices() || Notices())) left = !ahead[next].isLeft;
        var (trunk, paw) = (Pixel(Tree), Pixel(left ? LeftPaw : RightPaw));
        var place = trunk + Reach * Vector2.Normalize(paw - trunk);
        Tap(Enumerable.Repeat(place, next < 0 ? 2 : next + 1));
    }
}
