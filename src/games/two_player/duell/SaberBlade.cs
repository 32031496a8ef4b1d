namespace Corvane.Lumira.Duell;

/// <summary>The sharp part. It says what it touched.</summary>
public sealed class SaberBlade : Component
{
    private const float GlowTime = 0.05f;
    private const float FadeTime = 0.2f;

    public SpriteRenderer _bladeSprite { get; set; } = null!;

    public Collider2D _bladeCollider { get; set; } = null!;

    public bool _cutFromLeftSide { get; set; }

    public event Action? OnCutTriggered;

    public event Action? OnHitTriggered;

    public void SetColliderActive(bool value) => _bladeCollider.Enabled = value;

    /// <summary>It glows when it was first at a fruit.</summary>
    public void PlaySuccessAnimation() => TarselTween.Colore(_bladeSprite, Palette.Sun.Base, GlowTime).SetCancellaTweenSimili();

    public void PlayResetAnimation() => TarselTween.Colore(_bladeSprite, Color.White, FadeTime).SetCancellaTweenSimili();

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Get<FruitController>() is { } fruit)
        {
            if (_cutFromLeftSide) fruit.CutByBladeFromLeftDirection();
            else fruit.CutByBladeFromRightDirection();
            OnCutTriggered?.Invoke();
        }
        else if (other.Owner.Get<UncuttableController>() is { } thing)
        {
            thing.HitByBlade();
            OnHitTriggered?.Invoke();
        }
    }
}
