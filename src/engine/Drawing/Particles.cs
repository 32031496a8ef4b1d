using SkiaSharp;

namespace Engine;

/// <summary>
/// An emitter of small pictures that live for a moment. All measures grow with its object. On an element of a user
/// interface it is drawn in its place there, in the canvas's units.
/// </summary>
public sealed class Particles : Renderer
{
    /// <summary>Mere effects take their random numbers from here, so that they never change a seeded match.</summary>
    private static readonly Random PictureSource = new(1);

    private readonly ParticleHits hits;

    private Particle[] particles = [];
    private int count;
    private float time;
    private float owed;
    private bool burstIsDue;
    private Vector3 lastPosition;

    public Particles() => hits = new ParticleHits(this);

    public ParticleShape Shape { get; set; }

    public Sprite? Sprite { get; set; }

    /// <summary>Each new particle takes one of them.</summary>
    public IReadOnlyList<Color> Colors { get; set; } = [Color.White];

    /// <summary>Seconds for which it emits.</summary>
    public float Duration { get; set; } = 1;

    public bool Looping { get; set; }

    public bool PlaysOnEnable { get; set; } = true;

    /// <summary>Off: it goes on playing, but sends out nothing.</summary>
    public bool Emitting { get; set; } = true;

    /// <summary>Goes on while the game's time stands still.</summary>
    public bool UsesRealTime { get; set; }

    /// <summary>Particles a second.</summary>
    public float Rate { get; set; } = 10;

    /// <summary>Particles sent out together whenever its duration begins.</summary>
    public int Burst { get; set; }

    public (float Min, float Max) Lifetime { get; set; } = (0.5f, 1);

    public (float Min, float Max) Speed { get; set; } = (1, 2);

    public (float Min, float Max) Size { get; set; } = (0.1f, 0.2f);

    /// <summary>Degrees a second, either way round.</summary>
    public (float Min, float Max) Spin { get; set; }

    /// <summary>Degrees a second by which they turn over, like falling paper.</summary>
    public (float Min, float Max) Tumble { get; set; }

    /// <summary>Direction in which they leave, from the object's x axis, and how far to each side it varies.</summary>
    public float Direction { get; set; } = 90;

    public float Spread { get; set; } = 180;

    /// <summary>Half size of the box in which they appear.</summary>
    public Vector2 Area { get; set; }

    public Vector2 Gravity { get; set; }

    /// <summary>A speed that carries all of them along.</summary>
    public Vector2 Wind { get; set; }

    /// <summary>Share of the speed lost a second.</summary>
    public float Drag { get; set; }

    /// <summary>Size over the life, as a factor.</summary>
    public Curve SizeOverLife { get; set; } = Curve.Through((0, 1), (1, 0));

    public Curve AlphaOverLife { get; set; } = Curve.Through((0, 1), (1, 1));

    /// <summary>Emitted particles stay behind when the object moves.</summary>
    public bool InWorldSpace { get; set; } = true;

    public int MaxCount { get; set; } = 200;

    /// <summary>The layers whose solid 2D colliders end a particle and hear of it through <see cref="Component.OnParticleHit"/>.</summary>
    public ulong HitMask { get; set; }

    /// <summary>How many there are now.</summary>
    public int Count => count;

    /// <summary>From its start until it is stopped, or until its last particle is gone.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Plays, or has particles left, itself or a child.</summary>
    public bool IsAlive => IsAnyAlive(Transform);

    public override Rect Bounds
    {
        get
        {
            if (count == 0) return Rect.Around(Transform.Position2D, Vector2.Zero);
            var (min, max) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
            foreach (ref readonly var particle in particles.AsSpan(0, count))
            {
                var place = Place(particle.Position);
                var reach = new Vector2(particle.Size * Scale);
                min = Vector2.Min(min, place.AsVector2() - reach);
                max = Vector2.Max(max, place.AsVector2() + reach);
            }

            return Rect.Between(min, max);
        }
    }

    /// <summary>Without any it shows nothing.</summary>
    protected internal override bool IsStill => count == 0;

    /// <summary>Particles that hit others are a part of the match, and so depend on its seed.</summary>
    private Random Source => HitMask == 0 ? PictureSource : Randomness.Source;

    private float Scale => MathF.Abs(Transform.Scale.X);

    /// <summary>Starts it anew, with the emitters below it.</summary>
    public void Play() => ForAllBelow(Transform, static emitter => emitter.Start());

    public void Play(bool withChildren)
    {
        if (withChildren) Play();
        else Start();
    }

    /// <summary>Sends out no more, and neither do the emitters below it.</summary>
    /// <param name="clear">Takes away what is still there, too.</param>
    public void Stop(bool clear = false, bool withChildren = true)
    {
        if (!withChildren) End(clear);
        else if (clear) ForAllBelow(Transform, static emitter => emitter.End(clear: true));
        else ForAllBelow(Transform, static emitter => emitter.End(clear: false));
    }

    /// <summary>Sends some out at once, whether it plays or not.</summary>
    public void Emit(int count)
    {
        for (; count > 0; count--) Add(Transform.Position);
        Redraw();
    }

    protected internal override void OnEnabled()
    {
        if (PlaysOnEnable) Start();
    }

    protected internal override void OnDisabled() => End(clear: true);

    protected internal override void OnLateFrame()
    {
        if (!IsPlaying && count == 0) return;
        var seconds = UsesRealTime ? Clock.RealDelta : Clock.Delta;
        if (seconds == 0) return;
        var wasStill = IsStill;
        Move(seconds);
        if (IsPlaying) SendOut(seconds);
        lastPosition = Transform.Position;
        if (!wasStill || !IsStill) Redraw();
        hits.Tell();
    }

    protected internal override void Draw(in DrawContext context) => Draw(context.Canvas, new Projection(context));

    /// <summary>Without a projection everything appears where it is, as on a user interface's canvas.</summary>
    internal void Draw(SKCanvas canvas, Projection? projection = null)
    {
        var grown = InWorldSpace ? 1 : Scale;
        foreach (ref readonly var particle in particles.AsSpan(0, count))
        {
            var place = Place(particle.Position);
            place = projection?.Project(place) ?? place;
            var life = particle.Age / particle.Lifetime;
            var size = particle.Size * grown * SizeOverLife.Evaluate(life) * (projection?.ScaleAt(place.Z) ?? 1);
            var color = particle.Color * Color;
            color = color.WithAlpha(color.A * AlphaOverLife.Evaluate(life));
            ParticlePainter.Draw(canvas, particle, place.AsVector2(), size, projection is { IsDownward: true }, color, Sprite);
        }
    }

    internal override void OnRunningChanged()
    {
        if (Transform is not RectTransform) base.OnRunningChanged();
    }

    private void Start()
    {
        IsPlaying = true;
        burstIsDue = true;
        time = 0;
        owed = 0;
    }

    private void End(bool clear)
    {
        IsPlaying = false;
        if (!clear || count == 0) return;
        count = 0;
        Redraw();
    }

    private void Move(float seconds)
    {
        var (units, grown) = InWorldSpace ? (Scale, 1f) : (1f, Scale);
        var (pull, wind) = (new Vector3(Gravity, 0) * units * seconds, new Vector3(Wind, 0) * units);
        var kept = MathF.Max(0, 1 - Drag * seconds);
        var left = 0;
        for (var i = 0; i < count; i++)
        {
            ref var particle = ref particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Lifetime) continue;
            var before = particle.Position;
            particle.Velocity = (particle.Velocity + pull) * kept;
            particle.Position += (particle.Velocity + wind) * seconds;
            particle.Angle += particle.Spin * seconds;
            particle.Fold += particle.Tumble * seconds;
            if (HitMask != 0 && hits.Stop(Place(before), Place(particle.Position), particle.Size * grown / 2)) continue;
            particles[left++] = particle;
        }

        count = left;
    }

    private void SendOut(float seconds)
    {
        if (burstIsDue) lastPosition = Transform.Position;
        if (Emitting && burstIsDue) Emit(Burst);
        burstIsDue = false;
        if (Emitting && time < Duration) owed += Rate * seconds;
        for (; owed >= 1; owed--) Add(Vector3.Lerp(lastPosition, Transform.Position, Source.NextSingle()));

        time += seconds;
        if (time < Duration) return;
        if (Looping)
        {
            time = 0;
            burstIsDue = true;
        }
        else if (count == 0)
        {
            IsPlaying = false;
        }
    }

    private void Add(Vector3 from)
    {
        if (count >= MaxCount) return;
        if (count == particles.Length) Array.Resize(ref particles, Math.Min(MaxCount, Math.Max(16, 2 * count)));

        var direction = new Vector3(Rotations.Direction(Direction + Spread * (2 * Source.NextSingle() - 1)), 0);
        var offset = new Vector3(Area.X * (2 * Source.NextSingle() - 1), Area.Y * (2 * Source.NextSingle() - 1), 0);
        var units = 1f;
        if (InWorldSpace)
        {
            units = Scale;
            direction = Vector3.Transform(direction, Transform.Rotation);
            offset = from + Vector3.Transform(offset * units, Transform.Rotation);
        }

        particles[count++] = new Particle
        {
            Shape = Shape == ParticleShape.Confetti ? (ParticleShape)Source.Next(3) : Shape,
            Position = offset,
            Velocity = direction * (Pick(Speed) * units),
            Color = Colors[Source.Next(Colors.Count)],
            Size = Pick(Size) * units,
            Lifetime = Pick(Lifetime),
            Angle = Shape == ParticleShape.Sprite && Spin == default ? 0 : Source.Next(360),
            Spin = Pick(Spin) * (Source.Next(2) * 2 - 1),
            Tumble = Pick(Tumble),
        };
    }

    private Vector3 Place(Vector3 position) => InWorldSpace ? position : Transform.ToWorld(position);

    private float Pick((float Min, float Max) range) => float.Lerp(range.Min, range.Max, Source.NextSingle());

    private static void ForAllBelow(Transform at, Action<Particles> action)
    {
        if (at.Owner.Get<Particles>() is { } emitter) action(emitter);
        foreach (var child in at.Children) ForAllBelow(child, action);
    }

    private static bool IsAnyAlive(Transform at)
    {
        if (at.Owner.Get<Particles>() is { Running: true } emitter && (emitter.IsPlaying || emitter.count > 0)) return true;
        foreach (var child in at.Children)
        {
            if (IsAnyAlive(child)) return true;
        }

        return false;
    }
}
