namespace Corvane.Lumira.Bowling;

/// <summary>Shows and sounds what happens on the lane. The pictures lie flat over the view, wherever that looks from.</summary>
public sealed class LaneEffects : Component
{
    private const float WeakHit = 2;
    private const float StrongHit = 8;

    public Camera LaneCamera { get; set; } = null!;

    /// <summary>Shows the flat pictures.</summary>
    public Camera FlatCamera { get; set; } = null!;

    public StringaTradotta StrikeText { get; set; } = null!;
    public StringaTradotta SpareText { get; set; } = null!;
    public AudioClip StrikeSound { get; set; } = null!;
    public AudioClip SpareSound { get; set; } = null!;
    public AudioClip PointsSound { get; set; } = null!;
    public AudioClip NothingSound { get; set; } = null!;
    public AudioClip PinsLandSound { get; set; } = null!;

    /// <summary>Before the pins.</summary>
    private Vector3 WordsPlace => OnScreen(new Vector3(0, 0, 1.7f));

    /// <summary>The lane's point under a point of the screen, as it is seen now.</summary>
    public Vector3 OnFloor(Vector2 pixel)
    {
        var ray = LaneCamera.ScreenRay(pixel);
        return ray.At(-ray.Origin.Y / ray.Direction.Y);
    }

    /// <summary>The ball meets a pin.</summary>
    public void ShowHit(Vector3 point, float speed)
    {
        if (speed <= WeakHit) return;
        var size = 0.35f * MathF.Min(speed / StrongHit, 1);
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, OnScreen(point), Color.White, size, 50);
    }

    public void LandPins() => PinsLandSound.Play(volume: 0.7f);

    public void ShowStrike(int points, ColorRamp colors)
    {
        StrikeSound.Play();
        Celebrate(StrikeText, points, colors);
    }

    public void ShowSpare(int points, ColorRamp colors)
    {
        SpareSound.Play();
        Celebrate(SpareText, points, colors);
    }

    public void ShowPoints(int points, ColorRamp colors)
    {
        (points > 0 ? PointsSound : NothingSound).Play();
        Effects.FloatingText(WordsPlace, points > 0 ? $"+{points}" : "0", colors, 1.4f);
    }

    private void Celebrate(StringaTradotta text, int points, ColorRamp colors)
    {
        Effects.Confetti(WordsPlace, 1.6f);
        Effects.Announce(WordsPlace, $"{text.GetStringaTradotta()}\n+{points}", colors);
    }

    private Vector3 OnScreen(Vector3 point) => FlatCamera.ScreenToWorld(LaneCamera.WorldToScreen(point));
}
