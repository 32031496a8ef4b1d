using System.Collections;

namespace Corvane.Lumira.Bowling;

/// <summary>The ball is heard as it rolls and seen to hit, and the hole behind the pins swallows it.</summary>
public sealed class Ball : Component
{
    private const float HoleStart = Lane.PitStart + 0.45f;
    private const float SwallowTime = 0.15f;

    /// <summary>How slowly time runs when the first pin is hit, and for how long of it.</summary>
    private const float HitPace = 0.4f;
    private const float HitTime = 0.28f;

    private SphereCollider3D sphere = null!;
    private bool hasHit;

    public Body3D Body { get; set; } = null!;

    public MotorSound Rolling { get; set; } = null!;

    /// <summary>What is seen of it.</summary>
    public SceneObject Picture { get; set; } = null!;

    public LaneEffects LaneEffects { get; set; } = null!;

    protected override void OnCreated() => sphere = Get<SphereCollider3D>()!;

    protected override void OnFrame()
    {
        if (Body.IsKinematic) hasHit = false;
        var isInHole = Transform.Position.Z > HoleStart;
        Rolling.IsOff = isInHole;
        if (isInHole == sphere.IsTrigger) return;
        sphere.IsTrigger = isInHole;
        TarselTween.Scala(Picture, isInHole ? 0 : 1, isInHole ? SwallowTime : 0);
    }

    protected override void OnCollisionStarted(Contact3D contact)
    {
        if (contact.Object.Get<Pin>() is null) return;
        LaneEffects.ShowHit(contact.Point, contact.RelativeVelocity.Length());
        if (hasHit) return;
        hasHit = true;
        Run(StretchMoment());
    }

    private static IEnumerator StretchMoment()
    {
        SlowMotion.Start(HitPace);
        yield return Wait.Seconds(HitTime);
        SlowMotion.End();
    }
}
