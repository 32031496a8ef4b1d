using System.Collections;

namespace Corvane.Lumira.Bowling;

/// <content>What follows a throw: the second one, the points, the other side's frame or the end.</content>
public sealed partial class ControllerBowling
{
    private const float ComputerPause = 1.1f;

    /// <summary>How long a new ball rolls in.</summary>
    private const float ReturnTime = 1;
    private const float ReturnWay = 10;

    /// <summary>The last pins have fallen by then, and everybody has seen it.</summary>
    private const float CountingTime = 1;

    private const float SweepTime = 0.5f;

    /// <summary>Seconds after which all pins are surely out of sight.</summary>
    private const float ClearedTime = 0.51f;
    private const float LandingTime = 0.5f;

    /// <summary>Seconds after which a ball that got stuck among the pins is taken away.</summary>
    private const float LongestThrow = 9;

    private int FramePoints => NumeroBirilliInPiedi() switch
    {
        0 => tiro == 0 ? punteggioStrike : punteggioSpare,
        var standing => birilli.Length - standing,
    };

    /// <summary>Lets the ball roll off the lane, then goes on with the second throw or the next frame.</summary>
    private IEnumerator CoroutinePostLancio()
    {
        var end = Clock.Now + LongestThrow;
        yield return Wait.Until(() => BallPlace.Z > lineaFineLancio.Position.Z || Clock.Now > end);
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
        Sign.Show(birilli.Length - NumeroBirilliInPiedi());
        var fallen = RimuoviBirilliCaduti();
        RiportaPalla();
        yield return Wait.Seconds(ReturnTime);
        foreach (var pin in fallen) pin.Owner.Active = false;
        tiro = 1;
        OpenThrow();
    }

    /// <summary>Counts the frame, then ends the match or turns to the other side.</summary>
    private IEnumerator CambiaRoundCoroutine()
    {
        var isCleared = NumeroBirilliInPiedi() == 0;
        if (isCleared) Applaud();
        yield return Wait.Seconds(CountingTime);
        var points = FramePoints;
        if (!isCleared) LaneEffects.ShowPoints(points, Colors);
        Sign.Show(points);
        AddPoints(Turn, points);
        match++;
        if (match >= matchNecessari && match % 2 == 0 && Leader is { } winner)
        {
            Cheer(winner);
            EndMatch();
            yield break;
        }

        Effects.EndAnnouncement();
        ShowTurn(Turn.Other, 0.5f);
        RiportaPalla();
        yield return RimettiTuttiBirilli();
        tiro = 0;
        OpenThrow();
    }

    /// <summary>Gives view and colours to the side in turn, and says which of its frames it is.</summary>
    private void ShowTurn(Side side, float seconds)
    {
        BeginTurn(side, seconds);
        if (match % (2 * FramesOfOne) == 0)
        {
            foreach (var sign in FrameSigns.SelectMany(signs => signs)) sign.Clear();
        }

        Sign.Open();
        TarselTween.Muovi(pernoRotazione, Pose.Position, seconds).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        TarselTween.Ruota(pernoRotazione, Pose.Rotation, seconds).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        TarselTween.Colore(materialeStrisciaBirilli, controller.PrendiColoreGiocatore(turno), seconds);
        TarselTween.Colore(pallaRigid.Owner, controller.PrendiColoreGiocatore(turno), seconds);
    }

    /// <summary>Cheers a strike or a spare.</summary>
    private void Applaud()
    {
        if (tiro == 0) LaneEffects.ShowStrike(FramePoints, Colors);
        else LaneEffects.ShowSpare(FramePoints, Colors);
        Cheer(Turn);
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

        if (!Side.Blue.IsComputer) return;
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
        pallaRigid.Transform.Position = start - ReturnWay * Vector3.UnitZ;
        pallaRigid.Transform.Rotation = Quaternion.Identity;
        TarselTween.Muovi(pallaRigid.Owner, start, ReturnTime).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
    }

    private List<Pin> RimuoviBirilliCaduti()
    {
        List<Pin> fallen = [.. birilli.Where(pin => pin.IsCaduto)];
        foreach (var pin in fallen)
        {
            pin.Body.IsKinematic = true;
            TarselTween.Scala(pin.Owner, 0, SweepTime);
        }

        return fallen;
    }

    private IEnumerator RimettiTuttiBirilli()
    {
        foreach (var pin in birilli)
        {
            pin.Body.IsKinematic = true;
            TarselTween.Cancella(pin.Owner);
            TarselTween.Scala(pin.Owner, 0, SweepTime);
        }

        yield return Wait.Seconds(ClearedTime);
        foreach (var pin in birilli)
        {
            pin.Owner.Active = true;
            TarselTween.Cancella(pin.Owner);
            pin.Transform.Rotation = Pose.Rotation;
            pin.Transform.Position = pin.StartPlace + 5 * Vector3.UnitY;
            TarselTween.Muovi(pin.Owner, pin.StartPlace, LandingTime).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
            TarselTween.Scala(pin.Owner, 1, LandingTime);
        }

        yield return Wait.Seconds(LandingTime);
        LaneEffects.LandPins();
        foreach (var pin in birilli) pin.Body.IsKinematic = false;
    }
}
