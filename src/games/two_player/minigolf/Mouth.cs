using System.Collections;

namespace Corvane.Lumira.Minigolf;

/// <summary>A frog that sits in the way. It swallows what comes while its mouth is open, and spits it at the burrow.</summary>
public sealed class Mouth : Component
{
    private const float ChewingTime = 0.7f;

    private float time;
    private bool isFull;

    public ControllerMinigolf Game { get; set; } = null!;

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

    protected override void OnEnabled()
    {
        time = 0;
        isFull = false;
        SetOpen(true);
    }

    protected override void OnPhysicsStep()
    {
        if (isFull) return;
        time = (time + Clock.PhysicsStep) % (OpenTime + ShutTime);
        if (Shape.Enabled != time > OpenTime) SetOpen(time <= OpenTime);
        if (!Shape.Enabled && Game.IsRolling && Vector2.Distance(Game.pallinaRigid.Position, Transform.Position2D) < Shape.Radius) Run(Swallow());
    }

    private IEnumerator Swallow()
    {
        isFull = true;
        Game.BloccaPalla();
        Game.pallinaRigid.Position = Transform.Position2D;
        Game.Armadillo.Look.Active = false;
        SetOpen(false);
        Gulp.Play(randomPitch: 0.05f);
        Figure.Squash();
        yield return Wait.Seconds(ChewingTime);
        SetOpen(true);
        Burp.Play(randomPitch: 0.05f);
        Figure.Squash();
        Game.Armadillo.Look.Active = true;
        Game.SbloccaPalla();
        var way = Vector2.Normalize(Game.buca.Transform.Position2D - Transform.Position2D);
        Game.pallinaRigid.Velocity = SpitSpeed * way;
        yield return Wait.While(() => Game.IsRolling);
        isFull = false;
    }

    private void SetOpen(bool isOpen)
    {
        Shape.Enabled = !isOpen;
        Figure.Body.Sprite = isOpen ? OpenLook : ShutLook;
    }
}
