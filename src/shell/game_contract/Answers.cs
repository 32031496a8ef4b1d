using Corvane.Shared.NPlayers;

/// <summary>Words for whoever presses a key or touches the screen, and nothing else would answer.</summary>
public static class Answers
{
    private const float Size = 0.55f;

    private static readonly StringaTradotta HoldLonger = new("Hold longer!");
    private static readonly StringaTradotta Pull = new("Pull!");
    private static readonly StringaTradotta NotYet = new("Not yet!");

    /// <summary>It was a tap, and should have been held.</summary>
    public static void AskToHold(this Side side, Vector3 place) => side.Answer(HoldLonger, place);

    /// <summary>It was a tap, and should have been a pull.</summary>
    public static void AskToPull(this Side side, Vector3 place) => side.Answer(Pull, place);

    /// <summary>It came too early.</summary>
    public static void AskToWait(this Side side, Vector3 place) => side.Answer(NotYet, place);

    private static void Answer(this Side side, StringaTradotta word, Vector3 place)
    {
        if (side.IsComputer) return;
        Effects.FloatingText(place, word, side.Colors, Size);
        Controller.Instance.hud.IgnoreAction(side);
    }
}
