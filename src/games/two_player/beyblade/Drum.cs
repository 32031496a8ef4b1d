using System.Collections;

namespace Corvane.Lumira.Beyblade;

/// <summary>
/// Answers every clash with a beat, the deeper the nearer to the rim, and every fall with the end of a joke.
/// Its rim blinks when play begins, and as long as a top is about to fall.
/// </summary>
public sealed class Drum : Component
{
    private const float WaveTime = 0.45f;
    private const float FlashTime = 0.9f;
    private const float BlinkLength = 0.18f;

    /// <summary>Seconds from a top's fall to the first stroke; with the last one it lands.</summary>
    private const float Suspense = 0.7f;

    /// <summary>How far a stick strikes, as a share of its way to the middle.</summary>
    private const float Stroke = 0.14f;
    private const float StrokeTime = 0.16f;

    private const float CymbalSwing = 1.03f;

    private float litUntil;
    private int strokes;

    public ControllerBeyBlade Game { get; set; } = null!;

    /// <summary>From the middle to where a top is in danger.</summary>
    public float Brink { get; set; }

    /// <summary>A ring that runs over the skin.</summary>
    public SpriteRenderer Wave { get; set; } = null!;

    /// <summary>The light on the rim.</summary>
    public SceneObject Rim { get; set; } = null!;

    /// <summary>What the drum stands on.</summary>
    public SceneObject Cymbal { get; set; } = null!;

    public SceneObject[] Sticks { get; set; } = [];

    public AudioClip BeatSound { get; set; } = null!;

    public AudioClip FallSound { get; set; } = null!;

    public void Flash() => litUntil = Clock.Now + FlashTime;

    /// <param name="distance">From the middle.</param>
    public void Beat(float distance)
    {
        BeatSound.Play(TarselFramework.Remap(distance, 0, Brink, 1.3f, 0.8f));
        Strike();
        TarselTween.Cancella(Wave.Owner);
        TarselTween.Scala(Wave.Owner, 1, WaveTime).SetFrom(0.2f);
        TarselTween.Alpha(Wave, 0, WaveTime).SetFrom(1);
    }

    public void Mock(TopLook falling) => Run(EndJoke(falling));

    protected override void OnFrame()
    {
        var isLit = Clock.Now < litUntil || IsOnBrink(Game.giocatoreSUD) || IsOnBrink(Game.giocatoreNORD);
        Rim.Active = isLit && Clock.Now % BlinkLength < BlinkLength / 2;
    }

    private bool IsOnBrink(Beyblade top) => !top.morto && top.DistanceFromMiddle > Brink;

    private IEnumerator EndJoke(TopLook falling)
    {
        yield return Wait.Seconds(Suspense);
        FallSound.Play();
        Strike();
        yield return Wait.Seconds(TopSounds.FirstPause);
        Strike();
        yield return Wait.Seconds(TopSounds.SecondPause);
        TarselTween.Punch(Cymbal, CymbalSwing);
        Effects.Sparkles(falling.Transform.Position, Palette.Sun.Glint);
    }

    /// <summary>One stick after the other.</summary>
    private void Strike()
    {
        var stick = Sticks[strokes++ % Sticks.Length];
        TarselTween.Salta(stick, -Stroke * stick.Transform.LocalPosition, StrokeTime).SetLocalCoordinate();
    }
}
