namespace Engine;

/// <summary>Where a <see cref="Held"/> note's instrument resounds, in hertz, how widely, and how strongly.</summary>
public readonly record struct HeldBody(float Frequency, float Width, float Gain)
{
    internal float At(float frequency)
    {
        var away = (frequency - Frequency) / Width;
        return Gain / (1 + away * away);
    }
}
