namespace Corvane.Norvik.SoccerStars;

/// <summary>A pocket: notices the ball, and gives back the discs that slid into it.</summary>
public sealed class SoccerGoal : Component
{
    private const int MostDraws = 60;
    private const float Gap = 0.01f;

    private readonly List<Collider2D> neighbours = [];

    public SoccerController soccerController { get; set; } = null!;

    /// <summary>Red's goal.</summary>
    public bool isBottom { get; set; }

    public PocketFluff Fluff { get; set; } = null!;

    /// <summary>The height of the goal line.</summary>
    public float edge { get; set; }

    /// <summary>Where discs are put that are taken out of the goal.</summary>
    public Rect Area { get; set; }

    public List<SoccerPlayer> GetPlayersBehindEdge() =>
        soccerController.players.FindAll(disc => isBottom ? disc.position.Y < edge : disc.position.Y > edge);

    /// <summary>A place for a disc, drawn at random. When none is found free, the one with the most room.</summary>
    public Vector2 GetFreePosition()
    {
        var reach = soccerController.players[0].radius + Gap;
        var (best, mostRoom) = (Area.Center, -1f);
        for (var draw = 0; draw < MostDraws && mostRoom < reach; draw++)
        {
            var place = new Vector2(Randomness.Range(Area.X, Area.Right), Randomness.Range(Area.Y, Area.Top));
            var room = MeasureRoom(place, reach);
            if (room > mostRoom) (best, mostRoom) = (place, room);
        }

        return best;
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Get<SoccerBall>() is not null) soccerController.HandleGoal(this);
    }

    /// <summary>The distance to the nearest collider, no farther than the reach.</summary>
    private float MeasureRoom(Vector2 place, float reach)
    {
        var room = reach;
        foreach (var other in Physics2D.OverlapCircleAll(place, reach, triggers: false, into: neighbours))
        {
            room = MathF.Min(room, Vector2.Distance(other.ClosestPoint(place), place));
        }

        return room;
    }
}
