namespace Corvane.Lumira.Tank;

/// <summary>A tank whose hull turns to where its stick points, and always pushes along its nose. A second stick aims and fires.</summary>
public sealed class Tank : Component
{
    /// <summary>How far before a moving rival the computer aims, at full strength.</summary>
    private const float Lead = 1.5f;

    /// <summary>Whoever drives less than that past the rival, in degrees, still aims at it.</summary>
    private const float AimHelp = 120;

    /// <summary>Units a second from which it moves, and its tracks leave prints.</summary>
    private const float Crawl = 0.4f;

    private float lastShot = float.NegativeInfinity;

    /// <summary>The trigger was pulled, and no shell has left since.</summary>
    private bool isAwaited;

    public Body2D myRigid { get; set; } = null!;

    public JoystickMobile joystick { get; set; } = null!;

    public JoystickMobile joystickSparo { get; set; } = null!;

    public int vitaIniziale { get; set; } = 10;

    /// <summary>Lives left.</summary>
    public int vita => controllerTank.GetPunteggioGiocatore(giocatore);

    public bool CPU { get; set; }

    /// <summary>The rival's shells, from which the computer flees.</summary>
    public PoolSystem poolSystemProiettiliAvversari { get; set; } = null!;

    /// <summary>How near they come before it does.</summary>
    public float sogliaSchivataProiettile { get; set; } = 2;

    public Tank nemico { get; set; } = null!;

    public Giocatore giocatore { get; set; }

    public float accelerazione { get; set; }

    public float velocitaMassima { get; set; }

    /// <summary>The hull turns by a hundred times as many degrees in a physics step, at most.</summary>
    public float potenzaSterzo { get; set; }

    /// <summary>The share of a turn that the turret makes in a physics step.</summary>
    public float potenzaGirataTorretta { get; set; }

    /// <summary>Seconds between two shots.</summary>
    public float sogliaSparo { get; set; } = 0.8f;

    public AudioClip suonoSparo { get; set; } = null!;

    public AudioClip suonoColpito { get; set; } = null!;

    public PoolSystem poolProiettili { get; set; } = null!;

    public ControllerTank controllerTank { get; set; } = null!;

    public Transform torretta { get; set; } = null!;

    /// <summary>The muzzle.</summary>
    public Transform posizioneDaDoveEsconoColpi { get; set; } = null!;

    public Particles sciaDx { get; set; } = null!;

    public Particles sciaSx { get; set; } = null!;

    public DamageSmoke fumo { get; set; } = null!;

    public TankLook Look { get; set; } = null!;

    public bool isShooting { get; private set; }

    /// <summary>Not while it only pushes against a wall.</summary>
    private bool IsMoving => myRigid.Velocity.Length() > Crawl;

    /// <summary>The shell from which the computer flees.</summary>
    public Transform? proiettilePiuVicino { get; private set; }

    /// <summary>Seconds of the pause between two shots that have passed.</summary>
    public float timerSparo { get; private set; }

    /// <summary>Gets the computer's tank ready: the stronger it is, the faster it drives and fires.</summary>
    public void Inizializza()
    {
        // There are matches in which the computer has no strength.
        sogliaSparo /= MathF.Max(controllerTank.difficoltaCalcolata, 0.1f);
        velocitaMassima *= controllerTank.difficoltaCalcolata;
    }

    /// <summary>The trigger is pulled. The first shell leaves after half a pause, but never sooner after the last one than the next would.</summary>
    public void OnPress()
    {
        if (!controllerTank.canTap) return;
        isShooting = isAwaited = true;
        timerSparo = MathF.Min(sogliaSparo / 2, Clock.Now - lastShot);
        Look.DrawIn();
    }

    public void OnKeep() => isShooting |= controllerTank.canTap;

    /// <param name="isMeant">It wasn't taken away, nor held only to drive.</param>
    public void OnRelease(bool isMeant)
    {
        if (!controllerTank.canTap) return;
        if (isAwaited && isMeant) giocatore.Side.AskToHold(Look.WordPlace);
        timerSparo = 0;
        isShooting = isAwaited = false;
    }

    /// <summary>What somebody means who points that way: the rival, unless it is behind.</summary>
    public Vector2 AtRival(Vector2 way)
    {
        var rival = Vector2.Normalize(nemico.myRigid.Position - myRigid.Position);
        return Vector2.Dot(way, rival) > MathF.Cos(float.DegreesToRadians(AimHelp)) * way.Length() ? rival : way;
    }

    public void SetScia(bool valore)
    {
        sciaDx.Emitting = valore;
        sciaSx.Emitting = valore;
    }

    public Transform? ProiettileNelleVicinanze() =>
        poolSystemProiettiliAvversari.oggettiPool
            .Find(shell => shell.Active && Vector2.Distance(shell.Transform.Position2D, myRigid.Position) < sogliaSchivataProiettile)?.Transform;

    public void Spara()
    {
        timerSparo = 0;
        isAwaited = false;
        lastShot = Clock.Now;
        suonoSparo.Play(randomPitch: 0.08f, volume: 0.7f);
        Look.Recoil(posizioneDaDoveEsconoColpi.Position);
        if (poolProiettili.Istanzia(posizioneDaDoveEsconoColpi.Position) is { } shell) shell.Transform.Angle = torretta.Angle;
    }

    protected override void OnFrame()
    {
        SetScia(IsMoving);
        if (!controllerTank.canTap) return;
        if (isShooting) timerSparo += Clock.Delta;
        if (isShooting && timerSparo >= sogliaSparo) Spara();
        if (CPU) Think();
    }

    protected override void OnPhysicsStep()
    {
        if (controllerTank.canTap) Guida();
        if (!controllerTank.vinto) TurnTurret();
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Get<ProiettileTank>() is not { } shell) return;
        var place = shell.Transform.Position;
        shell.Esplodi(0.4f);
        Colpito(place);
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (CPU && contact.Object.Tag == "Muro") joystick.SetDirezione(contact.Normal);
    }

    private void Think()
    {
        proiettilePiuVicino = ProiettileNelleVicinanze();
        if (proiettilePiuVicino is { } shell) joystick.SetDirezione(Vector2.Normalize(myRigid.Position - shell.Position2D));
        var goal = nemico.myRigid.Position;
        if (nemico.IsMoving) goal += Lead * controllerTank.difficoltaCalcolata * nemico.joystick.direzione;
        joystickSparo.SetDirezione(Vector2.Normalize(goal - myRigid.Position));
        isShooting = true;
    }

    private void Guida()
    {
        if (joystick.direzione != Vector2.Zero)
        {
            var (turn, most) = (Rotations.Difference(myRigid.Angle, Rotations.Of(joystick.direzione) - 90), 100 * potenzaSterzo);
            myRigid.Angle += Math.Clamp(turn, -most, most);
        }

        myRigid.Drive(joystick.direzione.Length() * Rotations.Direction(myRigid.Angle + 90), accelerazione, velocitaMassima);
    }

    /// <summary>To where its stick points. While nobody pushes that, the barrel looks ahead.</summary>
    private void TurnTurret()
    {
        var aim = joystickSparo.direzione != Vector2.Zero ? joystickSparo.direzione : AtRival(Rotations.Direction(myRigid.Angle + 90));
        torretta.Angle += potenzaGirataTorretta * Rotations.Difference(torretta.Angle, Rotations.Of(aim) - 90);
    }

    private void Colpito(Vector3 place)
    {
        controllerTank.Colpito(this);
        suonoColpito.Play(randomPitch: 0.08f);
        fumo.Damage = (vitaIniziale - vita) / (float)vitaIniziale;
        Look.TakeHit(vitaIniziale - vita, place);
    }
}
