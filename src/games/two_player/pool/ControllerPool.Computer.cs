using System.Collections;

namespace Corvane.Lumira.Pool;

/// <summary>The computer, which plays blue: it shoots at a ball that lies free, and misses by as much as it is weak.</summary>
public sealed partial class ControllerPool
{
    private const float ThinkingTime = 0.4f;
    private const float PullingTime = 0.6f;
    private const float FullStrength = 10;
    private const float WidestMiss = 2;
    private const float Sight = 30;

    public void TiroCPU() => TarselTween.DelayedCall(Owner, TiroCPUdelayed, ThinkingTime);

    public void TiroCPUdelayed()
    {
        CalcolaDifficolta();
        var shot = Vector2.One;
        if (TrovaPallaCPU() is { } target)
        {
            var way = target.Place - pallaBianca.Transform.Position2D;
            shot = FullStrength * difficoltaCalcolata * Vector2.Normalize(way) + WidestMiss * difficoltaCalcolataInversa * Randomness.InsideCircle();
        }

        Run(Shoot(shot));
    }

    /// <summary>The first one with a free way, else the nearest.</summary>
    public TagPallaBiliardo? TrovaPallaCPU()
    {
        if (IsOnBlack(Giocatore.BLU)) return pallaNera.Get<TagPallaBiliardo>();
        var left = Array.FindAll(listaPalleBlu, static ball => ball.IsOnTable);
        return Array.Find(left, IsInSight) ?? left.MinBy(ball => Vector2.Distance(ball.Place, pallaBianca.Transform.Position2D));
    }

    /// <summary>Whatever lies first on the way is a ball of the computer's.</summary>
    private bool IsInSight(TagPallaBiliardo ball)
    {
        var from = pallaBianca.Transform.Position2D;
        return Physics2D.Raycast(from, ball.Place - from, Sight, Aim.Line.Obstacles)?.Collider.Owner.Get<TagPallaBiliardo>()?.tipoPalla == TipoPallaBiliardo.BLU;
    }

    private IEnumerator Shoot(Vector2 shot)
    {
        yield return Aim.Pull(-shot, PullingTime);
        Aim.Hide();
        LanciaPalla(shot);
    }
}
