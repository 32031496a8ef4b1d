public sealed partial class TarselTween
{
    private const float SecondsPerShake = 0.05f;

    public static Tween Muovi(SceneObject oggetto, Vector3 posizioneDaRaggiungere, float tempo) =>
        Register(new TweenPosizione(oggetto, posizioneDaRaggiungere, Vector3.One, tempo));

    public static Tween Muovi(SceneObject oggetto, float x, float y, float z, float tempo) => Muovi(oggetto, new Vector3(x, y, z), tempo);

    public static Tween Muovi(SceneObject oggetto, CurvaBezier percorso, float tempo) => Register(new TweenPercorso(oggetto, percorso, tempo));

    public static Tween MuoviX(SceneObject oggetto, float coordinataDaRaggiungere, float tempo) =>
        Register(new TweenPosizione(oggetto, new Vector3(coordinataDaRaggiungere), Vector3.UnitX, tempo));

    public static Tween MuoviY(SceneObject oggetto, float coordinataDaRaggiungere, float tempo) =>
        Register(new TweenPosizione(oggetto, new Vector3(coordinataDaRaggiungere), Vector3.UnitY, tempo));

    public static Tween MuoviZ(SceneObject oggetto, float coordinataDaRaggiungere, float tempo) =>
        Register(new TweenPosizione(oggetto, new Vector3(coordinataDaRaggiungere), Vector3.UnitZ, tempo));

    /// <summary>Out along the offset and back.</summary>
    public static Tween Salta(SceneObject oggetto, Vector3 offset, float tempo = 0.3f, Curve? curvaAnimazione = null) =>
        Muovi(oggetto, offset, tempo).SetAdditivo().SetCurvaAnimazione(curvaAnimazione ?? CurvaAnimazione.Pulse());

    public static Tween Scala(SceneObject oggetto, float scalaDaRaggiungere, float tempo) => Scala(oggetto, new Vector3(scalaDaRaggiungere), tempo);

    public static Tween Scala(SceneObject oggetto, float x, float y, float z, float tempo) => Scala(oggetto, new Vector3(x, y, z), tempo);

    public static Tween Scala(SceneObject oggetto, Vector3 scalaDaRaggiungere, float tempo) =>
        Register(new TweenScala(oggetto, TipoTween.Scala, scalaDaRaggiungere, Vector3.One, tempo));

    public static Tween ScalaX(SceneObject oggetto, float scalaDaRaggiungere, float tempo) =>
        Register(new TweenScala(oggetto, TipoTween.Scala, new Vector3(scalaDaRaggiungere), Vector3.UnitX, tempo));

    public static Tween ScalaY(SceneObject oggetto, float scalaDaRaggiungere, float tempo) =>
        Register(new TweenScala(oggetto, TipoTween.Scala, new Vector3(scalaDaRaggiungere), Vector3.UnitY, tempo));

    /// <summary>Swells and shrinks back. A new punch ends the object's running ones.</summary>
    public static Tween Punch(
        SceneObject oggetto, float scalaDaRaggiungere = 1.2f, float scalaIniziale = 1, float tempo = 0.3f, Curve? curvaAnimazione = null) =>
        Punch(oggetto, new Vector3(scalaDaRaggiungere), tempo, curvaAnimazione).SetFrom(scalaIniziale);

    public static Tween Punch(SceneObject oggetto, Vector3 scalaDaRaggiungere, float tempo = 0.3f, Curve? curvaAnimazione = null) =>
        Register(new TweenScala(oggetto, TipoTween.Punch, scalaDaRaggiungere, Vector3.One, tempo))
            .SetCurvaAnimazione(curvaAnimazione ?? CurvaAnimazione.Pulse())
            .SetCancellaTweenSimili();

    /// <summary>To these angles relative to the parent, in degrees, the shorter way round.</summary>
    public static Tween Ruota(SceneObject oggetto, Vector3 angoliDaRaggiungere, float tempo) =>
        Register(new TweenAngoli(oggetto, angoliDaRaggiungere, Vector3.One, tempo));

    public static Tween Ruota(SceneObject oggetto, float x, float y, float z, float tempo) => Ruota(oggetto, new Vector3(x, y, z), tempo);

    /// <summary>To a rotation of the world, unless <see cref="Tween.SetLocalCoordinate"/> says otherwise.</summary>
    public static Tween Ruota(SceneObject oggetto, Quaternion rotazioneDaRaggiungere, float tempo) =>
        Register(new TweenRotazione(oggetto, rotazioneDaRaggiungere, tempo));

    public static Tween RuotaY(SceneObject oggetto, float angolo, float tempo) =>
        Register(new TweenAngoli(oggetto, new Vector3(0, angolo, 0), Vector3.UnitY, tempo));

    public static Tween RuotaZ(SceneObject oggetto, float angolo, float tempo) =>
        Register(new TweenAngoli(oggetto, new Vector3(0, 0, angolo), Vector3.UnitZ, tempo));

    public static Tween Alpha(SceneObject oggetto, float valoreDaRaggiungere, float tempo) =>
        Alpha(oggetto, ElementoColorato.Di(oggetto), valoreDaRaggiungere, tempo);

    public static Tween Alpha(Graphic graphic, float valoreDaRaggiungere, float tempo) =>
        Alpha(graphic.Owner, [new ElementoColorato(graphic)], valoreDaRaggiungere, tempo);

    public static Tween Alpha(Renderer renderer, float valoreDaRaggiungere, float tempo) =>
        Alpha(renderer.Owner, [new ElementoColorato(renderer)], valoreDaRaggiungere, tempo);

    public static Tween Colore(SceneObject oggetto, Color coloreDaRaggiungere, float tempo) =>
        Colore(oggetto, ElementoColorato.Di(oggetto), coloreDaRaggiungere, tempo);

    public static Tween Colore(Graphic graphic, Color coloreDaRaggiungere, float tempo) =>
        Colore(graphic.Owner, [new ElementoColorato(graphic)], coloreDaRaggiungere, tempo);

    public static Tween Colore(Renderer renderer, Color coloreDaRaggiungere, float tempo) =>
        Colore(renderer.Owner, [new ElementoColorato(renderer)], coloreDaRaggiungere, tempo);

    /// <summary>Colours nothing itself: it hands the colour to <see cref="Tween.SetOnUpdate(Action{Color})"/>.</summary>
    public static Tween Colore(SceneObject oggetto, Color coloreIniziale, Color coloreDaRaggiungere, float tempo) =>
        Valore(oggetto, TipoTween.Colore, ToVector(coloreIniziale), ToVector(coloreDaRaggiungere), tempo);

    public static Tween Valore(SceneObject oggetto, float valoreIniziale, float valoreDaRaggiungere, float tempo) =>
        Valore(oggetto, TipoTween.Valore, new Vector4(valoreIniziale), new Vector4(valoreDaRaggiungere), tempo);

    public static Tween Valore(SceneObject oggetto, Vector2 valoreIniziale, Vector2 valoreDaRaggiungere, float tempo) =>
        Valore(oggetto, TipoTween.Valore, new Vector4(valoreIniziale, 0, 0), new Vector4(valoreDaRaggiungere, 0, 0), tempo);

    public static Tween Valore(SceneObject oggetto, Vector3 valoreIniziale, Vector3 valoreDaRaggiungere, float tempo) =>
        Valore(oggetto, TipoTween.Valore, new Vector4(valoreIniziale, 0), new Vector4(valoreDaRaggiungere, 0), tempo);

    public static Tween Audio(AudioSource source, float valoreDaRaggiungere, float tempo) => Register(new TweenAudio(source, valoreDaRaggiungere, tempo));

    /// <summary>Calls the method once after the delay, unless the object ends before.</summary>
    public static Tween DelayedCall(SceneObject oggetto, Action metodoDaInvocare, float delay) =>
        Register(new TweenChiamata(oggetto, metodoDaInvocare, delay));

    /// <summary>Shakes the object around its resting place, ever more weakly.</summary>
    public static void Shake(
        SceneObject oggetto, float tempoVibrazioneTotale = 0.5f, float magnitudine = 0.5f,
        Vector3? posizioneLocaleIniziale = null, Vector3? modificatoreAssi = null)
    {
        var count = (int)MathF.Round(tempoVibrazioneTotale / SecondsPerShake);
        Shake(oggetto, count, SecondsPerShake, magnitudine, null, posizioneLocaleIniziale, modificatoreAssi);
    }

    /// <summary>The same in a number of steps, whose strength follows the curve. It ends the object's moves.</summary>
    public static void Shake(
        SceneObject oggetto, int numeroVibrazioni, float tempoVibrazione, float magnitudine,
        Curve? curva = null, Vector3? posizioneLocaleIniziale = null, Vector3? modificatoreAssi = null)
    {
        var rest = posizioneLocaleIniziale ?? RestOfRunningShake(oggetto) ?? oggetto.Transform.LocalPosition;
        Cancella(oggetto, TipoTween.Muovi);
        Register(new TweenScossa(oggetto, numeroVibrazioni, tempoVibrazione, magnitudine, curva, rest, modificatoreAssi ?? Vector3.One));
    }

    private static Tween Alpha(SceneObject oggetto, ElementoColorato[] elements, float alpha, float tempo) =>
        Register(new TweenColore(oggetto, TipoTween.Alpha, elements, Color.White.WithAlpha(alpha), tempo));

    private static Tween Colore(SceneObject oggetto, ElementoColorato[] elements, Color color, float tempo) =>
        Register(new TweenColore(oggetto, TipoTween.Colore, elements, color, tempo));

    private static Tween Valore(SceneObject oggetto, TipoTween tipo, Vector4 from, Vector4 to, float tempo) =>
        Register(new TweenValore(oggetto, tipo, from, to, tempo));

    private static Vector4 ToVector(Color color) => new(color.R, color.G, color.B, color.A);

    /// <summary>An object that is shaken again must not take a point on its way for its place.</summary>
    private static Vector3? RestOfRunningShake(SceneObject oggetto)
    {
        foreach (var tween in Instance.tweens)
        {
            if (tween is TweenScossa { Registered: true } shake && shake.Target == oggetto) return shake.Rest;
        }

        return null;
    }
}
