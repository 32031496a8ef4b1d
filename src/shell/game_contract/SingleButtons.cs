/// <summary>For games in which each side has one button.</summary>
public static class SingleButtons
{
    /// <summary>
    /// The side's half of the screen and its key are one button. It does nothing while the side may not act, or is played by the
    /// computer.
    /// </summary>
    /// <param name="released">What letting go does; then it is a button to hold.</param>
    /// <param name="gesture">What people are told to do with it, if that isn't enough.</param>
    public static Touchable AddSingleButton(
        this SceneObject root, Side side, Action<Tocco> pressed, Action<Tocco>? released = null, HandGesture? gesture = null)
    {
        root.Add<TapKey>(hand =>
        {
            hand.Side = side;
            hand.Gesture = gesture ?? (released is null ? HandGesture.Tap : HandGesture.Hold);
        });
        var half = root.AddHalf(side);
        half.eventiTocco.onPress += touch =>
        {
            if (side.CanAct) pressed(touch);
            else half.CancellaTocco(touch);
        };
        half.eventiTocco.onRelease += released;
        half.eventiTocco.onCancel += touch =>
        {
            // Whoever is stopped has let go, too; whoever was refused never pressed.
            if (side.CanAct) released?.Invoke(touch);
        };
        return half;
    }

    /// <summary>For those who jump or flap with the upper direction key, as in other games.</summary>
    public static void AddJumpKey(this SceneObject root, Side side) => root.Add<TapKey>(hand =>
    {
        hand.Side = side;
        hand.Key = HandKey.Up;
        hand.IsExtra = true;
    });
}
