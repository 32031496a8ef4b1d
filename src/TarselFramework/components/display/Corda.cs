/// <summary>A rope between two objects, drawn by the line on its object. It is taut at its full length and waves when slack.</summary>
public sealed class Corda : Component
{
    private const int Points = 24;
    private const float Waves = 2;

    private LineRenderer? line;

    public Transform puntoIniziale { get; set; } = null!;

    public Transform puntoFinale { get; set; } = null!;

    /// <summary>Its greatest length: a farther end is not reached.</summary>
    public float estensioneMassima { get; set; } = 1;

    /// <summary>How far it waves to each side at half its length.</summary>
    public float waveHeight { get; set; } = 0.15f;

    protected override void OnLateFrame()
    {
        line ??= Get<LineRenderer>();
        if (line is null) return;
        var start = puntoIniziale.Position;
        var way = puntoFinale.Position - start;
        var length = way.Length();
        if (length > estensioneMassima) way *= estensioneMassima / length;

        var slack = estensioneMassima > 0 ? Math.Clamp(1 - length / estensioneMassima, 0, 1) : 0;
        var side = length > 0 ? new Vector3(-way.Y, way.X, 0) / length : Vector3.Zero;
        var width = 4 * slack * (1 - slack) * waveHeight;
        Span<Vector3> points = stackalloc Vector3[Points];
        for (var i = 0; i < Points; i++)
        {
            var share = i / (Points - 1f);
            points[i] = start + way * share + side * (width * MathF.Sin(share * Waves * MathF.Tau));
        }

        line.SetPoints(points);
    }
}
