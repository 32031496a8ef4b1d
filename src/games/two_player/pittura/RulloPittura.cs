using System.Collections;

namespace Corvane.Lumira.Pittura;

/// <summary>A paint roller. It turns towards its stick, always rolls ahead, and leaves what it did behind it.</summary>
public sealed partial class RulloPittura : Component
{
    private const float GrowingTime = 0.3f;

    private float velocitaMovimentoAttuale;
    private float dragIniziale;
    private float velocitaMassimaIniziale;
    private float scalaIniziale;
    private float timerVelocita;
    private float timerIngrandimento;
    private bool inizializzato;

    public Giocatore giocatore { get; set; }

    public ControllerPittura controller { get; set; } = null!;

    public Body2D myRigid { get; set; } = null!;

    public JoystickMobile joystick { get; set; } = null!;

    /// <summary>The push ahead.</summary>
    public float velocitaMovimento { get; set; }

    /// <summary>The share of a turn that it makes in a second, at first.</summary>
    public float velocitaGirata { get; set; }

    /// <summary>Stripes of the drum that pass in a second while it rolls.</summary>
    public float velocitaRotazioneTexture { get; set; }

    /// <summary>All that turns, but for the head, which only goes round with it.</summary>
    public Transform meshRullo { get; set; } = null!;

    public Transform Head { get; set; } = null!;

    public Drum meshTextureRullo { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    public LimitaVelocita scriptLimitaVelocita { get; set; } = null!;

    public Particles particelleVelocita { get; set; } = null!;

    public Particles particelleBomba { get; set; } = null!;

    public Splat Splat { get; set; } = null!;

    /// <summary>Seconds.</summary>
    public float durataVelocita { get; set; } = 5;

    public float durataIngrandimento { get; set; } = 5;

    public float scalaIngrandimento { get; set; }

    public float velocitaDurantePowerUp { get; set; }

    public float linearDragDurantePowerUp { get; set; }

    public float velocitaMassimaDurantePowerUp { get; set; }

    public bool powerUpVelocita { get; private set; }

    public bool powerUpIngrandimento { get; private set; }

    /// <summary>The stick is held that way.</summary>
    public void Muovi(Vector2 direzione)
    {
        if (direzione == Vector2.Zero || !controller.canTap) return;
        var missing = Rotations.Difference(meshRullo.Angle, Rotations.Of(direzione) - 90);
        meshRullo.Angle += MathF.Min(1, Clock.Delta * velocitaGirata) * missing;
        myRigid.AddForce(velocitaMovimentoAttuale * Clock.Delta * meshRullo.Up.ToVector2());
        meshTextureRullo.Velocita = direzione.Length() * velocitaRotazioneTexture;
    }

    public void OnRelease() => meshTextureRullo.Velocita = 0;

    public void Usa(TipoPowerUp tipo)
    {
        if (tipo == TipoPowerUp.Velocita) MettiPowerUpVelocita();
        else if (tipo == TipoPowerUp.Ingrandimento) MettiPowerUpIngrandimento();
        else PowerUpBomba();
    }

    public void MettiPowerUpVelocita()
    {
        timerVelocita = 0;
        if (powerUpVelocita) return;
        powerUpVelocita = true;
        Drive(velocitaDurantePowerUp, linearDragDurantePowerUp, velocitaMassimaDurantePowerUp);
        particelleVelocita.Play();
    }

    public void TogliPowerUpVelocita()
    {
        powerUpVelocita = false;
        Drive(velocitaMovimento, dragIniziale, velocitaMassimaIniziale);
        particelleVelocita.Stop();
    }

    public void MettiPowerUpIngrandimento()
    {
        timerIngrandimento = 0;
        if (powerUpIngrandimento) return;
        powerUpIngrandimento = true;
        TarselTween.Scala(Owner, scalaIngrandimento, GrowingTime);
    }

    public void TogliPowerUpIngrandimento()
    {
        powerUpIngrandimento = false;
        TarselTween.Scala(Owner, scalaIniziale, GrowingTime);
    }

    public void PowerUpBomba()
    {
        Splat.Play(myRigid.Position);
        particelleBomba.Play();
        controller.Splattered(this);
    }

    protected override void OnFirstFrame() => Run(SetUp());

    protected override void OnFrame()
    {
        if (!inizializzato) return;
        if (!controller.canTap) OnRelease();
        else if (giocatore.Side.IsComputer) Guida();
        if (powerUpVelocita && (timerVelocita += Clock.Delta) >= durataVelocita) TogliPowerUpVelocita();
        if (powerUpIngrandimento && (timerIngrandimento += Clock.Delta) >= durataIngrandimento) TogliPowerUpIngrandimento();
    }

    protected override void OnLateFrame() => Head.Angle = 0;

    private IEnumerator SetUp()
    {
        yield return null;
        if (giocatore.Side.IsComputer) scriptLimitaVelocita.velocitaMassima *= controller.difficolta;
        (dragIniziale, velocitaMassimaIniziale) = (myRigid.Drag, scriptLimitaVelocita.velocitaMassima);
        scalaIniziale = Transform.LocalScale.Y;
        velocitaMovimentoAttuale = velocitaMovimento;
        inizializzato = true;
    }

    private void Drive(float push, float drag, float topSpeed) =>
        (velocitaMovimentoAttuale, myRigid.Drag, scriptLimitaVelocita.velocitaMassima) = (push, drag, topSpeed);
}
