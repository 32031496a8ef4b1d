namespace Corvane.NPlayers.Throw;

/// <summary>
/// What the keys take hold of: a place on the picture, which stays there while they pull, though the camera steps back from
/// the thrower.
/// </summary>
public sealed class ThrowGrip : Component
{
    public HandBinding Hand { get; set; } = null!;

    public ThrowPlayer Thrower { get; set; } = null!;

    protected override void OnLateFrame()
    {
        if (!Hand.IsTouching) Transform.Position2D = Thrower.GetBodyPosition();
    }
}
