using System.Collections;

namespace Corvane.Lumira.KnifeHit;

/// <summary>A speed program of the target: its steps follow each other for ever.</summary>
public sealed class Rotator(float transitionDuration, params RotatorInfo[] rotator)
{
    /// <summary>Degrees a second now, anticlockwise.</summary>
    public float speed { get; private set; }

    public IEnumerator RotateRoutine(Transform tf)
    {
        speed = 0;
        for (var step = 0; ; step = (step + 1) % rotator.Length)
        {
            yield return ChangeSpeed(tf, rotator[step].speed);
            for (var t = 0f; t < 1; t += Clock.Delta / rotator[step].duration)
            {
                Turn(tf);
                yield return null;
            }
        }
    }

    /// <summary>Slows down to a standstill.</summary>
    public IEnumerator EndRotationRoutine(Transform tf) => ChangeSpeed(tf, 0);

    private IEnumerator ChangeSpeed(Transform tf, float newSpeed)
    {
        var oldSpeed = speed;
        for (var t = 0f; t < 1; t += Clock.Delta / transitionDuration)
        {
            speed = float.Lerp(oldSpeed, newSpeed, t);
            Turn(tf);
            yield return null;
        }

        speed = newSpeed;
    }

    private void Turn(Transform tf) => tf.Angle += speed * Clock.Delta;
}
