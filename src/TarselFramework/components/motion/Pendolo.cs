/// <summary>Swings its object about one of its axes.</summary>
public sealed class Pendolo : CyclicAnimation
{
    private Vector3 start;

    public Pendolo() => curva = Curve.Smooth((0, -1), (0.5f, 1), (1, -1));

    /// <summary>Degrees where the curve is 1.</summary>
    public float angolo { get; set; } = 30;

    public Asse asse { get; set; } = Asse.Z;

    protected override void TakeStart() => start = Transform.LocalAngles;

    protected override void Show(float value)
    {
        var turn = value * angolo;
        Transform.LocalAngles = start + asse switch
        {
            Asse.X => new Vector3(turn, 0, 0),
            Asse.Y => new Vector3(0, turn, 0),
            _ => new Vector3(0, 0, turn),
        };
    }
}
