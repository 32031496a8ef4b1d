namespace Engine;

public sealed class InputField : Selectable
{
    public string Text { get; set; } = "";

    public string Placeholder { get; set; } = "";

    public int MaxLength { get; set; } = 500;

    public event Action<string>? Changed;

    private void Raise() => Changed?.Invoke(Text);
}
