namespace Corvane.Lumira.Bowling;

/// <summary>The ball is heard as it rolls and seen to hit, and the hole behind the pins swallows it.</summary>
public sealed class Ball : Component
{
    private const float HoleStart = Lane.PitStart + 0.45f;
    private const float SwallowTime = 0.15f;
    private const float FastestSpeed = 12;

    private SphereCollider3D sphere = null!;
    private Vector3 lastPlace;

    public AudioSource Rolling { get; set; } = null!;

    /// <summary>What is seen of it.</summary>
    public SceneObject Picture { get; set; } = null!;

    public LaneEffects LaneEffects { get; set; } = null!;

    protected override void OnCreated() => sphere = Get<SphereCollider3D>()!;

    protected override void OnFrame()
    {
        var place = Transform.Position;
        var speed = MathF.Min(Vector3.Distance(place, lastPlace) / Clock.FrameLength, FastestSpeed) / FastestSpeed;
        lastPlace = place;
        var isInHole = place.Z > HoleStart;
        Rolling.Volume = isInHole ? 0 : 0.8f * speed;
        Rolling.Pitch = 0.7f + 0.6f * speed;
        if (isInHole == sphere.IsTrigger) return;
        sphere.IsTrigger = isInHole;
        TarselTween.Scala(Picture, isInHole ? 0 : 1, isInHole ? SwallowTime : 0);
    }

    protected override void OnCollisionStarted(Contact3D contact)
    {
        if (contact.Object.Get<Pin>() is not null) LaneEffects.ShowHit(contact.Point, contact.RelativeVelocity.Length());
    }
}
