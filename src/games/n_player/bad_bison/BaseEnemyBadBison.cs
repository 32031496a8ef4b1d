namespace Corvane.NPlayers.BadBison;

/// <summary>Something that crosses the line.</summary>
public abstract class BaseEnemyBadBison : Component
{
    private const float PeepTime = 0.3f;
    private const float BeyondTheEdge = 1.6f;

    public ControllerBadBison game { get; set; } = null!;

    public Transform rightPoint { get; set; } = null!;

    public Transform leftPoint { get; set; } = null!;

    /// <summary>Seconds between its warning and itself.</summary>
    public Vector2 delayAfterSound { get; set; }

    /// <summary>Its width and height, as far as they hurt.</summary>
    public Vector2 HitSize { get; set; }

    public bool isAttacking { get; protected set; }

    public Rect HitBox => Rect.Around(Transform.Position2D, HitSize);

    /// <summary>Seconds for which it occupies the line.</summary>
    public abstract float duration { get; }

    /// <summary>Everybody sees and hears that it comes.</summary>
    public abstract void PlayStartVisuals(bool fromRight, float delay);

    public abstract void Attack(bool fromRight);

    /// <summary>The match is over.</summary>
    public abstract void Stop();

    /// <summary>Comes so near that everybody sees who it is.</summary>
    protected void Peep(bool fromRight)
    {
        Owner.Active = true;
        Transform.Position = StartOf(fromRight) with { X = ExitOf(!fromRight) };
        Transform.LocalScale = new Vector3(fromRight ? -1 : 1, 1, 1);
        TarselTween.MuoviX(Owner, StartOf(fromRight).X, PeepTime).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
    }

    protected Vector3 StartOf(bool fromRight) => (fromRight ? rightPoint : leftPoint).Position;

    /// <summary>Where nobody sees it any more.</summary>
    protected float ExitOf(bool fromRight) => StartOf(!fromRight).X * BeyondTheEdge;

    protected void End()
    {
        isAttacking = false;
        Owner.Active = false;
    }
}
