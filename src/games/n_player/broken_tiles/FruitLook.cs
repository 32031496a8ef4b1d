using System.Collections;

namespace Corvane.NPlayers.BrokenTiles;

/// <summary>What is seen and heard of a fruit: it waddles, worries about the ice, and drinks what it falls into.</summary>
public sealed class FruitLook : Component
{
    private const float DropHeight = 1.8f;
    private const float Floating = 1.6f;
    private const float EmergingTime = 0.3f;
    private const float FullBelly = 2.4f;
    private const float DrinkingTime = 1.1f;

    /// <summary>How much of its way from the jug's middle is left once it is full: at the edge it would have no room.</summary>
    private const float FullPlace = 0.65f;

    /// <summary>In degrees, and turns in a unit of the way.</summary>
    private const float Sway = 8;
    private const float SwayPace = 0.9f;

    private const float HopHeight = 0.5f;
    private const float SparkleSize = 0.8f;

    /// <summary>Where a word begins to rise, so that it neither covers the fruit nor leaves the jug.</summary>
    private const float WordAbove = 1;
    private const float WordBelow = -2.4f;

    /// <summary>From the middle of a full fruit to that of the burst beside it.</summary>
    private const float BurstDistance = 1.9f;

    private static readonly StringaTradotta SlurpWord = new("Slurp!");
    private static readonly StringaTradotta BurpWord = new("Burp!");

    private float way;

    public BrokenTilesEntity Fruit { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    /// <summary>What it looks at while the ice holds, and when that no longer does.</summary>
    public Transform Rival { get; set; } = null!;

    public Transform Feet { get; set; } = null!;

    /// <summary>What is seen only of one who swims.</summary>
    public SceneObject Straw { get; set; } = null!;

    public SceneObject Ripple { get; set; } = null!;

    public SceneObject Lemonade { get; set; } = null!;

    public Particles Splash { get; set; } = null!;

    public AudioClip DropSound { get; set; } = null!;

    public AudioClip LandingSound { get; set; } = null!;

    public AudioClip SplashSound { get; set; } = null!;

    public AudioClip SlurpSound { get; set; } = null!;

    public AudioClip BurpSound { get; set; } = null!;

    public void Hover()
    {
        Swim(false);
        Figure.Eyes.Mood = Mood.Awake;
        Transform.LocalScale = new Vector3(DropHeight);
    }

    public void DropIn(float seconds, Action landed)
    {
        DropSound.Play(volume: 0.5f);
        TarselTween.Scala(Owner, 1, seconds).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale).SetOnComplete(() =>
        {
            Figure.Squash();
            LandingSound.Play(randomPitch: 0.05f);
            landed();
        });
    }

    public void Rejoice(bool isLast)
    {
        Effects.Sparkles(Transform.Position, Fruit.Side.Colors.Base, SparkleSize);
        if (isLast) Effects.Confetti(Transform.Position);
        Figure.Rejoice(HopHeight);
    }

    public void Sink(float seconds)
    {
        Figure.Eyes.Mood = Mood.Ouch;
        TarselTween.Scala(Owner, 0, seconds);
    }

    /// <summary>Comes up again, with a straw. Whoever has lost the match drinks the whole jug.</summary>
    public void Slurp(bool isLast)
    {
        Swim(true);
        Figure.Eyes.Mood = Mood.Awake;
        Splash.Play();
        SplashSound.Play();
        SlurpSound.Play();
        TarselTween.Scala(Owner, Floating, EmergingTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        Effects.FloatingText(Beside(WordAbove, WordBelow), SlurpWord, Palette.Tangerine, size: 1.2f);
        if (isLast) Run(EmptyTheJug());
    }

    protected override void OnFrame()
    {
        var speed = Fruit.myRigidbody.Velocity.Length();
        way = speed > 0.1f ? way + speed * Clock.Delta : 0;
        Figure.Transform.LocalAngle = Sway * MathF.Sin(way * SwayPace * MathF.Tau);
        Figure.Eyes.Target = speed > 0.1f || !Fruit.brokenTilesController.canTap ? Rival : Feet;
    }

    private IEnumerator EmptyTheJug()
    {
        yield return Wait.Seconds(EmergingTime);
        Ripple.Active = false;
        var place = Transform.Position * FullPlace;
        TarselTween.Muovi(Owner, place, DrinkingTime);
        TarselTween.Muovi(Lemonade, place, DrinkingTime);
        TarselTween.Scala(Lemonade, 0, DrinkingTime);
        TarselTween.Scala(Owner, FullBelly, DrinkingTime);
        yield return Wait.Seconds(DrinkingTime);
        Swim(false);
        Figure.Squash();
        Figure.Eyes.Mood = Mood.Asleep;
        BurpSound.Play();
        Effects.Announce(Beside(BurstDistance, -BurstDistance), BurpWord, Fruit.Side.Colors, size: 0.8f);
    }

    /// <summary>On that side of the fruit where the jug has more room.</summary>
    private Vector3 Beside(float above, float below) =>
        Transform.Position + ((Vector2.Dot(Transform.Position2D, Screen.Up) > 0 ? below : above) * Screen.Up).ToVector3();

    private void Swim(bool value)
    {
        Straw.Active = Ripple.Active = value;
        Figure.Eyes.Lids = value ? Fruit.Side.Colors.Shade : null;
    }
}
