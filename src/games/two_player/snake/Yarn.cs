namespace Corvane.Lumira.Snake;

/// <summary>The thread that a scarf becomes as it unravels. It curls, and a ball winds it up.</summary>
public sealed class Yarn : Component
{
    private const int Points = 80;
    private const float Curls = 5;
    private const float CurlSize = 0.36f;

    /// <summary>Turns a second.</summary>
    private const float Haste = 2.5f;

    private const float Quickness = 0.25f;

    private readonly Vector3[] curve = new Vector3[Points];
    private Transform? source;
    private Vector2 end;

    public LineRenderer Line { get; set; } = null!;

    public Transform Ball { get; set; } = null!;

    public void Pull(Transform from)
    {
        source = from;
        Line.Owner.Active = true;
    }

    /// <summary>Nothing is left to unravel: the loose end follows.</summary>
    public void Let() => source = null;

    protected override void OnLateFrame()
    {
        if (!Line.Owner.Active) return;
        var ball = Ball.Position2D;
        end = source?.Position2D ?? Vector2.Lerp(end, ball, Quickness);
        var way = ball - end;
        if (source is null && way.Length() < CurlSize) Line.Owner.Active = false;

        Ball.Angle -= 360 * Haste * Clock.Delta;
        for (var i = 0; i < Points; i++)
        {
            var share = i / (Points - 1f);
            var curl = CurlSize * MathF.Sin(MathF.PI * share) * Rotations.Direction(360 * (Curls * share + Haste * Clock.Now));
            curve[i] = (end + share * way + curl).ToVector3();
        }

        Line.SetPoints(curve);
    }
}
