/// <summary>The countdown for one person.</summary>
public sealed class CooldownBot : CooldownBase
{
    public float landscapeRotation { get; set; } = 90;

    public float portraitRotation { get; set; }

    public CountdownNumbers countdownNumbers { get; set; } = null!;

    public Image overlayImage { get; set; } = null!;

    protected override CountdownNumbers[] numbers => [countdownNumbers];

    protected override Image[] overlays => [overlayImage];

    protected override void SetUp(bool isLandscape) =>
        countdownNumbers.Transform.LocalAngle = isLandscape ? landscapeRotation : portraitRotation;
}
