namespace Corvane.Lumira.Basket;

/// <summary>The ball may stay in one half for some seconds only. A clock around it shows the last of them.</summary>
public sealed class Patience : Component
{
    private float left;
    private bool wasNorth;

    public float Seconds { get; set; }

    /// <summary>The clock shows when no more than this is left.</summary>
    public float Warning { get; set; }

    public ControllerBasket Game { get; set; } = null!;

    public SceneObject Dial { get; set; } = null!;

    /// <summary>The time on the clock.</summary>
    public Gauge Ring { get; set; } = null!;

    public AudioClip WarningSound { get; set; } = null!;

    public void Restart()
    {
        left = Seconds;
        Enabled = true;
    }

    public void Stop() => Enabled = false;

    protected override void OnDisabled() => Dial.Active = false;

    protected override void OnFrame()
    {
        var isNorth = Game.PallaInCampoNord();
        if (isNorth != wasNorth) left = Seconds;
        wasNorth = isNorth;

        var before = left;
        left -= Clock.Delta;
        Dial.Active = left < Warning;
        Ring.Value = left / Warning;
        if (before >= Warning && left < Warning) WarningSound.Play();
        if (left <= 0) Game.LoseBall();
    }
}
