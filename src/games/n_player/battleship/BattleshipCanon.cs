/*
 * Turns a shower head towards a target and sends a single, reused drop there. LookAt and Shoot are
 * iterators that do nothing until they are run, and Shoot doesn't aim, so LookAt has to finish
 * first if the head is to face the target.
 */
using System.Collections;

namespace Corvane.NPlayers.Battleship;

/// <summary>A shower head that fires one big drop.</summary>
public sealed class BattleshipCanon : Component
{
    public float _lookAtAnimationTime { get; set; } = 0.5f;

    public float _canonballAirTime { get; set; } = 0.15f;

    /// <summary>The drop's size on its way.</summary>
    public Curve _canonballSizeCurve { get; set; } = null!;

    public SceneObject Canonball { get; set; } = null!;

    public Particles _shootParticle { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    public Transizione _transition { get; set; } = null!;

    public AudioClip ShootSound { get; set; } = null!;

    public void Show() => _transition.Appari();

    public void Hide() => _transition.Scompari();

    public IEnumerator LookAt(Vector3 target)
    {
        var from = Transform.Angle;
        // The head points up at angle 0, hence the 90 degrees less: for a target straight to the
        // right, direction 0 becomes -90.
        var turn = Rotations.Difference(from, Rotations.Of((target - Transform.Position).ToVector2()) - 90);
        yield return Progress.Over(_lookAtAnimationTime, t => Transform.Angle = from + turn * CurvaAnimazione.Logaritmica().Evaluate(t));
    }

    public IEnumerator Shoot(Vector3 target)
    {
        Figure.Squash();
        _shootParticle.Play();
        ShootSound.Play(randomPitch: 0.04f);
        // Read once before the flight, so the drop's path keeps its start even if the head moves
        // meanwhile.
        var mouth = _shootParticle.Transform.Position;
        Canonball.Active = true;
        yield return Progress.Over(_canonballAirTime, t =>
        {
            Canonball.Transform.Position = Vector3.Lerp(mouth, target, t);
            Canonball.Transform.LocalScale = new Vector3(_canonballSizeCurve.Evaluate(t));
        });
        Canonball.Active = false;
    }
}
