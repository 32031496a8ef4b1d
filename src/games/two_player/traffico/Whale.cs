using System.Collections;

namespace Corvane.Lumira.Traffico;

/// <summary>Comes up where a car has fallen into the sea, and lifts it out on its fountain.</summary>
public sealed class Whale : Component
{
    private const float ComingUp = 0.3f;

    /// <summary>Share of its usual height that the camera then sees.</summary>
    private const float Closeness = 0.68f;

    /// <summary>How far the car tilts on the fountain, in degrees, and how fast.</summary>
    private const float Sway = 13;
    private const float Pace = 10;

    private static readonly Curve Jet = Curve.Smooth((0, 0), (0.6f, 1.2f), (1, 1));

    /// <summary>What is hidden until it comes up.</summary>
    public SceneObject Look { get; set; } = null!;

    /// <summary>The middle of all that is then to be seen.</summary>
    public Transform Middle { get; set; } = null!;

    public Transform Fountain { get; set; } = null!;

    /// <summary>The car on the fountain, which is that high.</summary>
    public Transform Rider { get; set; } = null!;

    public float Height { get; set; }

    public AudioClip Song { get; set; } = null!;

    /// <summary>The camera comes closer, to where the car will hit the water.</summary>
    /// <returns>Where it will look.</returns>
    public Vector2 Attract(Camera camera, Vector2 fall, float seconds)
    {
        var (size, from, to) = (camera.Size, camera.Transform.Position2D, StaysUpright.PlaceOf(Middle) + fall);
        TarselTween.Valore(Owner, 0f, 1f, seconds).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth).SetOnUpdate((float share) =>
        {
            camera.Size = size * float.Lerp(1, Closeness, share);
            camera.Transform.Position2D = Vector2.Lerp(from, to, share);
        });
        return to;
    }

    public IEnumerator ComeUp()
    {
        Look.Active = true;
        Lift(0);
        TarselTween.Punch(Look, 1.25f);
        yield return Wait.Seconds(ComingUp / 2);
        Song.Play();
        TarselTween.Valore(Look, 0f, 1f, ComingUp).SetOnUpdate((float share) => Lift(Jet.Evaluate(share)));
        yield return Wait.Seconds(ComingUp);
    }

    protected override void OnFrame() => Rider.LocalAngle = Sway * MathF.Sin(Pace * Clock.Now);

    private void Lift(float share)
    {
        Fountain.LocalScale = new Vector3(1, share, 1);
        Rider.LocalPosition = Fountain.LocalPosition + new Vector3(0, share * Height, 0);
    }
}
