namespace Engine;

/// <summary>An emitter of small pictures that live for a moment.</summary>
public sealed class Particles : Renderer
{
    public ParticleShape Shape { get; set; }

    public Sprite? Sprite { get; set; }

    /// <summary>Each new particle takes one of them.</summary>
    public IReadOnlyList<Color> Colors { get; set; } = [Color.White];

    /// <summary>Seconds for which it emits.</summary>
    public float Duration { get; set; } = 1;

    public bool Looping { get; set; }

    public bool PlaysOnEnable { get; set; } = true;

    /// <summary>Particles a second.</summary>
    public float Rate { get; set; } = 10;

    /// <summary>Particles sent out together when it starts to play.</summary>
    public int Burst { get; set; }

    public (float Min, float Max) Lifetime { get; set; } = (0.5f, 1);

    public (float Min, float Max) Speed { get; set; } = (1, 2);

    public (float Min, float Max) Size { get; set; } = (0.1f, 0.2f);

    /// <summary>Degrees a second.</summary>
    public (float Min, float Max) Spin { get; set; }

    /// <summary>Direction in which they leave, from the object's x axis, and how far to each side it varies.</summary>
    public float Direction { get; set; } = 90;

    public float Spread { get; set; } = 180;

    /// <summary>Half size of the box in which they appear.</summary>
    public Vector2 Area { get; set; }

    public Vector2 Gravity { get; set; }

    /// <summary>Share of the speed lost a second.</summary>
    public float Drag { get; set; }

    /// <summary>Size over the life, as a factor.</summary>
    public Curve SizeOverLife { get; set; } = Curve.Through((0, 1), (1, 0));

    public Curve AlphaOverLife { get; set; } = Curve.Through((0, 1), (1, 1));

    /// <summary>Emitted particles stay behind when the object moves.</summary>
    public bool InWorldSpace { get; set; } = true;

    public int MaxCount { get; set; } = 200;

    public bool IsPlaying => throw new NotImplementedException();

    /// <summary>Plays, or has particles left, itself or a child.</summary>
    public bool IsAlive => throw new NotImplementedException();

    public override Rect Bounds => throw new NotImplementedException();

    protected internal override void Draw(in DrawContext context) => throw new NotImplementedException();

    /// <summary>Starts it anew, with the emitters below it.</summary>
    public void Play() => throw new NotImplementedException();

    /// <summary>Sends out no more.</summary>
    public void Stop(bool clear = false) => throw new NotImplementedException();

    public void Emit(int count) => throw new NotImplementedException();
}
