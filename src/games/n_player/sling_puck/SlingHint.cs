using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SlingPuck;

/// <summary>Shows over and over what a sling is for, until somebody uses it.</summary>
public sealed class SlingHint : Component
{
    private const float PullTime = 0.7f;
    private const float HoldTime = 0.25f;
    private const float FlightTime = 0.35f;
    private const float Pause = 0.4f;
    private const float FlightLength = 3;

    private static readonly Curve Pull = CurvaAnimazione.Smooth();

    private float time;

    public SlingPuckElastic Sling { get; set; } = null!;

    public Transform Clock { get; set; } = null!;

    public SceneObject Glove { get; set; } = null!;

    public LineRenderer Band { get; set; } = null!;

    protected override void OnFrame()
    {
        var isComputer = Sling.Player.Side.IsComputer;
        if (isComputer || Sling.pieceOnSling is not null)
        {
            Owner.Destroy();
            return;
        }

        time = (time + Engine.Clock.Delta) % (PullTime + HoldTime + FlightTime + Pause);
        var flight = (time - PullTime - HoldTime) / FlightTime;
        var edge = flight > 0 ? flight * FlightLength - Room.LongestPull : -Room.LongestPull * Pull.Evaluate(MathF.Min(1, time / PullTime));
        Clock.LocalPosition = new Vector3(0, edge + Room.ClockRadius, 0);
        Clock.Owner.Active = flight < 1;
        Glove.Active = flight <= 0;
        Band.SetPoints(new Vector3(-Room.HalfWidth, 0, 0), new Vector3(0, MathF.Min(edge, 0), 0), new Vector3(Room.HalfWidth, 0, 0));
    }
}
