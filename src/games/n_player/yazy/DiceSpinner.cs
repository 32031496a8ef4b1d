using System.Collections;

namespace Corvane.NPlayers.Yazy;

/// <summary>Turns a die, as <see cref="DiceMesh.Create"/> makes it, until it shows a value.</summary>
public sealed class DiceSpinner : Component
{
    /// <summary>The angles that show each value, from 1 on.</summary>
    private static readonly Vector3[] Faces =
        [new(0, 180, 0), new(0, 270, 0), new(270, 0, 0), new(90, 0, 0), new(0, 90, 0), new(0, 0, 0)];

    public void Show(int value) => Transform.LocalAngles = Faces[value - 1];

    /// <param name="turns">Whole turns about each axis on the way.</param>
    public IEnumerator Spin(int value, Vector3 turns, float seconds)
    {
        var start = Transform.LocalAngles;
        var end = Faces[value - 1] + 360 * turns;
        for (var time = 0f; time < seconds; time += Clock.Delta)
        {
            Transform.LocalAngles = Vector3.Lerp(start, end, Ease(time / seconds));
            yield return null;
        }

        Show(value);
    }

    private static float Ease(float share) => (1 - MathF.Cos(MathF.PI * share)) / 2;
}
