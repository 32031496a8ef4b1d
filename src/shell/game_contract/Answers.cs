/// <summary>Words for whoever presses a key or touches the screen, and nothing else would answer.</summary>
public static class Answers
{
    private const float UsualSize = 0.55f;

    /// <summary>Half the height of the view that <see cref="UsualSize"/> is meant for.</summary>
    private const float UsualView = 5;

    /// <summary>In heights of the word, from a finger that covers what is below it.</summary>
    private const float AboveFinger = 1.5f;

    private const float BelowFinger = -4;

    /// <summary>From the middle, in shares of the window. Over a higher finger the word would lie behind the keys.</summary>
    private const float High = 0.2f;

    /// <summary>The same for red in an upright window, where blue's glove hangs into red's half.</summary>
    private const float HighBelowGlove = -0.25f;

    private static readonly StringaTradotta HoldLonger = new("Hold longer!");
    private static readonly StringaTradotta Pull = new("Pull!");
    private static readonly StringaTradotta Flick = new("Flick!");
    private static readonly StringaTradotta NotYet = new("Not yet!");

    /// <summary>It was a tap, and should have been held. The side sees its keys again.</summary>
    public static void AskToHold(this Side side, Vector2 place, float size = UsualSize) => side.Correct(HoldLonger, place, size);

    /// <summary>It was a tap, and should have been a pull. The side sees its keys again.</summary>
    public static void AskToPull(this Side side, Vector2 place, float size = UsualSize) => side.Correct(Pull, place, size);

    /// <summary>It was wrong, and what is written on the screen says why. The side sees its keys again.</summary>
    public static void ShowKeys(this Side side) => Controller.Instance.hud.InsistOnKeys(side);

    /// <summary>It was right, but too early.</summary>
    public static void AskToWait(this Side side, Vector2 place, float size = UsualSize) => side.Say(NotYet, place, size);

    /// <summary>Whoever only presses what has to be pulled is told so, however long they do.</summary>
    /// <param name="where">Other places answer by themselves, or not at all.</param>
    public static void ExpectsPull(this Touchable area, Func<Tocco, bool>? where = null) => area.Expects(Pull, where);

    /// <summary>Whoever only presses what has to be flicked is told so, however long they do.</summary>
    /// <param name="where">Other places answer by themselves, or not at all.</param>
    public static void ExpectsFlick(this Touchable area, Func<Tocco, bool>? where = null) => area.Expects(Flick, where);

    private static void Expects(this Touchable area, StringaTradotta word, Func<Tocco, bool>? where)
    {
        area.tapTimeThreshold = float.PositiveInfinity;
        area.eventiTocco.onTap += touch =>
        {
            if (touch.isVirtual) return;
            var side = Fingers.Touches.First(finger => finger.FingerId == touch.fingerId).Side;
            if (!side.CanAct || where?.Invoke(touch) == false) return;

            // Words lie flat in front of everything, even of a lane that is seen in space.
            var camera = Camera.Under(touch.posizionePixel, Layers.Get("Default"))!;
            var size = UsualSize * camera.Size / UsualView;
            var high = side == Side.Red && !Display.IsWideForGames ? HighBelowGlove : High;
            var isHigh = Vector2.Dot((touch.posizionePixel - Screen.Window.Center) / Screen.Window.Size, Screen.Up) > high;
            var place = camera.ScreenToWorld(touch.posizionePixel).ToVector2();
            side.Correct(word, place + (isHigh ? BelowFinger : AboveFinger) * size * Screen.Up, size);
        };
    }

    private static void Correct(this Side side, StringaTradotta word, Vector2 place, float size)
    {
        side.Say(word, place, size);
        side.ShowKeys();
    }

    private static void Say(this Side side, StringaTradotta word, Vector2 place, float size)
    {
        // Things of the side's own colour often lie below: dark letters with a light rim can be read on them, too.
        var colors = side.Colors with { Base = side.Colors.Lip, Lip = Palette.Shell.Base };
        if (!side.IsComputer) Effects.Answer(side, place.ToVector3(), word, colors, size);
    }
}
