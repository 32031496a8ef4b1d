using Corvane.Lumira.WhackAMole;

/// <summary>Hits the moles with the own cap as soon as they are seen; now and then a wrong one, too.</summary>
[Plays("34_WHACKAMOLE")]
internal sealed class WhackAMolePerson(Seat seat) : Person(seat)
{
    /// <summary>How far a cap must have come up, in the world's units.</summary>
    private const float Visible = 0.22f;

    private readonly HashSet<BucaTalpa> judged = [];

    private static ControllerWhackAMole Match => Game.Get<ControllerWhackAMole>()!;

    protected override void Watch()
    {
        judged.RemoveWhere(hole => !IsSeen(hole));
        if (Match.buche.FirstOrDefault(hole => IsSeen(hole) && judged.Add(hole)) is not { } mole) return;
        var isMistaken = !Notices() && !Notices() && !Notices();
        if (IsMine(mole.coloreTalpa) != isMistaken) Tap(Pixel(mole));
    }

    private bool IsSeen(BucaTalpa hole) =>
        hole.Caps.Any(cap => See(cap).Place.Y > hole.Transform.Position.Y + Visible) && hole.IsFuori();
}
