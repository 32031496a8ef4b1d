/// <summary>Scales its object by how far it stands along one axis, as if it came nearer.</summary>
public sealed class ScalaInBaseAdAltezza : Component
{
    private Vector3 ownScale;

    public Asse asse { get; set; } = Asse.Y;

    /// <summary>The first that holds the coordinate counts; below and above all of them, the nearest end does.</summary>
    public List<Intervallo> intervalli { get; } = [];

    protected override void OnFirstFrame() => ownScale = Transform.LocalScale;

    protected override void OnLateFrame()
    {
        if (intervalli.Count == 0) return;
        var position = Transform.Position;
        var coordinate = asse switch
        {
            Asse.X => position.X,
            Asse.Y => position.Y,
            _ => position.Z,
        };
        var nearest = intervalli[0];
        foreach (var interval in intervalli)
        {
            if (interval.DistanceFrom(coordinate) < nearest.DistanceFrom(coordinate)) nearest = interval;
        }

        Transform.LocalScale = ownScale * nearest.ScalaA(coordinate);
    }

    /// <summary>Two coordinates and the factor of the object's own scale at each.</summary>
    public sealed class Intervallo
    {
        public float coordinataA { get; set; }

        public float coordinataB { get; set; }

        public float scalaA { get; set; } = 1;

        public float scalaB { get; set; } = 1;

        internal float DistanceFrom(float coordinate) =>
            MathF.Abs(coordinate - Math.Clamp(coordinate, MathF.Min(coordinataA, coordinataB), MathF.Max(coordinataA, coordinataB)));

        internal float ScalaA(float coordinate) =>
            TarselFramework.Lerpa(scalaA, scalaB, TarselFramework.Remap(coordinate, coordinataA, coordinataB, 0, 1));
    }
}
