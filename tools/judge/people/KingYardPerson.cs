using Corvane.Lumira.KingYard;

/// <summary>Chases the crown, runs away with it, and drinks what lies near.</summary>
[Plays("91_KINGYARD")]
internal sealed class KingYardPerson(Seat seat) : Person(seat)
{
    private const float StickReach = 100;

    /// <summary>How far they look ahead when they flee.</summary>
    private const float Stride = 3.5f;

    /// <summary>How near a lemonade has to be for a detour.</summary>
    private const float Thirst = 6;

    private Vector2 way;
    private WalkableGround? ground;

    public override bool CanAct => base.CanAct && !Me.isPrendendoDanno;

    private static ControllerKingYard Match => Game.Get<ControllerKingYard>()!;

    private GiocatoreKingYard Me => Match[Side];

    protected override void Choose()
    {
        ground ??= new WalkableGround(Me.personaggio.Area!.Value, Me.Owner.Get<CircleCollider2D>()!.Radius, Me.scriptCPU.layerMask);
        var rival = See(Match[Side.Other]);
        var drink = Match.energyDrink.Transform.Position2D;
        if (Match.isEnergyDrinkAttivo && Vector2.Distance(drink, Me.Place) < Thirst && Notices()) way = ground.Towards(Me.Place, drink);
        else if (Me.hasCorona) way = ground.AwayFrom(Me.Place, rival.In(0.2f), Stride);
        else way = ground.Towards(Me.Place, Match.corona.Wearer is null ? Match.corona.Transform.Position2D : rival.In(0.3f));
    }

    protected override void Watch()
    {
        var stick = Me.Stick.Owner;
        if (way != Vector2.Zero) Hand.Steer(stick, Pixel(stick) + StickReach * Vector2.Normalize(Seen(Me.Place + way) - Seen(Me.Place)));
    }

    private Vector2 Seen(Vector2 place) => Match.Views[Side].WorldToScreen(place.ToVector3());
}
