/// <summary>The catalogue's band with the matches that each side has won. The leader wears the crown.</summary>
public sealed class FasciaPunteggi : Component
{
    public Label scrittaPuntiRosso { get; set; } = null!;

    public Label scrittaPuntiBlu { get; set; } = null!;

    public SceneObject immagineGiocatoreRosso { get; set; } = null!;

    public SceneObject immagineGiocatoreBlu { get; set; } = null!;

    public SceneObject RedCrown { get; set; } = null!;

    public SceneObject BlueCrown { get; set; } = null!;

    public void Punto(Giocatore giocatore, int numberOfWins)
    {
        var rosso = giocatore.IsRosso();
        (rosso ? scrittaPuntiRosso : scrittaPuntiBlu).Text = numberOfWins.ToString(System.Globalization.CultureInfo.InvariantCulture);
        TarselTween.Punch(rosso ? immagineGiocatoreRosso : immagineGiocatoreBlu, 1.25f);

        var lead = WinsOn(scrittaPuntiRosso) - WinsOn(scrittaPuntiBlu);
        RedCrown.Active = lead > 0;
        BlueCrown.Active = lead < 0;
    }

    private static int WinsOn(Label score) => int.Parse(score.Text, System.Globalization.CultureInfo.InvariantCulture);
}
