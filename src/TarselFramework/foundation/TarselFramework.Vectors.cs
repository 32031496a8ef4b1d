/// <summary>Small helpers that every game uses.</summary>
public static partial class TarselFramework
{
    public static Vector2 ModificaX(this Vector2 vector, float value) => vector with { X = value };

    public static Vector2 ModificaY(this Vector2 vector, float value) => vector with { Y = value };

    public static Vector3 ModificaX(this Vector3 vector, float value) => vector with { X = value };

    public static Vector3 ModificaY(this Vector3 vector, float value) => vector with { Y = value };

    public static Vector3 ModificaZ(this Vector3 vector, float value) => vector with { Z = value };

    public static Vector2 AggiungiX(this Vector2 vector, float value) => vector with { X = vector.X + value };

    public static Vector2 AggiungiY(this Vector2 vector, float value) => vector with { Y = vector.Y + value };

    public static Vector3 AggiungiX(this Vector3 vector, float value) => vector with { X = vector.X + value };

    public static Vector3 AggiungiY(this Vector3 vector, float value) => vector with { Y = vector.Y + value };

    public static Vector2 ClampaX(this Vector2 vector, float min, float max) => vector with { X = Clamp(vector.X, min, max) };

    public static Vector2 ClampaY(this Vector2 vector, float min, float max) => vector with { Y = Clamp(vector.Y, min, max) };

    public static Vector3 ClampaX(this Vector3 vector, float min, float max) => vector with { X = Clamp(vector.X, min, max) };

    public static Vector3 ClampaY(this Vector3 vector, float min, float max) => vector with { Y = Clamp(vector.Y, min, max) };

    public static Vector3 AzzeraAsse(this Vector3 vector, Asse asse = Asse.Z) => asse switch
    {
        Asse.X => vector with { X = 0 },
        Asse.Y => vector with { Y = 0 },
        _ => vector with { Z = 0 },
    };

    public static Vector3 AzzeraAsse(Asse asse, Vector3 vector) => AzzeraAsse(vector, asse);

    public static Vector3 AzzeraAsseX(this Vector3 vector) => vector with { X = 0 };

    public static Vector3 AzzeraAsseY(this Vector3 vector) => vector with { Y = 0 };

    public static Vector3 AzzeraAsseZ(this Vector3 vector) => vector with { Z = 0 };

    public static Vector3 Inverti(this Vector3 vector) => -vector;

    /// <summary>Drops an axis; the other two keep their order.</summary>
    public static Vector2 ToVector2(this Vector3 vector, Asse drop = Asse.Z) => drop switch
    {
        Asse.X => new Vector2(vector.Y, vector.Z),
        Asse.Y => new Vector2(vector.X, vector.Z),
        _ => vector.AsVector2(),
    };

    /// <summary>Puts a 0 on the named axis; the two values keep their order on the others.</summary>
    public static Vector3 ToVector3(this Vector2 vector, Asse asseDaAggiungere = Asse.Z) => ToVector3(asseDaAggiungere, vector.X, vector.Y);

    public static Vector3 ToVector3(Asse asseDaAggiungere, float a, float b) => asseDaAggiungere switch
    {
        Asse.X => new Vector3(0, a, b),
        Asse.Y => new Vector3(a, 0, b),
        _ => new Vector3(a, b, 0),
    };

    public static float Distanza2D(Vector3 a, Vector3 b, Asse asseDaEscludere) =>
        Vector3.Distance(AzzeraAsse(a, asseDaEscludere), AzzeraAsse(b, asseDaEscludere));

    /// <summary>The mean of the points.</summary>
    public static Vector3 Centroide(params ReadOnlySpan<Vector3> points)
    {
        if (points.IsEmpty)
        {
            Log.Error("CENTROIDE: hai passato una lista vuota");
            return Vector3.Zero;
        }

        var sum = Vector3.Zero;
        foreach (var point in points) sum += point;
        return sum / points.Length;
    }
}
