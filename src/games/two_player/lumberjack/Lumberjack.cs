namespace Corvane.Lumira.LumberjackChop;

/// <summary>
/// A beaver on one side of a tree. It bites, and a branch makes a nail of it. Each player has one on either side, and shows one
/// of them at a time.
/// </summary>
public sealed class Lumberjack : Component
{
    // Shares of the time for which it is out.
    internal const float SecondBlow = 0.31f;
    internal const float ThirdBlow = 0.59f;

    private const float PopTime = 0.3f;
    private const float Lean = 14;
    private const float Depth = 0.75f;

    private static readonly Vector3 Flat = new(1.25f, 0.55f, 1);

    /// <summary>How much of it is in the ground.</summary>
    private static readonly Curve Hammered = Curve.Smooth(
        (0, 0), (0.05f, 0.3f), (SecondBlow - 0.04f, 0.3f), (SecondBlow, 0.5f),
        (ThirdBlow - 0.04f, 0.5f), (ThirdBlow, 0.66f), (0.82f, 0.62f), (0.96f, 1.05f));

    private static readonly Curve Popping = Curve.Smooth((0, 1), (0.4f, -0.3f), (0.75f, 0.08f), (1, 0));

    private float poppedAt = float.NegativeInfinity;

    public SceneObject[] idleObjects { get; set; } = [];

    public SceneObject[] cutObjects { get; set; } = [];

    public SceneObject[] stunnedObjects { get; set; } = [];

    /// <summary>Frames for which a bite is seen.</summary>
    public int cutFrames { get; set; }

    /// <summary>Frames since the last bite.</summary>
    public int frames { get; private set; }

    public bool isStunned { get; private set; }

    /// <summary>What flies when a branch hits it.</summary>
    public Particles fail { get; set; } = null!;

    /// <summary>What flies when it bites.</summary>
    public Particles hit { get; set; } = null!;

    /// <summary>Plays for as long as it is out.</summary>
    public AudioSource source { get; set; } = null!;

    public Curve pitchCurve { get; set; } = null!;

    /// <summary>Seconds for which a branch takes it out.</summary>
    public float stunDuration { get; set; }

    public float stunTimer { get; private set; }

    public Figure figure { get; set; } = null!;

    /// <summary>All of it that goes into the ground.</summary>
    public Transform body { get; set; } = null!;

    /// <summary>Where the side is to be touched.</summary>
    public SceneObject paw { get; set; } = null!;

    public AudioClip popSound { get; set; } = null!;

    private bool isLeft => Transform.LocalPosition.X < 0;

    /// <summary>Shows that its side can be touched.</summary>
    public void Invite() => TarselTween.Punch(paw, 1.5f, tempo: 0.8f);

    public void ActivateIdle() => Show(idleObjects);

    public void ActivateCut()
    {
        Show(cutObjects);
        frames = 0;
        hit.Play();
        TarselTween.Punch(paw, 1.3f, tempo: 0.15f);
    }

    public void TakeHit()
    {
        Show(stunnedObjects);
        (isStunned, stunTimer) = (true, 0);
        figure.Eyes.Show(Mood.Ouch, stunDuration);
        source.Play();
        fail.Play();
        VFXManager.Instance!.EsplosioneFrontView(
            TipoImpatto.Radiale, InFront(Transform.Position + 1.1f * Vector3.UnitY), Color.White, 0.5f, Beavers.EffectOrder);
    }

    public void Recover()
    {
        isStunned = false;
        source.Stop();
        ActivateIdle();
    }

    /// <summary>Comes out of the ground again.</summary>
    public void PopOut()
    {
        ActivateIdle();
        popSound.Play();
        Effects.Dust(InFront(Transform.Position), Palette.Leaf.Light, 2, Beavers.ChipOrder);
        poppedAt = Clock.Now;
    }

    protected override void OnCreated()
    {
        source.Clip = LumberjackController.instance.birdSound;
        stunDuration = LumberjackController.instance.stunDuration;
        ActivateIdle();
    }

    protected override void OnFrame()
    {
        if (isStunned)
        {
            source.Pitch = pitchCurve.Evaluate(stunTimer / stunDuration);
            stunTimer = MathF.Min(stunTimer + Clock.Delta, stunDuration);
        }
        else if (frames <= cutFrames && ++frames > cutFrames)
        {
            ActivateIdle();
        }

        Pose();
    }

    private Vector3 InFront(Vector3 place) => LumberjackController.instance.places.Views.InFront(figure.Side!.Value, place);

    private void Pose()
    {
        var bite = isStunned ? 0 : MathF.Max(0, 1 - frames / (cutFrames + 1f));
        var way = isLeft ? 1 : -1;
        var sunk = isStunned ? Hammered.Evaluate(stunTimer / stunDuration) : Popping.Evaluate((Clock.Now - poppedAt) / PopTime);
        body.LocalPosition = new Vector3(0.2f * way * bite, -Depth * sunk, 0);
        body.LocalAngle = -Lean * way * bite;
        body.LocalScale = Vector3.Lerp(Vector3.One, Flat, sunk);
    }

    private void Show(SceneObject[] pose)
    {
        foreach (var item in idleObjects) item.Active = pose == idleObjects;
        foreach (var item in cutObjects) item.Active = pose == cutObjects;
        foreach (var item in stunnedObjects) item.Active = pose == stunnedObjects;
    }
}
