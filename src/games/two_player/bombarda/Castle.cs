namespace Corvane.Lumira.Bombarda;

/// <summary>A wall that loses its battlements blow by blow.</summary>
public sealed class Castle : Component
{
    private const float ReddeningTime = 0.05f;
    private const float PalingTime = 0.1f;

    private RandomizerNonRipete randomizerMerletti = null!;
    private Tween? flash;

    public SpriteRenderer Wall { get; set; } = null!;

    public SpriteRenderer[] listaMerletti { get; set; } = [];

    public Sprite[] spriteMerlettiRotti { get; set; } = [];

    public Particles Rubble { get; set; } = null!;

    public void TakeBlow()
    {
        flash?.Cancella();
        flash = TarselTween.Colore(Wall, Palette.Red.Light, ReddeningTime)
            .SetOnComplete(() => flash = TarselTween.Colore(Wall, Color.White, PalingTime));
        if (randomizerMerletti.haEstrattoTuttiAlmenoUnaVolta) return;
        var hit = listaMerletti[randomizerMerletti.Estrai()];
        hit.Sprite = TarselFramework.RandomElemento(spriteMerlettiRotti);
        Rubble.Transform.Position = hit.Transform.Position;
        Rubble.Play();
    }

    protected override void OnFirstFrame() => randomizerMerletti = new RandomizerNonRipete(0, listaMerletti.Length);
}
