using Corvane.NPlayers.Find;

/// <summary>
/// Takes one garment after the other and looks for it in the neighbour's machine. The twin may be overlooked, and now and then
/// something else is taken for it.
/// </summary>
[Plays("99_FIND")]
internal sealed class FindPerson(Seat seat) : Person(seat)
{
    /// <summary>How many of those who don't notice everything see a twin where there is none.</summary>
    private const float Confuses = 0.05f;

    private readonly Queue<FindItem> unseen = [];

    public override bool CanAct => Launderette.CanTap(Side);

    private static FindController Launderette => Game.Get<FindController>()!;

    /// <summary>To compare one garment with eight that lie another way.</summary>
    protected override float Thinking => 0.4f;

    protected override void Choose()
    {
        if (!unseen.TryPeek(out var next) || next.Destroyed)
        {
            unseen.Clear();
            foreach (var item in Launderette.Machines[Side].Disc.SpawnedFindItems.OrderBy(_ => Random.Next())) unseen.Enqueue(item);
        }

        var mine = unseen.Dequeue();
        var isTwin = mine == Launderette.GetPlayerCommonItem(Side);
        if (isTwin ? Notices() : !Notices() && Random.Happens(Confuses)) Tap(Pixel(mine));
    }
}
