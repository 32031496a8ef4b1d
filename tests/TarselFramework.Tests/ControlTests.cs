/// <summary>
/// Puts buttons and sticks on a canvas and works them with simulated fingers. Fingers changes the
/// touch state, and the frames played after it let the controls react, so a press and its release
/// need a frame between them to be told apart. Listeners write words into the shared calls list,
/// whose order is what most tests compare.
/// </summary>
public sealed class ControlTests
{
    private readonly TestWorld world = new();
    private readonly SceneObject canvas = UiObject.Create("canvas");
    private readonly List<string> calls = [];

    public ControlTests() => canvas.Add<Canvas>();

    [Fact]
    public void AButtonTellsOfPressReleaseAndTapInThisOrder()
    {
        var button = AddButton();
        Fingers.Press(1, new Vector2(360, 640));
        // Holding for 0.6 is long enough for the long press, which comes before the release and
        // does not suppress the tap.
        world.Play(0.6f);
        Fingers.Release(1);
        world.PlayFrames(1);
        Assert.Equal(["press", "long", "release", "tap"], calls);

        calls.Clear();
        // Either way of switching off silences the button, and the single Attiva at the end undoes
        // both.
        button.DisattivaInterazione();
        Tap();
        button.Disattiva();
        Tap();
        Assert.Empty(calls);
        button.Attiva();
        Tap();
        Assert.Equal(["press", "release", "tap"], calls);
    }

    [Fact]
    public void AButtonSwitchedOffWhileHeldStillTellsOfTheRelease()
    {
        var button = AddButton();
        Fingers.Press(1, new Vector2(360, 640));
        world.PlayFrames(1);
        // Whoever heard the press must hear the release too, or would stay in the pressed state.
        // The tap is left out.
        button.Owner.Active = false;
        Fingers.Release(1);
        world.PlayFrames(1);
        Assert.Equal(["press", "release"], calls);
    }

    [Fact]
    public void AStickFollowsItsFirstFingerUntilThatLifts()
    {
        var stick = canvas.AddJoystick(new Vector2(360, 200), Color.White);
        var directions = new List<Vector2>();
        stick.eventoOnKeep.AddRuntimeListener(directions.Add);
        stick.eventoOnRelease.AddRuntimeListener(() => calls.Add("release"));

        Fingers.Press(1, new Vector2(360, 200));
        world.PlayFrames(1);
        Assert.Equal((true, Vector2.Zero), (stick.isPremuto, stick.direzione));
        // The second finger lands on the stick as well but must not steer it. The first goes 700
        // up, far past raggio, so the direction is cut to length one and the knob halts at the
        // rim.
        Fingers.Press(2, new Vector2(380, 200));
        Fingers.Move(1, new Vector2(360, 900));
        world.PlayFrames(1);
        // The listener is called once a frame while held: first at rest, then upwards.
        Assert.Equal([Vector2.Zero, Vector2.UnitY], directions);
        Assert.Equal(stick.raggio, stick.manopola.AnchoredPosition.Y, 3);

        Fingers.Release(2);
        world.PlayFrames(1);
        Assert.Empty(calls);
        // A canceled touch counts as a lift, and half a second later the knob is back in the
        // middle.
        Fingers.Release(1, canceled: true);
        world.Play(0.5f);
        Assert.Equal(["release"], calls);
        Assert.Equal((Vector2.Zero, Vector2.Zero), (stick.direzione, stick.manopola.AnchoredPosition));
    }

    [Fact]
    public void AScriptMovesTheKnobAndTwoSticksShareTheirEvents()
    {
        var red = canvas.AddJoystick(new Vector2(200, 200), Color.White);
        var blue = canvas.AddJoystick(new Vector2(500, 200), Color.White);
        // Both sticks now hold the same event object, so a listener added through red also hears a
        // press on blue.
        blue.eventoOnPress = red.eventoOnPress;
        red.eventoOnPress.AddRuntimeListener(() => calls.Add("press"));
        Fingers.Press(1, new Vector2(500, 200));
        // A direction of length 3 is shortened to one, and the knob moves to the rim though no
        // finger touches red.
        red.SetDirezione(new Vector2(3, 0));
        world.Play(0.5f);
        Assert.Equal(["press"], calls);
        Assert.Equal((Vector2.UnitX, red.raggio), (red.direzione, red.manopola.AnchoredPosition.X));

        // The finger is still down here, so switching off has to clear the pressed state itself.
        blue.DisattivaCompletamente();
        Assert.False(blue.isPremuto);
    }

    private Bottone AddButton()
    {
        var item = new SceneObject("button", canvas);
        item.Add<Image>();
        return item.Add<Bottone>(button =>
        {
            button.callback.onPress.AddRuntimeListener(() => calls.Add("press"));
            button.callback.onRelease.AddRuntimeListener(() => calls.Add("release"));
            button.callback.onTap.AddRuntimeListener(() => calls.Add("tap"));
            button.callback.onLongPress.AddRuntimeListener(() => calls.Add("long"));
        });
    }

    /// <summary>
    /// Holds for a single frame, too short for a long press to be told.
    /// </summary>
    private void Tap()
    {
        Fingers.Press(1, new Vector2(360, 640));
        world.PlayFrames(1);
        Fingers.Release(1);
        world.PlayFrames(1);
    }
}
