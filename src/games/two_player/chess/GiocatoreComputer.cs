namespace Corvane.Lumira.Scacchi;

/// <summary>Chooses blue's move by a short list of rules: the first that yields a move decides.</summary>
public sealed class GiocatoreComputer(Scacchiera scacchiera)
{
    private const int TentativiMassimi = 500;

    /// <param name="forza">How often it sees what it can take and what it is about to lose, from 0 to 1.</param>
    /// <returns>None when it finds no move.</returns>
    public Mossa? Scegli(float forza)
    {
        var reRosso = scacchiera.PrendiCasellaRe(Giocatore.ROSSO);
        if (Cattura(reRosso) is { } vittoria) return vittoria;
        if (SalvaRe() is { } fuga) return fuga;
        var attento = TarselFramework.Random(0f, 1f) <= forza;
        return (attento ? CatturaPezzo() ?? SalvaPezzo() : null) ?? Avvicinati(reRosso);
    }

    private Mossa? Cattura(Casella? casella) =>
        casella is not null && scacchiera.TrovaPezzoCheAttacca(casella, Giocatore.BLU) is { } pezzo ? new Mossa(pezzo, casella) : null;

    private Mossa? SalvaRe()
    {
        if (scacchiera.PrendiCasellaRe(Giocatore.BLU) is not { pezzoSopra: { } re } casella || !IsMinacciata(casella)) return null;
        return re.TrovaCaselleDovePossoMuovermi(attacco: false).Find(IsSicura) is { } rifugio ? new Mossa(re, rifugio) : null;
    }

    private Mossa? CatturaPezzo()
    {
        foreach (var pezzo in scacchiera.PrendiPezziViviGiocatore(Giocatore.ROSSO))
        {
            if (Cattura(pezzo.casella) is { } cattura) return cattura;
        }

        return null;
    }

    private Mossa? SalvaPezzo()
    {
        foreach (var pezzo in scacchiera.PrendiPezziViviGiocatore(Giocatore.BLU))
        {
            if (!IsMinacciata(pezzo.casella)) continue;
            var rifugi = pezzo.TrovaCaselleDovePossoMuovermi(attacco: false).FindAll(IsSicura);
            if (rifugi.Count > 0) return new Mossa(pezzo, TarselFramework.RandomElemento(rifugi)!);
        }

        return null;
    }

    /// <summary>Any piece, as near to the red king as it can safely get.</summary>
    private Mossa? Avvicinati(Casella? reRosso)
    {
        var pezzi = scacchiera.PrendiPezziViviGiocatore(Giocatore.BLU);
        for (var tentativo = 0; tentativo < TentativiMassimi; tentativo++)
        {
            var pezzo = TarselFramework.RandomElemento(pezzi)!;
            var caselle = pezzo.TrovaCaselleDovePossoMuovermi(attacco: false);
            if (caselle.Count == 0) continue;
            var scelta = caselle.Where(IsSicura).MinBy(casella => Scacchiera.PrendiDistanza(casella, reRosso));
            return new Mossa(pezzo, scelta ?? TarselFramework.RandomElemento(caselle)!);
        }

        return null;
    }

    private bool IsMinacciata(Casella casella) => scacchiera.IsCasellaSottoAttacco(casella, Giocatore.ROSSO);

    private bool IsSicura(Casella casella) => !IsMinacciata(casella);
}
