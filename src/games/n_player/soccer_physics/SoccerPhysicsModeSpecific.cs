namespace Corvane.NPlayers.SoccerPhysics;

/// <summary>What is only seen in some sports.</summary>
public sealed class SoccerPhysicsModeSpecific : Component
{
    public SoccerPhysicsController soccerPhysicsController { get; set; } = null!;

    public SoccerPhysicsMode Mode { get; set; }

    protected override void OnCreated() => soccerPhysicsController.onModeSelected += LoadMode;

    private void LoadMode(SoccerPhysicsMode mode) => Owner.Active = mode == Mode;
}
