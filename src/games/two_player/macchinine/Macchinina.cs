namespace Corvane.Lumira.Macchinina;

/// <summary>A snail that turns to where its stick points, and always pushes along its nose.</summary>
public sealed class Macchinina : Component
{
    private const float HardHit = 1.6f;

    private const int DustOrder = 5;

    /// <summary>Whoever holds keys that differ less from the way along the road, in degrees, follows the road.</summary>
    private const float Rounding = 32;

    /// <summary>How far before the snail that way leads to, as a share of a lap.</summary>
    private const float LookAhead = 0.08f;

    /// <summary>Units a second; a slower snail leaves no slime.</summary>
    private const float Crawl = 0.15f;

    private Laps laps = new(0);
    private Laps route = new(0);

    public Body2D myRigid { get; set; } = null!;

    public JoystickMobile joystick { get; set; } = null!;

    public bool CPU { get; set; }

    public Giocatore giocatore { get; set; }

    public float accelerazione { get; set; }

    public float velocitaMassima { get; set; }

    /// <summary>The share of a turn that it makes in a physics step.</summary>
    public float potenzaSterzo { get; set; }

    public ControllerMacchinine controllerMacchinine { get; set; } = null!;

    public TrailRenderer sciaDx { get; set; } = null!;

    public TrailRenderer sciaSx { get; set; } = null!;

    public MotorSound motore { get; set; } = null!;

    /// <summary>On the seam at the edge of the brim.</summary>
    public MotorSound motoreSterrato { get; set; } = null!;

    /// <summary>It scrapes along the edge, beside the road.</summary>
    public bool sterrato
    {
        get;
        private set
        {
            field = value;
            motore.IsOff = value;
            motoreSterrato.IsOff = !value;
        }
    }

    public int waypointDaRaggiungere => route.Next;

    public SnailLook Look { get; set; } = null!;

    /// <summary>Lap marks that it has passed in their order.</summary>
    public int Progress => controllerMacchinine.GetPunteggioGiocatore(giocatore) * controllerMacchinine.numeroCheckPoint + laps.Last;

    /// <summary>Gets ready for a race; the computer's snail is slower, as its strength is.</summary>
    public void Inizializza()
    {
        laps = new Laps(controllerMacchinine.numeroCheckPoint);
        route = new Laps(controllerMacchinine.listaWaypoint.Length);
        if (CPU) velocitaMassima *= controllerMacchinine.difficoltaCalcolata;
    }

    public void Blocca()
    {
        myRigid.Velocity = Vector2.Zero;
        myRigid.AngularVelocity = 0;
        myRigid.Kind = BodyKind.Kinematic;
    }

    /// <summary>The way that keys mean: they know eight directions, and the road has more.</summary>
    public Vector2 AlongRoad(Vector2 way)
    {
        var road = controllerMacchinine.Track.Way;
        var ahead = Vector2.Normalize(road.PointAlong(road.NearestTo(Transform.Position) + LookAhead).ToVector2() - myRigid.Position);
        return Vector2.Dot(way, ahead) > MathF.Cos(float.DegreesToRadians(Rounding)) ? ahead : way;
    }

    public void SetScia(bool valore)
    {
        sciaDx.Emitting = valore;
        sciaSx.Emitting = valore;
    }

    protected override void OnFrame() => SetScia(myRigid.Velocity.Length() > Crawl);

    protected override void OnPhysicsStep()
    {
        if (!controllerMacchinine.canTap) return;
        if (CPU) Steer();
        Guida();
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (contact.RelativeVelocity.Length() < HardHit) return;
        Look.Eyes.Show(Mood.Ouch);
        Effects.Dust(contact.Point.ToVector3(), Palette.Floors.Shell.Pattern, 0.5f, DustOrder);
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Tag == "Porta") sterrato = false;
        else if (other.Owner.Get<WaypointMacchinina>() is { } waypoint) route.Pass(waypoint.numeroWaypoint);
        else if (other.Owner.Get<CheckpointMacchinina>() is { } mark && laps.Pass(mark.numeroCheckPoint)) controllerMacchinine.GiroCompletato(giocatore);
    }

    protected override void OnTriggerLeft(Collider2D other)
    {
        if (other.Owner.Tag == "Porta") sterrato = true;
    }

    private void Steer()
    {
        var goal = controllerMacchinine.listaWaypoint[waypointDaRaggiungere].Transform.Position2D;
        joystick.SetDirezione(Vector2.Normalize(goal - myRigid.Position));
    }

    private void Guida()
    {
        myRigid.TurnTowards(joystick.direzione, potenzaSterzo);
        var nose = Rotations.Direction(myRigid.Angle + 90);
        myRigid.Drive(joystick.direzione.Length() * nose, accelerazione, velocitaMassima);
    }
}
