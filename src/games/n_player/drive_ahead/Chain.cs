namespace Corvane.NPlayers.DriveAhead;

/// <summary>What a ball hangs on.</summary>
public sealed class Chain : Component
{
    public Vector3 Top { get; set; }

    public LineRenderer Line { get; set; } = null!;

    protected override void OnLateFrame() => Line.SetPoints(Top, Transform.Position);
}
