namespace Corvane.Lumira.Fishing;

/// <summary>The lake's swell: it lifts the waves and lets them sink, for ever.</summary>
public sealed class Mare : Component
{
    private const float Lift = 0.3f;

    /// <summary>Seconds in which the water rises, or sinks.</summary>
    public float velocitaMare { get; set; } = 5;

    public void Sali() => Swell(0, 1, Scendi);

    public void Scendi() => Swell(1, 0, Sali);

    protected override void OnCreated() => Sali();

    private void Swell(float from, float to, Action then) => TarselTween.Valore(Owner, from, to, velocitaMare)
        .SetCurvaAnimazione(TipoCurvaAnimazione.Smooth)
        .SetOnUpdate((float value) => Transform.LocalPosition = (Lift * value * Screen.Up).ToVector3())
        .SetOnComplete(then);
}
