namespace Corvane.NPlayers.BallHit;

/// <summary>A mouth in the rim of the pool. It swallows the ball and blows a raspberry.</summary>
public sealed class GoalBehaviour : Component
{
    private const float RaspberryTime = 0.9f;

    /// <summary>How long the tongue is: out at once, fluttering, and back.</summary>
    private static readonly Curve Raspberry = Curve.Smooth(
        (0, 0), (0.15f, 1), (0.23f, 0.8f), (0.31f, 1), (0.39f, 0.8f), (0.47f, 1), (0.55f, 0.8f), (0.63f, 1), (0.71f, 0.8f), (0.8f, 1), (1, 0));

    /// <summary>Red defends it.</summary>
    public bool isRed { get; set; }

    public SceneObject Tongue { get; set; } = null!;

    public AudioClip[] beachBallShrinkAudio { get; set; } = [];

    public void Swallow()
    {
        beachBallShrinkAudio.Play(randomPitch: 0.08f, volume: 0.75f);
        Tongue.Active = true;
        TarselTween.ScalaY(Tongue, 1, RaspberryTime).SetFrom(0).SetCurvaAnimazione(Raspberry).SetOnComplete(() => Tongue.Active = false);
    }
}
