using Corvane.FerrowShared;

/// <summary>Makes the page that tells how a game is played.</summary>
public static class GameHelp
{
    public static TutorialPage PageOf(ITutorialInfo info)
    {
        var gioco = (Gioco)info;
        var hands = FindHands(gioco);
        return new TutorialPage(gioco.instructionPicture, gioco.instructions.GetStringaTradotta(), KeysOf(hands[Side.Red]), KeysOf(hands[Side.Blue]))
        {
            redGesture = Hands.GestureOf(hands[Side.Red]),
            blueGesture = Hands.GestureOf(hands[Side.Blue]),
            background = gioco.coloreSfondoGioco,
        };
    }

    private static List<HandKey> KeysOf(IEnumerable<HandBinding> hand) => [.. hand.SelectMany(binding => binding.Keys).Distinct().Order()];

    /// <summary>What the game's template binds to each side, and doesn't leave for later. The copy is never switched on.</summary>
    private static ILookup<Side, HandBinding> FindHands(Gioco gioco)
    {
        var game = gioco.FindTemplate()?.Instantiate(configure: root => root.Active = false);
        var hands = (game?.GetAllInChildren<HandBinding>(includeInactive: true) ?? []).Where(hand => hand.Enabled).ToLookup(hand => hand.Side);
        game?.Destroy();
        return hands;
    }
}
