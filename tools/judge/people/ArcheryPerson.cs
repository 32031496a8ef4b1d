using Corvane.Lumira.Archery;

/// <summary>Picks the hat with the most others behind it, pulls back from it, and looks where the bow points before letting go.</summary>
[Plays("38_ARCHERY")]
internal sealed class ArcheryPerson(Seat seat) : Person(seat)
{
    /// <summary>How far back they pull, which the keys do by themselves: there, only swaying takes time.</summary>
    private const float PullDepth = 1.8f;

    private const float AimingTime = 0.25f;

    /// <summary>By how many degrees the pull misses the way back from a hat, for each share of a misjudged speed.</summary>
    private const float Crookedness = 50;

    private const float HatWidth = 0.4f;

    public override bool CanAct => base.CanAct && Bow.munizioni > 0 && Hats.Any();

    private static ControllerArchery Match => Game.Get<ControllerArchery>()!;

    private static IEnumerable<Vector2> Hats =>
        Match.schemaAttivo?.listaBersagli.Where(hen => hen.IsStanding).Select(hen => hen.Transform.Position2D) ?? [];

    private ArcoArchery Bow => Side == Side.Red ? Match.arcoRosso : Match.arcoBlu;

    protected override void Choose()
    {
        var bow = Bow.Transform.Position2D;
        var ways = Hats.Select(hat => Vector2.Normalize(hat - bow)).ToList();
        var way = Best(ways, way => Hats.Count(hat => IsOnTheWay(hat - bow, way)));
        way = Rotations.Turn(way, Random.Normal(Crookedness * Skill.Misjudges));
        Hand.Drag(Pixel(bow), Pixel(bow - PullDepth / MathF.Abs(way.Y) * way), AimingTime, () => Bow.frecciaIncoccata is not null || !Bow.isDitoDown);
    }

    private static bool IsOnTheWay(Vector2 hat, Vector2 way) => MathF.Abs(Vector2.Cross(way, hat)) < HatWidth;
}
