/// <summary>An on-screen stick that follows one finger, and the direction keys if wanted.</summary>
public sealed class Joystick : Component
{
    private const float Still = 1e-5f;
    private const float FollowSpeed = 50;

    private Tocco? toccoCheHaPremuto;

    /// <summary>Reads the direction keys, too.</summary>
    public bool WASD { get; set; }

    /// <summary>Length 1 at most, from a finger. The computer steers by writing it, and the knob shows that.</summary>
    public Vector2 direzione { get; set; }

    public SceneObject manopola { get; set; } = null!;

    /// <summary>How far the knob goes when the stick is fully out.</summary>
    public float modificatoreManopola { get; set; } = 1;

    public float tempoRitorno { get; set; } = 0.3f;

    /// <summary>It lies in the plane of x and z instead of x and y.</summary>
    public bool orientatoSuAsseY { get; set; } = true;

    public Action? eventoOnPress { get; set; }

    public Action? eventoOnKeep { get; set; }

    public Action? eventoOnRelease { get; set; }

    public bool premuto => toccoCheHaPremuto is not null;

    public void OnPress(Tocco tocco)
    {
        if (premuto) return;
        toccoCheHaPremuto = tocco;
        eventoOnPress?.Invoke();
    }

    public void OnKeep(Tocco tocco)
    {
        if (tocco != toccoCheHaPremuto) return;
        TarselTween.Cancella(manopola);
        var offset = tocco.posizioneWorld - Transform.Position;
        var pull = new Vector2(offset.X, orientatoSuAsseY ? offset.Z : offset.Y);
        direzione = direzione.Length() > 1 || pull.Length() >= 1 ? Normalized(pull) : pull;
        eventoOnKeep?.Invoke();
    }

    public void OnRelease(Tocco tocco)
    {
        if (tocco != toccoCheHaPremuto) return;
        toccoCheHaPremuto = null;
        direzione = Vector2.Zero;
        TarselTween.Muovi(manopola, Transform.Position, tempoRitorno);
        eventoOnRelease?.Invoke();
    }

    protected override void OnFrame()
    {
        if (WASD) direzione = new Vector2(Axis(Key.A, Key.Left, Key.D, Key.Right), Axis(Key.S, Key.Down, Key.W, Key.Up));
        if (TarselTween.IsTweening(manopola)) return;
        var way = direzione * modificatoreManopola;
        var goal = Transform.Position + (orientatoSuAsseY ? new Vector3(way.X, 0, way.Y) : new Vector3(way, 0));
        var knob = manopola.Transform;
        knob.Position = Vector3.Lerp(knob.Position, goal, Math.Clamp(Clock.Delta * FollowSpeed, 0, 1));
    }

    private static Vector2 Normalized(Vector2 way) => way.Length() < Still ? Vector2.Zero : Vector2.Normalize(way);

    private static float Axis(Key less, Key alsoLess, Key more, Key alsoMore) =>
        (Keyboard.IsDown(more) || Keyboard.IsDown(alsoMore) ? 1 : 0) - (Keyboard.IsDown(less) || Keyboard.IsDown(alsoLess) ? 1 : 0);
}
