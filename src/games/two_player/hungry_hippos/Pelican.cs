namespace Corvane.Lumira.HungryHippos;

/// <summary>Sits on its perch, shoots its beak out over the water and draws it back.</summary>
public sealed class Pelican : Component
{
    private const float BurpTime = 0.5f;
    private const float SplashVolume = 0.5f;

    /// <summary>Degrees by which the wings are thrown back in a lunge.</summary>
    private const float WingSwing = 46;

    /// <summary>How large an empty pouch is, and how much a full one is larger.</summary>
    private const float EmptyPouch = 0.6f;
    private const float PouchGrowth = 0.75f;

    private const float DeepestGulp = 0.7f;

    private float began = float.NegativeInfinity;
    private float burpEnds;

    public Side Side { get; set; }

    /// <summary>Seconds of a lunge.</summary>
    public float _reachingAnimationLength { get; set; }

    /// <summary>How far the beak gets.</summary>
    public float _hipposYMoveAmount { get; set; }

    /// <summary>The share of that way at each share of the time.</summary>
    public Curve _handAttackForwardMoveCurve { get; set; } = null!;

    /// <summary>The beak at rest, which fish bump into.</summary>
    public Collider2D _defaultColliders { get; set; } = null!;

    public SceneObject _headCloseMouth { get; set; } = null!;

    public SceneObject _headOpenMouth { get; set; } = null!;

    /// <summary>Eats what touches it.</summary>
    public Collider2D Mouth { get; set; } = null!;

    public Transform Head { get; set; } = null!;

    /// <summary>A unit long, and pulled to the head.</summary>
    public Transform Neck { get; set; } = null!;

    /// <summary>The left one, then the right one.</summary>
    public Transform[] Wings { get; set; } = [];

    public Transform Pouch { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    public Particles _waterEffect { get; set; } = null!;

    public AudioClip LungeSound { get; set; } = null!;

    public AudioClip _splashSoundEffect { get; set; } = null!;

    public AudioClip _scoringPointsSoundEffect { get; set; } = null!;

    public AudioClip _losingPointsSoundEffect { get; set; } = null!;

    public AudioClip BurpSound { get; set; } = null!;

    /// <summary>Where caught fish are drawn.</summary>
    public int ThroatOrder { get; set; }

    /// <summary>The share of all the fish that it needs.</summary>
    public float Fullness { get; set; }

    /// <summary>Fish that it liked in this lunge.</summary>
    public int Catches { get; private set; }

    /// <summary>The beak is back.</summary>
    public bool CanReach { get; private set; } = true;

    /// <summary>Does nothing while it still lunges.</summary>
    public void Lunge()
    {
        if (!CanReach) return;
        CanReach = false;
        began = Clock.Now;
        Catches = 0;
        _defaultColliders.Enabled = false;
        OpenMouth(true);
        LungeSound.Play(randomPitch: 0.05f, volume: 0.4f);
    }

    public void Catch(Fish fish, bool isRight)
    {
        fish.Vanish(Head, ThroatOrder);
        if (isRight) Catches++;
        var sound = isRight ? _scoringPointsSoundEffect : _losingPointsSoundEffect;
        sound.Play(pitch: float.Lerp(1, DeepestGulp, Fullness), randomPitch: 0.04f);
        Eyes.Show(isRight ? Mood.Hooray : Mood.Ouch);
    }

    public void Burp()
    {
        burpEnds = Clock.Now + BurpTime;
        BurpSound.Play();
        Eyes.Show(Mood.Hooray, BurpTime);
    }

    protected override void OnFrame()
    {
        var progress = MathF.Min(1, (Clock.Now - began) / _reachingAnimationLength);
        if (Mouth.Enabled && progress >= 0.5f) Snap();
        if (!CanReach && progress >= 1) Rest();

        var reach = _handAttackForwardMoveCurve.Evaluate(progress);
        Head.LocalPosition = new Vector3(0, Neck.LocalPosition.Y + reach * _hipposYMoveAmount, 0);
        Neck.LocalScale = new Vector3(1, MathF.Max(0.01f, reach * _hipposYMoveAmount), 1);
        for (var i = 0; i < Wings.Length; i++) Wings[i].LocalAngle = (1 - 2 * i) * WingSwing * reach;
        Pouch.LocalScale = new Vector3(EmptyPouch + PouchGrowth * Fullness, 1, 1);
        if (CanReach) Show(isOpen: Clock.Now < burpEnds);
    }

    private void OpenMouth(bool open)
    {
        Mouth.Enabled = open;
        Show(open);
    }

    private void Show(bool isOpen)
    {
        _headOpenMouth.Active = isOpen;
        _headCloseMouth.Active = !isOpen;
    }

    private void Snap()
    {
        OpenMouth(false);
        _waterEffect.Play();
        _splashSoundEffect.Play(randomPitch: 0.1f, volume: SplashVolume);
    }

    private void Rest()
    {
        CanReach = true;
        _defaultColliders.Enabled = true;
    }
}
