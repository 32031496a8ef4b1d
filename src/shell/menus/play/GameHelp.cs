/// <summary>Makes the page that tells how a game is played.</summary>
public static class GameHelp
{
    public static TutorialPage PageOf(ITutorialInfo info)
    {
        var gioco = (Gioco)info;
        var (red, blue) = FindHands(gioco);
        return new TutorialPage(gioco.instructionPicture, gioco.instructions.GetStringaTradotta(), red, blue)
        {
            background = gioco.coloreSfondoGioco,
        };
    }

    /// <summary>What the game's template binds to each side, and doesn't leave for later. The copy is never switched on.</summary>
    private static (HandLesson Red, HandLesson Blue) FindHands(Gioco gioco)
    {
        var game = gioco.FindTemplate()?.Instantiate(configure: root => root.Active = false);
        var hands = (game?.GetAllInChildren<HandBinding>(includeInactive: true) ?? []).Where(hand => hand.Enabled).ToLookup(hand => hand.Side);
        var view = FieldView.Of(game?.GetInChildren<Camera>(includeInactive: true), gioco.isMultiPlayerLandscape);
        var lessons = (HandLesson.Of(hands[Side.Red], view), HandLesson.Of(hands[Side.Blue], view));
        game?.Destroy();
        return lessons;
    }
}
