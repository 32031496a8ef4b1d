/// <summary>The easing curves over 0…1, by name.</summary>
public static class CurvaAnimazione
{
    private const float BackSlope = 4.70158f;

    private static readonly Curve LineareCurve = Between(0, 1, 1, 1);
    private static readonly Curve LineareInversaCurve = Between(1, -1, 0, -1);
    private static readonly Curve SmoothCurve = Between(0, 0, 1, 0);
    private static readonly Curve EsponenzialeCurve = Between(0, 0, 1, 2);
    private static readonly Curve LogaritmicaCurve = Between(0, 2, 1, 0);
    private static readonly Curve LogaritmicaInversaCurve = Between(1, -2, 0, 0);
    private static readonly Curve BackOutCurve = Between(0, BackSlope, 1, 0);
    private static readonly Curve BackInCurve = Between(0, 0, 1, BackSlope);
    private static readonly Curve PulseCurve = Curve.Smooth((0, 0), (0.5f, 1), (1, 0));

    private static readonly Curve BounceOutCurve = new(
        new CurveKey(0, 0),
        new CurveKey(1 / 2.75f, 1, InTangent: 5.5f, OutTangent: -2.75f),
        new CurveKey(2 / 2.75f, 1, InTangent: 2.75f, OutTangent: -1.375f),
        new CurveKey(2.5f / 2.75f, 1, InTangent: 1.375f, OutTangent: -0.6875f),
        new CurveKey(1, 1, InTangent: 0.6875f));

    public static Curve Lineare() => LineareCurve;

    /// <summary>Falls from 1 to 0.</summary>
    public static Curve LineareInversa() => LineareInversaCurve;

    public static Curve Smooth() => SmoothCurve;

    /// <summary>Starts slowly.</summary>
    public static Curve Esponenziale() => EsponenzialeCurve;

    /// <summary>Ends slowly.</summary>
    public static Curve Logaritmica() => LogaritmicaCurve;

    /// <summary>Falls from 1 to 0, ever more slowly.</summary>
    public static Curve LogaritmicaInversa() => LogaritmicaInversaCurve;

    /// <summary>Overshoots by a tenth before it settles.</summary>
    public static Curve BackOut() => BackOutCurve;

    /// <summary>Dips below 0 first.</summary>
    public static Curve BackIn() => BackInCurve;

    /// <summary>Out and back.</summary>
    public static Curve Pulse() => PulseCurve;

    /// <summary>Falls onto its end like a ball, and bounces three times.</summary>
    public static Curve BounceOut() => BounceOutCurve;

    /// <summary>The curve that a tween of that name moves along. One that has to arrive cannot fall, so
    /// <see cref="TipoCurvaAnimazione.LogaritmicaInversa"/> eases like <see cref="Logaritmica"/>.</summary>
    public static Curve PerTween(TipoCurvaAnimazione tipo) => tipo switch
    {
        TipoCurvaAnimazione.Lineare => LineareCurve,
        TipoCurvaAnimazione.LineareInversa => LineareInversaCurve,
        TipoCurvaAnimazione.Smooth => SmoothCurve,
        TipoCurvaAnimazione.Esponenziale => EsponenzialeCurve,
        TipoCurvaAnimazione.Logaritmica or TipoCurvaAnimazione.LogaritmicaInversa => LogaritmicaCurve,
        TipoCurvaAnimazione.BackOut => BackOutCurve,
        TipoCurvaAnimazione.BackIn => BackInCurve,
        TipoCurvaAnimazione.Pulse => PulseCurve,
        TipoCurvaAnimazione.BounceOut => BounceOutCurve,
        _ => throw new ArgumentOutOfRangeException(nameof(tipo)),
    };

    private static Curve Between(float start, float startSlope, float end, float endSlope) =>
        new(new CurveKey(0, start, OutTangent: startSlope), new CurveKey(1, end, InTangent: endSlope));
}
