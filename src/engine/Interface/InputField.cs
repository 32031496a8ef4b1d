namespace Engine;

/// <summary>A text that people write. Its object's image, if any, is the paper.</summary>
public sealed class InputField : Selectable
{
    public string Text
    {
        get;
        set
        {
            if (value.Length > MaxLength) value = Shorten(value);
            if (field == value) return;
            field = value;
            Display.Invalidate();
            Changed?.Invoke(value);
        }
    } = "";

    /// <summary>Shown while there is no text.</summary>
    public string Placeholder { get; set; } = "";

    public int MaxLength { get; set; } = 500;

    /// <summary>Height of the letters' box.</summary>
    public float TextSize { get; set; } = 28;

    public event Action<string>? Changed;

    /// <summary>The caret is to be seen: it blinks while the field is written.</summary>
    internal bool ShowsCaret { get; private set; }

    internal void Type(string text) => Text += text;

    internal void Erase()
    {
        if (Text.Length == 0) return;
        Text = Text[..^(char.IsLowSurrogate(Text[^1]) ? 2 : 1)];
    }

    /// <summary>Cuts no sign in two.</summary>
    private string Shorten(string value) => value[..(char.IsHighSurrogate(value[MaxLength - 1]) ? MaxLength - 1 : MaxLength)];

    protected internal override void OnCreated() => Owner.Add<WrittenText>();

    protected internal override void OnFrame()
    {
        var shows = Focus.Current == this && Clock.RealNow % 1 < 0.6f;
        if (ShowsCaret == shows) return;
        ShowsCaret = shows;
        Display.Invalidate();
    }
}
