/*
 * Runs a mouse from a single state, isFermo. The button, or Pensa for the computer, sets it;
 * OnFrame then compares it with the last frame, changes gear if it differs, and runs or turns the
 * body. Triggers bring in the rest: a landing paw leads to PrendiDanno and a stun, cheese is
 * reported to the controller. While controller.canTap is false the mouse is held still, whatever
 * the button says.
 */
using System.Collections;

namespace Corvane.Lumira.Topolini;

/// <summary>A clockwork mouse: it runs straight on while its player holds, and turns on the spot when they let go.</summary>
public sealed partial class Topolino : Component
{
    private const float StunTime = 3;
    private const int ImpactOrder = 50;

    /// <summary>Halts it within half a length.</summary>
    private const float Brake = 14;

    /// <summary>
    /// Starts false while isFermo starts true, so a resting mouse changes gear in its first frame,
    /// which sets the brake and stops sweat and motor.
    /// </summary>
    private bool wasFermo;

    public Giocatore giocatore { get; set; }

    /// <summary>Degrees a second.</summary>
    public float velocitaGirata { get; set; }

    /// <summary>Units a second.</summary>
    public float velocitaMovimento { get; set; }

    /// <summary>-1 turns it clockwise.</summary>
    public float direzioneGirata { get; set; } = -1;

    public ControllerTopolini controller { get; set; } = null!;

    public AudioClip suonoFormaggio { get; set; } = null!;

    public AudioClip suonoPreso { get; set; } = null!;

    /// <summary>Its clockwork, which whirs up when it runs, and down when it stops.</summary>
    public MotorSound suonoWindUp { get; set; } = null!;

    public Body2D myRigid { get; set; } = null!;

    public Particles gocceSudore { get; set; } = null!;

    public Particles stelline { get; set; } = null!;

    public MouseLook Look { get; set; } = null!;

    /// <summary>It turns instead of running.</summary>
    public bool isFermo { get; private set; } = true;

    public bool isStunnato { get; private set; }

    /// <summary>
    /// At angle 0 the mouse points up, hence the 90. At an angle of -90 it faces right.
    /// </summary>
    private Vector2 Ahead => Rotations.Direction(90 + myRigid.Angle);

    private Topolino Rival => giocatore.IsRosso() ? controller.topoBlu : controller.topoRosso;

    public void OnPress(Tocco tocco)
    {
        // A press during a stun is dropped: whoever keeps holding must press again afterwards.
        if (controller.canTap && !isStunnato) isFermo = false;
    }

    public void OnRelease(Tocco tocco)
    {
        if (!isStunnato) isFermo = true;
    }

    /// <summary>It stays where it is, and aims at nothing.</summary>
    public void Blocca()
    {
        isFermo = true;
        // A kinematic body isn't slowed by drag, so leftover speed would carry it on.
        myRigid.Velocity = Vector2.Zero;
        myRigid.Kind = BodyKind.Kinematic;
        Look.Gaze.Active = false;
    }

    /// <summary>A paw has hit it.</summary>
    public void PrendiDanno()
    {
        // A second hit neither lengthens the stun nor starts another.
        if (isStunnato) return;
        Burst(Transform.Position);
        suonoPreso.Play();
        controller.DivertiGatti();
        Blocca();
        Run(Stunna());
    }

    /// <summary>
    /// Checks nothing itself: each call scores a point, so it must come once per cheese.
    /// </summary>
    public void Mangia(FormaggioTopolini formaggio)
    {
        formaggio.Scompari();
        suonoFormaggio.Play();
        Burst(formaggio.Transform.Position);
        Look.Eat();
        Rival.Look.Figure.Eyes.Show(Mood.Ouch);
        controller.Punto(giocatore);
    }

    protected override void OnFrame()
    {
        if (giocatore.Side.IsComputer && controller.canTap) Pensa();
        // Comes before the comparison below, so that a mouse halted by the game still changes gear
        // and brakes.
        if (!controller.canTap) isFermo = true;
        if (isFermo != wasFermo) CambiaMarcia();
        wasFermo = isFermo;
        if (!controller.canTap) return;
        // Set anew each frame, so a bump can't divert it for long. Once stopped it isn't set any
        // more, and Brake takes over: from 5.5 units a second it rolls about 5.5 / 14 = 0.4 units.
        if (!isFermo) myRigid.Velocity = velocitaMovimento * Ahead;
        else if (!isStunnato) myRigid.Angle += direzioneGirata * velocitaGirata * Clock.Delta;
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (!controller.canTap) return;
        // The marker sits on the object that is active just while a paw lands. The larger danger
        // zone has neither component and falls through.
        if (other.Owner.TryGet<ZampaDanno>(out _)) PrendiDanno();
        else if (other.Owner.TryGet<FormaggioTopolini>(out _)) controller.ReachCheese(this);
    }

    private void CambiaMarcia()
    {
        myRigid.Drag = isFermo ? Brake : 0;
        gocceSudore.Emitting = !isFermo;
        Look.IsFermo = isFermo;
        suonoWindUp.Speed = isFermo ? 0 : velocitaMovimento;
    }

    private IEnumerator Stunna()
    {
        isStunnato = true;
        stelline.Emitting = true;
        Look.IsDizzy = true;
        yield return Wait.Seconds(StunTime);
        // After a win it stays dizzy, kinematic and stunned, so it never gets up again in that
        // match.
        if (controller.vinto) yield break;
        stelline.Emitting = false;
        Look.IsDizzy = false;
        Sblocca();
        isStunnato = false;
    }

    /// <summary>
    /// Undoes the body kind and the gaze from Blocca. isFermo stays true, so the mouse comes round
    /// turning, not running.
    /// </summary>
    private void Sblocca()
    {
        myRigid.Kind = BodyKind.Dynamic;
        Look.Gaze.Active = true;
    }

    private static void Burst(Vector3 place) =>
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, place, Color.Black, 1, ImpactOrder);
}
