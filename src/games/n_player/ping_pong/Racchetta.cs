using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.PingPong;

/// <summary>A bat. It stays under the finger that holds it, or follows the ball by itself.</summary>
public sealed partial class Racchetta : Component
{
    private const float Nearest = 5;
    private const float Farthest = 20;
    private const float DeepestReturn = 16.5f;

    /// <summary>Units a step, before the bat has come to a finger that went down elsewhere. Keys are as fast.</summary>
    private const float ComingSpeed = 0.9f;

    /// <summary>The share of the newest step in the movement that a stroke answers: devices tell theirs in jerks.</summary>
    private const float Newest = 0.4f;

    /// <summary>Units a step. A slower bat stands still, and returns the ball to the middle.</summary>
    private const float Slowest = 0.01f;

    /// <summary>How far away a ball is when the bat begins to reach for it, and the share of that way which it covers in a frame.</summary>
    private const float ReachingDistance = 8;
    private const float ReachingSpeed = 0.5f;

    /// <summary>A nearer ball is about to be struck: keys lead no bat to it any more, so that a mouse is a match for them.</summary>
    private const float SwingLength = 8;

    private Tocco? tocco;
    private Vector2 target;
    private Vector2 movement;
    private bool hasArrived;

    public Player giocatore { get; set; }

    public bool CPU { get; set; }

    public ControllerPingPong controllerLivello { get; set; } = null!;

    public Pallina pallina { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    /// <summary>Holds the picture as high as the bat is.</summary>
    public Transform Raised { get; set; } = null!;

    public float Radius { get; set; }

    /// <summary>How far it may go to either side.</summary>
    public float Reach { get; set; }

    /// <summary>The share of the way to the finger that it covers in a step.</summary>
    public float lerpVelocitaRacchetta { get; set; } = 0.5f;

    /// <summary>Its last step.</summary>
    public Vector2 velocita { get; private set; }

    /// <summary>The stroke that it would give now.</summary>
    public Colpo parametri { get; private set; }

    /// <summary>Its player knows how to.</summary>
    public bool HasStruck { get; set; }

    /// <summary>How far to the side a ball will pass that comes, while there is time to go there.</summary>
    public float? WayToBall
    {
        get
        {
            var (ball, speed) = (pallina.Transform.Position2D, pallina.velocita);
            var ahead = (ball.Y - Transform.Position.Y) * forward;
            if (speed.Y * forward >= 0 || ahead < SwingLength) return null;
            return ball.X - speed.X / speed.Y * forward * ahead - Transform.Position.X;
        }
    }

    /// <summary>How far back it may go and still get every ball before it sinks below the table.</summary>
    public float RoomBehind => MathF.Max(0, DeepestReturn + forward * Transform.Position.Y);

    private int forward => giocatore.Side.Forward;

    /// <summary>The first finger holds the bat; others change nothing.</summary>
    public void OnPress(Tocco pressed)
    {
        if (tocco is null) (tocco, hasArrived) = (pressed, false);
    }

    public void OnKeep(Tocco kept)
    {
        if (kept != tocco || !controllerLivello.canTap || CPU) return;
        target = KeepAtEnd(kept.posizioneWorld.ToVector2());
        hasArrived |= Vector2.Distance(target, Transform.Position2D) < Radius;
    }

    public void OnRelease(Tocco released)
    {
        if (released == tocco) tocco = null;
    }

    /// <summary>Once in each physics step.</summary>
    public void Muovi()
    {
        if (!controllerLivello.canTap) target = Transform.Position2D;
        velocita = CPU && controllerLivello.canTap ? FollowBall() : FollowFinger();
        Transform.Position2D += velocita;
        movement = Vector2.Lerp(movement, velocita, Newest);
        if (!CPU) CalcolaParametri();
    }

    protected override void OnCreated() => target = Transform.Position2D;

    /// <summary>Reaches up or down to a ball that is near, so that a hit is seen as one, and a miss, too.</summary>
    protected override void OnLateFrame()
    {
        var distance = Vector2.Distance(pallina.Transform.Position2D, Transform.Position2D) - Radius - pallina.raggioPallina;
        var share = pallina.IsPlayable ? Math.Clamp(1 - distance / ReachingDistance, 0, 1) : 0;
        var height = new Vector3(0, share * Table.RiseOf(pallina.Transform.Position.Z), 0);
        Raised.LocalPosition = Vector3.Lerp(Raised.LocalPosition, height, ReachingSpeed);
    }

    private Vector2 FollowFinger()
    {
        var step = (target - Transform.Position2D) * lerpVelocitaRacchetta;
        return hasArrived || step.Length() <= ComingSpeed ? step : Vector2.Normalize(step) * ComingSpeed;
    }

    private void CalcolaParametri() => parametri = new Colpo(
        spin: Math.Clamp(movement.X, -1, 1),
        direzione: movement.Length() < Slowest ? 0 : movement.X / movement.Length(),
        potenza: Math.Clamp(movement.Y * forward, -0.5f, 1));

    private Vector2 KeepAtEnd(Vector2 place) => new(
        Math.Clamp(place.X, -Reach, Reach), -forward * Math.Clamp(-forward * place.Y, Nearest, Farthest));
}
