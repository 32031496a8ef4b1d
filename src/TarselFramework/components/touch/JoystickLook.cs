/// <summary>Builds sticks in the collection's look: a quiet ring and a thick knob in the side's colour.</summary>
public static class JoystickLook
{
    private const float RingSize = 190;
    private const float KnobSize = 104;
    private const float TouchSize = 260;

    private static readonly Color Ink = Color.Hex("#2A1E4B");

    /// <summary>Adds a stick to a screen canvas.</summary>
    /// <param name="place">Its middle, in the playfield's pixels.</param>
    /// <param name="square">Blue's shape; red's is round.</param>
    public static JoystickMobile AddJoystick(this SceneObject canvas, Vector2 place, Color color, bool square = false)
    {
        var roundness = square ? 0.3f : 0.5f;
        var stick = new SceneObject("Joystick", canvas);
        stick.Rect().AnchorMin = Vector2.Zero;
        stick.Rect().AnchorMax = Vector2.Zero;
        stick.Rect().AnchoredPosition = place;

        var look = new SceneObject("Grafica", stick);
        AddDisc(look, "Area", TouchSize, roundness, Color.Clear);
        AddDisc(look, "Anello", RingSize, roundness, color.WithAlpha(0.35f)).IsTouchTarget = false;
        AddDisc(look, "Fondo", RingSize - 24, roundness, Color.White.WithAlpha(0.35f)).IsTouchTarget = false;
        var knob = AddDisc(look, "Manopola", KnobSize, roundness, color);
        knob.IsTouchTarget = false;
        knob.LipHeight = 10;
        knob.LipColor = Color.Lerp(color, Ink, 0.45f);
        knob.LightColor = Color.Lerp(color, Color.White, 0.2f);
        knob.Owner.Add<StaysUpright>();
        return stick.Add<JoystickMobile>(joystick =>
        {
            joystick.picture = look;
            joystick.manopola = knob.Rect();
        });
    }

    private static Image AddDisc(SceneObject parent, string name, float size, float roundness, Color color)
    {
        var disc = new SceneObject(name, parent);
        disc.Rect().SizeDelta = new Vector2(size);
        return disc.Add<Image>(image =>
        {
            image.CornerRadius = size * roundness;
            image.Color = color;
        });
    }
}
