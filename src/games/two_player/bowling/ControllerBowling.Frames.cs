using System.Collections;

namespace Corvane.Lumira.Bowling;

/// <content>What follows a throw: the second one, the points, the other side's frame or the end.</content>
public sealed partial class ControllerBowling
{
    private const float PausaCPU = 1.1f;

    /// <summary>Leaves the points to be read before the view turns or the match ends.</summary>
    private const float PausaPunti = 0.6f;

    /// <summary>By then a ball that got stuck among the pins is taken away.</summary>
    private const float DurataMassimaLancio = 9;

    /// <summary>Lets the ball roll off the lane, then goes on with the second throw or the next frame.</summary>
    private IEnumerator CoroutinePostLancio()
    {
        yield return new WaitUntilWithTimeout(DurataMassimaLancio, () => PosizionePalla.Z > lineaFineLancio.Position.Z);
        var inPiedi = PrendiBirilliInPiedi();
        foreach (var birillo in inPiedi)
        {
            birillo.rigid.IsKinematic = true;
            TarselTween.Ruota(birillo.Owner, Posa.Rotation, 0.2f);
        }

        if (inPiedi.Count > 0) yield return Wait.Seconds(0.2f);
        foreach (var birillo in inPiedi) birillo.rigid.IsKinematic = false;
        yield return inPiedi.Count > 0 && tiro == 0 ? NuovoTiroCoroutine() : CambiaRoundCoroutine();
    }

    private IEnumerator NuovoTiroCoroutine()
    {
        var caduti = RimuoviBirilliCaduti();
        RiportaPalla();
        yield return Wait.Seconds(1);
        foreach (var birillo in caduti) birillo.Owner.Active = false;
        tiro = 1;
        ApriTiro();
    }

    /// <summary>Counts the frame, then ends the match or turns to the other side.</summary>
    private IEnumerator CambiaRoundCoroutine()
    {
        yield return Wait.Seconds(1);
        SegnaFrame();
        match++;
        if (match >= matchNecessari && turno.IsBlu() && GetDifferenzaPunteggi() != 0)
        {
            Vittoria(GetGiocatoreConPunteggioMaggiore(), PausaPunti);
            yield break;
        }

        yield return Wait.Seconds(PausaPunti);
        turno = turno.Inverso();
        MostraTurno(0.5f);
        RiportaPalla();
        yield return RimettiTuttiBirilli();
        tiro = 0;
        ApriTiro();
    }

    /// <summary>Turns the view and the colours to the side in turn.</summary>
    private void MostraTurno(float tempo)
    {
        TarselTween.Muovi(pernoRotazione, Posa.Position, tempo).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        TarselTween.Ruota(pernoRotazione, Posa.Rotation, tempo).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        TarselTween.Colore(materialeStrisciaBirilli, controller.PrendiColoreGiocatore(turno), tempo);
        TarselTween.Colore(pallaRigid.Owner, controller.PrendiColoreGiocatore(turno), tempo);
    }

    /// <summary>Counts the pins of the frame that ends.</summary>
    private void SegnaFrame()
    {
        var inPiedi = NumeroBirilliInPiedi();
        var (centro, colori) = (birilli[4].posizioneIniziale, turno.IsRosso() ? Palette.Red : Palette.Blue);
        var punti = inPiedi > 0 ? birilli.Length - inPiedi : tiro == 0 ? punteggioStrike : punteggioSpare;
        if (inPiedi > 0) effetti.Punti(punti, colori);
        else if (tiro == 0) effetti.Strike(centro, punti, colori);
        else effetti.Spare(centro, punti, colori);
        AumentaPunteggioGiocatore(turno, punti, chiamaCallbackVittoriaAutomatica: false);
    }

    /// <summary>The ball is ready: the player or the computer may throw.</summary>
    private void ApriTiro()
    {
        canTap = true;
        pallaLanciata = false;
        foreach (var mano in mani)
        {
            // Switched on anew, it is back at the ball.
            mano.Enabled = false;
            mano.Enabled = mano.Side == (turno.IsRosso() ? Side.Red : Side.Blue);
        }

        if (!CPU) return;
        trigger.Active = turno.IsRosso();
        if (turno.IsBlu()) TarselTween.DelayedCall(Owner, () => LanciaCPU(MiraCPU()), PausaCPU);
    }

    private Vector3 MiraCPU() => tiro == 0
        ? miraCorrettaCPU.Position
        : (Array.Find(birilli, birillo => birillo.IsInPiedi) ?? birilli[0]).Transform.Position;

    /// <summary>Lets a new ball roll in from behind.</summary>
    private void RiportaPalla()
    {
        var inizio = posizionePallaIniziale.Position;
        pallaRigid.IsKinematic = true;
        pallaRigid.Transform.Position = inizio - 10 * Vector3.UnitZ;
        pallaRigid.Transform.Rotation = Quaternion.Identity;
        TarselTween.Muovi(pallaRigid.Owner, inizio, 1).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
    }

    private List<Birillo> RimuoviBirilliCaduti()
    {
        List<Birillo> caduti = [.. birilli.Where(birillo => birillo.IsCaduto)];
        foreach (var birillo in caduti)
        {
            birillo.rigid.IsKinematic = true;
            TarselTween.Scala(birillo.Owner, 0, 0.5f);
        }

        return caduti;
    }

    private IEnumerator RimettiTuttiBirilli()
    {
        foreach (var birillo in birilli)
        {
            birillo.rigid.IsKinematic = true;
            TarselTween.Cancella(birillo.Owner);
            TarselTween.Scala(birillo.Owner, 0, 0.5f);
        }

        yield return Wait.Seconds(0.51f);
        foreach (var birillo in birilli)
        {
            birillo.Owner.Active = true;
            TarselTween.Cancella(birillo.Owner);
            birillo.Transform.Rotation = Posa.Rotation;
            birillo.Transform.Position = birillo.posizioneIniziale + 5 * Vector3.UnitY;
            TarselTween.Muovi(birillo.Owner, birillo.posizioneIniziale, 0.5f).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
            TarselTween.Scala(birillo.Owner, 1, 0.5f);
        }

        yield return Wait.Seconds(0.5f);
        effetti.BirilliPosati();
        foreach (var birillo in birilli) birillo.rigid.IsKinematic = false;
    }
}
