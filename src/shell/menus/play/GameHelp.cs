using Corvane.FerrowShared;

/// <summary>Makes the page that tells how a game is played.</summary>
public static class GameHelp
{
    public static TutorialPage PageOf(ITutorialInfo info)
    {
        var gioco = (Gioco)info;
        var keys = FindKeys(gioco);
        return new TutorialPage(gioco.instructionPicture, gioco.instructions.GetStringaTradotta()!, [.. keys[Side.Red]], [.. keys[Side.Blue]])
        {
            background = gioco.coloreSfondoGioco,
        };
    }

    /// <summary>What the game's template binds to each hand. The copy is never switched on.</summary>
    private static ILookup<Side, HandKey> FindKeys(Gioco gioco)
    {
        var game = gioco.FindTemplate()?.Instantiate(configure: root => root.Active = false);
        var keys = (game?.GetAllInChildren<HandBinding>(includeInactive: true) ?? [])
            .SelectMany(hand => hand.Keys.Select(key => (hand.Side, Key: key)))
            .Distinct()
            .OrderBy(bound => bound.Key)
            .ToLookup(bound => bound.Side, bound => bound.Key);
        game?.Destroy();
        return keys;
    }
}
