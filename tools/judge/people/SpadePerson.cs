using Corvane.Lumira.Spade;

/// <summary>Takes the sword as soon as it lies there and throws it at one of the rival's targets.</summary>
[Plays("98_SPADE")]
internal sealed class SpadePerson(Seat seat) : Person(seat)
{
    /// <summary>In the playfield's pixels a second.</summary>
    private const float SwingSpeed = 900;

    private static ControllerSpade Ring => Game.Get<ControllerSpade>()!;

    private Spada? Sword => Ring.SwordOf(Side);

    protected override void Choose()
    {
        if (Sword is not { triggerSpada.Active: true } sword) return;
        var target = Random.Pick([.. Ring.SeaLions.Where(seaLion => seaLion.Side != Side)]);
        Hand.Throw(Pixel(sword), Pixel(See(target).Place), SwingSpeed);
    }
}
