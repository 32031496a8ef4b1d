/// <summary>What a camera feels of the game.</summary>
public static class CameraShakes
{
    private const float Reach = 0.03f;

    /// <summary>Something heavy happened: strength 1 is a goal.</summary>
    public static void Shake(this Camera camera, float strength = 1) =>
        camera.Push(Rotations.Direction(Randomness.Range(0f, 360f)) * strength);

    /// <summary>Something heavy happened that pushes towards one side: length 1 is a goal.</summary>
    public static void Push(this Camera camera, Vector2 way) =>
        (camera.Get<CameraShake>() ?? camera.Owner.Add<CameraShake>()).Push(way * camera.Size * Reach);
}
