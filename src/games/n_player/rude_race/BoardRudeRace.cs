namespace Corvane.NPlayers.RudeRace;

/// <summary>Hangs behind a side's score where that stands beside the aisles.</summary>
public sealed class BoardRudeRace : Component
{
    public SpriteRenderer Picture { get; set; } = null!;

    protected override void OnFrame() => Picture.Enabled = Screen.InterfacePlace == InterfacePlace.Columns;
}
