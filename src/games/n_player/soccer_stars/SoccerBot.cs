using System.Collections;

namespace Corvane.Norvik.SoccerStars;

/// <summary>The computer, which plays the upper side: it looks for a kick, pulls and lets go, a little off its aim.</summary>
public sealed class SoccerBot : Component
{
    private const float ThinkingTime = 1.3f;
    private const float PullingTime = 0.7f;

    public SoccerController soccerController { get; set; } = null!;

    public SoccerBall ball { get; set; } = null!;

    public List<SoccerPlayer> players { get; set; } = [];

    public KickSearch Search { get; set; } = null!;

    /// <summary>By how many degrees it misses at most.</summary>
    public float easyAngleRange { get; set; }

    public float mediumAngleRange { get; set; }

    public float hardAngleRange { get; set; }

    private float angleRange => soccerController.difficultySetting.Pick(easyAngleRange, mediumAngleRange, hardAngleRange);

    public void Play() => Run(PlayRoutine());

    private IEnumerator PlayRoutine()
    {
        yield return Wait.Seconds(ThinkingTime);
        var (disc, direction, force) = Choose();
        direction = Rotations.Turn(direction, Randomness.Range(-angleRange, angleRange));
        var pull = -direction * disc.maxDragDistance * force / disc.maxThrowForce;
        soccerController.SetHighlights(false);
        yield return disc.Aim.Pull(pull, PullingTime);
        disc.Throw(direction, force);
    }

    private (SoccerPlayer Disc, Vector2 Direction, float Force) Choose()
    {
        if (Search.Find() is { } kick) return (kick.Player, kick.Direction, kick.Player.maxThrowForce);
        var force = players[0].maxThrowForce * Randomness.Range(0.3f, 1);
        if (Randomness.Value >= 0.75f)
        {
            return (TarselFramework.RandomElemento(players)!, KickSearch.Unit(new Vector2(Randomness.Range(-1f, 1f), Randomness.Range(-1f, 1f))), force);
        }

        var farthest = players.MaxBy(disc => MathF.Abs(disc.position.X - ball.position.X))!;
        var aboveBall = ball.position + new Vector2(0, ball.radius + 2 * farthest.radius);
        return (farthest, KickSearch.Unit(aboveBall - farthest.position), force);
    }
}
