using System.Collections;

namespace Corvane.NPlayers.Archery2;

/// <summary>Shoots for the computer. It steers like a finger, and knows what the wind will do.</summary>
public sealed class Archery2Bot : Component
{
    private static readonly Vector2 DistanceFromMiddle = new(0.1f, 1);
    private static readonly Vector2 Restlessness = new(0.9f, 1.3f);

    private ControllerArchery2 _controller = null!;

    /// <summary>Seconds before it draws.</summary>
    public float _delayToTouch { get; set; } = 1;

    /// <summary>The least seconds in which it wavers.</summary>
    public float _delayToShoot { get; set; } = 1;

    /// <summary>How far from the middle the weakest one shoots at most, in the target's own measure.</summary>
    public float _variance { get; set; } = 1;

    /// <summary>How near to what it wants to hit it lets go.</summary>
    public float _precision { get; set; } = 0.1f;

    private Vector2 LandingPoint => _controller.AimPosition!.Value + _controller.WindDirection;

    public void Init(ControllerArchery2 controller) => _controller = controller;

    public void Play() => Run(BotPlayRoutine());

    private IEnumerator BotPlayRoutine()
    {
        yield return Wait.Seconds(_delayToTouch);
        _controller.PullArrow();
        var target = ChoosePoint();
        var (a, b) = (Randomness.Range(Restlessness), Randomness.Range(Restlessness));
        for (var time = 0f; time < _delayToShoot || !_controller.Aim.IsDelayCompleted; time += Clock.Delta)
        {
            var wobble = ControllerArchery2.LissajousCurve(time, a, b) * (MathF.Sin(time) + 0.5f);
            _controller.TouchDirection = (target + wobble - LandingPoint) * 0.5f;
            yield return Wait.EndOfFrame;
        }

        // The time may run out meanwhile: then the arrow is gone.
        while (_controller.AimPosition is not null)
        {
            if (Vector2.Distance(LandingPoint, target) <= _precision)
            {
                _controller.ReleaseArrow();
                yield break;
            }

            _controller.TouchDirection = (target - LandingPoint) * 2;
            yield return Wait.EndOfFrame;
        }
    }

    private Vector2 ChoosePoint()
    {
        var distance = Randomness.Range(DistanceFromMiddle) * _controller.difficultyCalculatedInverse * _variance;
        return _controller.GetTargetPoint(Rotations.Direction(Randomness.Range(0f, 360f)) * distance);
    }
}
