using System.Collections;

namespace Corvane.NPlayers.Wrestle;

/// <summary>
/// A tower of hair spray. When something touches it, the air goes out of it: its owner looks up, finds nothing there,
/// and only then understands. All that takes real time, however slowly the match runs.
/// </summary>
public sealed class Quiff : Component
{
    private const float BreathTime = 0.55f;
    private const float SilentTime = 0.4f;
    private const float Flat = 0.12f;
    private const float Wide = 1.5f;

    public SpriteRenderer Hair { get; set; } = null!;

    /// <summary>What is left of it.</summary>
    public SceneObject Mop { get; set; } = null!;

    public Particles Spray { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    public AudioClip Wail { get; set; } = null!;

    public void Collapse()
    {
        foreach (var shape in Owner.GetAllInChildren<Collider2D>()) shape.Enabled = false;
        Run(Deflate());
    }

    private IEnumerator Deflate()
    {
        Eyes.Mood = Mood.Awake;
        Eyes.Target = Hair.Transform;
        Spray.Play();
        for (var passed = 0f; passed < BreathTime; passed += Clock.PlayDelta)
        {
            // It flutters as it sinks.
            var share = passed / BreathTime;
            var flutter = 0.06f * MathF.Sin(60 * passed) * (1 - share);
            Hair.Transform.LocalScale = new Vector3(float.Lerp(1, Wide, share * share) - flutter, float.Lerp(1, Flat, share) + flutter, 1);
            yield return null;
        }

        Spray.Stop();
        Hair.Enabled = false;
        Mop.Active = true;
        yield return Wait.PlaySeconds(SilentTime);
        Eyes.Mood = Mood.Ouch;
        Wail.Play();
    }
}
