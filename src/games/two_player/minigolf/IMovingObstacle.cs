namespace Corvane.Lumira.Minigolf;

/// <summary>Something whose movement decides whether a ball passes.</summary>
public interface IMovingObstacle
{
    /// <summary>Both sides putt at the same moment of its movement if they take the same time.</summary>
    void StartOver();
}
