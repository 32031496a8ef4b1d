namespace Corvane.NPlayers.Darts;

/// <summary>A line that sweeps over the board until it is stopped.</summary>
public sealed class DartsSlider : Component
{
    /// <summary>Sweeps along x, or along y.</summary>
    public bool IsHorizontal { get; set; }

    /// <summary>How far it goes to each side.</summary>
    public float Reach { get; set; }

    /// <summary>How far its value goes in a second.</summary>
    public float Speed { get; set; }

    public bool IsPlaying { get; private set; }

    /// <summary>From -1 to 1.</summary>
    public float Value { get; set; }

    public int Direction { get; private set; } = 1;

    /// <summary>Begins anywhere.</summary>
    public void StartMoving()
    {
        Value = Randomness.Range(-1f, 1f);
        Direction = Randomness.Value < 0.5f ? 1 : -1;
        SetEnabled(true);
        Show();
    }

    /// <summary>Unseen, it waits where it is.</summary>
    public void SetEnabled(bool enabled) => Owner.Active = IsPlaying = enabled;

    public void StopMoving()
    {
        IsPlaying = false;
        Show();
    }

    protected override void OnPhysicsStep()
    {
        if (!IsPlaying) return;
        Value += Clock.PhysicsStep * Speed * Direction;
        if (MathF.Abs(Value) >= 1) Direction = Value > 0 ? -1 : 1;
        Show();
    }

    private void Show() => Transform.LocalPosition = (IsHorizontal ? Vector3.UnitX : Vector3.UnitY) * (Value * Reach);
}
