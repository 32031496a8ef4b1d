namespace Corvane.Lumira.FlappyDunk;

/// <summary>What a bat must fall through.</summary>
public sealed class HoopScoreArea : Component
{
    public Hoop Parent { get; set; } = null!;
}
