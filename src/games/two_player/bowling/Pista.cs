namespace Corvane.Lumira.Bowling;

/// <summary>The lane's measures. It lies along the z axis, its top at height 0.</summary>
internal static class Pista
{
    public const float Inizio = -6;
    public const float Fine = 6;

    /// <summary>The foul line; behind it begin the gutters.</summary>
    public const float LineaLancio = -3.8f;

    /// <summary>Half the width of the boards.</summary>
    public const float MezzaLarghezza = 1.5f;

    public const float LarghezzaCanale = 0.62f;
    public const float ProfonditaCanale = 0.25f;

    /// <summary>Half the width up to the rims beyond the gutters.</summary>
    public const float Bordo = MezzaLarghezza + LarghezzaCanale;

    /// <summary>From the lane's middle to a gutter's.</summary>
    public const float MezzoCanale = MezzaLarghezza + LarghezzaCanale / 2;

    /// <summary>Height of the floor around the lane.</summary>
    public const float Pavimento = -0.5f;

    /// <summary>The ground's height at a place.</summary>
    public static float Altezza(Vector3 posizione)
    {
        var x = MathF.Abs(posizione.X);
        if (posizione.Z is < Inizio or > Fine || x > Bordo) return Pavimento;
        return x > MezzaLarghezza && posizione.Z > LineaLancio ? -ProfonditaCanale : 0;
    }

    /// <summary>Beyond the end that is farther from someone who looks that way.</summary>
    public static bool IsOltre(Vector3 posizione, Vector3 sguardo) => sguardo.Z > 0 ? posizione.Z > Fine : posizione.Z < Inizio;
}
