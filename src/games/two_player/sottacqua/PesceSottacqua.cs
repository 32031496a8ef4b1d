namespace Corvane.Lumira.Sottacqua;

/// <summary>A fish. It turns to where it wants to go, and its tail pushes it to where it looks.</summary>
public sealed partial class PesceSottacqua : Component
{
    /// <summary>From the left edge of the view to where the whale pushes a fish on.</summary>
    private const float EdgeRoom = 2;

    /// <summary>From the middle of the view to where a fish swims no further ahead.</summary>
    private const float ViewEnd = 8.3f;

    /// <summary>From the middle of the view to where the whale doesn't reach, and its word covers nobody.</summary>
    private const float SafePlace = 2;
    private const float SafeHeight = 2.5f;

    private const float EscapeTime = 0.35f;

    private Vector2 direzioneAttuale;

    public Giocatore giocatore { get; set; }

    public float velocitaRotazione { get; set; }

    public float velocitaAccelerazione { get; set; }

    public float velocitaMassima { get; set; }

    /// <summary>Beats of tail and body at rest and at full speed, in cycles a second.</summary>
    public Vector2 intervalloVelocitaPendolo { get; set; }

    public ControllerSottacqua controller { get; set; } = null!;

    public JoystickMobile Stick { get; set; } = null!;

    public Body2D rigidbodyPesce { get; set; } = null!;

    /// <summary>Its upper side points to where the fish swims.</summary>
    public Transform pesce { get; set; } = null!;

    public Pendolo pendoloCoda { get; set; } = null!;

    public Pendolo pendoloCorpo { get; set; } = null!;

    /// <summary>One push, for a physics step.</summary>
    public void Muovi(Vector2 direzione)
    {
        if (!controller.canTap) return;
        if (!giocatore.Side.IsComputer && direzione != Vector2.Zero) direzioneAttuale = direzione;
        rigidbodyPesce.AddForce(velocitaAccelerazione * direzione.Length() * pesce.Up.ToVector2());
        LimitaVelocita();
    }

    /// <summary>It has won, and isn't eaten.</summary>
    public void GetAway()
    {
        rigidbodyPesce.Simulated = false;
        direzioneAttuale = Vector2.UnitX;
        var height = Math.Clamp(Transform.Position.Y, -SafeHeight, SafeHeight);
        TarselTween.Muovi(Owner, controller.containerCamera.Position.X + SafePlace, height, 0, EscapeTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
    }

    protected override void OnCreated() => direzioneAttuale = pesce.Up.ToVector2();

    protected override void OnFrame()
    {
        var share = MathF.Min(1, Clock.Delta * velocitaRotazione);
        pesce.Angle += share * Rotations.Difference(pesce.Angle, Rotations.Of(direzioneAttuale) - 90);
        var speed = Math.Clamp(rigidbodyPesce.Velocity.Length() / velocitaMassima, 0, 1);
        pendoloCoda.velocita = pendoloCorpo.velocita = TarselFramework.Lerpa(intervalloVelocitaPendolo, speed);
    }

    protected override void OnPhysicsStep()
    {
        if (giocatore.Side.IsComputer) Nuota();
        LimitaVelocita();
        StayInView();
    }

    private void LimitaVelocita()
    {
        var speed = rigidbodyPesce.Velocity.Length();
        if (speed > velocitaMassima) rigidbodyPesce.Velocity *= velocitaMassima / speed;
    }

    private void StayInView()
    {
        var place = rigidbodyPesce.Position;
        var left = controller.posizioneBordoSinistro.Position.X + EdgeRoom;
        var right = controller.containerCamera.Position.X + ViewEnd;
        if (place.X < left || place.X > right) rigidbodyPesce.Position = place with { X = Math.Clamp(place.X, left, right) };
    }
}
