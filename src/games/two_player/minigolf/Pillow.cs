namespace Corvane.Lumira.Minigolf;

/// <summary>Stuck in the hedge. Whoever comes too fast leaves it slowly, and half turned towards bed.</summary>
public sealed class Pillow : Component
{
    public ControllerMinigolf Game { get; set; } = null!;

    /// <summary>Nobody leaves it faster.</summary>
    public float TopSpeed { get; set; }

    public SceneObject Look { get; set; } = null!;

    public AudioClip Thump { get; set; } = null!;

    protected override void OnCollisionStarted(Contact2D contact)
    {
        Thump.Play(randomPitch: 0.1f);
        TarselTween.Scala(Look, 0.8f, 0.25f).SetFrom(1).SetCurvaAnimazione(TipoCurvaAnimazione.Pulse);
    }

    protected override void OnCollisionEnded(Contact2D contact)
    {
        if (!Game.IsRolling) return;
        var ball = Game.pallinaRigid;
        var toBed = Vector2.Normalize(Game.buca.Transform.Position2D - ball.Position);
        ball.Velocity = MathF.Min(ball.Velocity.Length(), TopSpeed) * Vector2.Normalize(Vector2.Normalize(ball.Velocity) + toBed);
    }
}
