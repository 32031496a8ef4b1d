namespace Corvane.Lumira.Minigolf;

/// <summary>Grows around the lawn, and turns red or blue.</summary>
public sealed class Hedge : Component
{
    public PerSide<Renderer[]> Looks { get; set; } = null!;

    public void Show(Side side, float seconds)
    {
        foreach (var look in Looks[side]) TarselTween.Alpha(look, 1, seconds);
        foreach (var look in Looks[side.Other]) TarselTween.Alpha(look, 0, seconds);
    }
}
