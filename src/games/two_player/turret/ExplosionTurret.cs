using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Turret;

/// <summary>A burst: cuts a crater into the ground and hits a turret that it reaches.</summary>
public sealed class ExplosionTurret : Component
{
    /// <summary>Seconds in which it acts.</summary>
    private const float Reach = 0.1f;

    private const float Lifetime = 0.5f;

    private CircleCollider2D range = null!;
    private bool hasCalculated;
    private bool doneDamageToTurret;

    public Player ownerPlayer { get; set; }

    public ControllerTurret game { get; set; } = null!;

    /// <summary>A flash in its owner's colour.</summary>
    public SpriteRenderer circle { get; set; } = null!;

    public void Init()
    {
        circle.Color = ownerPlayer == Player.RED ? game.redExplosionBaseColor : game.blueExplosionBaseColor;
        TarselTween.Scala(circle.Owner, 1, 0.12f).SetFrom(0.3f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        TarselTween.Alpha(circle, 0, 0.25f).SetDelay(0.1f);
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, Transform.Position, Color.White, range.Bounds.Width / 3, orderLayer: 60);
    }

    protected override void OnCreated()
    {
        range = Get<CircleCollider2D>()!;
        Init();
        TarselTween.DelayedCall(Owner, End, Reach);
        TarselTween.DelayedCall(Owner, Owner.Destroy, Lifetime);
    }

    /// <summary>Only now nothing can come of its ball any more.</summary>
    private void End()
    {
        range.Destroy();
        game.activeBullets--;
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (!hasCalculated && other.Owner == game.gameGround.Owner)
        {
            hasCalculated = true;
            game.gameGround.MakeAHole(range);
        }

        if (!doneDamageToTurret && other.Owner.Get<PlayerTurret>() is { } turret)
        {
            doneDamageToTurret = true;
            game.Hit(turret);
        }
    }
}
