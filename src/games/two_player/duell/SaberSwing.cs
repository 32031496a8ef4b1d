namespace Corvane.Lumira.Duell;

/// <summary>A way of the saber: where it goes, how fast, and how it gathers speed.</summary>
public sealed class SaberSwing
{
    public required Transform To { get; init; }

    public required float Seconds { get; init; }

    public required TipoCurvaAnimazione Curve { get; init; }

    public void Play(SceneObject saber, Action completed)
    {
        TarselTween.Muovi(saber, To.Position, Seconds).SetCurvaAnimazione(Curve).SetCancellaTweenSimili();
        TarselTween.RuotaZ(saber, To.Angle, Seconds).SetCurvaAnimazione(Curve).SetCancellaTweenSimili().SetOnComplete(completed);
    }
}
