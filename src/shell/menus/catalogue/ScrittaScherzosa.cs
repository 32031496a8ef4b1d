/// <summary>A label that has another joke each time it was scrolled out of view.</summary>
public sealed class ScrittaScherzosa : Component
{
    private int indice;
    private bool scrittaCambiata;

    public Label scrittaTraduzione { get; set; } = null!;

    public StringaTradotta[] stringhe { get; set; } = [];

    /// <summary>Below it, the joke changes.</summary>
    public Transform posizioneCambio { get; set; } = null!;

    /// <summary>Above it, the joke may change again.</summary>
    public Transform posizioneRitorno { get; set; } = null!;

    protected override void OnFrame()
    {
        var y = Transform.Position.Y;
        if (!scrittaCambiata && y < posizioneCambio.Position.Y) Cambia();
        else if (scrittaCambiata && y > posizioneRitorno.Position.Y) scrittaCambiata = false;
    }

    private void Cambia()
    {
        scrittaCambiata = true;
        indice = (indice + 1) % stringhe.Length;
        scrittaTraduzione.Text = stringhe[indice].GetStringaTradotta();
    }
}
