using System.Collections;

namespace Corvane.Lumira.Bowling;

/// <content>What follows a throw: the second one, the points, the other side's frame or the end.</content>
public sealed partial class ControllerBowling
{
    private const float ComputerPause = 1.1f;

    /// <summary>By then a ball that got stuck among the pins is taken away.</summary>
    private const float LongestThrow = 9;

    /// <summary>Lets the ball roll off the lane, then goes on with the second throw or the next frame.</summary>
    private IEnumerator CoroutinePostLancio()
    {
        yield return new WaitUntilWithTimeout(LongestThrow, () => BallPlace.Z > lineaFineLancio.Position.Z);
        var standing = PrendiBirilliInPiedi();
        foreach (var pin in standing)
        {
            pin.Body.IsKinematic = true;
            TarselTween.Ruota(pin.Owner, Pose.Rotation, 0.2f);
        }

        if (standing.Count > 0) yield return Wait.Seconds(0.2f);
        foreach (var pin in standing) pin.Body.IsKinematic = false;
        yield return standing.Count > 0 && tiro == 0 ? NuovoTiroCoroutine() : CambiaRoundCoroutine();
    }

    private IEnumerator NuovoTiroCoroutine()
    {
        var fallen = RimuoviBirilliCaduti();
        RiportaPalla();
        yield return Wait.Seconds(1);
        foreach (var pin in fallen) pin.Owner.Active = false;
        tiro = 1;
        OpenThrow();
    }

    /// <summary>Counts the frame, then ends the match or turns to the other side.</summary>
    private IEnumerator CambiaRoundCoroutine()
    {
        var isCleared = CelebrateClearedLane();
        yield return Wait.Seconds(1);
        CountFrame(isCleared || CelebrateClearedLane());
        match++;
        if (match >= matchNecessari && match % 2 == 0 && GetDifferenzaPunteggi() != 0)
        {
            Vittoria(GetGiocatoreConPunteggioMaggiore());
            yield break;
        }

        turno = turno.Inverso();
        ShowTurn(0.5f);
        RiportaPalla();
        yield return RimettiTuttiBirilli();
        tiro = 0;
        OpenThrow();
    }

    /// <summary>Gives view and colours to the side in turn, and says which of its frames it is.</summary>
    private void ShowTurn(float seconds)
    {
        BeginTurn(turno.Side, seconds);
        var frame = match / 2 + 1;
        var frames = matchNecessari / 2;
        FrameNumber.Text = frame <= frames ? $"{frame}/{frames}" : $"{frame}";
        TarselTween.Muovi(pernoRotazione, Pose.Position, seconds).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        TarselTween.Ruota(pernoRotazione, Pose.Rotation, seconds).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        TarselTween.Colore(materialeStrisciaBirilli, controller.PrendiColoreGiocatore(turno), seconds);
        TarselTween.Colore(pallaRigid.Owner, controller.PrendiColoreGiocatore(turno), seconds);
    }

    /// <summary>Whether no pin is left.</summary>
    private bool CelebrateClearedLane()
    {
        if (NumeroBirilliInPiedi() > 0) return false;
        var middle = birilli[4].StartPlace;
        if (tiro == 0) LaneEffects.ShowStrike(middle, punteggioStrike, Colors);
        else LaneEffects.ShowSpare(middle, punteggioSpare, Colors);
        return true;
    }

    private void CountFrame(bool isCleared)
    {
        var points = birilli.Length - NumeroBirilliInPiedi();
        if (isCleared) points = tiro == 0 ? punteggioStrike : punteggioSpare;
        else LaneEffects.ShowPoints(points, Colors);
        AddPoints(turno.Side, points);
    }

    /// <summary>The ball is ready: the player or the computer may throw.</summary>
    private void OpenThrow()
    {
        canTap = true;
        pallaLanciata = false;
        foreach (var hand in Hands)
        {
            // Switched on anew, it is back at the ball.
            hand.Enabled = false;
            hand.Enabled = true;
        }

        if (!CPU) return;
        trigger.Active = turno.IsRosso();
        if (turno.IsBlu()) TarselTween.DelayedCall(Owner, () => LanciaCPU(ComputerAim()), ComputerPause);
    }

    private Vector3 ComputerAim() => tiro == 0
        ? miraCorrettaCPU.Position
        : (Array.Find(birilli, pin => pin.IsInPiedi) ?? birilli[0]).Transform.Position;

    /// <summary>Lets a new ball roll in from behind.</summary>
    private void RiportaPalla()
    {
        var start = posizionePallaIniziale.Position;
        pallaRigid.IsKinematic = true;
        pallaRigid.Transform.Position = start - 10 * Vector3.UnitZ;
        pallaRigid.Transform.Rotation = Quaternion.Identity;
        TarselTween.Muovi(pallaRigid.Owner, start, 1).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
    }

    private List<Pin> RimuoviBirilliCaduti()
    {
        List<Pin> fallen = [.. birilli.Where(pin => pin.IsCaduto)];
        foreach (var pin in fallen)
        {
            pin.Body.IsKinematic = true;
            TarselTween.Scala(pin.Owner, 0, 0.5f);
        }

        return fallen;
    }

    private IEnumerator RimettiTuttiBirilli()
    {
        foreach (var pin in birilli)
        {
            pin.Body.IsKinematic = true;
            TarselTween.Cancella(pin.Owner);
            TarselTween.Scala(pin.Owner, 0, 0.5f);
        }

        yield return Wait.Seconds(0.51f);
        foreach (var pin in birilli)
        {
            pin.Owner.Active = true;
            TarselTween.Cancella(pin.Owner);
            pin.Transform.Rotation = Pose.Rotation;
            pin.Transform.Position = pin.StartPlace + 5 * Vector3.UnitY;
            TarselTween.Muovi(pin.Owner, pin.StartPlace, 0.5f).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
            TarselTween.Scala(pin.Owner, 1, 0.5f);
        }

        yield return Wait.Seconds(0.5f);
        LaneEffects.LandPins();
        foreach (var pin in birilli) pin.Body.IsKinematic = false;
    }
}
