namespace Corvane.NPlayers.RudeRace;

/// <content>
/// The computer's driver. As long as it pays attention it steers towards the clearest lane; then it only rolls to and fro, and
/// sooner or later into something.
/// </content>
public sealed partial class CarRudeRace
{
    /// <summary>Nearer than this, it turns away from a shelf.</summary>
    private const float WallDistance = 1.5f;

    private int currentCarLineBot = 1;
    private float nextTimeBotShouldTap;
    private float nextTimeBotShouldTapSlow;

    /// <summary>Where it looks ahead from, lane by lane.</summary>
    public Transform[] raycastStartPoints { get; set; } = [];

    public float rayDistance { get; set; } = 10;

    public ulong obstacleLayers { get; set; }

    private void PlayBot()
    {
        if (Clock.Now > game.roundStartTime + game.currentBotLifespanCalculated) Wander();
        else Steer();

        if (rightWall.Position.X - Transform.Position.X < WallDistance) direction = -1;
        if (Transform.Position.X - leftWall.Position.X < WallDistance) direction = 1;
    }

    private void Wander()
    {
        if (Clock.Now <= nextTimeBotShouldTapSlow) return;
        Reverse();
        nextTimeBotShouldTapSlow = Clock.Now + Randomness.Range(game.botTapRateSlow);
    }

    private void Steer()
    {
        var clear = Array.ConvertAll(raycastStartPoints, LookAhead);
        ChooseLane(clear);
        if (clear.All(float.IsPositiveInfinity))
        {
            Wander();
            currentCarLineBot = Array.IndexOf(raycastStartPoints, raycastStartPoints.MaxBy(lane => MathF.Abs(lane.Position.X - Transform.Position.X)));
            return;
        }

        if (Clock.Now <= nextTimeBotShouldTap) return;
        var way = raycastStartPoints[currentCarLineBot].Position.X - Transform.Position.X;
        if (way <= 0 && direction >= 0) Turn();
        if (way >= 0 && direction <= 0) Turn();
    }

    /// <summary>The clearer one of the lanes beside its own, if that is clearer, too.</summary>
    private void ChooseLane(float[] clear)
    {
        var left = Math.Max(currentCarLineBot - 1, 0);
        var right = Math.Min(currentCarLineBot + 1, clear.Length - 1);
        var candidate = clear[left] > clear[right] ? left : right;
        if (clear[candidate] > clear[currentCarLineBot]) currentCarLineBot = candidate;
    }

    private float LookAhead(Transform start) =>
        Physics2D.Raycast(start.Position2D, Vector2.UnitY, rayDistance, obstacleLayers)?.Distance ?? float.PositiveInfinity;

    private void Turn()
    {
        Reverse();
        nextTimeBotShouldTap = Clock.Now + Randomness.Range(game.botTapRate);
    }
}
