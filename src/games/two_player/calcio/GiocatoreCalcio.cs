namespace Corvane.Lumira.Calcio;

/// <summary>A player. The farther from the ball, the harder he runs; whoever bumps into him is thrown back.</summary>
public sealed class GiocatoreCalcio : Component
{
    /// <summary>What a player gains in force who is as far from the ball as he runs in a second.</summary>
    private const float Hurry = 0.5f;

    private const float LoudestCharge = 25;
    private const float TreatTime = 0.24f;

    /// <summary>Where red's goalkeeper may be. Nobody gets into the hatches.</summary>
    private static readonly Rect areaPortiere = Rect.Between(new(-4, -16.1f), new(4, -16));

    /// <summary>Where red's defenders may be.</summary>
    private static readonly Rect DefendersArea = Rect.Between(new(-9, -16), new(9, -1));

    /// <summary>Where everybody else may be.</summary>
    private static readonly Rect Field = Rect.Between(new(-9, -16), new(9, 16));

    public Ruolo ruolo { get; set; }

    /// <summary>His share of a player's force and speed.</summary>
    public float modificatorePotenzaGiocatore { get; set; } = 1;

    public float velocitaCorsa { get; set; }

    public float velocitaMassima { get; set; } = 20;

    /// <summary>The speed at which a shoulder charge throws him back.</summary>
    public float potenzaSpallata { get; set; } = 10;

    public AudioClip ChargeSound { get; set; } = null!;

    public Transform palla { get; set; } = null!;

    public Runner Runner { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    /// <summary>The ice cream that he gets when his side has won.</summary>
    public SceneObject Treat { get; set; } = null!;

    public float DistanzaPalla() => Vector2.Distance(Runner.Body.Position, palla.Position2D);

    /// <summary>Where the computer sends him: at the ball, from his own side, and the faster the stronger it is.</summary>
    public Vector2 RunAtBall(float strength)
    {
        var way = palla.Position2D + Vector2.UnitY - Runner.Body.Position;
        return way == Vector2.Zero ? way : strength * Vector2.Normalize(way);
    }

    public void EnjoyTreat()
    {
        Treat.Active = true;
        TarselTween.Scala(Treat, 1, TreatTime).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    protected override void OnCreated()
    {
        Runner.TopSpeed = velocitaMassima * modificatorePotenzaGiocatore;
        Runner.Area = Mirrored(ruolo switch
        {
            Ruolo.Portiere => areaPortiere,
            Ruolo.Difensore => DefendersArea,
            _ => Field,
        });
    }

    protected override void OnPhysicsStep() =>
        Runner.Force = velocitaCorsa * modificatorePotenzaGiocatore * (1 + Hurry * DistanzaPalla() / Runner.TopSpeed);

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (contact.Object.Get<GiocatoreCalcio>() is not { } other) return;
        Runner.Body.Velocity += potenzaSpallata * Vector2.Normalize(Runner.Body.Position - other.Runner.Body.Position);
        Figure.Squash();

        // Both are told, but one is heard.
        if (Runner.Body.Position.Y < other.Runner.Body.Position.Y) ChargeSound.PlayHit(contact.RelativeVelocity.Length(), LoudestCharge);
    }

    private Rect Mirrored(Rect area) => Runner.Side == Side.Red ? area : new Rect(-area.Right, -area.Top, area.Width, area.Height);
}
