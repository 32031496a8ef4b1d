namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>Draws a taxi's tyres on the road while it skids.</summary>
public sealed class CrazyTaxiTireLineManager : Component
{
    /// <summary>From the taxi's middle to a tyre, and half of its breadth, at the road's near edge.</summary>
    private const float TireDistance = 1.4f;
    private const float HalfTire = 0.2f;

    /// <summary>How far behind a taxi nothing is seen any more.</summary>
    private const float ViewBehind = 100;

    /// <summary>Where it was, as lines are drawn.</summary>
    private Vector2 last;

    public CrazyTaxiEntity car { get; set; } = null!;

    protected override void OnLateFrame()
    {
        var now = new Vector2(car.myRoad.LineOf(Transform.Position2D), car.position);
        var lines = car.myRoad.TireLines;
        lines.RemoveAll(piece => piece[0].Y < now.Y - ViewBehind);
        if (car.IsSkidding) lines.AddRange([PieceOf(-TireDistance, now), PieceOf(TireDistance, now)]);
        last = now;
    }

    private Vector2[] PieceOf(float tire, Vector2 now)
    {
        var (left, right) = (new Vector2(tire - HalfTire, 0), new Vector2(tire + HalfTire, 0));
        return [last + left, last + right, now + right, now + left];
    }
}
