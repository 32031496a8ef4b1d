namespace Corvane.Lumira.Basket;

/// <summary>Takes a moose and its hoop from side to side, in step. Startled, it turns round and hurries for a moment.</summary>
public sealed class Sway : Component
{
    private const float Haste = 2.3f;
    private const float HasteTime = 0.4f;

    private float angle;
    private float hasteLeft;

    /// <summary>Where it begins, beside the middle.</summary>
    public float Start { get; set; }

    /// <summary>What hangs in the antlers.</summary>
    public Transform Hoop { get; set; } = null!;

    /// <summary>Where it would go if it were startled now: 1 to the right, -1 to the left.</summary>
    public float WayBack => MathF.Sign(Start * MathF.Sin(angle));

    public void TurnRound()
    {
        angle = -angle;
        hasteLeft = HasteTime;
    }

    protected override void OnFrame()
    {
        angle += MathF.Tau * Court.SwayPace * Clock.Delta * (hasteLeft > 0 ? Haste : 1);
        hasteLeft -= Clock.Delta;
        var x = Start * MathF.Cos(angle);
        Transform.Position = Transform.Position with { X = x };
        Hoop.Position = Hoop.Position with { X = x };
    }
}
