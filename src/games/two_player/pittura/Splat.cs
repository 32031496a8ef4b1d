namespace Corvane.Lumira.Pittura;

/// <summary>Paint that hits the floor around one place. Only the camera that paints the floor sees it.</summary>
public sealed class Splat : Component
{
    /// <summary>Enough for that camera to see it.</summary>
    private const float Moment = 0.05f;

    /// <param name="size">1 covers a sixth of the floor.</param>
    public void Play(Vector2 place, float size = 1)
    {
        Owner.Active = true;
        Transform.Position2D = place;
        Transform.Angle = Randomness.Range(0f, 360f);
        Transform.LocalScale = new Vector3(size);
        TarselTween.DelayedCall(Owner, () => Owner.Active = false, Moment);
    }
}
