namespace Corvane.NPlayers.Wheelie;

/// <summary>A wedding cake on the rack, which leans back with the moped, and trembles the more.</summary>
public sealed class Cake : Component
{
    /// <summary>Times a second.</summary>
    private const float TrembleRate = 7;

    /// <summary>As a share of how far it leans.</summary>
    private const float Tremble = 0.3f;

    /// <summary>From below, each on the one before.</summary>
    public Transform[] Tiers { get; set; } = [];

    /// <summary>By how many degrees each tier leans on the one below.</summary>
    public float Lean { get; set; }

    protected override void OnFrame()
    {
        for (var i = 0; i < Tiers.Length; i++)
            Tiers[i].LocalAngle = Lean * (1 + Tremble * MathF.Sin(MathF.Tau * TrembleRate * Clock.Now - i));
    }
}
