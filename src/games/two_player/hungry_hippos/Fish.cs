namespace Corvane.Lumira.HungryHippos;

/// <summary>A fish that only one of the pelicans likes.</summary>
public sealed class Fish : Component
{
    private const float RisingTime = 0.35f;
    private const float SwallowTime = 0.22f;

    /// <summary>Units a second across the screen from which it turns round.</summary>
    private const float TurningSpeed = 0.15f;

    /// <summary>Degrees.</summary>
    private const float TailSwing = 22;

    /// <summary>Swings of its tail for each unit that it swims.</summary>
    private const float Strokes = 1.6f;

    private float swum;
    private bool looksLeft;

    /// <summary>Whose food it is.</summary>
    public Side Side { get; set; }

    public Body2D Body { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    /// <summary>Drawn as it is when the fish looks to the right.</summary>
    public SpriteRenderer Tail { get; set; } = null!;

    public void Push(Vector2 push) => Body.AddForce(push, ForceKind.Impulse);

    /// <summary>Slides down a throat.</summary>
    /// <param name="order">Where it is drawn inside the beak.</param>
    public void Vanish(Transform throat, int order)
    {
        Body.Simulated = false;
        Transform.SetParent(throat);
        Figure.SortingOrder = order;
        Figure.Eyes.Show(Mood.Ouch, 1);
        TarselTween.Muovi(Owner, Vector3.Zero, SwallowTime).SetLocalCoordinate();
        TarselTween.Scala(Owner, 0.4f, SwallowTime).SetCurvaAnimazione(CurvaAnimazione.Esponenziale()).SetOnComplete(Owner.Destroy);
    }

    protected override void OnCreated() =>
        TarselTween.Scala(Figure.Owner, 1, RisingTime).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);

    protected override void OnLateFrame()
    {
        var way = Rotations.Turn(Body.Velocity, -StaysUpright.AngleOf(Tail.Transform));
        if (MathF.Abs(way.X) > TurningSpeed) looksLeft = way.X < 0;
        swum += way.Length() * Clock.Delta;
        var side = looksLeft ? -1 : 1;
        Tail.FlipX = looksLeft;
        Tail.Transform.LocalPosition = new Vector3(-side * MathF.Abs(Tail.Transform.LocalPosition.X), 0, 0);
        Tail.Transform.LocalAngle = TailSwing * MathF.Sin(swum * Strokes * MathF.Tau);
    }
}
