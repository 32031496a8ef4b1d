public static partial class TarselFramework
{
    /// <summary>Uniform, both bounds included.</summary>
    public static float Random(float min, float max) => Randomness.Range(min, max);

    public static float Random(Vector2 intervallo) => Randomness.Range(intervallo);

    /// <summary>The curve says how a uniform draw in 0…1 spreads over the range.</summary>
    public static float RandomCurva(float min, float max, Curve curve) => min + curve.Evaluate(Randomness.Value) * (max - min);

    /// <summary>A uniformly drawn element; the type's default for none.</summary>
    public static T? RandomElemento<T>(IReadOnlyList<T>? lista) =>
        lista is { Count: > 0 } ? lista[Randomness.Range(0, lista.Count)] : default;

    public static T? ElementoCasuale<T>(T[]? array) => RandomElemento(array);

    public static Vector3 RandomInsideBox(Vector3 a, Vector3 b) =>
        new(Randomness.Range(a.X, b.X), Randomness.Range(a.Y, b.Y), Randomness.Range(a.Z, b.Z));

    public static Vector3 RandomInsideBox(Box box) =>
        RandomInsideBox(new Vector3(box.xMinima, box.yMinima, box.zMinima), new Vector3(box.xMassima, box.yMassima, box.zMassima));

    public static Vector3 RandomInsideBox(Vector3 pointToAvoid, float radius, Box box, int tries = 100) =>
        RandomInsideBox([pointToAvoid], radius, box, tries);

    /// <summary>A point farther than the radius from all those to avoid; the origin when none is found.</summary>
    public static Vector3 RandomInsideBox(IReadOnlyList<Vector3> pointsToAvoid, float radius, Box box, int tries = 100)
    {
        for (; tries > 0; tries--)
        {
            var point = RandomInsideBox(box);
            if (pointsToAvoid.All(other => Vector3.Distance(point, other) > radius)) return point;
        }

        Log.Warning("RANDOM INSIDE BOX: non trovo punti che non intersechino gli ostacoli");
        return Vector3.Zero;
    }

    /// <summary>Shuffles in place.</summary>
    public static void Mischia<T>(IList<T> list)
    {
        for (var i = 0; i < list.Count - 1; i++)
        {
            var other = Randomness.Range(i, list.Count);
            (list[i], list[other]) = (list[other], list[i]);
        }
    }
}
