namespace Corvane.NPlayers.ShootingGallery;

/// <summary>A sight. Its arrow says where it flies next, its line what it will meet there.</summary>
public sealed class ShootingGalleryCrosshair : Component
{
    public const float AppearingTime = 0.25f;

    private const float VanishingTime = 0.2f;

    /// <summary>From the middle to the arrow, how far that bobs, and how fast, in radians a second.</summary>
    private const float ArrowDistance = 0.98f;
    private const float Bobbing = 0.07f;
    private const float BobbingSpeed = 7;

    public Transform Arrow { get; set; } = null!;

    public LineRenderer Line { get; set; } = null!;

    /// <summary>Units a second.</summary>
    public Vector2 Direction { get; private set; }

    public bool IsMoving => Direction != Vector2.Zero;

    public void StartMoving(Vector2 direction)
    {
        Direction = direction;
        Point(direction);
        Line.Enabled = true;
    }

    /// <summary>Comes back and waits.</summary>
    public void Show(Vector2 place)
    {
        Direction = Vector2.Zero;
        Transform.Position2D = place;
        Point(Vector2.UnitY);
        Line.Enabled = false;
        Owner.Active = true;
        Scale(1, AppearingTime).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    public void Hide()
    {
        Direction = Vector2.Zero;
        Line.Enabled = false;
        Scale(0, VanishingTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackIn).SetOnComplete(() => Owner.Active = false);
    }

    protected override void OnFrame()
    {
        Transform.Position2D += Direction * Clock.Delta;
        Arrow.LocalPosition = Arrow.Up * (ArrowDistance + Bobbing * MathF.Sin(BobbingSpeed * Clock.Now));
    }

    private void Point(Vector2 direction) => Arrow.LocalAngle = Rotations.Of(direction) - 90;

    private Tween Scale(float size, float seconds) => TarselTween.Scala(Owner, size, seconds).SetCancellaTweenSimili();
}
