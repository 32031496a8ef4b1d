namespace Corvane.Lumira.Stercorari;

/// <summary>A side's home. The child in it waves until somebody brings the ball.</summary>
public sealed class Burrow : Component
{
    private const float RollingTime = 0.5f;

    /// <summary>What is seen of a ball that lies in it.</summary>
    private const float Depth = 0.6f;

    public Figure Child { get; set; } = null!;

    public void TakeIn(SceneObject ball)
    {
        TarselTween.Muovi(ball, Transform.Position, RollingTime);
        TarselTween.Scala(ball, Depth, RollingTime);
        Child.Eyes.Show(Mood.Hooray, 2);
        Child.Squash();
    }
}
