namespace Corvane.NPlayers.Archery2;

/// <summary>Pinned to the middle of the sheet. It is as long as the wind carries an arrow.</summary>
public sealed class WindRibbon : Component
{
    private const int Steps = 14;
    private const float Waves = 1.5f;
    private const float WaveHeight = 0.09f;
    private const float WavesASecond = 2.2f;

    private readonly Vector3[] points = new Vector3[Steps + 1];
    private float length;

    public LineRenderer[] Lines { get; set; } = [];

    /// <summary>Its end, where an arrow would land that was aimed at the middle.</summary>
    public Transform End { get; set; } = null!;

    public Vector2 Drift { get; set; }

    public void Blow()
    {
        Owner.Active = true;
        TarselTween.Valore(Owner, 0f, 1f, 0.5f).SetCancellaTweenSimili().SetCurvaAnimazione(TipoCurvaAnimazione.BackOut).SetOnUpdate((float value) => length = value);
    }

    protected override void OnLateFrame()
    {
        var across = new Vector2(-Drift.Y, Drift.X) / MathF.Max(Drift.Length(), 0.01f);
        for (var i = 0; i <= Steps; i++)
        {
            var share = (float)i / Steps;
            var wave = MathF.Sin(MathF.Tau * (Waves * share - WavesASecond * Clock.Now)) * MathF.Sin(MathF.PI * share);
            points[i] = Transform.Position + (Drift * share * length + across * (WaveHeight * wave)).ToVector3();
        }

        foreach (var line in Lines) line.SetPoints(points);
        End.Position = points[^1];
        if (Drift != Vector2.Zero) End.Angle = Rotations.Of(Drift);
    }
}
