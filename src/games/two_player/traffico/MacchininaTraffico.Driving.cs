using System.Collections;

namespace Corvane.Lumira.Traffico;

/// <content>How it drives, by hand and by itself.</content>
public sealed partial class MacchininaTraffico
{
    /// <summary>The computer flees from traffic that is nearer.</summary>
    private const float Caution = 5;

    /// <summary>From the middle of the view to where it begins to hold a car back.</summary>
    private const float ViewEnd = 17;

    /// <summary>Units a second to the side at which it tilts most.</summary>
    private const float FullTilt = 10;

    private const int EffectOrder = 30;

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
        var away = controller.ostacoli.Select(WayFrom).MinBy(static way => way.Length());
        if (away.Length() < Caution)
        {
            ApplicaMovimento(Vector2.Normalize(away));
            return;
        }

        timerCPU += Clock.Delta;
        if (timerCPU > frequenzaCPU)
        {
            timerCPU = 0;
            direzione = myRigid.Position == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(-myRigid.Position);
        }
        else
        {
            ApplicaMovimento(direzione);
        }
    }

    private Vector2 WayFrom(OstacoloTraffico vehicle) => myRigid.Position - vehicle.myRigid.Position;

    /// <summary>Traffic may push a car far back, but it returns.</summary>
    private void StayInView()
    {
        var beyond = MathF.Abs(myRigid.Position.Y) - ViewEnd;
        if (beyond > 0) myRigid.AddForce(new Vector2(0, -MathF.Sign(myRigid.Position.Y) * beyond * velocitaMovimento));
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
