using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Pinball;

/// <summary>
/// Pinball for two: the ball always falls towards the end of the half it is in, where that side's two beaks throw it
/// back. Whoever lets it pass gives the other a point.
/// </summary>
public sealed class ControllerPinball : LevelController
{
    private const float Pull = 2;
    private const float TrailPause = 0.1f;
    private const float ComputerSlack = 0.25f;

    /// <summary>Red's left and right beak, then blue's.</summary>
    public BraccioPinball[] bracciPinball { get; set; } = [];

    public Body2D pallina { get; set; } = null!;

    public Transform ombraPallina { get; set; } = null!;

    /// <summary>Lies on blue's goal line; red's is as far below the middle.</summary>
    public Transform limitePorta { get; set; } = null!;

    public SceneObject bumper { get; set; } = null!;

    /// <summary>Seconds from the start of the countdown until the bumper appears.</summary>
    public float sogliaTimerBumper { get; set; }

    public AudioClip suonoPerso { get; set; } = null!;

    /// <summary>Above it the computer lifts its beaks.</summary>
    public Transform limiteCPU { get; set; } = null!;

    public Vector2 posizionePallina { get; private set; }

    public TrailRenderer Trail { get; set; } = null!;

    public PerSide<Nest> Nests { get; set; } = null!;

    public void PremiBraccio(int numeroBraccio) => bracciPinball[numeroBraccio].AlzaBraccio();

    public void LasciaBraccio(int numeroBraccio) => bracciPinball[numeroBraccio].AbbassaBraccio();

    public void AppariBumper() => TarselTween.DelayedCall(Owner, () => bumper.Appari(), sogliaTimerBumper);

    public void Punto(Giocatore giocatore)
    {
        var (scorer, loser) = (Nests[giocatore.Side], Nests[giocatore.Side.Other]);
        suonoPerso.Play();
        loser.Hatch(pallina.Position);
        if (AddPoints(giocatore.Side))
        {
            EndMatch();
            scorer.Win();
            loser.Lose();
            pallina.Owner.Active = false;
        }
        else
        {
            scorer.Cheer();
            ResettaPallina();
        }
    }

    public void ResettaPallina()
    {
        Trail.Emitting = false;
        Trail.Clear();
        TarselTween.DelayedCall(Owner, () => Trail.Emitting = true, TrailPause);
        pallina.Position = Vector2.Zero;
        pallina.Velocity = new Vector2(DrawSign(), DrawSign());
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        AppariBumper();
    }

    protected override void Initialize()
    {
        base.Initialize();
        pallina.Kind = BodyKind.Dynamic;
        ResettaPallina();
    }

    protected override void OnFrame()
    {
        posizionePallina = pallina.Position;
        var y = posizionePallina.Y;
        pallina.GravityScale = y > 0 ? -Pull : Pull;
        ombraPallina.LocalPosition = TarselFramework.ModificaY(ombraPallina.LocalPosition, -0.2f + 0.4f * Math.Clamp((y + 5) / 10, 0, 1));
        if (!canTap) return;
        if (y > limitePorta.Position.Y) Punto(Giocatore.ROSSO);
        else if (y < -limitePorta.Position.Y) Punto(Giocatore.BLU);
    }

    protected override void OnPhysicsStep()
    {
        if (Side.Blue.IsComputer && canTap) PlayComputer(pallina.Position);
    }

    private static float DrawSign() => Randomness.Value < 0.5f ? -1 : 1;

    private void PlayComputer(Vector2 ball)
    {
        var (left, right) = (bracciPinball[2], bracciPinball[3]);
        if (ball.Y > limiteCPU.Position.Y)
        {
            if (Randomness.Value < difficultyCalculated) (ball.X > 0 ? right : left).AlzaBraccio();
        }
        else if (ball.Y < limiteCPU.Position.Y - ComputerSlack)
        {
            left.AbbassaBraccio();
            right.AbbassaBraccio();
        }
    }
}
