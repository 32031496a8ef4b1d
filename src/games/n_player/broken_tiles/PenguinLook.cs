namespace Corvane.NPlayers.BrokenTiles;

/// <summary>What is seen and heard of a penguin: it waddles, worries about the ice, and drinks what it falls into.</summary>
public sealed class PenguinLook : Component
{
    private const float DropHeight = 1.8f;
    private const float Floating = 1.15f;
    private const float EmergingTime = 0.3f;

    /// <summary>In degrees, and turns in a unit of the way.</summary>
    private const float Sway = 8;
    private const float SwayPace = 0.9f;

    private const float HopHeight = 0.5f;

    /// <summary>Where a word begins to rise, so that it neither covers the face nor leaves the jug.</summary>
    private const float WordAbove = 1;
    private const float WordBelow = -1.9f;

    private static readonly StringaTradotta SlurpWord = new("Slurp!");

    private float way;

    public BrokenTilesEntity Penguin { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    /// <summary>What it looks at while the ice holds, and when that no longer does.</summary>
    public Transform Rival { get; set; } = null!;

    public Transform Feet { get; set; } = null!;

    /// <summary>What is seen only of one who swims.</summary>
    public SceneObject Straw { get; set; } = null!;

    public SceneObject Ripple { get; set; } = null!;

    public Particles Splash { get; set; } = null!;

    public AudioClip LandingSound { get; set; } = null!;

    public AudioClip SplashSound { get; set; } = null!;

    public AudioClip SlurpSound { get; set; } = null!;

    public void DropIn(float seconds)
    {
        Swim(false);
        Figure.Eyes.Mood = Mood.Awake;
        Transform.LocalScale = new Vector3(DropHeight);
        TarselTween.Scala(Owner, 1, seconds).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale).SetOnComplete(() =>
        {
            Figure.Squash();
            LandingSound.Play(randomPitch: 0.05f);
        });
    }

    public void Rejoice(bool isLast)
    {
        if (isLast) Effects.Confetti(Transform.Position);
        Figure.Rejoice(HopHeight);
    }

    public void Sink(float seconds)
    {
        Figure.Eyes.Mood = Mood.Ouch;
        TarselTween.Scala(Owner, 0, seconds);
    }

    /// <summary>Comes up again, with a straw.</summary>
    public void Slurp()
    {
        Swim(true);
        Figure.Eyes.Mood = Mood.Awake;
        Splash.Play();
        SplashSound.Play();
        SlurpSound.Play();
        TarselTween.Scala(Owner, Floating, EmergingTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        var aside = Vector2.Dot(Transform.Position2D, Screen.Up) > 0 ? WordBelow : WordAbove;
        Effects.FloatingText(Transform.Position + (aside * Screen.Up).ToVector3(), SlurpWord, Palette.Tangerine, size: 1.2f);
    }

    protected override void OnFrame()
    {
        var speed = Penguin.myRigidbody.Velocity.Length();
        way = speed > 0.1f ? way + speed * Clock.Delta : 0;
        Figure.Transform.LocalAngle = Sway * MathF.Sin(way * SwayPace * MathF.Tau);
        Figure.Eyes.Target = speed > 0.1f || !Penguin.brokenTilesController.canTap ? Rival : Feet;
    }

    private void Swim(bool value)
    {
        Straw.Active = Ripple.Active = value;
        Figure.Eyes.Lids = value ? Penguin.Side.Colors.Shade : null;
    }
}
