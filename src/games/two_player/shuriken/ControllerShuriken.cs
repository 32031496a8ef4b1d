using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Shuriken;

/// <summary>Two pandas behind their bamboo, and one throwing star that cuts it.</summary>
public sealed class ControllerShuriken : ControllerLivello
{
    /// <summary>Seconds in which the whole garden is seen, and until the camera is back.</summary>
    private const float LookAround = 1;
    private const float ZoomTime = 1;

    /// <summary>In the middle of each row. The computer aims only at the others.</summary>
    public CannaBamboo cannaCentraleRossa { get; set; } = null!;

    public CannaBamboo cannaCentraleBlu { get; set; } = null!;

    /// <summary>From the middle outwards.</summary>
    public CannaBamboo[] listaCanneRosse { get; set; } = [];

    public CannaBamboo[] listaCanneBlu { get; set; } = [];

    public Shuriken shuriken { get; set; } = null!;

    public ShurikenCPU scriptCPU { get; set; } = null!;

    public Camera telecamera { get; set; } = null!;

    /// <summary>As a factor of what the camera sees in play.</summary>
    public float Overview { get; set; }

    protected override Goal goal => new(GoalKind.Keep, listaCanneBlu.Length + 1);

    /// <summary>The whole row, stumps included.</summary>
    public IEnumerable<CannaBamboo> Row(Side side) =>
        side == Side.Red ? listaCanneRosse.Prepend(cannaCentraleRossa) : listaCanneBlu.Prepend(cannaCentraleBlu);

    public void CannaTagliata(Giocatore owner)
    {
        if (vinto) return;
        telecamera.Shake();
        if (LoseLife(owner.Side)) EndMatch(owner.Side.Other);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        scriptCPU.Enabled = Side.Blue.IsComputer;
        Run(ShowGarden());
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        shuriken.AttivaInterazione();
    }

    private IEnumerator ShowGarden()
    {
        var size = telecamera.Size;
        yield return Wait.PlaySeconds(0.1f);
        telecamera.Size *= Overview;
        yield return Wait.PlaySeconds(LookAround);
        TarselTween.Valore(telecamera.Owner, telecamera.Size, size, ZoomTime).SetOnUpdate((float value) => telecamera.Size = value);
    }
}
