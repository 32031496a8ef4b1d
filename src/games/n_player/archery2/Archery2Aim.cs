using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Archery2;

/// <summary>The reticle. A ring around it fills when it is time to let go.</summary>
public sealed class Archery2Aim : Component
{
    private float shownAt;

    /// <summary>Seconds after which a drawn bow may shoot.</summary>
    public float _aimDelay { get; set; }

    /// <summary>Seconds until the ring appears, and from there until it is full.</summary>
    public float _aimDelayToShowCircle { get; set; }

    public float _maxAimTime { get; set; }

    public SpriteRenderer Reticle { get; set; } = null!;

    public PerSide<Sprite> Reticles { get; set; } = null!;

    public Gauge _circleImage { get; set; } = null!;

    public bool IsDelayCompleted => Owner.Active && Age >= _aimDelay;

    public bool IsTimeOver => Owner.Active && Age >= _aimDelayToShowCircle + _maxAimTime;

    private float Age => Clock.Now - shownAt;

    public void SetPlayer(Player player) => Reticle.Sprite = Reticles[player.Side];

    public void SetActive(bool active)
    {
        shownAt = Clock.Now;
        Owner.Active = active;
        _circleImage.Owner.Active = false;
    }

    protected override void OnFrame()
    {
        var progress = (Age - _aimDelayToShowCircle) / _maxAimTime;
        _circleImage.Owner.Active = progress > 0;
        _circleImage.Value = progress;
    }
}
