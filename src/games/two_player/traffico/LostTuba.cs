using System.Collections;

namespace Corvane.Lumira.Traffico;

/// <summary>It has rolled off a lorry. Its fall at the start shows everybody that the bridge has no railings.</summary>
public sealed class LostTuba : Component
{
    private const float Spin = 200;
    private const float FallTime = 0.45f;

    /// <summary>From the middle of the road to its edge, and to where it hits the water.</summary>
    public (float Edge, float Sea) Way { get; set; }

    public Particles Spray { get; set; } = null!;

    public AudioClip Splash { get; set; } = null!;

    public void RollOff() => Run(Fall());

    protected override void OnFrame() => Transform.LocalAngle -= Spin * Clock.Delta;

    private IEnumerator Fall()
    {
        TarselTween.MuoviX(Owner, Way.Edge, 2 * FallTime);
        yield return Wait.Seconds(2 * FallTime);
        TarselTween.MuoviX(Owner, Way.Sea, FallTime);
        TarselTween.Scala(Owner, 0.3f, FallTime);
        yield return Wait.Seconds(FallTime);
        Transform.LocalScale = Vector3.One;
        Get<SpriteRenderer>()!.Enabled = false;
        Spray.Play();
        Splash.Play();
    }
}
