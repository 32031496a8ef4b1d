using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Yazy;

/// <summary>A category of the sheet, with a cell for each player. A tap on it enters the hand.</summary>
public sealed class Row : Component
{
    private const float Rim = 7;

    public Score score { get; set; }

    public RowElement[] elements { get; set; } = [];

    public Bottone Button { get; set; } = null!;

    /// <summary>Shows the dice that the category asks for.</summary>
    public SceneObject Picture { get; set; } = null!;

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

    /// <summary>Lays the picture and the cells below each other, or beside each other.</summary>
    /// <param name="cell">How much of the row's length each cell takes.</param>
    public void Arrange(Rect place, bool stands, float cell)
    {
        Put(this.Rect(), place);
        var length = stands ? place.Height : place.Width;
        var parts = new[] { Picture, elements[0].Owner, elements[1].Owner };
        float[] ends = [0, length - 2 * cell - Rim, length - cell - Rim, length - Rim];
        for (var i = 0; i < parts.Length; i++)
        {
            var (start, end) = (ends[i] - length / 2 + Rim, ends[i + 1] - length / 2);
            Put(parts[i].Rect(), stands
                ? new Rect(Rim - place.Width / 2, -end, place.Width - 2 * Rim, end - start)
                : new Rect(start, Rim - place.Height / 2, end - start, place.Height - 2 * Rim));
        }
    }

    private static void Put(RectTransform part, Rect place) => (part.AnchoredPosition, part.SizeDelta) = (place.Center, place.Size);
}
