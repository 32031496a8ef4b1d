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
        first = root.AddStick(side, finger => !first.isPremuto && second.Finger != finger);
        second = root.AddStick(side, finger => !second.isPremuto && first.Finger is { } other && other != finger);
        var keys = second.Get<StickKeys>()!;
        (keys.Aims, keys.Gesture) = (true, HandGesture.Hold);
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
        // Its frames come before the stick's, which then tells of a finger in the frame in which it goes down.
        var surface = root.AddHalf(side);
        var canvas = UiObject.Create($"{side} stick", root);
        canvas.Add<Canvas>();
        var stick = canvas.AddStick(side, Screen.MiddleOf(side), area: Vector2.Zero);
        var keys = stick.Get<StickKeys>()!;
        keys.Target = null;
        stick.picture.Active = false;
        stick.Transform.LocalScale = new Vector3(Size);
        if (Hands.OnePlayer && side == Side.Blue) return stick;

        // Where each finger lay when one of them last went the stick's whole way.
        Dictionary<int, Vector2> places = [];
        surface.onEnterCountsAsPressed = true;
        surface.eventiTocco.onEnter += finger =>
        {
            places[finger.fingerId] = keys.Holds(finger.fingerId) ? keys.Tip : finger.posizionePixel;
            if (!stick.isPremuto) Take(finger);
        };
        surface.eventiTocco.onKeep += finger =>
        {
            // It belongs to the finger that moves. Others only lie there, as the edge of a hand does.
            places.TryAdd(finger.fingerId, finger.posizionePixel);
            var moves = Vector2.Distance(places[finger.fingerId], finger.posizionePixel) > stick.raggio * Size;
            if (moves && (stick.Finger == finger.fingerId || Take(finger))) places.Clear();
            stick.OnPointerMoved(At(finger));
        };
        surface.eventiTocco.onRelease += finger => stick.OnPointerUp(At(finger), cancelled: finger.wasTakenAway);
        stick.eventoOnRelease.AddRuntimeListener(() => stick.picture.Active = false);
        return stick;

        bool Take(Tocco finger)
        {
            var isKeys = Hands.Own(finger.fingerId);
            if (!(isKeys ? keys.Holds(finger.fingerId) : isFor(finger.fingerId))) return false;
            if (stick.Finger is { } other)
            {
                // A key is easily hit by accident, and so is a touchpad: neither interrupts whoever steers with the other one.
                if (stick.direzione != Vector2.Zero && isKeys != Hands.Own(other)) return false;
                stick.OnPointerUp(new PointerEvent(other, default), cancelled: true);
            }

            stick.Transform.Position2D = places[finger.fingerId];
            stick.OnPointerDown(At(finger));
            stick.picture.Active = !isKeys;
            return true;
        }

        PointerEvent At(Tocco finger) => new(finger.fingerId, finger.posizionePixel);
    }
}
