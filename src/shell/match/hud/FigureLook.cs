/// <summary>The pictures and colours of a side's figure and of all that belongs to it.</summary>
internal sealed class FigureLook(string name, ColorRamp colors, Color digits, Color? digitsLip)
{
    public static FigureLook Red { get; } = new("red", Palette.Red, Color.White, Palette.Red.Lip);

    public static FigureLook Blue { get; } = new("blue", Palette.Blue, Color.White, Palette.Blue.Lip);

    /// <summary>The look of whoever plays alone.</summary>
    public static FigureLook Sun { get; } = new("sun", Palette.Sun, Palette.Ink, null);

    public ColorRamp Colors => colors;

    public Color Digits => digits;

    public Color? DigitsLip => digitsLip;

    public Sprite Body { get; } = Find($"body-{name}");

    public static FigureLook Of(Side side) => side == Side.Red ? Red : Blue;

    public static Sprite Find(string picture, Vector2? pivot = null) => Sprite.Load($"match/{picture}", pixelsPerUnit: 1, pivot);

    /// <summary>The side's own variant of a picture.</summary>
    public Sprite Get(string picture) => Find($"{picture}-{name}");
}
