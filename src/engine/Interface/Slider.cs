namespace Engine;

public sealed class Slider : Selectable
{
    public float Min { get; set; }

    public float Max { get; set; } = 1;

    public float Value { get; set; }

    public event Action<float>? Changed;

    /// <summary>The finger let go.</summary>
    public event Action? Released;

    /// <summary>Sets the value without telling anyone.</summary>
    public void SetQuietly(float value) => Value = value;

    private void Raise()
    {
        Changed?.Invoke(Value);
        Released?.Invoke();
    }
}
