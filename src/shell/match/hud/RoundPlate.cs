/*
 * Draws a ring of lamps, nine above, nine below and two at each side, in which neighbours take
 * turns to shine: OnFrame flips one flag by real time, and Draw numbers the lamps so that odd and
 * even alternate round the corners too.
 */
using SkiaSharp;

/// <summary>A sign with lamps that blink in turns.</summary>
public sealed class RoundPlate : Graphic
{
    private const float BlinkTime = 0.15f;
    private const float LampScale = 0.8f;
    private const int Across = 9;

    private static readonly Sprite Lit = FigureLook.Red.Get("lamp");
    private static readonly Sprite Dark = FigureLook.Red.Get("lamp-out");

    private float time;
    private bool blinks;

    protected override void OnFrame()
    {
        time += Clock.RealDelta;
        Set(ref blinks, (int)(time / BlinkTime) % 2 == 0);
    }

    protected override void Draw(SKCanvas canvas, Rect rect)
    {
        for (var i = 0; i < Across; i++)
        {
            var x = (i - (Across - 1) / 2f) * 36;
            DrawLamp(canvas, new Vector2(x, 50), i);
            DrawLamp(canvas, new Vector2(x, -50), i + 1);
        }

        for (var side = -1; side <= 1; side += 2)
        {
            DrawLamp(canvas, new Vector2(side * 182, 17), 1);
            DrawLamp(canvas, new Vector2(side * 182, -17), 0);
        }
    }

    /// <summary>
    /// Compares from left to right: an even lamp is lit while blinks is true, an odd one while it
    /// is false.
    /// </summary>
    private void DrawLamp(SKCanvas canvas, Vector2 place, int number) => canvas.DrawPicture(number % 2 == 0 == blinks ? Lit : Dark, place, LampScale);
}
