namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>A layer of the city, which drifts aside in a bend. Its picture repeats itself, so that it can start over unseen.</summary>
public sealed class CrazyTaxiBackground : Component
{
    public CrazyTaxiController game { get; set; } = null!;

    public CrazyTaxiEntity car { get; set; } = null!;

    /// <summary>Units a second, in the sharpest bend at full speed.</summary>
    public float backgroundSpeed { get; set; }

    /// <summary>Half of what repeats itself.</summary>
    public float maxXDistance { get; set; }

    protected override void OnLateFrame()
    {
        if (!game.canTap) return;
        var settings = game.settings;
        var bend = car.myRoad.roadCurveValue / settings.curveMaxAmplitude;
        var x = Transform.LocalPosition.X - bend * car.velocity / settings.carSettings.maxVelocity * backgroundSpeed * Clock.Delta;
        if (MathF.Abs(x) >= maxXDistance) x -= 2 * maxXDistance * MathF.Sign(x);
        Transform.LocalPosition = Transform.LocalPosition with { X = x };
    }
}
