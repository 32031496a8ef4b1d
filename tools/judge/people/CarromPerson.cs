using Corvane.Lumira.Carrom;

/// <summary>Looks for a puck with a free way into a pocket, slides the striker behind it and sends it there.</summary>
[Plays("26_CARROM")]
internal sealed class CarromPerson(Seat seat) : Person(seat)
{
    /// <summary>In the playfield's pixels.</summary>
    private const float NearEnough = 18;
    private const float Blocked = 1;
    private const float Doubt = 4;

    /// <summary>How much a way's length counts against it.</summary>
    private const float Far = 0.015f;

    /// <summary>Units by which they misjudge where the striker has to meet a puck.</summary>
    private readonly float misjudgement = Doubt * seat.Skill.Misjudges;

    private (CarromPuck Puck, CarromPocket Pocket, float Place)? shot;
    private bool isPlaced;
    private bool hasShot;

    public override bool CanAct => base.CanAct && Carrom.isRedTurn == (Up > 0);

    protected override float Thinking => 0.8f;

    private static CarromController Carrom => Game.Get<CarromController>()!;

    private static CarromStriker Striker => Carrom.CurrentStriker;

    private CarromStrikerInput Input => Up > 0 ? Carrom._redStrikerInput : Carrom._blueStrikerInput;

    private PuckType Color => Up > 0 ? PuckType.RED_PUCK : PuckType.BLUE_PUCK;

    protected override void Choose()
    {
        if (shot is not null) return;
        if (hasShot)
        {
            // The striker is only just on its way.
            hasShot = false;
            return;
        }

        var own = Carrom._carromPucks.Where(puck => puck.Type == Color).ToList();
        var left = own.Count(puck => !puck.IsPocketed);
        var bar = Input._strikerBar;

        // Where pucks leave no such place, there may still be one between them.
        var places = Enumerable.Range(-7, 15).Select(place => (float)place).Where(bar.PositionIsValid).DefaultIfEmpty(bar.FindValidPosition(0)).ToList();
        var shots =
            from puck in Carrom._carromPucks
            where !puck.IsPocketed && (puck.Type == Color || (puck.Type == PuckType.QUEEN_PUCK && left < own.Count))
            from pocket in Carrom._carromPockets
            from place in places
            select (puck, pocket, place);
        shot = Best(shots, shot => Rate(shot.puck, shot.pocket, shot.place) + (shot.puck.Type != Color && left == 1 ? 1 : 0));
        isPlaced = false;
    }

    protected override void Watch()
    {
        if (shot is not { } chosen) return;
        var knob = Input._strikerBar._inputBarStriker.Owner;
        var goal = Pixel(new Vector2(chosen.Place, knob.Transform.Position.Y));
        isPlaced |= MathF.Abs(Pixel(knob).X - goal.X) <= NearEnough;
        if (!isPlaced)
        {
            Hand.Steer(knob, goal);
            return;
        }

        Hand.LetGo();
        if (Input._dragging) return;
        var meeting = Random.Around(FindMeeting(chosen.Puck, chosen.Pocket), misjudgement);
        var aim = Vector2.Normalize(meeting - Striker.Position);
        var way = Vector2.Distance(Striker.Position, chosen.Puck.Place) + Vector2.Distance(chosen.Puck.Place, chosen.Pocket.Position);
        var pull = Striker.Aim.Reach * Math.Clamp(way / 25, 0.4f, 1);
        Hand.Drag(Pixel(Striker), Pixel(Striker.Position - aim * pull));
        shot = null;
        hasShot = true;
    }

    /// <summary>1 for a puck that lies before the pocket and needs only to be pushed on.</summary>
    private static float Rate(CarromPuck puck, CarromPocket pocket, float place)
    {
        var start = new Vector2(place, Striker.Position.Y);
        var meeting = FindMeeting(puck, pocket);
        var (toPuck, toPocket) = (meeting - start, pocket.Position - puck.Place);
        var straight = Vector2.Dot(Vector2.Normalize(toPuck), Vector2.Normalize(toPocket));
        var blocked = CountBetween(start, meeting, puck, Striker._strikerCollider.Radius) + CountBetween(puck.Place, pocket.Position, puck, puck._puckCollider.Radius);
        return straight - Blocked * blocked - Far * (toPuck.Length() + toPocket.Length());
    }

    /// <summary>Where the striker has to be when it hits the puck towards the pocket.</summary>
    private static Vector2 FindMeeting(CarromPuck puck, CarromPocket pocket) =>
        puck.Place - Vector2.Normalize(pocket.Position - puck.Place) * (puck._puckCollider.Radius + Striker._strikerCollider.Radius);

    private static int CountBetween(Vector2 start, Vector2 end, CarromPuck mover, float radius) => Carrom._carromPucks.Count(other =>
    {
        if (other == mover || other.IsPocketed) return false;
        var way = end - start;
        var share = Math.Clamp(Vector2.Dot(other.Place - start, way) / way.LengthSquared(), 0, 1);
        return Vector2.Distance(start + share * way, other.Place) < radius + other._puckCollider.Radius;
    });
}
