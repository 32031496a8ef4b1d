using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Dynamics;

namespace Engine;

/// <summary>
/// The solver's world and what the scene has in it. The solver is at its best with things of 0.1 to 10 units and
/// lets nothing go farther than 2 units a step. Ours measure 0.3 to 4, so its lengths are ours, and a step in
/// which something goes farther is cut into several.
/// </summary>
internal static class World2D
{
    private const float LongestWay = 1.8f;
    private const int MostParts = 16;

    /// <summary>Rounds of the solver: as many as keep towers up and ropes together whose parts differ much in weight.</summary>
    private static SolverIterations iterations = new()
    {
        VelocityIterations = 30,
        PositionIterations = 10,
        TOIVelocityIterations = 8,
        TOIPositionIterations = 20,
        AutoClearForces = true,
    };

    private static readonly List<SolverBody> Bodies = [];
    private static readonly List<Collider2D> Colliders = [];
    private static readonly List<Joint2D> Joints = [];
    private static readonly QueryReportFixtureDelegate WakeBody = static fixture => fixture.Body.Awake = true;
    private static bool isChanged;
    private static bool areBodiesChanged;
    private static bool isStepping;
    private static int seenChanges;
    private static float stepLength;

    static World2D() => Reset();

    public static World Solver { get; private set; } = null!;

    /// <summary>Stands still; joints to the world hang on it.</summary>
    public static Body Ground { get; private set; } = null!;

    /// <summary>
    /// How much slower the solver's time runs. It lets no hit bounce below a speed of 1, so its clock is slowed down until that
    /// speed is our <see cref="Physics2D.BounceThreshold"/>.
    /// </summary>
    public static float Slowdown => 1 / Physics2D.BounceThreshold;

    private static bool IsEmpty => Bodies.Count == 0 && Colliders.Count == 0;

    public static void Reset()
    {
        Solver = new World(default(nkast.Aether.Physics2D.Common.Vector2));
        Solver.ContactManager.ContactFilter = static (a, b) => ((Collider2D)a.Tag).Meets((Collider2D)b.Tag);
        Ground = Solver.CreateBody(default, 0, BodyType.Static);
        Contacts2D.Reset(Solver.ContactManager);
    }

    public static SolverBody AddBody(Transform transform, Body2D? owner)
    {
        var body = new SolverBody(transform, owner);
        Bodies.Add(body);
        if (owner is not null) MarkBodiesChanged();
        return body;
    }

    public static void Remove(SolverBody body)
    {
        foreach (var collider in Colliders)
        {
            if (collider.Carrier == body) collider.Detach();
        }

        if (!Bodies.Remove(body)) return;
        Solver.Remove(body.Solid);
        if (body.Owner is not null) MarkBodiesChanged();
    }

    public static void Add(Collider2D collider)
    {
        Colliders.Add(collider);
        collider.Reshape();
    }

    public static void Remove(Collider2D collider)
    {
        Colliders.Remove(collider);
        collider.Detach();
        Contacts2D.Cut(collider);
    }

    public static void Add(Joint2D joint) => Joints.Add(joint);

    public static void Remove(Joint2D joint) => Joints.Remove(joint);

    /// <summary>To be called when something other than a transform changed.</summary>
    public static void MarkChanged() => isChanged = true;

    /// <summary>Lets the solver find anew whom the colliders may touch: those of one body, or all.</summary>
    public static void Refilter(Body2D? body = null)
    {
        foreach (var collider in Colliders)
        {
            if (body is null || collider.Body == body) collider.Reshape();
        }
    }

    /// <summary>Forgets the impulses of the last step (warm starting), which are wrong once the solver's time runs otherwise.</summary>
    public static void ForgetImpulses()
    {
        Refilter();
        foreach (var joint in Joints) joint.Release();
    }

    /// <summary>Lets sleeping bodies notice what appeared among them.</summary>
    public static void Wake(Rect area)
    {
        var box = new AABB(area.Min.ToSolver(), area.Max.ToSolver());
        Solver.QueryAABB(WakeBody, ref box);
    }

    /// <summary>Brings the solver in line with the scene. Costs nothing when nothing changed.</summary>
    public static void Refresh()
    {
        if ((!isChanged && seenChanges == Transform.Changes) || Solver.IsLocked) return;
        var mustAttach = areBodiesChanged;
        isChanged = false;
        areBodiesChanged = false;
        seenChanges = Transform.Changes;
        foreach (var body in Bodies) body.TakeChanges();
        foreach (var collider in Colliders) collider.Refresh(mustAttach);
    }

    /// <summary>
    /// The time in which scripts moved what this step finds moved. Sometimes one frame lies between two steps, sometimes
    /// two: speeds must not jump with them.
    /// </summary>
    public static float TimeOfMoves(bool inFrames) =>
        inFrames && Physics2D.StepsByItself && Clock.FramesSinceStep > 0 ? Clock.FramesSinceStep : stepLength;

    /// <summary>Finds what fast colliders went through between two steps.</summary>
    public static void RetraceFastOnes()
    {
        foreach (var collider in Colliders)
        {
            if (collider.Carrier is { IsFast: true }) Contacts2D.Retrace(collider);
        }
    }

    public static void Step(float seconds, bool smooth)
    {
        if (IsEmpty || seconds <= 0) return;
        if (isStepping) throw new InvalidOperationException("The physics world cannot step inside a contact hook.");
        isStepping = true;
        stepLength = seconds;
        try
        {
            MarkChanged();
            Refresh();
            Solve(seconds);
            Contacts2D.Collect();
            foreach (var body in Bodies) body.EndStep();
            foreach (var collider in Colliders) collider.EndStep();
            SortByDepth();
            foreach (var body in Bodies) body.Publish(smooth);
            Contacts2D.Tell();
        }
        finally
        {
            isStepping = false;
        }
    }

    /// <summary>Shows every object this share of a step behind its exact pose.</summary>
    public static void Show(float share)
    {
        if (IsEmpty) return;
        Refresh();
        foreach (var body in Bodies) body.Show(share);
    }

    private static void Solve(float seconds)
    {
        var way = 0f;
        foreach (var joint in Joints) joint.Refresh(Slowdown);
        foreach (var body in Bodies) way = MathF.Max(way, body.BeginStep(seconds));
        var parts = Math.Clamp((int)MathF.Ceiling(way / LongestWay), 1, MostParts);
        for (var part = 0; part < parts; part++)
        {
            foreach (var body in Bodies) body.Push(Slowdown);
            Solver.Step(seconds / parts / Slowdown, ref iterations);
            foreach (var body in Bodies) body.Rescale(1 / Slowdown);
        }

        foreach (var body in Bodies) body.Arrive();
    }

    private static void MarkBodiesChanged() => isChanged = areBodiesChanged = true;

    /// <summary>Parents first, as their objects carry those of the others. Hardly ever is there anything to do.</summary>
    private static void SortByDepth()
    {
        for (var i = 1; i < Bodies.Count; i++)
        {
            var body = Bodies[i];
            var place = i;
            for (; place > 0 && Bodies[place - 1].Depth > body.Depth; place--) Bodies[place] = Bodies[place - 1];
            Bodies[place] = body;
        }
    }
}
