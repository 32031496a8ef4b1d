using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Shuriken;

/// <summary>Two pandas behind their bamboo, and one throwing star that cuts it.</summary>
public sealed class ControllerShuriken : ControllerLivello
{
    private const float LastMoment = 3.4f;
    private const float MatchLength = 90;
    private const float LastCutSpeed = 0.3f;

    /// <summary>In seconds of the slow time.</summary>
    private const float LastCutLength = 0.35f;

    /// <summary>From the last cut to the first stump, and from one to the next.</summary>
    private const float BeforeStumps = 0.9f;
    private const float StumpPause = 0.16f;

    private static readonly StringaTradotta Nearly = new("Supper is near!");

    /// <summary>In the middle of each row. The computer aims only at the others.</summary>
    public CannaBamboo cannaCentraleRossa { get; set; } = null!;

    public CannaBamboo cannaCentraleBlu { get; set; } = null!;

    /// <summary>From the middle outwards.</summary>
    public CannaBamboo[] listaCanneRosse { get; set; } = [];

    public CannaBamboo[] listaCanneBlu { get; set; } = [];

    public Shuriken shuriken { get; set; } = null!;

    public ShurikenCPU scriptCPU { get; set; } = null!;

    public Camera telecamera { get; set; } = null!;

    protected override Goal goal => new(GoalKind.Keep, listaCanneBlu.Length + 1);

    /// <summary>The whole row, stumps included.</summary>
    public IEnumerable<CannaBamboo> Row(Side side) =>
        side == Side.Red ? listaCanneRosse.Prepend(cannaCentraleRossa) : listaCanneBlu.Prepend(cannaCentraleBlu);

    public void CannaTagliata(Giocatore owner)
    {
        if (vinto) return;
        telecamera.Shake();
        if (!DiminuisciPunteggioGiocatore(owner)) return;
        SlowMotion.Start(LastCutSpeed);
        TarselTween.DelayedCall(Owner, SlowMotion.End, LastCutLength);
        Finish(owner.Inverso());
        Run(FinishSupper(owner.Side));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        scriptCPU.Enabled = CPU;
        foreach (var side in new[] { Side.Red, Side.Blue }) AddPoints(side, Row(side).Count());
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        shuriken.AttivaInterazione();
        StartClock(
            MatchLength,
            warned: () => Effects.FloatingText(Vector3.Zero, Nearly, Palette.Grape),
            timeUp: () => Finish(GetGiocatoreConPunteggioMaggiore()));
    }

    /// <summary>The panda that has lost its bamboo comforts itself with all that is left of it.</summary>
    private IEnumerator FinishSupper(Side side)
    {
        yield return Wait.Seconds(BeforeStumps);
        foreach (var (i, cane) in Row(side).Index())
        {
            cane.Uproot(pitch: 1 + 0.15f * i);
            telecamera.Shake();
            yield return Wait.Seconds(StumpPause);
        }
    }

    private void Finish(Giocatore winner)
    {
        foreach (var keys in shuriken.Keys) keys.Owner.Active = false;
        Vittoria(winner, LastMoment);
        Celebrate(winner.Side);
        Effects.Confetti(Row(winner.Side).First().Panda.Transform.Position, size: 3.5f);
    }
}
