namespace Corvane.Lumira.Pinball;

/// <summary>A gong that comes for a while, and kicks the ball away.</summary>
public sealed class BumperPinball : Component
{
    private const float BurstSize = 0.3f;
    private const int BurstOrder = 10;

    public SceneObject meshBumper { get; set; } = null!;

    /// <summary>Speed for each unit between the ball and its middle; below 0 the ball flies away from it.</summary>
    public float potenzaBumper { get; set; }

    public Body2D pallina { get; set; } = null!;

    /// <summary>Seconds until it leaves.</summary>
    public float sogliaTimerVita { get; set; } = 10;

    public AudioClip suonoBumper { get; set; } = null!;

    /// <summary>A ball that is nearer to its middle began there, and rolls off.</summary>
    public float ServeRadius { get; set; }

    public void AttivaBumper() => TarselTween.DelayedCall(Owner, () => Owner.Scompari(), sogliaTimerVita);

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Tag != "Porta") return;
        var way = Transform.Position2D - pallina.Position;
        if (way.Length() < ServeRadius) return;
        suonoBumper.Play();
        TarselTween.Punch(meshBumper, 1.2f, tempo: 0.15f);
        pallina.Velocity = potenzaBumper * way;
        VFXManager.Instance!.Esplosione(
            TipoImpatto.Radiale, Transform.Position, -Vector3.UnitZ, Vector3.UnitY, Color.Black, BurstSize, BurstOrder);
    }
}
