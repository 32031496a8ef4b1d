namespace Engine;

public sealed class Toggle : Selectable
{
    public bool IsOn { get; set; }

    public event Action<bool>? Changed;

    private void Raise() => Changed?.Invoke(IsOn);
}
