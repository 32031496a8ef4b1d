namespace Corvane.Lumira.HotPotato;

/// <summary>The potato: it lies in somebody's hands, flies, or is mash.</summary>
public sealed class Ball : Component
{
    public Body2D body { get; set; } = null!;

    /// <summary>What is gone when it is mash.</summary>
    public SpriteRenderer picture { get; set; } = null!;

    /// <summary>Points where it would fly, as long as it is held.</summary>
    public SceneObject aim { get; set; } = null!;

    public Particles steam { get; set; } = null!;

    public TrailRenderer trail { get; set; } = null!;

    public AudioSource sizzling { get; set; } = null!;

    public Transform shadow { get; set; } = null!;

    /// <summary>The fire in the middle throws the shadow outwards: so many times as far from there as the potato.</summary>
    public float distanceMultiplier { get; set; }

    public bool isFlying => body.Simulated;

    /// <summary>Brings it into somebody's hands, fresh if it was mash.</summary>
    public void PutInto(Transform hands)
    {
        Stop();
        Transform.SetParent(hands, keepWorldPose: false);
        Transform.LocalPosition = Vector3.Zero;
        Transform.LocalAngle = 0;
        aim.Active = true;
        Show(true);
    }

    /// <param name="air">What it flies through.</param>
    public void Fly(Vector2 velocity, Transform air)
    {
        Transform.SetParent(air);
        body.Simulated = true;
        body.Velocity = velocity;
        trail.Emitting = true;
        aim.Active = false;
    }

    public void Burst()
    {
        Stop();
        Show(false);
    }

    public void SetShadowScale(float scale) => shadow.LocalScale = new Vector3(scale);

    protected override void OnLateFrame()
    {
        shadow.Position = Transform.Position * distanceMultiplier;
        picture.Transform.Angle = 0;

        // A small window ends before a throw that nobody catches does.
        picture.Transform.Position = Camera.Main!.KeepInView(Transform.Position, picture.Bounds.Size);
    }

    private void Stop()
    {
        body.Velocity = Vector2.Zero;
        body.Simulated = false;
        trail.Emitting = false;
    }

    private void Show(bool value)
    {
        picture.Color = picture.Color.WithAlpha(value ? 1 : 0);
        SetShadowScale(value ? 1 : 0);
        steam.Emitting = value;
        sizzling.Muted = !value;
    }
}
