namespace Corvane.NPlayers.Throw;

/// <summary>What a snowman has left. A second bar behind it shows for a moment what a hit took.</summary>
public sealed class ThrowHealthBar : Component
{
    private float healthBarWidth;

    public RectTransform healthBarFill { get; set; } = null!;

    public RectTransform healthBarFillAnimation { get; set; } = null!;

    /// <summary>Marks an empty bar.</summary>
    public SceneObject healthBarX { get; set; } = null!;

    /// <summary>Seconds in which the second bar follows.</summary>
    public float animationDuration { get; set; }

    public float delayBeforeAnimation { get; set; }

    /// <param name="newHealthValue">From 0 to 1.</param>
    public void UpdateHealthBarValue(float newHealthValue)
    {
        var before = healthBarFill.SizeDelta.X;
        var now = healthBarWidth * Math.Clamp(newHealthValue, 0, 1);
        SetWidth(healthBarFill, now);
        TarselTween.Cancella(Owner);
        TarselTween.Valore(Owner, before, now, animationDuration)
            .SetDelay(delayBeforeAnimation)
            .SetOnUpdate((float width) => SetWidth(healthBarFillAnimation, width))
            .SetOnComplete(() => healthBarX.Active = now == 0);
    }

    protected override void OnCreated() => healthBarWidth = healthBarFill.SizeDelta.X;

    private static void SetWidth(RectTransform bar, float width)
    {
        bar.SizeDelta = bar.SizeDelta with { X = width };
        bar.Owner.Active = width > 0;
    }
}
