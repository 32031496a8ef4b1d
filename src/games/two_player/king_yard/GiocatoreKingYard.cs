using System.Collections;

namespace Corvane.Lumira.KingYard;

/// <summary>Somebody who wants to be king. Mud makes them slow, lemonade fast, and a knock dizzy.</summary>
public sealed class GiocatoreKingYard : Component
{
    /// <summary>Seconds.</summary>
    private const float DizzyTime = 2;

    private float timerRallentato;
    private float timerVelocizzato;
    private float timerCorona;

    public Side Side { get; set; }

    public ControllerKingYard controller { get; set; } = null!;

    public Runner personaggio { get; set; } = null!;

    public JoystickMobile Stick { get; set; } = null!;

    public PersonaggioCPU scriptCPU { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    /// <summary>Where a crown sits.</summary>
    public Transform Head { get; set; } = null!;

    /// <summary>Two players touch who are nearer than two of these.</summary>
    public float raggioGiocatore { get; set; }

    public float velocitaCorsa { get; set; }

    public float velocitaMassima { get; set; }

    public float modificatoreRallentamento { get; set; } = 0.6f;

    /// <summary>Seconds that mud sticks.</summary>
    public float tempoRallentamento { get; set; }

    public float modificatoreVelocita { get; set; } = 1.4f;

    /// <summary>Seconds that a lemonade lasts.</summary>
    public float tempoVelocita { get; set; }

    /// <summary>The computer goes for lemonade that is nearer.</summary>
    public float distanzaMassimaPerPrendereEnergyDrinkCPU { get; set; } = 10;

    /// <summary>The speeds at which somebody flies who is robbed, and whom the goat runs over.</summary>
    public float potenzaDannoGiocatore { get; set; } = 10;

    public float potenzaDannoTagliaErba { get; set; } = 10;

    public Particles particelleStelline { get; set; } = null!;

    public Particles particelleSudore { get; set; } = null!;

    public Particles Footprints { get; set; } = null!;

    public AudioClip suonoColpito { get; set; } = null!;

    public AudioClip suonoVelocita { get; set; } = null!;

    public AudioClip suonoTic { get; set; } = null!;

    public AudioClip suonoFango { get; set; } = null!;

    public bool isPrendendoDanno { get; private set; }

    public bool isRallentato => timerRallentato > 0;

    public bool isVelocizzato => timerVelocizzato > 0;

    public bool hasCorona => controller.corona.Wearer == this;

    public int Points => controller.GetPoints(Side);

    public Vector2 Place => personaggio.Body.Position;

    private float Pace => isVelocizzato ? modificatoreVelocita : isRallentato ? modificatoreRallentamento : 1;

    /// <summary>Flies off and is dizzy for a while. False when they are that already.</summary>
    public bool PrendiDanno(Vector2 velocity)
    {
        if (isPrendendoDanno) return false;
        Run(Reel(velocity));
        return true;
    }

    public void Infangati()
    {
        suonoFango.Play(randomPitch: 0.1f, volume: 0.7f);
        timerVelocizzato = 0;
        timerRallentato = tempoRallentamento;
        particelleSudore.Stop();
        Footprints.Play();
    }

    public void Velocizzati()
    {
        suonoVelocita.Play();
        timerRallentato = 0;
        timerVelocizzato = tempoVelocita;
        particelleSudore.Play();
        Footprints.Stop();
    }

    protected override void OnPhysicsStep()
    {
        personaggio.KeepInside();
        if (!controller.canTap || isPrendendoDanno) return;
        personaggio.Force = Pace * velocitaCorsa;
        personaggio.TopSpeed = Pace * velocitaMassima;
        personaggio.Run(Side.IsComputer ? Think() : Screen.Upright(Stick.direzione));
    }

    protected override void OnFrame()
    {
        RunDown(ref timerVelocizzato, particelleSudore);
        RunDown(ref timerRallentato, Footprints);
        if (!hasCorona || !controller.canTap) return;
        timerCorona += Clock.Delta;
        if (timerCorona < 1) return;
        timerCorona = 0;
        suonoTic.Play(pitch: Side == Side.Red ? 1 : 0.9f, volume: 0.3f);
        controller.Score(this);
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (!controller.canTap || other.Owner.Get<PowerUpYard>() is not { } thing) return;
        switch (thing.tipoPowerUp)
        {
            case TipoPowerUp.Fango:
                Infangati();
                break;
            case TipoPowerUp.EnergyDrink or TipoPowerUp.Corona:
                controller.Reach(this, thing.tipoPowerUp);
                break;
            case TipoPowerUp.Tagliaerba:
                // Over her back, not away from her.
                var mower = thing.Transform.Position2D;
                if (PrendiDanno(potenzaDannoTagliaErba * Vector2.Normalize(mower - Place))) controller.ShowCrash((mower + Place) / 2);
                break;
        }
    }

    private static void RunDown(ref float timer, Particles sign)
    {
        if (timer <= 0) return;
        timer -= Clock.Delta;
        if (timer <= 0) sign.Stop();
    }

    private Vector2 Think()
    {
        var drink = controller.energyDrink.Transform;
        var wantsDrink = controller.isEnergyDrinkAttivo && Vector2.Distance(drink.Position2D, Place) < distanzaMassimaPerPrendereEnergyDrinkCPU;
        scriptCPU.stato = hasCorona ? Stato.Runaway : Stato.Chase;
        scriptCPU.targetChase = wantsDrink ? drink : controller.PrendiGiocatoreInverso(this).Transform;
        scriptCPU.percentualeAccuratezza = controller.difficoltaCalcolata;
        return controller.difficoltaCalcolata * scriptCPU.Aggiorna();
    }

    private IEnumerator Reel(Vector2 velocity)
    {
        isPrendendoDanno = true;
        personaggio.Body.Velocity = velocity;
        suonoColpito.Play();
        particelleStelline.Play();
        Figure.Eyes.Mood = Mood.Ouch;
        Figure.Squash();
        yield return Wait.Seconds(DizzyTime);
        particelleStelline.Stop();
        if (controller.canTap) Figure.Eyes.Mood = Mood.Awake;
        isPrendendoDanno = false;
    }
}
