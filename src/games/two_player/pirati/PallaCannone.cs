namespace Corvane.Lumira.Pirati;

/// <summary>A cannonball. It bounces off umbrellas and off the edges of the sea until it meets a ship.</summary>
public sealed class PallaCannone : Component
{
    /// <summary>Bounces off the edges that don't make it faster yet.</summary>
    private const int SlowBounces = 5;

    private Vector2 direzione;
    private int rimbalzi;

    /// <summary>Units a second at first, gained with each later bounce, and at most.</summary>
    public float velocita { get; set; }

    public float incrementoVelocita { get; set; }

    public float velocitaMassima { get; set; } = 20;

    public float Radius { get; set; }

    /// <summary>From the middle to where it bounces.</summary>
    public float Edge { get; set; }

    public ControllerPirati controller { get; set; } = null!;

    public TrailRenderer Trail { get; set; } = null!;

    public AudioClip BounceSound { get; set; } = null!;

    public Vector2 Velocity => direzione * MathF.Min(velocita + incrementoVelocita * Math.Max(0, rimbalzi - SlowBounces), velocitaMassima);

    public void Sputa(Vector2 way)
    {
        direzione = way;
        rimbalzi = 0;
        Trail.Clear();
    }

    protected override void OnFrame()
    {
        var from = Transform.Position2D;
        var to = from + Velocity * Clock.Delta;
        var room = Edge - Radius;
        if (MathF.Abs(to.X) > room)
        {
            to.X = Math.Clamp(to.X, -room, room);
            if (to.X * direzione.X > 0) Bounce();
        }

        Transform.Position2D = to;
        foreach (var ship in new[] { controller.naveRossa, controller.naveBlu })
        {
            if (ship.Shields(from, to, Radius) is { } place)
            {
                ship.Colpito(place);
                Transform.Position2D = place;
                direzione = new Vector2(0.65f * Math.Clamp(place.X - ship.scudo.Position.X, -1, 1), ship.giocatore.Side.Forward);
                return;
            }

            if (ship.IsMetBy(from, to, Radius) is not { } hit) continue;
            Owner.Active = false;
            controller.Colpito(ship, hit);
            return;
        }
    }

    private void Bounce()
    {
        direzione.X = -direzione.X;
        rimbalzi++;
        BounceSound.Play(randomPitch: 0.1f, volume: 0.4f);
    }
}
