namespace Corvane.NPlayers.ShootingGallery;

/// <summary>A sardine that leaves its tin in a hurry, and the valley, too: far away nobody takes it for a target.</summary>
public sealed class Parachutist : Component
{
    private const float Gravity = 10;
    private const float SinkingSpeed = 1.5f;
    private const float OpeningTime = 0.25f;

    /// <summary>How far it sways, in degrees, and how fast, in radians a second.</summary>
    private const float Sway = 9;
    private const float SwaySpeed = 3;

    /// <summary>How small and pale it looks from afar, and seconds until it is there.</summary>
    private const float FarSize = 0.5f;
    private const float FarOpacity = 0.6f;
    private const float LeavingTime = 0.7f;

    private bool isSinking;

    /// <summary>Units a second.</summary>
    public Vector2 Speed { get; set; }

    /// <summary>It is gone below that.</summary>
    public float Ground { get; set; }

    public SceneObject Parachute { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    /// <summary>All that is seen of it.</summary>
    public SpriteGroup Look { get; set; } = null!;

    protected override void OnCreated()
    {
        TarselTween.Scala(Owner, FarSize, LeavingTime);
        TarselTween.Valore(Owner, 1f, FarOpacity, LeavingTime).SetOnUpdate((float opacity) => Look.SetAlfa(opacity));
    }

    protected override void OnFrame()
    {
        Speed = Speed with { Y = MathF.Max(Speed.Y - Gravity * Clock.Delta, -SinkingSpeed) };
        if (!isSinking && Speed.Y < 0) OpenParachute();
        Transform.Position2D += Speed * Clock.Delta;
        Transform.LocalAngle = Sway * MathF.Sin(SwaySpeed * Clock.Now + Speed.X);
        if (Transform.Position.Y < Ground) Owner.Destroy();
    }

    private void OpenParachute()
    {
        isSinking = Parachute.Active = true;
        Eyes.Mood = Mood.Hooray;
        TarselTween.Scala(Parachute, 1, OpeningTime).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }
}
