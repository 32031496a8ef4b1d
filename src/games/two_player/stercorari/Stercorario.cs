namespace Corvane.Lumira.Stercorari;

/// <summary>A gentleman beetle. It walks where its head points, and pushes whatever is there.</summary>
public sealed partial class Stercorario : Component
{
    private const float AppearingScale = 1.2f;

    /// <summary>Steps of a leg in a unit of the way.</summary>
    private const float Steps = 1.6f;

    /// <summary>From the middle of the last ball to whoever stands beside it.</summary>
    private const float Room = 2.3f;
    private const float AsideTime = 0.6f;

    /// <summary>How far from the middle a beetle can stand, towards either burrow.</summary>
    private const float Reach = 4.2f;

    /// <summary>Between its middle and the ball's when its keys mean to push that, and how far aside it may be, as a share of the way.</summary>
    private const float PushReach = 1.4f;
    private const float PushWidth = 0.45f;

    /// <summary>How eagerly it gets behind the ball. Two who press against each other are to slip off soon.</summary>
    private const float PushAim = 0.5f;

    private Vector2 posizioneIniziale;

    public Giocatore giocatore { get; set; }

    public ControllerStercorari controller { get; set; } = null!;

    /// <summary>Units a second with the stick held all the way.</summary>
    public float velocitaMovimento { get; set; }

    /// <summary>The share of a turn that it makes up for in a second.</summary>
    public float velocitaLerpRotazione { get; set; }

    /// <summary>Taken from the ball's radius to tell whether the beetle touches it: minus its own.</summary>
    public float scartoDistanzaLetame { get; set; }

    /// <summary>What is left of its speed while it touches the ball.</summary>
    public float velocitaRidotta { get; set; } = 0.8f;

    public Body2D myRigid { get; set; } = null!;

    public JoystickMobile joystick { get; set; } = null!;

    /// <summary>Turns to where it walks.</summary>
    public Transform mesh { get; set; } = null!;

    /// <summary>The legs of both sides. They swing as it walks.</summary>
    public Pendolo[] Legs { get; set; } = [];

    public BeetleHead testa { get; set; } = null!;

    public Eyes Head => testa.Eyes;

    public bool isToccandoSterco { get; private set; }

    /// <summary>Goes back to where it stood at first.</summary>
    public void Resetta()
    {
        myRigid.Position = posizioneIniziale;
        myRigid.Velocity = Vector2.Zero;
        mesh.LocalAngle = giocatore.Side.Angle;
        TarselTween.Punch(Owner, AppearingScale);
        CalmDown();
    }

    /// <summary>Leaves room for what is about to fall there.</summary>
    public void StepAside(Vector2 place)
    {
        var way = myRigid.Position - place;
        if (way.Length() >= Room) return;
        var aside = way.Y < 0 ? -Room : Room;
        if (MathF.Abs(place.Y + aside) > Reach) aside = -aside;
        var goal = new Vector2(myRigid.Position.X, place.Y + aside);
        TarselTween.Muovi(Owner, goal.ToVector3(), AsideTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
    }

    /// <summary>What keys mean that push the ball home: it isn't to roll off aside.</summary>
    public Vector2 BehindBall(Vector2 way)
    {
        var toBall = controller.letame.myRigidbody.Position - myRigid.Position;
        var ahead = Vector2.Dot(toBall, way);
        var aside = toBall - ahead * way;
        var isPushing = way.Y * giocatore.Side.Forward < 0 && toBall.Length() < PushReach && aside.Length() < PushWidth * ahead;
        return isPushing ? Vector2.Normalize(way + PushAim * aside) : way;
    }

    protected override void OnFirstFrame()
    {
        posizioneIniziale = myRigid.Position;
        velocitaIniziale = velocitaMovimento;
        CalmDown();
    }

    protected override void OnFrame()
    {
        foreach (var leg in Legs) leg.velocita = Steps * myRigid.Velocity.Length();
    }

    protected override void OnPhysicsStep()
    {
        if (!controller.canTap)
        {
            myRigid.Velocity = Vector2.Zero;
            return;
        }

        if (giocatore.Side.IsComputer) Think();
        var direction = joystick.direzione;
        if (direction != Vector2.Zero)
        {
            var turn = Rotations.Difference(mesh.LocalAngle, Rotations.Of(direction) - 90);
            mesh.LocalAngle += turn * MathF.Min(1, velocitaLerpRotazione * Clock.Delta);
        }

        var ball = controller.letame;
        isToccandoSterco = Vector2.Distance(myRigid.Position, ball.myRigidbody.Position) < ball.colliderCerchio.Radius - scartoDistanzaLetame;
        var speed = velocitaMovimento * direction.Length() * (isToccandoSterco ? velocitaRidotta : 1);
        myRigid.Velocity = speed * Rotations.Direction(mesh.LocalAngle + 90);
    }
}
