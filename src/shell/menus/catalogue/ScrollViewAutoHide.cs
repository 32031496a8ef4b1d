/// <summary>Slides the scroll bar out of view while nothing scrolls.</summary>
public sealed class ScrollViewAutoHide : Component
{
    private const float DistanzaNascosto = 30;
    private const float VelocitaComparsa = 0.3f;
    private const float VelocitaScomparsa = 0.5f;
    private const float DelayPerNascondere = 1;

    private Stato stato = Stato.Nascosto;
    private float posizioneIniziale;
    private float oldValoreScrollRect;

    private enum Stato
    {
        Nascosto = 0,
        Visibile = 1,
        StoScomparendo = 2,
        StoComparendo = 3,
    }

    public ScrollView scrollRect { get; set; } = null!;

    public ScrollBar scrollBar { get; set; } = null!;

    protected override void OnCreated() => posizioneIniziale = scrollBar.Rect().AnchoredPosition.X;

    protected override void OnEnabled()
    {
        stato = Stato.Nascosto;
        TarselTween.Cancella(scrollBar.Owner);
        MoveBarTo(posizioneIniziale + DistanzaNascosto);
    }

    protected override void OnFirstFrame() => oldValoreScrollRect = scrollRect.NormalizedPosition.Y;

    protected override void OnFrame()
    {
        var valore = scrollRect.NormalizedPosition.Y;
        if (valore != oldValoreScrollRect && stato is Stato.Nascosto or Stato.StoScomparendo)
        {
            Slide(Stato.StoComparendo, Stato.Visibile, posizioneIniziale, VelocitaComparsa, delay: 0);
        }
        else if (valore == oldValoreScrollRect && stato == Stato.Visibile)
        {
            Slide(Stato.StoScomparendo, Stato.Nascosto, posizioneIniziale + DistanzaNascosto, VelocitaScomparsa, DelayPerNascondere);
        }

        oldValoreScrollRect = valore;
    }

    private void Slide(Stato now, Stato then, float x, float duration, float delay)
    {
        stato = now;
        TarselTween.Cancella(scrollBar.Owner);
        TarselTween.Valore(scrollBar.Owner, scrollBar.Rect().AnchoredPosition.X, x, duration)
            .SetIgnoreTimeScale(true)
            .SetDelay(delay)
            .SetCurvaAnimazione(TipoCurvaAnimazione.Smooth)
            .SetOnUpdate((float position) => MoveBarTo(position))
            .SetOnComplete(() => stato = then);
    }

    /// <summary>Beside the playfield there may be more window, so the bar fades on its way out.</summary>
    private void MoveBarTo(float x)
    {
        scrollBar.Rect().AnchoredPosition = scrollBar.Rect().AnchoredPosition with { X = x };
        scrollBar.Color = scrollBar.Color.WithAlpha(1 - (x - posizioneIniziale) / DistanzaNascosto);
    }
}
