namespace Corvane.Lumira.Pool;

/// <summary>The black ball. Its number turns as fast as it rolls, and sleeps until it may fall.</summary>
public sealed class PallaOtto : Component
{
    public Body2D myRigidbody { get; set; } = null!;

    public SpriteRenderer scritta { get; set; } = null!;

    public Sprite Awake { get; set; } = null!;

    public Sprite Asleep { get; set; } = null!;

    public bool IsAwake { set => scritta.Sprite = value ? Awake : Asleep; }

    protected override void OnFrame()
    {
        var speed = myRigidbody.Velocity.Length();
        if (speed > 0) scritta.Transform.LocalAngle += speed;
        else scritta.Transform.LocalAngle = 0;
    }
}
