/// <summary>Gives the parts of an object its side's colour, and lets them flash.</summary>
public sealed class PartiDaColorare : Component
{
    public Color coloreRosso { get; set; } = Palette.Red.Base;

    public Color coloreBlu { get; set; } = Palette.Blue.Base;

    /// <summary>Colours at the first frame.</summary>
    public bool onStart { get; set; }

    public Giocatore giocatore { get; set; }

    public List<SpriteRenderer> listaSprite { get; set; } = [];

    public List<LineRenderer> listaLineRenderer { get; set; } = [];

    private Color colore => giocatore.IsBlu() ? coloreBlu : coloreRosso;

    public void Colora(Giocatore giocatore)
    {
        this.giocatore = giocatore;
        foreach (var sprite in listaSprite) sprite.Color = colore;
        foreach (var line in listaLineRenderer)
        {
            line.StartColor = colore;
            line.EndColor = colore;
        }
    }

    public void ColoraRosso() => Colora(Giocatore.ROSSO);

    public void ColoraBlu() => Colora(Giocatore.BLU);

    public void Lampeggia() => Lampeggia(Color.White, 0.2f);

    public void Lampeggia(Color coloreLampeggio, float durataLampeggio)
    {
        foreach (var sprite in listaSprite)
        {
            sprite.Color = coloreLampeggio;
            TarselTween.Colore(sprite, colore, durataLampeggio);
            TarselTween.Punch(sprite.Owner, 1.2f);
        }
    }

    protected override void OnFirstFrame()
    {
        if (onStart) Colora(giocatore);
    }
}
