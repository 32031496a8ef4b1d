namespace Corvane.Lumira.Bombarda;

/// <content>The computer fires at the first knight that comes into its line.</content>
public sealed partial class Bombarda
{
    /// <summary>From its line to a knight that it sees there.</summary>
    private const float Sight = 0.7f;

    /// <summary>How far ahead of a knight it aims, and the largest part of the way by which the weakest computer misses.</summary>
    private const float Lead = 1;
    private const float Error = 0.45f;

    /// <summary>Seconds after a shot until the strongest computer looks again, and how much longer the weakest takes.</summary>
    private const float Pause = 0.3f;
    private const float Slowness = 1.6f;

    private float neededCharge;
    private float restsUntil;

    private void Think()
    {
        if (premuto)
        {
            if (riempimentoCannone < neededCharge) return;
            Rilascia();
            restsUntil = Clock.Now + Pause + Slowness * controller.difficoltaCalcolataInversa;
            return;
        }

        if (isSparando || Clock.Now < restsUntil) return;
        var way = Rotations.Direction(boccaCannone.Angle + 90);
        var knight = controller.Soldiers.FirstOrDefault(knight => knight.Side != giocatore.Side && knight.IsOnFoot && IsInLine(knight.Transform.Position2D, way));
        if (knight is null) return;
        var ahead = knight.Transform.Position2D + (knight.isAttaccando ? Vector2.Zero : new Vector2(0, knight.Side.Forward * Lead));
        var goal = boccaCannone.Position.Y + way.Y * Vector2.Dot(ahead - boccaCannone.Position2D, way);
        var error = controller.difficoltaCalcolataInversa * Randomness.Range(-Error, Error);
        neededCharge = Math.Clamp((1 + giocatore.Side.Forward * goal / controller.Field.Y) / 2 + error, 0, 1);
        Premi();
    }

    private bool IsInLine(Vector2 place, Vector2 way)
    {
        var from = place - boccaCannone.Position2D;
        return Vector2.Dot(from, way) > 0 && MathF.Abs(from.X * way.Y - from.Y * way.X) < Sight;
    }
}
