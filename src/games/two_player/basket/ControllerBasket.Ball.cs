namespace Corvane.Lumira.Basket;

/// <content>Who has the ball, and how it is held, thrown and shown.</content>
public sealed partial class ControllerBasket
{
    /// <summary>Higher up, a ball falls faster.</summary>
    private const float DoubleGravityHeight = 1.6f;

    private const float StillShadowHeight = 1.5f;
    private const float HeldTrailWidth = 3;
    private const float FreeTrailWidth = 2.35f;

    /// <summary>How near to the middle the hand keeps hold of the ball.</summary>
    private float reach;

    public enum PossessoPalla
    {
        Nessuno = 0,
        Rosso = 1,
        Blu = 2,
    }

    /// <summary>Who threw the ball that is now in the other half.</summary>
    public enum LancioPalla
    {
        NonLanciata = 0,
        PallaLanciataDalRosso = 1,
        PallaLanciataDalBlu = 2,
    }

    public PossessoPalla possessoPalla { get; private set; }

    public LancioPalla lancioPalla { get; private set; }

    /// <summary>A finger holds the ball.</summary>
    public bool pallaInMano { get; private set; }

    /// <summary>The ball's height at which its shadow reaches <see cref="centro"/>.</summary>
    public float altezzaMassimaPalla { get; set; } = 10;

    /// <summary>How far the shadow always lies towards <see cref="centro"/>.</summary>
    public float offsetOmbra { get; set; } = 1;

    /// <summary>Upward speed of a ball that is let go.</summary>
    public float potenzaLancioAlto { get; set; } = 1;

    /// <summary>Degrees that the ball turns on each unit of its way.</summary>
    public float velocitaRotazionePalla { get; set; } = 10;

    public Color coloreRosso { get; set; }

    public Color coloreBlu { get; set; }

    public Color coloreNeutro { get; set; }

    /// <summary>Lit while red may have the ball.</summary>
    public SceneObject triggerRosso { get; set; } = null!;

    public SceneObject triggerBlu { get; set; } = null!;

    public Draggable draggablePalla { get; set; } = null!;

    public Touchable touchablePalla { get; set; } = null!;

    public Body3D pallaRigid { get; set; } = null!;

    public Transform pallaTrans { get; set; } = null!;

    public Transform pallaMesh { get; set; } = null!;

    public SpriteRenderer aureaPalla { get; set; } = null!;

    public Transform ombraPalla { get; set; } = null!;

    public Transform centro { get; set; } = null!;

    public TrailRenderer trailPalla { get; set; } = null!;

    public AudioClip[] suoniPallaPresa { get; set; } = [];

    public ApplicaForzaCostante scriptGravitaDoppia { get; set; } = null!;

    public SeenFromAbove BallPicture { get; set; } = null!;

    public Patience Patience { get; set; } = null!;

    /// <summary>The side in whose half the ball is has taken it.</summary>
    public bool IsTaken => possessoPalla == HalfOfBall;

    private PossessoPalla HalfOfBall => PallaInCampoNord() ? PossessoPalla.Blu : PossessoPalla.Rosso;

    public bool PallaInCampoNord() => pallaTrans.Position.Z > 0;

    public bool PallaInCampoSud() => !PallaInCampoNord();

    /// <summary>It lies in the side's half, and nobody's throw has still to land there.</summary>
    public bool CanTakeBall(Side side) =>
        !pallaRigid.IsKinematic && PallaInCampoNord() == (side == Side.Blue) && draggablePalla.vincoliMassimiSuOggetto > 0;

    public void AttivaPalla() => SetPallaActive(true);

    public void DisattivaPalla() => SetPallaActive(false);

    /// <summary>At rest it touches nothing: a solid that shrinks would have to be weighed anew in every frame.</summary>
    public void SetPallaActive(bool active)
    {
        pallaRigid.IsKinematic = !active;
        pallaRigid.Get<SphereCollider3D>()!.Enabled = active;
    }

    public void SetPossessoPalla(PossessoPalla possession)
    {
        possessoPalla = possession;
        var color = possession switch
        {
            PossessoPalla.Rosso => coloreRosso,
            PossessoPalla.Blu => coloreBlu,
            _ => coloreNeutro,
        };
        triggerRosso.Active = possession != PossessoPalla.Blu;
        triggerBlu.Active = possession != PossessoPalla.Rosso;
        aureaPalla.Owner.Active = possession != PossessoPalla.Nessuno;
        aureaPalla.Color = color;
        trailPalla.StartWidth = possession == PossessoPalla.Nessuno ? FreeTrailWidth : HeldTrailWidth;
        trailPalla.StartColor = color;
        trailPalla.EndColor = color.WithAlpha(0);
    }

    /// <summary>A finger took the ball; it belongs to the half where that happened.</summary>
    public void PallaPresa()
    {
        SetPossessoPalla(HalfOfBall);
        pallaInMano = true;
        var distance = MathF.Abs(pallaTrans.Position.Z);
        reach = distance > Court.BallRadius ? Court.BallRadius : 0;
        suoniPallaPresa.Play(randomPitch: 0.1f);
    }

    /// <summary>The finger let go: the ball flies on as it was swung.</summary>
    public void LanciaPalla()
    {
        pallaInMano = false;
        pallaRigid.Velocity = pallaRigid.Velocity.ModificaY(potenzaLancioAlto);
    }

    /// <summary>A thrown ball is free again when it has landed on the other side.</summary>
    public void PallaToccaPerTerra()
    {
        var hasLanded = lancioPalla switch
        {
            LancioPalla.PallaLanciataDalBlu => PallaInCampoSud(),
            LancioPalla.PallaLanciataDalRosso => PallaInCampoNord(),
            _ => false,
        };
        if (!hasLanded) return;
        lancioPalla = LancioPalla.NonLanciata;
        SetPossessoPalla(PossessoPalla.Nessuno);
    }

    protected override void OnFrame()
    {
        TurnBall();
        touchablePalla.permettiSoloTocchiVirtuali = Side.Blue.IsComputer && PallaInCampoNord();
        touchablePalla.Half = PallaInCampoNord() ? Side.Blue : Side.Red;
        scriptGravitaDoppia.Enabled = !pallaInMano && pallaTrans.Position.Y > DoubleGravityHeight;
        if (pallaInMano) KeepInOwnHalf();
        else FollowThrow();
    }

    protected override void OnLateFrame()
    {
        var palla = pallaTrans.Position;
        var ground = palla.AzzeraAsseY();
        var towardsMiddle = (centro.Position - ground).AzzeraAsseY();
        var distance = towardsMiddle.Length();
        var offset = distance < 0.00001f ? Vector3.Zero : towardsMiddle / distance * offsetOmbra * MathF.Min(distance / 2, 1);
        var height = Math.Clamp((palla.Y - StillShadowHeight) / (altezzaMassimaPalla - StillShadowHeight), 0, 1);
        ombraPalla.Position = Vector3.Lerp(ground, centro.Position, height) + offset;
        ombraPalla.LocalScale = pallaTrans.LocalScale;
    }

    private void TurnBall()
    {
        var velocity = pallaRigid.Velocity;
        var angle = Clock.Delta * velocity.Length() * velocitaRotazionePalla;
        pallaMesh.LocalRotation *= Rotations.AroundZ(velocity.X > 0 ? angle : -angle);
    }

    /// <summary>Nobody carries the ball to the other hoop: at the middle line it leaves the hand.</summary>
    private void KeepInOwnHalf()
    {
        var z = pallaTrans.Position.Z;
        var ahead = possessoPalla == PossessoPalla.Rosso ? z : -z;
        if (ahead > -reach) draggablePalla.DistruggiTuttiVincoli();
    }

    /// <summary>Nobody catches a thrown ball before it has landed on the other side, nor takes one out of a nose.</summary>
    private void FollowThrow()
    {
        var isThrown = possessoPalla != PossessoPalla.Nessuno && !IsTaken;
        draggablePalla.vincoliMassimiSuOggetto = isThrown || pallaRigid.IsKinematic ? 0 : 1;
        if (possessoPalla == PossessoPalla.Nessuno) lancioPalla = LancioPalla.NonLanciata;
        else if (isThrown) lancioPalla = possessoPalla == PossessoPalla.Rosso ? LancioPalla.PallaLanciataDalRosso : LancioPalla.PallaLanciataDalBlu;
    }
}
