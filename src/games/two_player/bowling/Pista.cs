namespace Corvane.Lumira.Bowling;

/// <summary>The lane's measures. It lies along the z axis, its top at height 0, with the middle of the view over its middle.</summary>
internal static class Pista
{
    public const float Inizio = -6.2f;
    public const float Fine = 6.1f;

    /// <summary>Where the throw happens, and the gutters begin.</summary>
    public const float LineaLancio = -4;

    /// <summary>Half the width that pins and balls roll on.</summary>
    public const float MezzaLarghezza = 1.5f;

    public const float LarghezzaCanale = 0.64f;
    public const float ProfonditaCanale = 0.25f;

    /// <summary>Half the width up to the rim beyond the gutter.</summary>
    public const float Bordo = MezzaLarghezza + LarghezzaCanale;

    /// <summary>Height of the floor around the lane.</summary>
    public const float Pavimento = -0.5f;

    /// <summary>The ground's height at a place.</summary>
    public static float Altezza(Vector3 posizione)
    {
        var x = MathF.Abs(posizione.X);
        if (posizione.Z is < Inizio or > Fine || x > Bordo) return Pavimento;
        return x > MezzaLarghezza && posizione.Z > LineaLancio ? -ProfonditaCanale : 0;
    }
}
