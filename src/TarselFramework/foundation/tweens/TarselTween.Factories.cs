public sealed partial class TarselTween
{
    private const float SecondsPerShake = 0.05f;

    public static Tween Muovi(SceneObject item, Vector3 posizioneDaRaggiungere, float tempo) =>
        Register(new TweenPosition(item, posizioneDaRaggiungere, Vector3.One, tempo));

    public static Tween Muovi(SceneObject item, float x, float y, float z, float tempo) => Muovi(item, new Vector3(x, y, z), tempo);

    public static Tween Muovi(SceneObject item, CurvaBezier path, float tempo) => Register(new TweenPath(item, path, tempo));

    public static Tween MuoviX(SceneObject item, float coordinataDaRaggiungere, float tempo) =>
        Register(new TweenPosition(item, new Vector3(coordinataDaRaggiungere), Vector3.UnitX, tempo));

    public static Tween MuoviY(SceneObject item, float coordinataDaRaggiungere, float tempo) =>
        Register(new TweenPosition(item, new Vector3(coordinataDaRaggiungere), Vector3.UnitY, tempo));

    public static Tween MuoviZ(SceneObject item, float coordinataDaRaggiungere, float tempo) =>
        Register(new TweenPosition(item, new Vector3(coordinataDaRaggiungere), Vector3.UnitZ, tempo));

    /// <summary>Out along the offset and back.</summary>
    public static Tween Salta(SceneObject item, Vector3 offset, float tempo = 0.3f, Curve? curvaAnimazione = null) =>
        Muovi(item, offset, tempo).SetAdditivo().SetCurvaAnimazione(curvaAnimazione ?? CurvaAnimazione.Pulse());

    public static Tween Scala(SceneObject item, float scalaDaRaggiungere, float tempo) => Scala(item, new Vector3(scalaDaRaggiungere), tempo);

    public static Tween Scala(SceneObject item, float x, float y, float z, float tempo) => Scala(item, new Vector3(x, y, z), tempo);

    public static Tween Scala(SceneObject item, Vector3 scalaDaRaggiungere, float tempo) =>
        Register(new TweenScale(item, TweenKind.Scala, scalaDaRaggiungere, Vector3.One, tempo));

    public static Tween ScalaX(SceneObject item, float scalaDaRaggiungere, float tempo) =>
        Register(new TweenScale(item, TweenKind.Scala, new Vector3(scalaDaRaggiungere), Vector3.UnitX, tempo));

    public static Tween ScalaY(SceneObject item, float scalaDaRaggiungere, float tempo) =>
        Register(new TweenScale(item, TweenKind.Scala, new Vector3(scalaDaRaggiungere), Vector3.UnitY, tempo));

    /// <summary>Swells and shrinks back. A new punch ends the object's former ones.</summary>
    public static Tween Punch(
        SceneObject item, float scalaDaRaggiungere = 1.2f, float scalaIniziale = 1, float tempo = 0.3f, Curve? curvaAnimazione = null) =>
        Punch(item, new Vector3(scalaDaRaggiungere), tempo, curvaAnimazione).SetFrom(scalaIniziale);

    public static Tween Punch(SceneObject item, Vector3 scalaDaRaggiungere, float tempo = 0.3f, Curve? curvaAnimazione = null) =>
        Register(new TweenScale(item, TweenKind.Punch, scalaDaRaggiungere, Vector3.One, tempo))
            .SetCurvaAnimazione(curvaAnimazione ?? CurvaAnimazione.Pulse())
            .SetCancellaTweenSimili();

    /// <summary>To these angles relative to the parent, in degrees, the shorter way round.</summary>
    public static Tween Ruota(SceneObject item, Vector3 angoliDaRaggiungere, float tempo) =>
        Register(new TweenAngles(item, angoliDaRaggiungere, Vector3.One, tempo));

    public static Tween Ruota(SceneObject item, float x, float y, float z, float tempo) => Ruota(item, new Vector3(x, y, z), tempo);

    /// <summary>To a rotation of the world, unless <see cref="Tween.SetLocalCoordinate"/> says otherwise.</summary>
    public static Tween Ruota(SceneObject item, Quaternion rotazioneDaRaggiungere, float tempo) =>
        Register(new TweenRotation(item, rotazioneDaRaggiungere, tempo));

    public static Tween RuotaY(SceneObject item, float angolo, float tempo) =>
        Register(new TweenAngles(item, new Vector3(0, angolo, 0), Vector3.UnitY, tempo));

    public static Tween RuotaZ(SceneObject item, float angolo, float tempo) =>
        Register(new TweenAngles(item, new Vector3(0, 0, angolo), Vector3.UnitZ, tempo));

    public static Tween Alpha(SceneObject item, float valoreDaRaggiungere, float tempo) =>
        Alpha(item, ColoredPart.Of(item), valoreDaRaggiungere, tempo);

    public static Tween Alpha(Graphic graphic, float valoreDaRaggiungere, float tempo) =>
        Alpha(graphic.Owner, [new ColoredPart(graphic)], valoreDaRaggiungere, tempo);

    public static Tween Alpha(Renderer renderer, float valoreDaRaggiungere, float tempo) =>
        Alpha(renderer.Owner, [new ColoredPart(renderer)], valoreDaRaggiungere, tempo);

    public static Tween Colore(SceneObject item, Color coloreDaRaggiungere, float tempo) =>
        Colore(item, ColoredPart.Of(item), coloreDaRaggiungere, tempo);

    public static Tween Colore(Graphic graphic, Color coloreDaRaggiungere, float tempo) =>
        Colore(graphic.Owner, [new ColoredPart(graphic)], coloreDaRaggiungere, tempo);

    public static Tween Colore(Renderer renderer, Color coloreDaRaggiungere, float tempo) =>
        Colore(renderer.Owner, [new ColoredPart(renderer)], coloreDaRaggiungere, tempo);

    /// <summary>Colours nothing itself: it hands the colour to <see cref="Tween.SetOnUpdate(Action{Color})"/>.</summary>
    public static Tween Colore(SceneObject item, Color coloreIniziale, Color coloreDaRaggiungere, float tempo) =>
        Valore(item, TweenKind.Colore, ToVector(coloreIniziale), ToVector(coloreDaRaggiungere), tempo);

    public static Tween Valore(SceneObject item, float valoreIniziale, float valoreDaRaggiungere, float tempo) =>
        Valore(item, TweenKind.Valore, new Vector4(valoreIniziale), new Vector4(valoreDaRaggiungere), tempo);

    public static Tween Valore(SceneObject item, Vector2 valoreIniziale, Vector2 valoreDaRaggiungere, float tempo) =>
        Valore(item, TweenKind.Valore, new Vector4(valoreIniziale, 0, 0), new Vector4(valoreDaRaggiungere, 0, 0), tempo);

    public static Tween Valore(SceneObject item, Vector3 valoreIniziale, Vector3 valoreDaRaggiungere, float tempo) =>
        Valore(item, TweenKind.Valore, new Vector4(valoreIniziale, 0), new Vector4(valoreDaRaggiungere, 0), tempo);

    public static Tween Audio(AudioSource source, float valoreDaRaggiungere, float tempo) => Register(new TweenAudio(source, valoreDaRaggiungere, tempo));

    /// <summary>Calls the method once after the delay, unless the object ends before.</summary>
    public static Tween DelayedCall(SceneObject item, Action metodoDaInvocare, float delay) =>
        Register(new TweenCall(item, metodoDaInvocare, delay));

    /// <summary>Shakes the object around its resting place, ever more weakly.</summary>
    public static void Shake(
        SceneObject item, float tempoVibrazioneTotale = 0.5f, float magnitudine = 0.5f,
        Vector3? posizioneLocaleIniziale = null, Vector3? modificatoreAssi = null)
    {
        var count = (int)MathF.Round(tempoVibrazioneTotale / SecondsPerShake);
        Shake(item, count, SecondsPerShake, magnitudine, null, posizioneLocaleIniziale, modificatoreAssi);
    }

    /// <summary>Shakes the object in a number of steps, whose strength follows the curve. It ends the object's moves.</summary>
    /// <param name="isRandom">Off, it goes from side to side.</param>
    public static void Shake(
        SceneObject item, int shakes, float shakeTime, float magnitudine,
        Curve? curva = null, Vector3? posizioneLocaleIniziale = null, Vector3? modificatoreAssi = null, bool isRandom = true)
    {
        var rest = posizioneLocaleIniziale ?? RestOfRunningShake(item) ?? item.Transform.LocalPosition;
        Cancella(item, TweenKind.Muovi);
        Register(new TweenShake(item, shakes, shakeTime, magnitudine, curva, rest, modificatoreAssi ?? Vector3.One, isRandom));
    }

    private static Tween Alpha(SceneObject item, ColoredPart[] elements, float alpha, float tempo) =>
        Register(new TweenColor(item, TweenKind.Alpha, elements, Color.White.WithAlpha(alpha), tempo));

    private static Tween Colore(SceneObject item, ColoredPart[] elements, Color color, float tempo) =>
        Register(new TweenColor(item, TweenKind.Colore, elements, color, tempo));

    private static Tween Valore(SceneObject item, TweenKind tipo, Vector4 from, Vector4 to, float tempo) =>
        Register(new TweenValue(item, tipo, from, to, tempo));

    private static Vector4 ToVector(Color color) => new(color.R, color.G, color.B, color.A);

    /// <summary>An object that is shaken again must not take a point on its way for its place.</summary>
    private static Vector3? RestOfRunningShake(SceneObject item)
    {
        foreach (var tween in Instance.tweens)
        {
            if (tween is TweenShake { Registered: true } shake && shake.Target == item) return shake.Rest;
        }

        return null;
    }
}
