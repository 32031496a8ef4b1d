/// <summary>There are no games to play yet.</summary>
internal sealed class Catalogue : IStageCatalogue
{
    public IReadOnlyList<StageGame> Games => [];

    public string? Ending => null;

    public void StartMatch(StageGame game, StageMode mode, StageDifficulty difficulty) { }

    public bool OpenMenu(string screen) => false;

    public bool IsExit(Vector2 point) => false;
}
