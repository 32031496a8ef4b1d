/*
 * Checks, for as long as something overlaps the pocket, whether its centre has come inside, and
 * then swallows it. Swallowing tells the puck or striker to fall in and afterwards raises the
 * matching event for listeners.
 */
namespace Corvane.Lumira.Carrom;

/// <summary>A honey pot in a corner, which swallows what slides into it.</summary>
public sealed class CarromPocket : Component
{
    /// <summary>
    /// The striker already swallowed; it blocks a second swallow until that striker leaves the
    /// trigger.
    /// </summary>
    private CarromStriker? _strikerOnPocket;

    public event Action<CarromPuck>? OnPuckPocketed;

    public event Action<CarromStriker>? OnStrikerPocketed;

    public Collider2D _pocketCollider { get; set; } = null!;

    public Particles _goalParticle { get; set; } = null!;

    public Particles _ringParticle { get; set; } = null!;

    public Color _redParticle { get; set; }

    public Color _blueParticle { get; set; }

    public Color _queenParticle { get; set; }

    /// <summary>On red's side.</summary>
    public bool IsBottomPocket { get; set; }

    public Vector2 Position => Transform.Position2D;

    public Color GetParticleColor(PuckType type) => type switch
    {
        PuckType.BLUE_PUCK => _blueParticle,
        PuckType.QUEEN_PUCK => _queenParticle,
        _ => _redParticle,
    };

    protected override void OnTriggerStayed(Collider2D other)
    {
        // Overlapping the rim is not enough: the centre must lie within the collider's bounds, so
        // a puck can graze the pocket and slide on.
        if (!_pocketCollider.Bounds.Contains(other.Transform.Position2D)) return;
        if (other.Owner.Get<CarromPuck>() is { IsPocketed: false } puck) Swallow(puck);
        else if (other.Owner.Get<CarromStriker>() is { } striker && _strikerOnPocket is null) Swallow(striker);
    }

    protected override void OnTriggerLeft(Collider2D other)
    {
        // For a puck Get yields null, which does not match a held striker, so a leaving puck does
        // not release it.
        if (other.Owner.Get<CarromStriker>() == _strikerOnPocket) _strikerOnPocket = null;
    }

    private void Swallow(CarromPuck puck)
    {
        _goalParticle.Color = _ringParticle.Color = GetParticleColor(puck.Type);
        _goalParticle.Play();
        _ringParticle.Play();
        // Sets IsPocketed before the event goes out. Later trigger calls then skip this puck, and
        // listeners already see it as pocketed.
        puck.Pocketed(Transform.Position);
        OnPuckPocketed?.Invoke(puck);
    }

    private void Swallow(CarromStriker striker)
    {
        _strikerOnPocket = striker;
        striker.Pocketed(Transform.Position);
        OnStrikerPocketed?.Invoke(striker);
    }
}
