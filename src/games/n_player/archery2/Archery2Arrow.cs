namespace Corvane.NPlayers.Archery2;

/// <summary>An arrow. It stands where its tip is.</summary>
public sealed class Archery2Arrow : Component
{
    /// <summary>Size of an arrow in the sheet, when that hangs near.</summary>
    private const float StuckSize = 0.45f;

    /// <summary>Of its length: whoever stands behind an arrow that sticks sees hardly more than its feathers.</summary>
    private const float StuckLength = 0.5f;

    private const float Trembling = 16;
    private const float LeastWidth = 0.3f;

    private float roll;
    private bool isFlying;
    private Tween? _movementTween;

    /// <summary>The picture, which rolls in flight.</summary>
    public Transform _graphics { get; set; } = null!;

    public TrailRenderer _trailRenderer { get; set; } = null!;

    /// <summary>Degrees a second.</summary>
    public float _rotationSpeed { get; set; }

    public float _hitAnimationDuration { get; set; }

    /// <summary>Flies at the aim, while the wind carries it off more and more.</summary>
    /// <param name="size">Of the target, as the archer sees it.</param>
    public void Shoot(Vector3 aim, Vector3 drift, float size, float seconds)
    {
        isFlying = true;
        _trailRenderer.Owner.Active = true;
        var (start, before) = (Transform.Position, Transform.Position);
        _movementTween = TarselTween.Valore(Owner, 0f, 1f, seconds).SetOnUpdate((float t) =>
        {
            Transform.Position = Vector3.Lerp(start, aim, t) + drift * t * t;
            Transform.LocalScale = new Vector3(float.Lerp(1, StuckSize * size, t));
            Point(Transform.Position - before);
            before = Transform.Position;
        });
    }

    public void Hit()
    {
        Stop();
        Transform.LocalScale *= new Vector3(1, StuckLength, 1);
        TarselTween.RuotaZ(Owner, Transform.LocalAngle, _hitAnimationDuration)
            .SetFrom(new Vector3(0, 0, Transform.LocalAngle + Trembling))
            .SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    /// <summary>Nothing is in its way: it gets smaller and smaller.</summary>
    public void FlyOn(float seconds)
    {
        _movementTween?.Cancella();
        TarselTween.Muovi(Owner, Transform.Position + Transform.Up, seconds).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
        TarselTween.Scala(Owner, 0, seconds);
    }

    public void Hide()
    {
        Stop();
        TarselTween.Scala(Owner, 0, 0.2f).SetOnComplete(Owner.Destroy);
    }

    protected override void OnFrame()
    {
        if (!isFlying) return;
        roll += Clock.Delta * _rotationSpeed;
        _graphics.LocalScale = new Vector3(MathF.Max(LeastWidth, MathF.Abs(MathF.Cos(float.DegreesToRadians(roll)))), 1, 1);
    }

    private void Point(Vector3 way)
    {
        if (way.ToVector2() != Vector2.Zero) Transform.Angle = Rotations.Of(way.ToVector2()) - 90;
    }

    private void Stop()
    {
        isFlying = false;
        _movementTween?.Cancella();
        _graphics.LocalScale = Vector3.One;
    }
}
