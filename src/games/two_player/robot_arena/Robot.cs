namespace Corvane.Lumira.Robot;

/// <summary>Drives where its stick points, and shoves the other robot into the blades.</summary>
public sealed partial class Robot : Component
{
    /// <summary>Tags of what hurts: blades and beams as long as they are touched, toast once.</summary>
    public const string HazardTag = "Muro";
    public const string ShellTag = "Proiettile";

    private const int ShellDamage = 10;
    private const float HitScale = 1.2f;
    private const float BurstSize = 0.9f;

    /// <summary>Behind the robots, so that it hides no face.</summary>
    private const int BurstOrder = 7;

    /// <summary>With less, it smokes.</summary>
    private const float SmokingLife = 50;

    /// <summary>The cosine of how far it may drive past the other and still shove it.</summary>
    private const float Aim = 0.5f;

    /// <summary>Seconds between two clangs of a robot that stays in a blade or a beam.</summary>
    private const float ClangPause = 0.4f;
    private const float ClangVolume = 0.6f;

    private float timerDanno;
    private float timerCanTap;
    private float clangsAgainAt;

    /// <summary>Speed with which it went into the physics step: a contact is told when both have bounced.</summary>
    private Vector2 ownSpeed;

    public Giocatore giocatore { get; set; }

    public int vita { get; set; } = 100;

    /// <summary>What is left of its push while a hit stuns it.</summary>
    public float velocitaAlternativa { get; set; } = 0.1f;

    /// <summary>Seconds for which a shoved robot can't drive.</summary>
    public float tempoSpinta { get; set; }

    public float potenzaSpinta { get; set; } = 10;

    /// <summary>Units a second that it gains in a second.</summary>
    public float velocita { get; set; }

    public float velocitaMassima { get; set; }

    /// <summary>Seconds after a hit in which blades and beams do no harm.</summary>
    public float tempoInvulnerabilita { get; set; } = 0.1f;

    public ControllerRobotArena controller { get; set; } = null!;

    public JoystickMobile joystick { get; set; } = null!;

    public Body2D myRigid { get; set; } = null!;

    /// <summary>Turns to where it drives.</summary>
    public Transform direzione { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    public LifeCounter Counter { get; set; } = null!;

    public Particles particelleScintille { get; set; } = null!;

    public DamageSmoke Smoke { get; set; } = null!;

    public AudioClip[] suoniRobot { get; set; } = [];

    public AudioClip ShoveSound { get; set; } = null!;

    /// <summary>One push, for a physics step.</summary>
    public void Muovi(Vector2 way)
    {
        if (!controller.canTap || timerCanTap > 0 || way == Vector2.Zero) return;
        var share = timerDanno > tempoInvulnerabilita ? 1 : velocitaAlternativa;
        myRigid.Velocity += share * way * velocita * Clock.Delta;
        direzione.LocalAngle = Rotations.Of(way) - 90;
    }

    public void PrendiDanno(int danno, bool cannone)
    {
        if (controller.vinto || (timerDanno < tempoInvulnerabilita && !cannone)) return;
        timerDanno = 0;
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, Transform.Position, Color.Black, BurstSize, BurstOrder);
        TarselTween.Punch(direzione.Owner, HitScale);
        particelleScintille.Play();
        Clang(always: cannone);
        Eyes.Show(Mood.Ouch);
        vita = Math.Max(0, vita - danno);
        Counter.Show(vita);
        Smoke.Damage = 1 - vita / SmokingLife;
        if (controller.DiminuisciPunteggioGiocatore(giocatore, danno, tipoCalcoloDifficolta: TipoCalcoloDifficolta.Nessuno)) controller.EndMatchAfterFrame();
    }

    protected override void OnPhysicsStep()
    {
        if (timerCanTap >= 0) timerCanTap -= Clock.Delta;
        if (!controller.canTap) return;
        if (CPU) Guida();
        else Muovi(joystick.direzione);
        var fastest = CPU ? velocitaMassima * controller.difficoltaCalcolata : velocitaMassima;
        if (myRigid.Velocity.Length() > fastest) myRigid.Velocity = Vector2.Normalize(myRigid.Velocity) * fastest;
        if (timerDanno <= tempoInvulnerabilita) timerDanno += Clock.Delta;
        ownSpeed = myRigid.Velocity;
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Tag != ShellTag) return;
        other.Owner.Destroy();
        PrendiDanno(ShellDamage, cannone: true);
        controller.Radio.Show(Mood.Ouch);
    }

    protected override void OnTriggerStayed(Collider2D other)
    {
        if (other.Owner.Tag != HazardTag) return;
        PrendiDanno(1, cannone: false);
        direzioneCPU = myRigid.Position - other.Transform.Position2D;
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (!contact.Object.TryGet<Robot>(out var other)) return;
        var towards = Vector2.Normalize(other.myRigid.Position - myRigid.Position);
        if (ownSpeed == Vector2.Zero || Vector2.Dot(Vector2.Normalize(ownSpeed), towards) <= Aim) return;
        other.TakeShove(towards * potenzaSpinta);
        ShoveSound.Play(randomPitch: 0.05f);
    }

    private void Clang(bool always)
    {
        if (!always && Clock.Now < clangsAgainAt) return;
        clangsAgainAt = Clock.Now + ClangPause;
        suoniRobot.Play(giocatore.IsRosso() ? 1.05f : 0.9f, volume: ClangVolume);
    }

    private void TakeShove(Vector2 push)
    {
        myRigid.AddForce(push, ForceKind.Impulse);
        timerCanTap = tempoSpinta;
    }
}
