using System.Collections;

namespace Corvane.Lumira.Minigolf;

/// <summary>A frog that sits in the way. Once a putt it swallows what comes while its mouth is open, and spits it at the burrow.</summary>
public sealed class Mouth : Component, IMovingObstacle
{
    private const float ChewingTime = 0.6f;

    private float time;
    private bool hasEaten;

    public ControllerMinigolf Game { get; set; } = null!;

    /// <summary>Solid while the mouth is shut.</summary>
    public CircleCollider2D Shape { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    public Sprite OpenLook { get; set; } = null!;

    public Sprite ShutLook { get; set; } = null!;

    /// <summary>Seconds for which the mouth is open, and then shut.</summary>
    public float OpenTime { get; set; }

    public float ShutTime { get; set; }

    public float SpitSpeed { get; set; }

    public AudioClip Gulp { get; set; } = null!;

    public AudioClip Burp { get; set; } = null!;

    private bool IsOpen => time < OpenTime;

    public void StartOver()
    {
        time = 0;
        hasEaten = false;
        Show(isOpen: true);
    }

    protected override void OnEnabled() => StartOver();

    protected override void OnPhysicsStep()
    {
        if (hasEaten) return;
        if (IsOpen && Game.IsRolling && Vector2.Distance(Game.pallinaRigid.Position, Transform.Position2D) < Shape.Radius)
        {
            hasEaten = true;
            Game.Interrupt(Swallow());
            return;
        }

        var wasOpen = IsOpen;
        time = (time + Clock.PhysicsStep) % (OpenTime + ShutTime);
        if (IsOpen != wasOpen) Show(IsOpen);
    }

    private IEnumerator Swallow()
    {
        Game.pallinaRigid.Position = Transform.Position2D;
        Game.Armadillo.Look.Active = false;
        Figure.Body.Sprite = ShutLook;
        Figure.Squash();
        Gulp.Play(randomPitch: 0.05f);
        yield return Wait.Seconds(ChewingTime);
        Figure.Body.Sprite = OpenLook;
        Figure.Squash();
        Burp.Play(randomPitch: 0.05f);
        Game.Armadillo.Look.Active = true;
        Game.SbloccaPalla();
        Game.pallinaRigid.Velocity = SpitSpeed * Vector2.Normalize(Game.buca.Transform.Position2D - Transform.Position2D);
    }

    private void Show(bool isOpen)
    {
        Shape.Enabled = !isOpen;
        Figure.Body.Sprite = isOpen ? OpenLook : ShutLook;
    }
}
