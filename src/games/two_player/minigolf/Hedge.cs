namespace Corvane.Lumira.Minigolf;

/// <summary>Grows around the lawn, and turns red or blue.</summary>
public sealed class Hedge : Component
{
    /// <summary>Red's pictures, and blue's.</summary>
    public Renderer[][] Looks { get; set; } = [];

    public void Show(Side side, float seconds)
    {
        for (var i = 0; i < Looks.Length; i++)
        {
            foreach (var look in Looks[i]) TarselTween.Alpha(look, i == (int)side ? 1 : 0, seconds);
        }
    }
}
