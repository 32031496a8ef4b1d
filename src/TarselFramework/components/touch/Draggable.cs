/// <summary>
/// Pulls its 2D or 3D body towards the fingers that hold the object's touch area. Let go, the body flies on. Where the finger was
/// taken away, it stays.
/// </summary>
public sealed class Draggable : Component
{
    private readonly List<Hold> holds = [];
    private Touchable? area;

    public Action<Tocco>? eventoOnBeginDrag { get; set; }

    public Action<Tocco>? eventoOnEndDrag { get; set; }

    /// <summary>Fingers that may hold the object at once; 0 blocks it.</summary>
    public int vincoliMassimiSuOggetto { get; set; } = 1;

    public int numeroVincoli => holds.Count;

    /// <summary>How tightly the body follows.</summary>
    public float springForce { get; set; } = 25;

    /// <summary>Factor of the speed with which the body flies on.</summary>
    public float potenzaLancio { get; set; } = 1;

    /// <summary>The height at which a 3D body is carried; without it, where it was grabbed.</summary>
    public float? CarryHeight { get; set; }

    public void DistruggiTuttiVincoli()
    {
        while (holds.Count > 0) Drop(holds[^1].Tocco);
    }

    protected override void OnEnabled()
    {
        area = Get<Touchable>();
        if (area is null)
        {
            Log.Warning($"DRAGGABLE: {Owner.Name} non ha un Touchable");
            return;
        }

        area.eventiTocco.onPress += Grab;
        area.eventiTocco.onRelease += Throw;
        area.eventiTocco.onCancel += Drop;
    }

    protected override void OnDisabled()
    {
        if (area is not null)
        {
            area.eventiTocco.onPress -= Grab;
            area.eventiTocco.onRelease -= Throw;
            area.eventiTocco.onCancel -= Drop;
        }

        DistruggiTuttiVincoli();
    }

    protected override void OnPhysicsStep()
    {
        if (holds.Count == 0) return;
        var goal = Vector3.Zero;
        foreach (var hold in holds) goal += (hold.Tocco.posizioneWorld + hold.Offset) / holds.Count;
        if (CarryHeight is { } height) goal.Y = height;
        var way = goal - Transform.Position;
        if (Get<Body2D>() is { } flat) flat.Velocity = Pull(flat.Velocity.ToVector3(), way).ToVector2();
        else if (Get<Body3D>() is { } solid) solid.Velocity = Pull(solid.Velocity, way);
    }

    /// <summary>The velocity after a step on a spring that is damped so that it never swings, however strong it is.</summary>
    private Vector3 Pull(Vector3 velocity, Vector3 way)
    {
        var step = springForce * Clock.PhysicsStep;
        return (velocity + springForce * step * way) / (1 + 2 * step + step * step);
    }

    private void Grab(Tocco tocco)
    {
        if (holds.Count >= vincoliMassimiSuOggetto) return;
        holds.Add(new Hold(tocco, Transform.Position - tocco.posizioneWorld));
        Callbacks.Run(eventoOnBeginDrag, tocco);
    }

    private void Throw(Tocco tocco)
    {
        if (holds.Count == 1 && holds[0].Tocco == tocco)
        {
            var force = tocco.wasTakenAway ? 0 : potenzaLancio;
            if (Get<Body2D>() is { } flat) flat.Velocity *= force;
            else if (Get<Body3D>() is { } solid) solid.Velocity *= force;
        }

        Drop(tocco);
    }

    private void Drop(Tocco tocco)
    {
        if (holds.RemoveAll(hold => hold.Tocco == tocco) > 0) Callbacks.Run(eventoOnEndDrag, tocco);
    }

    private readonly record struct Hold(Tocco Tocco, Vector3 Offset);
}
