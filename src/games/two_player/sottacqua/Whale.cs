using System.Collections;

namespace Corvane.Lumira.Sottacqua;

/// <summary>
/// Drifts behind the fish, half asleep. It keeps to the height of whoever is nearest, opens its mouth the wider the nearer that
/// one is, and yawns. Who has lost ends in it.
/// </summary>
public sealed class Whale : Component
{
    private const float FollowingTime = 0.9f;
    private const float MostRise = 1.7f;

    /// <summary>From its mouth to a fish that it hardly notices.</summary>
    private const float Sight = 9;

    // Of its mouth, as shares of its height.
    private const float Closed = 0.12f;
    private const float Ajar = 0.35f;

    private const float OpeningTime = 0.25f;
    private const float ClosingTime = 0.06f;
    private const float YawnTime = 1.5f;
    private const float YawnPause = 6;

    // Of its meal. Time passes slowly until its mouth closes.
    private const float SwallowTime = 0.45f;
    private const float SwallowPace = 0.4f;
    private const float DigestionTime = 0.3f;
    private const float Lunge = 3.5f;
    private const float Greed = 1.3f;
    private const float GulpSize = 1.3f;
    private const float SwallowedSize = 0.25f;

    private static readonly StringaTradotta Gulp = new("Gulp!");

    /// <summary>From the middle of the view.</summary>
    private static readonly Vector3 GulpPlace = new(6, 0, 0);

    private float opening;
    private float openingSpeed;
    private float rise;
    private float risingSpeed;
    private float yawnsUntil;
    private float nextYawn = float.PositiveInfinity;
    private bool isFull;

    public ControllerSottacqua controller { get; set; } = null!;

    public Transform Mouth { get; set; } = null!;

    /// <summary>The lips of a mouth that is closed.</summary>
    public SceneObject Lips { get; set; } = null!;

    public Particles Breath { get; set; } = null!;

    /// <summary>What it spits out.</summary>
    public Particles Leftover { get; set; } = null!;

    public AudioClip YawnSound { get; set; } = null!;

    public AudioClip GulpSound { get; set; } = null!;

    public AudioClip BurpSound { get; set; } = null!;

    private Vector2 Nearest
    {
        get
        {
            var (red, blue) = (controller.pesceRosso.Transform.Position2D, controller.pesceBlu.Transform.Position2D);
            return red.X < blue.X ? red : blue;
        }
    }

    /// <summary>From 0 to 1, when a fish touches it.</summary>
    private float Nearness => Math.Clamp(1 - (Nearest.X - Mouth.Position.X) / Sight, 0, 1);

    public void Yawn()
    {
        yawnsUntil = Clock.Now + YawnTime;
        nextYawn = Clock.Now + YawnPause;
        YawnSound.Play(randomPitch: 0.04f, volume: 0.3f + 0.7f * Nearness);
        Breath.Play();
    }

    public void Swallow(PesceSottacqua[] meal) => Run(Eat(meal));

    protected override void OnFrame()
    {
        if (Clock.Now > nextYawn && !isFull) Yawn();
        var open = isFull ? 0 : Clock.Now < yawnsUntil ? 1 : controller.inizializzato ? float.Lerp(Ajar, 1, Nearness) : 0;
        opening = Approach.Step(opening, open, ref openingSpeed, isFull ? ClosingTime : OpeningTime, Clock.Delta);
        Mouth.LocalScale = new Vector3(1, opening, 1);
        Mouth.Owner.Active = opening > Closed;
        Lips.Active = !Mouth.Owner.Active;
        rise = Approach.Step(rise, Math.Clamp(Nearest.Y, -MostRise, MostRise), ref risingSpeed, FollowingTime, Clock.Delta);
        Transform.LocalPosition = Transform.LocalPosition with { Y = rise };
    }

    private IEnumerator Eat(PesceSottacqua[] meal)
    {
        yawnsUntil = float.PositiveInfinity;
        SlowMotion.Start(SwallowPace);
        foreach (var fish in meal) SuckIn(fish);
        TarselTween.MuoviX(Owner, Transform.LocalPosition.X + Lunge, SwallowTime).SetLocalCoordinate();
        TarselTween.Scala(Owner, Greed, SwallowTime);
        yield return Wait.Seconds(SwallowTime);
        SlowMotion.End();
        foreach (var fish in meal) fish.Owner.Active = false;
        isFull = true;
        GulpSound.Play();
        Camera.Main!.Shake();
        Effects.Announce(Transform.Parent!.Position + GulpPlace, Gulp, Palette.Sun, GulpSize);
        yield return Wait.Seconds(DigestionTime);
        BurpSound.Play();
        Breath.Play();
        Leftover.Play();
    }

    private void SuckIn(PesceSottacqua fish)
    {
        fish.rigidbodyPesce.Simulated = false;
        fish.Look.Spin();
        var from = fish.Transform.Position;
        TarselTween.Scala(fish.Owner, SwallowedSize, SwallowTime).SetCurvaAnimazione(CurvaAnimazione.Esponenziale());
        TarselTween.Valore(fish.Owner, 0f, 1f, SwallowTime)
            .SetCurvaAnimazione(CurvaAnimazione.Esponenziale())
            .SetOnUpdate((float share) => fish.Transform.Position = Vector3.Lerp(from, Mouth.Position, share));
    }
}
