using System.Collections;

namespace Corvane.NPlayers.ShootingGallery;

/// <summary>A cable car made from a tin. It rides along its rope until it is shot, or gone behind the other peak.</summary>
public sealed class ShootingGalleryTarget : Component
{
    /// <summary>Degrees by which a tin rocks after a hit; after a bullseye it loops around the rope.</summary>
    private const float Rocking = 40;
    private const float Loop = -360;

    /// <summary>Seconds until it falls, and until it is gone.</summary>
    private const float RockingTime = 0.75f;
    private const float FallingTime = 1.5f;

    private const float FallingTurn = 140;

    private static readonly Curve Rocks = Curve.Smooth((0, 0), (0.15f, 1), (0.4f, -0.7f), (0.65f, 0.4f), (0.85f, -0.2f), (1, 0));

    private bool hasFallen;

    public int ID { get; set; }

    /// <summary>Points for a hit anywhere else than in the middle of the tin.</summary>
    public int score { get; set; }

    /// <summary>Points for a hit in the middle of the tin.</summary>
    public int bullseyeScore { get; set; }

    /// <summary>Tenths of a rope in a second.</summary>
    public float speed { get; set; }

    /// <summary>How far it hangs below the rope.</summary>
    public Vector2 positionVariance { get; set; }

    /// <summary>What can be hit, around <see cref="Cabin"/>.</summary>
    public Vector2 Size { get; set; }

    public float BullseyeRadius { get; set; }

    /// <summary>Turns about the rope.</summary>
    public Transform Arm { get; set; } = null!;

    public LineRenderer Cable { get; set; } = null!;

    /// <summary>All that hangs on the cable.</summary>
    public Transform Load { get; set; } = null!;

    /// <summary>The middle of tin and passengers.</summary>
    public Transform Cabin { get; set; } = null!;

    /// <summary>The middle of the tin.</summary>
    public Transform Bullseye { get; set; } = null!;

    public SceneObject Passengers { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    public SpriteRenderer Tin { get; set; } = null!;

    public Sprite OpenTin { get; set; } = null!;

    /// <summary>One for each sardine in it.</summary>
    public Template[] Parachutists { get; set; } = [];

    public AudioClip HitSound { get; set; } = null!;

    public ControllerShootingGallery controller { get; set; } = null!;

    public ShootingGalleryRope rope { get; set; } = null!;

    /// <summary>1 to the right, -1 to the left.</summary>
    public int direction { get; set; } = 1;

    /// <summary>Along the rope, from 0 to 1.</summary>
    public float Progress { get; set; }

    /// <summary>It rides along and can be hit.</summary>
    public bool IsMoving { get; private set; } = true;

    private float Speed => speed / 10 * controller.TargetSpeedMultipler * direction;

    /// <param name="ignoreHelper">Off: what only just misses it hits, too.</param>
    public bool OverlapPoint(Vector2 point, bool ignoreHelper)
    {
        var beyond = Vector2.Max(Vector2.Abs(Cabin.ToLocal(point.ToVector3()).ToVector2()) - Size / 2, Vector2.Zero);
        return IsMoving && beyond.Length() <= (ignoreHelper ? 0 : controller.ShotAreaHelper);
    }

    /// <param name="ignoreHelper">Off: what only just misses it hits, too.</param>
    public bool BullseyeOverlapPoint(Vector2 point, bool ignoreHelper) =>
        IsMoving && Vector2.Distance(point, Bullseye.Position2D) <= BullseyeRadius + (ignoreHelper ? 0 : controller.BullseyeHelper);

    /// <summary>Where a part of it will be, unless it has left the rope by then.</summary>
    public Vector2? SimulatePositionInTime(Transform part, float seconds)
    {
        var then = Progress + Speed * seconds;
        return then is < 0 or > 1 ? null : rope.GetPositionInProgress(then) + part.Position2D - Transform.Position2D;
    }

    /// <summary>Its lid pops, and everybody leaves.</summary>
    public void Open(bool isBullseye)
    {
        IsMoving = false;
        Tin.Sprite = OpenTin;
        Passengers.Active = false;
        foreach (var parachutist in Parachutists) parachutist.Instantiate(Bullseye.Position, controller.targetSpawner.Owner);
        HitSound.Play(randomPitch: 0.04f);
        Run(Fall(isBullseye));
    }

    protected override void OnCreated()
    {
        var depth = Randomness.Range(positionVariance);
        Load.LocalPosition = new Vector3(0, -depth, 0);
        Cable.SetPoints(Vector3.Zero, Load.LocalPosition);
        Follow();
    }

    protected override void OnLateFrame()
    {
        if (hasFallen) return;
        if (IsMoving) Progress += Speed * Clock.Delta;
        if (Progress is < 0 or > 1) controller.DespawnTarget(this);
        else Follow();
    }

    private void Follow() => Transform.Position2D = rope.GetPositionInProgress(Progress);

    private IEnumerator Fall(bool isBullseye)
    {
        TarselTween.Valore(Owner, 0f, isBullseye ? Loop : Rocking, RockingTime)
            .SetCurvaAnimazione(isBullseye ? CurvaAnimazione.PerTween(TipoCurvaAnimazione.Smooth) : Rocks)
            .SetOnUpdate((float angle) => Arm.LocalAngle = angle);
        yield return Wait.Seconds(RockingTime);
        hasFallen = true;
        Owner.Add<Body2D>(body => body.AngularVelocity = -direction * FallingTurn);
        yield return Wait.Seconds(FallingTime);
        Owner.Destroy();
    }
}
