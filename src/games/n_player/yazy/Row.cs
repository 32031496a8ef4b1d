using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Yazy;

/// <summary>A category of the sheet, with a cell for each player. A tap on it enters the hand.</summary>
public sealed class Row : Component
{
    public Score score { get; set; }

    public RowElement[] elements { get; set; } = [];

    public Bottone Button { get; set; } = null!;

    /// <summary>Tells what the category asks for.</summary>
    public string tutorialMessage { get; set; } = "";

    /// <summary>What the last roll would score here.</summary>
    public int previewScore { get; private set; }

    public bool AllUsed() => elements.All(element => element.isUsed);

    public RowElement ElementOf(Player player) => elements.First(element => element.player == player);

    public void SetPreviewScore(Dictionary<Score, int> scores, Player player)
    {
        previewScore = scores[score];
        ElementOf(player).SetPreviewValue(previewScore);
    }

    /// <param name="choosing">The player has rolled and may choose a category.</param>
    public void SetupTurn(Player player, bool choosing)
    {
        Button.interactable = choosing && !ElementOf(player).isUsed;
        foreach (var element in elements) element.SetFocus(element.player == player, element.player == player && Button.interactable);
    }

    public void Clear()
    {
        foreach (var element in elements) element.Clear();
    }
}
