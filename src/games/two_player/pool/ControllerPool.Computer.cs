using System.Collections;

namespace Corvane.Lumira.Pool;

/// <summary>The computer, which plays blue: it looks for a ball that it can pot, and misses by as much as it is weak.</summary>
public sealed partial class ControllerPool
{
    private const float ThinkingTime = 0.4f;
    private const float PullingTime = 0.6f;
    private const float FullStrength = 10;
    private const float WidestMiss = 2;

    public ShotSearch Search { get; set; } = null!;

    public void TiroCPU() => TarselTween.DelayedCall(Owner, TiroCPUdelayed, ThinkingTime);

    public void TiroCPUdelayed()
    {
        CalcolaDifficolta();
        var shot = Vector2.One;
        if (TrovaPallaCPU() is { } target)
        {
            var way = Search.FindMeeting(target) - pallaBianca.Transform.Position2D;
            shot = FullStrength * difficoltaCalcolata * Vector2.Normalize(way) + WidestMiss * difficoltaCalcolataInversa * Randomness.InsideCircle();
        }

        Run(Shoot(shot));
    }

    /// <summary>One that can be potted, else one with a free way, else the nearest.</summary>
    public TagPallaBiliardo? TrovaPallaCPU() => IsOnBlack(Giocatore.BLU) ? pallaNera.Get<TagPallaBiliardo>() : Search.Choose(listaPalleBlu);

    private IEnumerator Shoot(Vector2 shot)
    {
        yield return Aim.Pull(-shot, PullingTime);
        Aim.Hide();
        LanciaPalla(shot);
    }
}
