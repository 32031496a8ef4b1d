/*
 * Applies the remote list of featured games to the buttons. ReadPositions turns the JSON into
 * positions by game id; UpdateFeaturedButtons tells each button its position, then reorders the
 * caller's list and the scene's siblings alike. An empty or unreadable list leaves the buttons
 * untouched.
 */
using System.Text.Json;

namespace Corvane.Shared;

public static class FeaturedGameConfig
{
    private const int NotFeatured = -1;
    private const int Top = 1;

    /// <summary>Orders the buttons by the remote list of featured games: those at its top first. Without a list all stay.</summary>
    public static void UpdateFeaturedButtons<T>(List<T> buttons) where T : IFeaturedGame
    {
        var positions = ReadPositions(Container.instance.GetInstance<RemoteConfigBase>().featuredGamesJson);
        if (positions.Count == 0) return;

        int PositionOf(T button) => positions.GetValueOrDefault(button.GetGameId() ?? "", NotFeatured);

        foreach (var button in buttons)
        {
            if (button.GetGameId() is null) Log.Warning($"GameBannerButton {button.Transform.Owner.Name} has no gameInfo assigned.");
            button.SetFeaturedTopPosition(PositionOf(button));
        }

        // False sorts before true, so only position 1 moves a button ahead. Positions 2 and -1
        // rank the same and follow the original order.
        var ordered = buttons.OrderBy(button => PositionOf(button) != Top).ThenBy(button => button.GetOriginalPosition()).ToList();
        for (var i = 0; i < ordered.Count; i++)
        {
            buttons[i] = ordered[i];
            ordered[i].Transform.SiblingIndex = i;
        }
    }

    private static Dictionary<string, int> ReadPositions(string json)
    {
        if (json.Length == 0) return [];
        try
        {
            var games = JsonSerializer.Deserialize<List<FeaturedGame?>>(json, JsonSerializerOptions.Web) ?? [];
            // Null entries are dropped, but a missing or repeated id among the active ones makes
            // ToDictionary throw, which discards the whole list below.
            return games.OfType<FeaturedGame>().Where(game => game.Active).ToDictionary(game => game.GameId, game => game.Position);
        }
        catch (Exception exception) when (exception is JsonException or ArgumentException)
        {
            Log.Exception(exception);
            return [];
        }
    }
}
