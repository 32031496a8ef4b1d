/// <summary>Cubic Bézier path. Points given as objects are read anew each time.</summary>
public sealed class CurvaBezier
{
    public CurvaBezier(Vector3 puntoIniziale, Vector3 manigliaIniziale, Vector3 manigliaFinale, Vector3 puntoFinale)
    {
        this.puntoIniziale = puntoIniziale;
        this.manigliaIniziale = manigliaIniziale;
        this.manigliaFinale = manigliaFinale;
        this.puntoFinale = puntoFinale;
    }

    public CurvaBezier(
        Transform puntoInizialeTransform, Transform manigliaInizialeTransform,
        Transform manigliaFinaleTransform, Transform puntoFinaleTransform)
    {
        this.puntoInizialeTransform = puntoInizialeTransform;
        this.manigliaInizialeTransform = manigliaInizialeTransform;
        this.manigliaFinaleTransform = manigliaFinaleTransform;
        this.puntoFinaleTransform = puntoFinaleTransform;
    }

    public Vector3 puntoIniziale { get; set; }

    public Vector3 manigliaIniziale { get; set; }

    public Vector3 manigliaFinale { get; set; }

    public Vector3 puntoFinale { get; set; }

    public Transform? puntoInizialeTransform { get; set; }

    public Transform? manigliaInizialeTransform { get; set; }

    public Transform? manigliaFinaleTransform { get; set; }

    public Transform? puntoFinaleTransform { get; set; }

    public Vector3 GetPosizione(float t)
    {
        if (puntoInizialeTransform is not null) puntoIniziale = puntoInizialeTransform.Position;
        if (manigliaInizialeTransform is not null) manigliaIniziale = manigliaInizialeTransform.Position;
        if (manigliaFinaleTransform is not null) manigliaFinale = manigliaFinaleTransform.Position;
        if (puntoFinaleTransform is not null) puntoFinale = puntoFinaleTransform.Position;
        var s = 1 - t;
        return s * s * s * puntoIniziale
            + 3 * s * s * t * manigliaIniziale
            + 3 * s * t * t * manigliaFinale
            + t * t * t * puntoFinale;
    }

    public void Disegna(LineRenderer lineRenderer, int n = 30)
    {
        Span<Vector3> points = stackalloc Vector3[n];
        for (var i = 0; i < n; i++) points[i] = GetPosizione((float)i / n);
        lineRenderer.SetPoints(points);
    }
}
