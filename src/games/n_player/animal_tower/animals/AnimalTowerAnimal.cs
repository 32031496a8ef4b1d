namespace Corvane.NPlayers.AnimalTower;

/// <summary>An animal: first it hangs from a glove and is moved and turned, then it is dropped and is part of the tower.</summary>
public sealed partial class AnimalTowerAnimal : Component
{
    /// <summary>Speed times weight.</summary>
    private const float LoudestLanding = 5;

    private const float EyePop = 1.4f;
    private const float EyePopTime = 0.35f;

    private Action onDrop = null!;
    private AnimalTowerController controller = null!;

    public AnimalTowerKind Kind { get; set; } = null!;

    public Body2D Body { get; set; } = null!;

    public PolygonCollider2D Collider { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    public ControlState controlState { get; private set; }

    /// <summary>It lies in the hedge.</summary>
    public bool isDead { get; private set; }

    public bool HasLanded { get; private set; }

    public Rect Bounds => Collider.Bounds;

    /// <summary>Nothing moves it.</summary>
    public bool IsFrozen
    {
        set
        {
            Body.FreezeX = Body.FreezeY = Body.FreezeRotation = value;
            if (!value) Body.WakeUp();
        }
    }

    public void Setup(Action onDrop, AnimalTowerController controller)
    {
        this.onDrop = onDrop;
        this.controller = controller;
        controlState = controller.IsComputersTurn ? ControlState.ControlledByBot : ControlState.ControlledByPlayer;
        AnimalTowerDropHandler.onDropClicked += Drop;
        Body.GravityScale = 0;
        var size = MathF.Max(Bounds.Width, Bounds.Height);
        Body.Position = new Vector2(0, AnimalTowerUtils.GetTopOfStack() + controller.settings.spawnOffset + size / 2);
        DefineScreenBounds();
        if (controlState == ControlState.ControlledByBot) Run(BotControl());
    }

    /// <summary>It has come down on something.</summary>
    public void Land(Contact2D contact)
    {
        HasLanded = true;
        if (!controller.wobblyStack)
        {
            AnimalTowerUtils.UnfreezeAllAnimals();
            Body.Drag = controller.settings.linearDragAfterFirstCollision;
            Body.AngularDrag = controller.settings.angularDragAfterFirstCollision;
        }

        Figure.Squash();
        (Kind.Landing ?? controller.settings.landingSound).PlayHit(contact.RelativeVelocity.Length() * Body.Mass, LoudestLanding);
        Effects.Dust(contact.Point.ToVector3(), Color.White, MathF.Sqrt(Bounds.Width));
    }

    /// <summary>Its eyes pop open.</summary>
    public void Startle()
    {
        Figure.Eyes.Mood = Mood.Awake;
        Figure.Eyes.Target = controller.currentAnimal!.Transform;
        TarselTween.Punch(Figure.Eyes.Owner, new Vector3(EyePop * Kind.FaceSize), EyePopTime);
    }

    /// <summary>Nothing holds it any more: it cries.</summary>
    public void Fall()
    {
        Kind.Cry.Play();
        Figure.Eyes.Mood = Mood.Ouch;
    }

    public void Die()
    {
        isDead = true;
        Owner.Active = false;
    }

    protected override void OnFrame()
    {
        if (controlState == ControlState.ControlledByBot) controller.dragManager.EndAnyDrag();
        if (controlState != ControlState.ControlledByPlayer) return;
        HandlePlayerMovement();
        HandlePlayerRotation();
    }

    protected override void OnDestroyed() => AnimalTowerDropHandler.onDropClicked -= Drop;

    private void Drop()
    {
        AnimalTowerDropHandler.onDropClicked -= Drop;
        CancelAnimatedRotationRoutine();
        controlState = ControlState.NotControlled;
        onDrop();
        if (controller.wobblyStack) AnimalTowerUtils.UnfreezeAllAnimals();
        else Body.Mass = controller.settings.initialMass;
        Haptic.LightFeedback();
        controller.settings.dropSound.Play();
        controller.dragManager.EndAnyDrag();
        Body.GravityScale = controller.settings.animalGravityScale;
    }
}
