namespace Corvane.NPlayers.Archery2;

/// <summary>A ribbon on a pin. It is as long as the wind carries an arrow that was aimed at the pin.</summary>
public sealed class WindRibbon : Component
{
    private const int Steps = 24;

    /// <summary>At the end, where its forked tail is.</summary>
    private const int TailSteps = 3;
    private const float WaveHeight = 0.07f;
    private const float WavesASecond = 2;
    private const float UnrollTime = 0.4f;

    private readonly Vector3[] points = new Vector3[Steps + 1];
    private Vector2 start;
    private float length;

    public LineRenderer[] Lines { get; set; } = [];

    public Transform Pin { get; set; } = null!;

    public Transform End { get; set; } = null!;

    public Vector2 Drift { get; set; }

    public void Unroll(Vector2 pin)
    {
        start = pin;
        Owner.Active = true;
        TarselTween.Valore(Owner, 0f, 1f, UnrollTime)
            .SetCancellaTweenSimili()
            .SetCurvaAnimazione(TipoCurvaAnimazione.BackOut)
            .SetOnUpdate((float value) => length = value);
    }

    protected override void OnEnabled() => length = 0;

    protected override void OnLateFrame()
    {
        var across = new Vector2(-Drift.Y, Drift.X) * WaveHeight;
        for (var i = 0; i <= Steps; i++)
        {
            var share = (float)i / Steps;
            var wave = MathF.Sin(MathF.Tau * (share - WavesASecond * Clock.Now)) * MathF.Sin(MathF.PI * share);
            points[i] = (start + Drift * share * length + across * wave).ToVector3();
        }

        foreach (var line in Lines) line.SetPoints(points.AsSpan(..^TailSteps));
        Pin.Position = points[0];
        End.Position = points[^1];
        End.Angle = Rotations.Of(Drift);
    }
}
