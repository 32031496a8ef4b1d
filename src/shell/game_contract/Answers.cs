/// <summary>Words for whoever presses a key or touches the screen, and nothing else would answer.</summary>
public static class Answers
{
    private const float UsualSize = 0.55f;

    private static readonly StringaTradotta HoldLonger = new("Hold longer!");
    private static readonly StringaTradotta Pull = new("Pull!");
    private static readonly StringaTradotta NotYet = new("Not yet!");

    /// <summary>It was a tap, and should have been held. The side sees its keys again.</summary>
    public static void AskToHold(this Side side, Vector2 place, float size = UsualSize) => side.Correct(HoldLonger, place, size);

    /// <summary>It was a tap, and should have been a pull. The side sees its keys again.</summary>
    public static void AskToPull(this Side side, Vector2 place, float size = UsualSize) => side.Correct(Pull, place, size);

    /// <summary>It was right, but too early.</summary>
    public static void AskToWait(this Side side, Vector2 place, float size = UsualSize) => side.Say(NotYet, place, size);

    private static void Correct(this Side side, StringaTradotta word, Vector2 place, float size)
    {
        side.Say(word, place, size);
        Controller.Instance.hud.InsistOnKeys(side);
    }

    private static void Say(this Side side, StringaTradotta word, Vector2 place, float size)
    {
        if (!side.IsComputer) Effects.FloatingText(place.ToVector3(), word, side.Colors, size);
    }
}
