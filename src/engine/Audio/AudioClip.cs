namespace Engine;

/// <summary>A sound. It is made from its recipe when it is first needed, off the main thread.</summary>
public sealed class AudioClip
{
    private AudioClip(string name, float length) => (Name, Length) = (name, length);

    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Length { get; }
}
