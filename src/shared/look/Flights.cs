/// <summary>What is thrown over the ground, as seen from above: the higher it flies, the larger it looks.</summary>
public static class Flights
{
    /// <summary>As a stone rises and falls.</summary>
    public static readonly Curve Thrown = new(new CurveKey(0, 0, OutTangent: 4), new CurveKey(0.5f, 1), new CurveKey(1, 0, InTangent: -4));

    /// <summary>It turns on its way, and stays where it lands.</summary>
    /// <param name="turn">In degrees.</param>
    /// <param name="height">How many times as large it looks at the top.</param>
    /// <param name="arc">How it rises and falls: softly, unless another is named.</param>
    public static void FlyTo(this SceneObject item, Vector3 goal, float seconds, float turn, float height, Curve? arc = null)
    {
        var size = item.Transform.LocalScale.X;
        TarselTween.Muovi(item, goal, seconds);
        TarselTween.Punch(item, height * size, scalaIniziale: size, seconds, arc);
        TarselTween.RuotaZ(item, turn, seconds).SetAdditivo();
    }
}
