using Corvane.Lumira.Fishing;

/// <summary>
/// Casts at a fish, rather at one that the rival has charmed, and tugs it home: whenever it falls behind, they wait for it. With
/// no fish behind the lure, they draw it past the next one.
/// </summary>
[Plays("86_FISHING", FilmedSeed = 3)]
internal sealed class FishingPerson(Seat seat) : Person(seat)
{
    /// <summary>In the playfield's pixels.</summary>
    private const float Flick = 170;
    private const float StickReach = 250;

    /// <summary>Seconds from a flick to the splash.</summary>
    private const float CastTime = 0.6f;

    /// <summary>How near they let a fish come before they pull again, and how far they let it fall behind, in shares of its sight.</summary>
    private const float Near = 0.35f;
    private const float Far = 0.6f;

    private readonly Wander misjudgement = new(seat.Random, seat.Skill.Misjudges);

    private bool waits;

    private static ControllerFishing Lake => Game.Get<ControllerFishing>()!;

    private CannaDaPesca Rod => Lake.RodOf(Side.Giocatore);

    private static IEnumerable<Pesce> Fish =>
        Lake.poolPesci.oggettiPool.Where(static item => item.Active).Select(static item => item.Get<Pesce>()!).Where(static fish => !fish.isPescato);

    protected override void Look() => misjudgement.Move();

    protected override void Choose()
    {
        if (Rod.IsOut || Rod.isLanciando || Rod.isShocking || !Fish.Any()) return;
        var from = Rod.amo.Transform.Position2D;
        var prey = Best(Fish, fish => Rate(fish, from));
        var way = See(prey).In(CastTime) - from;
        if (way.Y * Up <= 1) way = new Vector2(0, Up);
        var start = Screen.MiddleOf(Side);
        var end = start + Flick * Vector2.Normalize(way);
        if (Hand is FingerHand) Hand.Drag(start, end);
        else Hand.Steer(Rod.bordoSchermo.Owner, Pixel(Rod.bordoSchermo.Owner) + Flick * Vector2.Normalize(way));
    }

    protected override void Watch()
    {
        if (!IsTimeToPull(out var aside)) Hand.LetGo();
        else if (Hand is KeyHand) Hand.Steer(Rod.amo, Pixel(Rod.amo) + new Vector2(aside * StickReach, 0));
        else Hand.Hold(Screen.MiddleOf(Side) + new Vector2(aside * StickReach, 0), () => !IsTimeToPull(out _));
    }

    private bool IsTimeToPull(out float aside)
    {
        aside = 0;
        if (!Rod.IsOut || Rod.isLanciando || Rod.isShocking) return false;
        if (Fish.Where(fish => fish.isAmmaliato && fish.ammaliatore == Side.Giocatore).MinBy(static fish => fish.Distance) is { } fish)
        {
            var distance = fish.Distance * (1 + misjudgement.Now.X) + Slip;
            waits = distance > (waits ? Near : Far);
            return !waits;
        }

        var hook = Rod.amo.Transform.Position2D;
        var next = Fish.Where(fish => (See(fish).Place.Y - hook.Y) * Up < 0.5f).OrderBy(fish => Vector2.Distance(See(fish).Place, hook)).FirstOrDefault();
        if (next is null) return true;
        aside = Math.Clamp(See(next).In(0.5f).X - hook.X, -1, 1);
        return Vector2.Distance(See(next).In(0.5f), hook) > 2;
    }

    /// <summary>The hook flies a certain way, so that what is farther off is out of reach.</summary>
    private float Rate(Pesce fish, Vector2 from)
    {
        var way = See(fish).In(CastTime) - from;
        var rating = -MathF.Abs(way.Length() - Rod.potenzaLancio) / 2 - MathF.Abs(way.X) / 4;
        if (fish.isAmmaliato && fish.ammaliatore != Side.Giocatore) rating += 3;
        return rating;
    }
}
