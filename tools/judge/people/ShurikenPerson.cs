using Corvane.Lumira.Shuriken;

/// <summary>Throws the star at one of the canes that still stand, and grabs at it once when it comes.</summary>
[Plays("101_SHURIKEN")]
internal sealed class ShurikenPerson(Seat seat) : Person(seat)
{
    /// <summary>In the playfield's pixels a second.</summary>
    private const float Throw = 1500;

    /// <summary>Seconds that a finger takes to the star from where it waits.</summary>
    private const float Reach = 0.12f;

    /// <summary>Level enough with a cane to hit it.</summary>
    private const float Near = 0.6f;

    private bool wasThreatened;
    private bool wantsToCatch;

    /// <summary>The one towards which keys push the star before they throw it.</summary>
    private CannaBamboo? target;

    private static ControllerShuriken Garden => Game.Get<ControllerShuriken>()!;

    private static Shuriken Star => Garden.shuriken;

    private Vector2 Glove => Scenes.FindAll<PointerKeys>().First(keys => keys.Side == Side).Tip;

    public override bool CanAct => base.CanAct && (Star.IsFlying || Star.IsAtHandOf(Side));

    protected override void Watch()
    {
        if (target is not null) Push(target.Transform.Position.X);
        var isThreatened = Star.Threatens(Side);
        if (isThreatened && !wasThreatened) wantsToCatch = Notices();
        wasThreatened = isThreatened;
        if (isThreatened && wantsToCatch) Catch();
        else if (Hand is FingerHand && !Star.IsAtHandOf(Side)) Hand.Hover(Pixel(WaitingPlace(Star.Transform.Position.X)));
    }

    protected override void Choose()
    {
        if (target is not null || Star.isRaccolto || !Star.IsAtHandOf(Side)) return;
        target = Random.Pick([.. Garden.Row(Side.Other).Where(cane => !cane.tagliata)]);
        if (Hand is not FingerHand) return;
        Hand.Throw(Pixel(Star), Pixel(target), Throw);
        target = null;
    }

    private void Push(float x)
    {
        var place = See(Star).Place;
        if (Star.IsAtHandOf(Side) && MathF.Abs(place.X - x) > Near)
        {
            Hand.Steer(Star.Owner, Pixel(Star.Transform.Position2D with { X = x }));
            return;
        }

        target = null;
        Hand.LetGo();
        if (Star.IsAtHandOf(Side)) Hand.Tap(Glove);
    }

    private Vector2 WaitingPlace(float x) => new(x, -Up * Star.StartDistance);

    /// <summary>Waits where the star will pass, and grabs when it should be there.</summary>
    private void Catch()
    {
        var star = See(Star);
        if (star.Speed.Y == 0) return;
        var seconds = (-Up * Star.StartDistance - star.Place.Y) / star.Speed.Y;
        var place = Pixel(WaitingPlace(star.Place.X + seconds * star.Speed.X));
        if (star.In((Hand is FingerHand ? Reach : 0) + Slip).Y * -Up < Star.StartDistance)
        {
            // The keys' glove goes there by itself.
            if (Hand is FingerHand) Hand.Hover(place);
            return;
        }

        wantsToCatch = false;
        Hand.Tap(Hand is FingerHand ? place : Glove);
    }
}
