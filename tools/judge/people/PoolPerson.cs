using Corvane.Lumira.Pool;

/// <summary>Looks for the ball that is easiest to pot, and pulls until the line points where the white ball has to meet it.</summary>
[Plays("54_POOL")]
internal sealed class PoolPerson(Seat seat) : Person(seat)
{
    /// <summary>Units by which they misjudge where the white ball has to meet another.</summary>
    private const float WrongMeeting = 1.5f;

    /// <summary>How near to what they want they bring the line, unless they lose patience.</summary>
    private const float NearEnough = 0.3f;
    private const float Patience = 3;

    /// <summary>Sum of the ways that takes all their strength.</summary>
    private const float LongWay = 25;

    private Vector2? pull;
    private float impatientAt;

    protected override float Thinking => 1;

    private static ControllerPool Pool => Game.Get<ControllerPool>()!;

    private TagPallaBiliardo White => Pool.pallaBianca.Get<TagPallaBiliardo>()!;

    protected override void Choose()
    {
        var shots = new PoolShots(Pool);
        var own = Pool.IsOnBlack(Side.Giocatore)
            ? [Pool.pallaNera.Get<TagPallaBiliardo>()!]
            : Pool.Balls.Where(ball => ball.IsOnTable && ball.tipoPalla == (Side == Side.Red ? TipoPallaBiliardo.ROSSA : TipoPallaBiliardo.BLU));
        var ball = Best(own, ball => shots.FindPocket(ball).Value);
        var meeting = Random.Around(shots.FindMeeting(ball), WrongMeeting * Skill.Misjudges);
        var way = Vector2.Distance(White.Place, ball.Place) + Vector2.Distance(ball.Place, shots.FindPocket(ball).Pocket);
        pull = Vector2.Normalize(White.Place - meeting) * Pool.potenzaMassima * (Pool.numeroTiri == 0 ? 1 : Math.Clamp(way / LongWay, 0.4f, 1));
        impatientAt = Clock.RealNow + Random.Time(Patience);
        if (Hand is not FingerHand) Hand.Drag(Pixel(White), PlaceInPull(White.Place + pull.Value));
    }

    protected override void Watch()
    {
        if (pull is not { } wanted || Hand is not FingerHand) return;
        Hand.Steer(Pool.pallaBianca, Pixel(White.Place + wanted));
        var line = Pool.Aim;
        var isRight = line.Strength * Pool.potenzaMassima > 0.85f * wanted.Length() - 1 && MathF.Abs(Rotations.Difference(Rotations.Of(line.Direction), Rotations.Of(-wanted))) < NearEnough;
        if (!isRight && Clock.RealNow < impatientAt) return;
        Hand.LetGo();
        pull = null;
    }

    /// <summary>Where a place is seen once the camera has stepped back for the pull.</summary>
    private Vector2 PlaceInPull(Vector2 place)
    {
        var view = Pool.telecamera.Size;
        Pool.telecamera.Size = Pool.ViewFor(pull!.Value);
        var seen = Pixel(place);
        Pool.telecamera.Size = view;
        return seen;
    }
}
