using Corvane.Lumira.HungryHippos;

/// <summary>Lets the beak out when what swims before it is worth it. Now and then a fish is overlooked.</summary>
[Plays("88_HUNGRYHIPPOS")]
internal sealed class HungryHipposPerson(Seat seat) : Person(seat)
{
    /// <summary>Seconds from the decision until the beak is half-way out.</summary>
    private const float ReachTime = 0.12f;

    /// <summary>Where the beak passes, from its perch.</summary>
    private static readonly Rect Lane = Rect.Between(new(-0.5f, 1.5f), new(0.5f, 3.8f));

    private HashSet<Fish> seen = [];

    public override bool CanAct => base.CanAct && Pelican.CanReach;

    private static ControllerHungryHippos Match => Game.Get<ControllerHungryHippos>()!;

    private Pelican Pelican => Match._hippos[Side];

    protected override void Choose() => seen = [.. Match._balls.Where(_ => Notices())];

    protected override void Watch()
    {
        var worth = Match._balls.Where(fish => seen.Contains(fish) && WillBeReached(fish)).Sum(fish => fish.Side == Side ? 1 : -1);
        if (worth > 0) Tap(Screen.MiddleOf(Side));
    }

    private bool WillBeReached(Fish fish) =>
        Lane.Contains(Pelican.Transform.ToLocal(See(fish).In(ReachTime + Slip).ToVector3()).ToVector2());
}
