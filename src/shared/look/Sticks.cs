/// <summary>Sticks for fingers, which the side's direction keys hold, too.</summary>
public static class Sticks
{
    /// <summary>Size of a stick that comes to the finger, and may cover what is played with.</summary>
    private const float Size = 0.6f;

    /// <summary>
    /// It comes to the finger, wherever that goes down in the side's half; who plays alone has the whole window. Otherwise
    /// nothing is seen of it.
    /// </summary>
    public static JoystickMobile AddStick(this SceneObject root, Side side) => root.AddStick(side, static _ => true);

    /// <summary>
    /// For those who aim while they drive: the second stick comes to the side's next finger while another one holds the first. Keys
    /// hold it with the action key, and push it with the second set of directions.
    /// </summary>
    public static (JoystickMobile First, JoystickMobile Second) AddTwoSticks(this SceneObject root, Side side)
    {
        JoystickMobile first = null!, second = null!;
        first = root.AddStick(side, _ => !first.isPremuto);
        second = root.AddStick(side, finger => !second.isPremuto && first.Finger is { } other && other != finger);
        var keys = second.Get<StickKeys>()!;
        (keys.Aims, keys.Trigger, keys.Gesture) = (true, HandKey.Action, HandGesture.Tap);
        return (first, second);
    }

    /// <summary>It stays where it is.</summary>
    /// <param name="place">Its middle, in the playfield's pixels.</param>
    /// <param name="area">Where fingers find it, around its middle.</param>
    public static JoystickMobile AddStick(this SceneObject canvas, Side side, Vector2 place, Vector2 area)
    {
        var stick = canvas.AddJoystick(place, side.Colors.Base, square: side == Side.Blue);
        stick.picture.Find("Area")!.Rect().SizeDelta = area;
        stick.Owner.Add<StickKeys>(keys =>
        {
            keys.Side = side;
            keys.Target = stick.Owner;
        });
        return stick;
    }

    /// <param name="isFor">Whether a finger that isn't the keys' may hold it.</param>
    private static JoystickMobile AddStick(this SceneObject root, Side side, Func<int, bool> isFor)
    {
        var canvas = UiObject.Create($"{side} stick", root);
        canvas.Add<Canvas>();
        var stick = canvas.AddStick(side, Screen.MiddleOf(side), area: Vector2.Zero);
        var keys = stick.Get<StickKeys>()!;
        keys.Target = null;
        stick.picture.Active = false;
        stick.Transform.LocalScale = new Vector3(Size);
        if (Hands.OnePlayer && side == Side.Blue) return stick;

        var surface = root.AddHalf(side);
        surface.eventiTocco.onPress += Take;
        surface.eventiTocco.onKeep += finger =>
        {
            // The edge of a hand may have landed just before the thumb.
            var pushes = Vector2.Distance(finger.posizionePixel, finger.posizioneInizialePixel) > stick.raggio * Size;
            if (pushes && stick.isPremuto && stick.Finger != finger.fingerId) Take(finger);
            stick.OnPointerMoved(At(finger));
        };
        surface.eventiTocco.onRelease += finger => stick.OnPointerUp(At(finger), cancelled: finger.wasTakenAway);
        stick.eventoOnRelease.AddRuntimeListener(() => stick.picture.Active = false);
        return stick;

        void Take(Tocco finger)
        {
            var isKeys = Hands.Own(finger.fingerId);
            if (!stick.IsFree || !(isKeys ? keys.Holds(finger.fingerId) : isFor(finger.fingerId))) return;
            stick.Transform.Position2D = finger.posizioneInizialePixel;
            stick.OnPointerDown(At(finger));
            stick.picture.Active = !isKeys;
        }

        PointerEvent At(Tocco finger) => new(finger.fingerId, finger.posizionePixel);
    }
}
