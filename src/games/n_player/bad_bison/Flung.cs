namespace Corvane.NPlayers.BadBison;

/// <summary>Flies off and falls, until it is put back where it was.</summary>
public sealed class Flung : Component
{
    private const float Gravity = 22;

    private Transform home = null!;
    private Vector3 place;
    private Vector2 velocity;
    private float spin;
    private float start;

    /// <param name="turn">Degrees a second.</param>
    /// <param name="pause">Seconds for which it hangs in the air before.</param>
    public void Fly(Vector2 speed, float turn, float pause = 0)
    {
        (velocity, spin, start) = (speed, turn, Clock.Now + pause);
        Transform.SetParent(home.Parent);
        Enabled = true;
    }

    public void PutBack()
    {
        Enabled = false;
        Transform.SetParent(home);
        (Transform.LocalPosition, Transform.LocalAngle, Transform.LocalScale) = (place, 0, Vector3.One);
    }

    protected override void OnCreated()
    {
        home = Transform.Parent!;
        place = Transform.LocalPosition;
    }

    protected override void OnFrame()
    {
        if (Clock.Now < start) return;
        velocity.Y -= Gravity * Clock.Delta;
        Transform.Position2D += velocity * Clock.Delta;
        Transform.LocalAngle += spin * Clock.Delta;
    }
}
