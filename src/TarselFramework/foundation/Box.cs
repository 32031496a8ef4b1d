/// <summary>Axis-aligned box between two corners, which may be objects that move.</summary>
public sealed class Box
{
    private readonly Transform? verticeTransformUno;
    private readonly Transform? verticeTransformDue;
    private Vector3 corner;
    private Vector3 oppositeCorner;

    public Box(Transform verticeTransformUno, Transform verticeTransformDue)
    {
        this.verticeTransformUno = verticeTransformUno;
        this.verticeTransformDue = verticeTransformDue;
        Aggiorna();
    }

    public Box(Vector3 corner, Vector3 oppositeCorner)
    {
        this.corner = corner;
        this.oppositeCorner = oppositeCorner;
        Aggiorna();
    }

    public Box(float xMinima, float xMassima, float yMinima, float yMassima)
        : this(new Vector3(xMinima, yMinima, 0), new Vector3(xMassima, yMassima, 0))
    {
    }

    public float xMinima { get; private set; }

    public float xMassima { get; private set; }

    public float yMinima { get; private set; }

    public float yMassima { get; private set; }

    public float zMinima { get; private set; }

    public float zMassima { get; private set; }

    public Vector3 centro => (corner + oppositeCorner) / 2;

    /// <summary>Reads the corner objects again.</summary>
    public void Aggiorna()
    {
        if (verticeTransformUno is not null) corner = verticeTransformUno.Position;
        if (verticeTransformDue is not null) oppositeCorner = verticeTransformDue.Position;
        var (min, max) = (Vector3.Min(corner, oppositeCorner), Vector3.Max(corner, oppositeCorner));
        xMinima = min.X;
        yMinima = min.Y;
        zMinima = min.Z;
        xMassima = max.X;
        yMassima = max.Y;
        zMassima = max.Z;
    }

    public bool IsPositionInside(Vector3 point) =>
        point.X >= xMinima && point.X <= xMassima
        && point.Y >= yMinima && point.Y <= yMassima
        && point.Z >= zMinima && point.Z <= zMassima;

    public bool IsPositionOutside(Vector3 point) => !IsPositionInside(point);
}
