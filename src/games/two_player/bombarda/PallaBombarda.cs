using System.Collections;

namespace Corvane.Lumira.Bombarda;

/// <summary>A cannonball. Where it comes down, it hits all knights of the other side.</summary>
public sealed class PallaBombarda : Component
{
    private const float Height = 1.3f;
    private const float BlastShake = 0.4f;

    /// <summary>Radius of a blast.</summary>
    public float raggioImpatto { get; set; }

    public Particles Blast { get; set; } = null!;

    public AudioClip suonoMassoRotto { get; set; } = null!;

    /// <param name="seconds">That it flies.</param>
    public void Lancia(Vector2 goal, float seconds, Bombarda cannon) => Run(Fly(goal, seconds, cannon));

    private IEnumerator Fly(Vector2 goal, float seconds, Bombarda cannon)
    {
        TarselTween.Muovi(Owner, goal.ToVector3(), seconds);
        TarselTween.Punch(Owner, Height, tempo: seconds);
        yield return Wait.Seconds(seconds);
        Blast.Transform.Position = Transform.Position;
        Blast.Play();
        suonoMassoRotto.Play(randomPitch: 0.1f);
        var hit = cannon.Enemies.Where(knight => Vector2.Distance(knight.Transform.Position2D, goal) < raggioImpatto).ToList();
        foreach (var (number, knight) in hit.Index()) knight.Esplodi(number);
        cannon.controller.Camera.Shake(BlastShake * (1 + hit.Count));
        Owner.Active = false;
    }
}
