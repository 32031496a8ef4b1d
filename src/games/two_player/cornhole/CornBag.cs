using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Cornhole;

/// <summary>
/// A bag. It is dragged and flicked, flies over the lawn at a height of its own (its z), slides where it lands and naps there.
/// </summary>
public sealed partial class CornBag : Component
{
    private const float LowestDrag = 0.1f;
    private const float GrowTime = 0.3f;
    private const float LiftTime = 0.1f;

    private const float LoudestPush = 9;

    /// <summary>What is left of a swing a second after the edge of the area stopped the hand.</summary>
    private const float SwingLeft = 0.005f;

    private ControllerCornhole _controller = null!;
    private bool _dragging;
    private float _swing;
    private float _zSpeed;

    public Body2D Body { get; set; } = null!;

    public Touchable Touchable { get; set; } = null!;

    public Draggable Draggable { get; set; } = null!;

    /// <summary>What is seen of the bag, above its shadow.</summary>
    public SceneObject Picture { get; set; } = null!;

    public SceneObject Shadow { get; set; } = null!;

    /// <summary>Lies around a bag that may be taken.</summary>
    public SceneObject Ring { get; set; } = null!;

    public TrailRenderer Trail { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    public Mouth Mouth { get; set; } = null!;

    public Player Player { get; set; }

    public bool AI { get; private set; }

    public bool Thrown { get; private set; }

    public bool Landed { get; private set; }

    public bool Moving { get; set; }

    /// <summary>It lies ready, and somebody may take it.</summary>
    public bool IsReady { get; private set; }

    internal BagShape Shape { get; set; } = null!;

    public Vector2 Place => Body.Position;

    private float Height
    {
        get => Transform.Position.Z;
        set => Transform.Position = Transform.Position with { Z = value };
    }

    private CircleCollider2D Collider => Get<CircleCollider2D>()!;

    /// <summary>Puts it to sleep on its side's towel. It can't be touched there.</summary>
    public void Initialize(ControllerCornhole controller, int bagId, bool ai)
    {
        _controller = controller;
        AI = ai;
        Body.Simulated = false;
        Touchable.tocchiMassimiConsentiti = 0;
        Draggable.eventoOnBeginDrag += OnBeginDrag;
        Draggable.eventoOnEndDrag += OnEndDrag;
        Shape.Edges = controller._board.Edges;
        Picture.Get<SortingGroup>()!.SortingOrder = controller.bagSortingOrder + bagId;
        Transform.LocalScale = Vector3.Zero;
        TarselTween.Scala(Owner, controller.standbyBagScale, GrowTime).SetDelay(bagId * GrowTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    /// <summary>It is the next one, and hops to the throwing spot, where it grows until it may be taken.</summary>
    public void Come(Action ready)
    {
        Eyes.Target = _controller._board.Hole.Transform;
        Eyes.Mood = Mood.Awake;
        Picture.Get<SortingGroup>()!.SortingOrder = _controller.bagSortingOrder;
        TarselTween.Salta(Picture, new Vector3(0, 2 * Shape.Radius, 0), HopTime).SetLocalCoordinate();
        TarselTween.Muovi(Owner, _controller.BagLaunchPoint.Position, HopTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth).SetOnComplete(() =>
            TarselTween.Scala(Owner, _controller.bagScale, GrowTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut).SetOnComplete(() =>
            {
                MakeReadyToThrow();
                ready();
            }));
    }

    public void Launch(float velocity)
    {
        Trail.Owner.Active = true;
        Thrown = true;
        Moving = true;
        Body.Velocity *= MathF.Min(1, _controller.maxBagSpeed / Body.Velocity.Length());
        _zSpeed = Body.Velocity.Length() / _controller.maxBagSpeed * velocity;
        Body.Drag = _controller.bagAirborneDrag;
        Body.AngularVelocity = Randomness.Range(-360, 360);
        Eyes.Mood = Mood.Hooray;
        Picture.Get<SortingGroup>()!.SortingOrder = _controller.bagSortingOrder + 1;
    }

    /// <summary>Its height while it is dragged to that place.</summary>
    public float EvaluateDragCurve(float y)
    {
        var start = _controller.BagLaunchPoint.Position.Y;
        var share = _controller.DragSizeCurve.Evaluate((y - start) / _controller.aiThrowPosition.Y);
        return float.Lerp(LowestDrag, _controller.bagMaxDragHeight, Math.Clamp(share, 0, 1));
    }

    /// <summary>Goes back to the throwing spot, for another try.</summary>
    public void Return()
    {
        Body.Velocity = Vector2.Zero;
        Body.Position = _controller.BagLaunchPoint.Position2D;
        Height = 0;
        Offer();
    }

    /// <summary>Drops down the hole.</summary>
    public void Fall(Vector2 middle, Action completed)
    {
        Leave();
        Shape.Fold = 0;
        Eyes.Mood = Mood.Asleep;
        Mouth.Usual = null;
        TarselTween.Muovi(Owner, middle.ToVector3(), 0.15f).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        TarselTween.Scala(Owner, 0, GrowTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackIn).SetOnComplete(completed);
    }

    protected override void OnPhysicsStep()
    {
        if (_dragging && !AI) KeepInArea();
        if (_dragging) Height = EvaluateDragCurve(Place.Y);
        if (!Thrown || !Body.Simulated) return;
        if (Body.Velocity.Length() > _controller.bagStopSpeed) Moving = true;
        if (Landed) Slide();
        else Fly();
        if (Landed && Body.Simulated && Body.Velocity.Length() < _controller.bagStopSpeed) EndMove();
    }

    protected override void OnLateFrame()
    {
        Shape.Turn = Transform.Angle;
        Picture.Transform.Angle = 0;
        var offset = _controller.bagShadowOffset + _controller.bagShadowMaxHeightOffset * Math.Clamp(Height / _controller.maxBagHeight, 0, 1);
        Shadow.Transform.Position = Transform.Position + Rotations.Turn(offset, StaysUpright.AngleOf(Picture.Transform)).ToVector3();
        ShowFear();
        Shape.Relax();
        if (!Landed) return;
        foreach (var other in _controller.LyingBags)
        {
            var way = other.Transform.Position2D - Transform.Position2D;
            if (other != this && way != Vector2.Zero && way.Length() < 3 * Shape.Radius) Shape.Press(Vector2.Normalize(way), way.Length() / 2);
        }
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (contact.Object.Get<CornBag>() is null) return;
        _controller._audios.Push.PlayHit(contact.RelativeVelocity.Length(), LoudestPush);
        Eyes.Show(Mood.Ouch);
        Picture.Get<SquashStretch>()!.PlayOneShot();
    }

    private void MakeReadyToThrow()
    {
        Body.Simulated = true;
        Shadow.Active = true;
        Offer();
        if (AI) Run(AIRoutine());
    }

    private void Offer()
    {
        IsReady = true;
        Ring.Appari();
        if (AI) return;
        Owner.Tag = StageTags.ThingToCarry;
        Touchable.tocchiMassimiConsentiti = 1;
    }

    private void OnBeginDrag(Tocco? touch)
    {
        _dragging = true;
        IsReady = false;
        Owner.Tag = "";
        Ring.Scompari();
        Collider.Enabled = false;
        Body.FreezeRotation = true;
        MovePicture(_controller.bagHeldOffset);
        _controller.GrabBag(this);
    }

    private void OnEndDrag(Tocco? touch)
    {
        _dragging = false;
        Body.FreezeRotation = false;
        MovePicture(Vector3.Zero);
        if (Body.Velocity.Length() <= _controller.speedToTriggerThrow)
        {
            Collider.Enabled = true;
            _controller.DropBag();
            return;
        }

        Touchable.tocchiMassimiConsentiti = 0;
        _controller.LaunchBag(this);
    }

    /// <summary>At the edge the finger still pulls. A late release throws, but whoever holds the bag still there does not.</summary>
    private void KeepInArea()
    {
        var area = _controller.DraggableArea;
        var place = Vector2.Clamp(Place, area.Min, area.Max);
        var speed = Body.Velocity.Length();
        _swing = place == Place ? speed : MathF.Min(speed, _swing * MathF.Pow(SwingLeft, Clock.PhysicsStep));
        if (speed > _swing) Body.Velocity *= _swing / speed;
        Body.Position = place;
    }

    private void Fly()
    {
        _zSpeed -= Clock.PhysicsStep * _controller.gravityMultiplier;
        Height += _zSpeed;
        if (Height <= 0)
        {
            Land();
            return;
        }

        if (!AI && _controller.BagIntersectsWithMagnet(this))
        {
            var way = _controller.MagnetArea.Transform.Position.X - Place.X;
            Body.Velocity += new Vector2(way * _controller.At(_controller.magnetStrength) * Clock.PhysicsStep, 0);
        }
    }

    private void Land()
    {
        Landed = true;
        Height = 0;
        Body.Drag = Body.AngularDrag = _controller.bagLandedDrag;
        Picture.Get<SquashStretch>()!.PlayOneShot();
        Eyes.Show(Mood.Ouch, 0.4f);
        Eyes.Mood = Mood.Awake;
        _controller.BagLanded(this);
        if (!_controller.BagIntersectsWithBoard(this))
        {
            EndMove();
            return;
        }

        Collider.Enabled = true;
        Picture.Get<SortingGroup>()!.SortingOrder = _controller.bagSortingOrder;
        TarselTween.Valore(Owner, 0f, _controller.bagFoldIntensity, 1).SetOnUpdate((float value) => Shape.Fold = value);
    }

    private void Slide()
    {
        var isSlow = Body.Velocity.Length() <= _controller.At(_controller.maxSpeedToEnterHole);
        if (isSlow && _controller.BagInstersectsWithHole(this)) _controller.BagInHole(this);
    }

    private void EndMove()
    {
        _controller.BagStoppedMoving(this, false);
        Moving = false;
        Trail.Owner.Active = false;
    }

    private void Leave()
    {
        TarselTween.Cancella(Owner);
        Body.Simulated = false;
        Trail.Owner.Active = false;
        Shadow.Active = false;
    }

    private void MovePicture(Vector3 offset) => TarselTween.Muovi(Picture, offset, LiftTime).SetLocalCoordinate().SetCancellaTweenSimili();
}
