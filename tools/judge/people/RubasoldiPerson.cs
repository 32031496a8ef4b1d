using Corvane.Lumira.Rubasoldi;

/// <summary>Takes what is worth most and not on its way home yet, and drags it to the own bin.</summary>
[Plays("20_RUBASOLDI")]
internal sealed class RubasoldiPerson(Seat seat) : Person(seat)
{
    private const float ReachingTime = 0.2f;

    /// <summary>Units of the way that a banknote is worth more than a coin.</summary>
    private const float NoteWorth = 4;

    /// <summary>Seconds in which people keep pulling, to see it come.</summary>
    private const float CoinTime = 0.2f;
    private const float NoteTime = 1.1f;

    private static ControllerRubasoldi Cash => Game.Get<ControllerRubasoldi>()!;

    private Cassaforte Bin => Side == Side.Red ? Cash.cassaforteRossa : Cash.cassaforteBlu;

    protected override void Choose()
    {
        var money = Scenes.FindAll<Trascinabile>().Where(item => !item.inCassaforte && !IsComing(item)).ToList();
        if (money.Count == 0) return;
        var best = Best(money, item => (item.isBanconota ? NoteWorth : 0) - Up * item.Transform.Position2D.Y);
        Hand.Drag(Pixel(See(best).In(ReachingTime)), Pixel(Bin), best.isBanconota ? NoteTime : CoinTime);
    }

    private bool IsComing(Trascinabile item) => item.direzione.Y * Up < -5;
}
