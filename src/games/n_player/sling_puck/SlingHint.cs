namespace Corvane.NPlayers.SlingPuck;

/// <summary>Shows over and over what a sling is for, until somebody uses it. It makes way for a hand that tries.</summary>
public sealed class SlingHint : Component
{
    private const float PullTime = 0.7f;
    private const float HoldTime = 0.25f;
    private const float FlightTime = 0.35f;
    private const float Pause = 0.4f;
    private const float FlightLength = 3;
    private const float Patience = 2;

    private static readonly Curve Pull = CurvaAnimazione.Smooth();

    private float time;
    private float pausedUntil;

    public SlingPuckElastic Sling { get; set; } = null!;

    public Transform Clock { get; set; } = null!;

    public SceneObject Glove { get; set; } = null!;

    public LineRenderer Band { get; set; } = null!;

    public bool IsSeen => Engine.Clock.Now >= pausedUntil;

    protected override void OnFrame()
    {
        var side = Sling.Player.Side;
        if (side.IsComputer || Sling.pieceOnSling is not null)
        {
            Owner.Destroy();
            return;
        }

        if (Hands.IsActing(side)) pausedUntil = Engine.Clock.Now + Patience;
        time = IsSeen ? (time + Engine.Clock.Delta) % (PullTime + HoldTime + FlightTime + Pause) : 0;
        var flight = (time - PullTime - HoldTime) / FlightTime;
        var edge = flight > 0 ? flight * FlightLength - Room.LongestPull : -Room.LongestPull * Pull.Evaluate(MathF.Min(1, time / PullTime));
        Clock.LocalPosition = new Vector3(0, edge + Room.ClockRadius, 0);
        Clock.Owner.Active = IsSeen && flight < 1;
        Glove.Active = flight <= 0;
        Band.SetPoints(new Vector3(-Room.HalfWidth, 0, 0), new Vector3(0, MathF.Min(edge, 0), 0), new Vector3(Room.HalfWidth, 0, 0));
    }
}
