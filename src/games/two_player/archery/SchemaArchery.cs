using System.Collections;

namespace Corvane.Lumira.Archery;

/// <summary>Hens that come together, and how many arrows each bow gets for them.</summary>
public sealed class SchemaArchery : Component
{
    public int munizioni { get; set; }

    public ControllerArchery controllerLivello { get; set; } = null!;

    public BersaglioArchery[] listaBersagli { get; set; } = [];

    /// <summary>Brings the hens, one after the other.</summary>
    public void Imposta()
    {
        foreach (var target in listaBersagli) target.Owner.Active = false;
        Run(ResettaSchema());
    }

    public void DisattivaBersagli()
    {
        foreach (var target in listaBersagli) target.transizione.Scompari();
    }

    /// <summary>The first hen that still has its hat.</summary>
    public BersaglioArchery? PrendiBersaglioAttivo() => Array.Find(listaBersagli, static target => target.IsStanding);

    public void BersaglioColpito(Giocatore giocatore)
    {
        foreach (var target in listaBersagli) target.Duck();
        controllerLivello.BersaglioDistrutto(giocatore);
    }

    /// <summary>The hens keep an eye on whoever draws.</summary>
    public void Watch(Transform archer)
    {
        foreach (var target in listaBersagli) target.Figure.Eyes.Target = archer;
    }

    private IEnumerator ResettaSchema()
    {
        foreach (var target in listaBersagli)
        {
            target.Resetta();
            yield return null;
        }
    }
}
