/*
 * Shows a bird as one of two figures, feathered or plucked, and plays its sounds and effects. Bird
 * calls it at each change of state, while OnFrame derives the bobbing, the tilt and the gaze from
 * the body's speed and the shared fields way and hovers. Recover has to come before the first
 * Flip, because it gives way its first direction.
 */
namespace Corvane.Lumira.HappyBirds;

/// <summary>What is seen and heard of a bird, with its feathers and without.</summary>
public sealed class BirdLook : Component
{
    private const float WingBeat = 0.1f;
    private const float HoverBeat = 0.22f;
    private const float HoverHeight = 0.08f;

    /// <summary>Degrees for each unit a second up or down.</summary>
    private const float Lean = 4;

    /// <summary>How far the face sits towards the beak.</summary>
    private const float FaceShift = 0.1f;

    private const int ImpactOrder = 20;

    /// <summary>
    /// 1 when it faces right, -1 when left, and 0 until Face is first called; turning round negates
    /// it.
    /// </summary>
    private int way;

    public Bird bird { get; set; } = null!;

    public Figure figure { get; set; } = null!;

    /// <summary>Tail, crest and wing.</summary>
    public Transform profile { get; set; } = null!;

    /// <summary>The wing at rest; <see cref="jumpingBird"/> is the same in a beat.</summary>
    public SceneObject normalBird { get; set; } = null!;

    public SceneObject jumpingBird { get; set; } = null!;

    public Figure deadBird { get; set; } = null!;

    public Particles jumpParticle { get; set; } = null!;

    public ColorRamp colors { get; set; } = null!;

    public AudioClip bounceSound { get; set; } = null!;

    /// <summary>It waits in the air.</summary>
    public bool hovers { get; set; }

    /// <summary>Turns round.</summary>
    public void Flip()
    {
        Face(-way);
        figure.Squash();
    }

    public void Flap()
    {
        ShowWing(beats: true);
        // Closes the wing after the beat. While hovering, OnFrame sets the wing instead, which is
        // why Bird.Init clears hovers before it flaps.
        TarselTween.DelayedCall(Owner, () => ShowWing(beats: false), WingBeat);
        figure.Squash();
        jumpParticle.Play();
        bird.happyBirdsController.jumpSound.Play(randomPitch: 0.04f, volume: 0.5f);
    }

    /// <summary>All feathers are gone at once.</summary>
    public void Die()
    {
        var controller = bird.happyBirdsController;
        var place = Transform.Position;
        // The controller's feathers are shared, so they are moved, put on this bird's layer and
        // recoloured before they play.
        var feathers = place.X < 0 ? controller.leftHit : controller.rightHit;
        feathers.Transform.Position = place;
        feathers.Owner.SetLayerOnHierarchy(Owner.Layer);
        feathers.Colors = [colors.Light, colors.Base, colors.Glint, Color.White];
        feathers.Play();
        var side = bird.color.Side;
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, controller.views.InFront(side, place), Color.White, 0.8f, ImpactOrder);
        controller.views[side].Shake();
        ShowFeathers(false);
        deadBird.Eyes.Mood = Mood.Ouch;
        deadBird.Squash();
    }

    public void Bounce()
    {
        deadBird.Squash();
        bounceSound.Play(randomPitch: 0.04f);
    }

    public void Win()
    {
        // Bird.Win has frozen the body, so only this keeps it bobbing and beating its wings.
        hovers = true;
        figure.Eyes.Mood = Mood.Hooray;
    }

    public void Recover()
    {
        ShowFeathers(true);
        ShowWing(beats: false);
        figure.Eyes.Mood = Mood.Awake;
        hovers = true;
        Face(bird.color.Side.Forward);
    }

    protected override void OnFrame()
    {
        // One bob lasts 0.44 seconds, which is two wing beats of 0.22.
        figure.Transform.LocalPosition = new Vector3(0, hovers ? HoverHeight * MathF.Sin(MathF.Tau * Clock.Now / (2 * HoverBeat)) : 0, 0);
        // Times way, so that the beak points up in a climb on either course: rising at 5 gives 20
        // degrees facing right and -20 facing left.
        figure.Transform.LocalAngle = bird.rigidbody2d.Simulated ? way * Lean * bird.rigidbody2d.Velocity.Y : 0;
        if (hovers) ShowWing(beats: Clock.Now % HoverBeat < HoverBeat / 2);

        figure.Eyes.Target = way > 0 ? bird.spikeController.right : bird.spikeController.left;
    }

    private void Face(int direction)
    {
        way = direction;
        profile.LocalScale = new Vector3(way, 1, 1);
        // The profile is mirrored by its scale, but the face is only shifted, so it is not
        // mirrored itself.
        var face = figure.Eyes.Transform;
        face.LocalPosition = face.LocalPosition with { X = way * FaceShift };
    }

    private void ShowWing(bool beats)
    {
        jumpingBird.Active = beats;
        normalBird.Active = !beats;
    }

    private void ShowFeathers(bool value)
    {
        figure.Owner.Active = value;
        deadBird.Owner.Active = !value;
    }
}
