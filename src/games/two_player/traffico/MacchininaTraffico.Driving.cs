using System.Collections;

namespace Corvane.Lumira.Traffico;

/// <content>How it drives, by hand and by itself.</content>
public sealed partial class MacchininaTraffico
{
    /// <summary>Nearer than this the weakest computer keeps away from traffic, and the strongest one.</summary>
    private static readonly Vector2 Caution = new(0, 8);

    /// <summary>From the middle of a vehicle to that of a car that passes it.</summary>
    private const float Clearance = 3.7f;

    /// <summary>From the middle of the view to where it begins to hold a car back.</summary>
    private const float ViewEnd = 17;

    /// <summary>From the middle of the road to where the outer wheels of a car hang over its edge.</summary>
    private const float Kerb = 6;

    /// <summary>With which the kerb holds a car.</summary>
    private const float Grip = 14;

    /// <summary>Units a second to the side at which it tilts most.</summary>
    private const float FullTilt = 10;

    private const int EffectOrder = 30;

    private const float HalfWidth = 1.35f;
    private const float RubbleSize = 4;

    private bool isOverKerb;
    private float frequenzaCPU;
    private float timerCPU;
    private Vector2 direzione;

    /// <summary>Seconds after which the weakest computer looks where it is.</summary>
    public float frequenzaCPUMinima { get; set; } = 2;

    /// <summary>The countdown is over.</summary>
    public void Inizializza()
    {
        canMove = canTap = true;
        frequenzaCPU = frequenzaCPUMinima * controller.difficoltaCalcolataInversa;
    }

    public void ApplicaMovimento(Vector2 way) => myRigid.AddForce(way * velocitaMovimento * modificatoreDirezione);

    protected override void OnPhysicsStep()
    {
        StayInView();
        HoldOn();
        if (!canTap || !canMove) return;
        if (CPU) Guida();
        else ApplicaMovimento(joystick.direzione);
        if (invincibile) timerInivincibile += Clock.Delta;
        if (timerInivincibile > tempoInvincibile) invincibile = false;
    }

    protected override void OnFrame()
    {
        if (!canMove) return;
        var share = Math.Clamp(Clock.Delta * velocitaLerpSterzo, 0, 1);
        mesh.LocalAngle += share * Rotations.Difference(mesh.LocalAngle, -Tilt * Math.Clamp(myRigid.Velocity.X / FullTilt, -1, 1));
    }

    private void Guida()
    {
        var place = myRigid.Position;
        var nearest = controller.ostacoli.MinBy(DistanceTo)!;
        if (DistanceTo(nearest) < float.Lerp(Caution.X, Caution.Y, controller.difficoltaCalcolata))
        {
            if (IsInTheWay(nearest)) ApplicaMovimento(new Vector2(Pass(nearest), 0));
            return;
        }

        timerCPU += Clock.Delta;
        if (timerCPU > frequenzaCPU)
        {
            timerCPU = 0;
            direzione = place == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(-place);
        }
        else
        {
            ApplicaMovimento(direzione);
        }
    }

    private float DistanceTo(OstacoloTraffico vehicle) => Vector2.Distance(myRigid.Position, vehicle.Veicolo.Hull.ClosestPoint(myRigid.Position));

    private bool IsInTheWay(OstacoloTraffico vehicle) => MathF.Abs(myRigid.Position.X - vehicle.myRigid.Position.X) < Clearance;

    /// <summary>To which side it passes a vehicle: where there is more road, or where it is already.</summary>
    private int Pass(OstacoloTraffico vehicle)
    {
        var lane = vehicle.myRigid.Position.X;
        return lane > 0 || (lane == 0 && myRigid.Position.X < 0) ? -1 : 1;
    }

    /// <summary>Traffic may push a car far back, but it returns.</summary>
    private void StayInView()
    {
        var beyond = MathF.Abs(myRigid.Position.Y) - ViewEnd;
        if (beyond > 0) myRigid.AddForce(new Vector2(0, -MathF.Sign(myRigid.Position.Y) * beyond * velocitaMovimento));
    }

    /// <summary>While its outer wheels hang over the edge, its belly still grips the kerb, and it can be saved.</summary>
    private void HoldOn()
    {
        var side = MathF.Sign(myRigid.Position.X);
        var isOver = MathF.Abs(myRigid.Position.X) > Kerb;
        if (isOver) myRigid.AddForce(new Vector2(-side * Grip, 0));
        if (isOver && !isOverKerb)
        {
            Eyes.Show(Mood.Ouch);
            suonoBordo.Play(randomPitch: 0.1f);
            Effects.Dust(Transform.Position + new Vector3(side * HalfWidth, 0, 0), Palette.Floors.Shell.Pattern, RubbleSize, EffectOrder);
        }

        isOverKerb = isOver;
    }

    /// <summary>The other car throws it off its course.</summary>
    private IEnumerator Impatto(Contact2D contact)
    {
        isImbizzarrito = true;
        canTap = false;
        var away = Vector2.Normalize(myRigid.Position - contact.Object.Transform.Position2D);
        myRigid.AddForce(away * potenzaRimbalzo, ForceKind.Impulse);
        suonoImpatto.Play(randomPitch: 0.1f, channel: ImpactChannel, waitForComplete: true);
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.RadialePiccolo, contact.Point.ToVector3(), Color.Black, 1, EffectOrder);
        for (var elapsed = 0f; elapsed < tempoImbizzarrito; elapsed += Clock.Delta)
        {
            ApplicaMovimento(away);
            yield return Wait.PhysicsStep;
        }

        canTap = canMove;
        isImbizzarrito = false;
    }
}
