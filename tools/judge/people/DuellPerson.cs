using Corvane.Lumira.Duell;

/// <summary>Swings at what is taken for a fruit, once for each thing that comes out of the crate.</summary>
[Plays("10_DUELL")]
internal sealed class DuellPerson(Seat seat) : Person(seat)
{
    private ICuttableItem? cut;

    public override bool CanAct => base.CanAct && Saber.IsReady && Match._itemsController.HasItem;

    private static DuellController Match => Game.Get<DuellController>()!;

    private SaberController Saber => Side == Side.Red ? Match._redSaber : Match._blueSaber;

    protected override void Choose()
    {
        var item = Match._itemsController._currentCuttableItem;
        var isSeenThrough = Notices() || Notices();
        if (item is not null != isSeenThrough || (item is not null && item == cut)) return;
        cut = item;
        Tap(Pixel(Saber.Figure));
    }
}
