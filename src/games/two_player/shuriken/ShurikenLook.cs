namespace Corvane.Lumira.Shuriken;

/// <summary>What is seen of the star: it spins, becomes a blur and rises from its shadow, the more the faster it flies.</summary>
public sealed class ShurikenLook : Component
{
    private const float ShadowStrength = 0.3f;
    private const float Lift = 0.2f;
    private const float LiftAtTopSpeed = 0.5f;

    public Shuriken Star { get; set; } = null!;

    public float velocitaMassima { get; set; } = 20;

    /// <summary>At top speed, in degrees a second.</summary>
    public float velocitaRotazioneMassima { get; set; } = 1000;

    public SpriteRenderer spriteNormale { get; set; } = null!;

    public SpriteRenderer Lip { get; set; } = null!;

    public SpriteRenderer spriteFast { get; set; } = null!;

    public SpriteRenderer ombraNormale { get; set; } = null!;

    public SpriteRenderer ombraFast { get; set; } = null!;

    protected override void OnFrame()
    {
        var velocity = Star.isRaccolto ? Vector2.Zero : Star.myRigid.Velocity;
        var speed = velocity.Length() / velocitaMassima;
        Transform.LocalAngle += MathF.CopySign(speed * velocitaRotazioneMassima * Clock.Delta, velocity.X);
        var blur = Math.Clamp(speed * speed, 0, 1);
        spriteNormale.Color = Lip.Color = Color.White.WithAlpha(1 - blur * blur);
        spriteFast.Color = Color.White.WithAlpha(blur);
        ombraNormale.Color = Palette.Ink.WithAlpha(ShadowStrength * (1 - blur));
        ombraFast.Color = Palette.Ink.WithAlpha(ShadowStrength * blur);
        ombraNormale.Hang = ombraFast.Hang = Lift + LiftAtTopSpeed * blur;
    }
}
