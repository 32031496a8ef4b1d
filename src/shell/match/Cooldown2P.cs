/// <summary>The countdown for two people, who read it from their own sides.</summary>
public sealed class Cooldown2P : CooldownBase
{
    /// <summary>As far from the middle as the field allows, but never into each other.</summary>
    private const float LeastWayAside = 205;
    private const float MostWayAside = 480;
    private const float WayUp = 300;

    private bool isLandscape;

    public float blueLandscapeRotation { get; set; } = 90;

    public float redLandscapeRotation { get; set; } = 90;

    public float bluePortraitRotation { get; set; } = 180;

    public float redPortraitRotation { get; set; }

    public CountdownNumbers countdownNumbersBlue { get; set; } = null!;

    public CountdownNumbers countdownNumbersRed { get; set; } = null!;

    public Image overlayImageBlue { get; set; } = null!;

    public Image overlayImageRed { get; set; } = null!;

    /// <summary>Covers the whole screen, for games whose halves are one.</summary>
    public Image overlayImage { get; set; } = null!;

    protected override CountdownNumbers[] numbers => [countdownNumbersBlue, countdownNumbersRed];

    protected override Image[] overlays => IsWhole ? [overlayImage] : [overlayImageBlue, overlayImageRed];

    private static bool IsWhole => Controller.Instance.giocoSelezionato.noSplitTapping;

    public override void MakeCountdownClickThrough()
    {
        if (!IsWhole) base.MakeCountdownClickThrough();
    }

    protected override void SetUp(bool isLandscape)
    {
        this.isLandscape = isLandscape;
        Arrange();
    }

    /// <summary>The match may turn the window meanwhile.</summary>
    protected override void OnFrame()
    {
        if (isPlaying) Arrange();
    }

    private void Arrange()
    {
        // Each stands where its reader does. In a landscape, figures face each other from its ends, and the middle is free.
        var aside = isLandscape ? LeastWayAside : Math.Clamp(Screen.FieldInWindow.Width / 4, LeastWayAside, MostWayAside);
        var way = Display.IsWideForGames ? new Vector2(aside, 0) : new Vector2(0, WayUp);
        countdownNumbersBlue.Rect().AnchoredPosition = way;
        countdownNumbersRed.Rect().AnchoredPosition = -way;
        countdownNumbersBlue.Transform.LocalAngle = isLandscape ? blueLandscapeRotation : bluePortraitRotation;
        countdownNumbersRed.Transform.LocalAngle = isLandscape ? redLandscapeRotation : redPortraitRotation;
    }
}
