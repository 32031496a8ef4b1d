namespace Corvane.Lumira.DiscoDance;

/// <summary>What is seen of a speaker at one side's place.</summary>
public sealed class SpeakerBox : Component
{
    private const float PopScale = 1.2f;
    private const float PopTime = 0.2f;

    /// <summary>Pops with every note.</summary>
    public SceneObject centro { get; set; } = null!;

    public Scala scriptPulsazione { get; set; } = null!;

    public void Pop() => TarselTween.Scala(centro, 1, PopTime).SetFrom(PopScale).SetCancellaTweenSimili();
}
