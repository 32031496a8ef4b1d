namespace Corvane.NPlayers.DriveAhead;

/// <summary>Shows the pedals for one person or for two.</summary>
public sealed class DriveAheadCanvas : Component
{
    public SceneObject twoPlayersButtons { get; set; } = null!;

    public SceneObject singlePlayerButtons { get; set; } = null!;

    protected override void OnCreated()
    {
        singlePlayerButtons.Active = Side.Blue.IsComputer;
        twoPlayersButtons.Active = !singlePlayerButtons.Active;
    }
}
