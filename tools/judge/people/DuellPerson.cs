using Corvane.Lumira.Duell;

/// <summary>Swings at what is taken for a fruit, once for each thing that appears.</summary>
[Plays("35_DUELL")]
internal sealed class DuellPerson(Seat seat) : Person(seat)
{
    private SceneObject? item;
    private float swingAt;

    public override bool CanAct => base.CanAct && Saber.IsReady;

    private static DuellController Match => Game.Get<DuellController>()!;

    private SaberController Saber => Side == Side.Red ? Match._redSaber : Match._blueSaber;

    protected override void Watch()
    {
        var items = Match._itemsController;
        if (items._currentItem != item)
        {
            item = items._currentItem;
            var isSeenThrough = Notices() || Notices();
            swingAt = items.CurrentItemIsCuttable() == isSeenThrough ? Clock.RealNow + Random.Time(Skill.Choice) : float.PositiveInfinity;
        }

        if (Clock.RealNow < swingAt) return;
        swingAt = float.PositiveInfinity;
        Tap(Pixel(Saber.Figure));
    }
}
