namespace Corvane.Lumira.Traffico;

/// <summary>
/// Two cars on a bridge without railings, among an orchestra on tour. Whoever falls off, or has hit the traffic too often,
/// loses.
/// </summary>
public sealed class ControllerTraffico : ControllerLivello
{
    /// <summary>Between two vehicles of a lane.</summary>
    private const float LeastGap = 1.5f;

    /// <summary>Units a second at which the road passes; 0 once somebody has lost.</summary>
    public float velocitaCorsa { get; set; }

    /// <summary>How far back the road runs before it jumps ahead by as much again, which nobody sees.</summary>
    public float sogliaResetStrada { get; set; }

    /// <summary>How far back a vehicle has left the view.</summary>
    public float sogliaResetOstacoli { get; set; }

    public PerSide<MacchininaTraffico> macchinine { get; set; } = null!;

    public OstacoloTraffico[] ostacoli { get; set; } = [];

    public Transform strada { get; set; } = null!;

    /// <summary>As far ahead as this, vehicles enter.</summary>
    public Transform posizioneCorsiaSinistra { get; set; } = null!;

    /// <summary>Those who listen, in the sea.</summary>
    public Figure[] Listeners { get; set; } = [];

    public LostTuba Tuba { get; set; } = null!;

    /// <summary>The road, the traffic and both cars stop.</summary>
    public void BloccaTempo()
    {
        velocitaCorsa = 0;
        foreach (var ostacolo in ostacoli) ostacolo.myRigid.Velocity = Vector2.Zero;
        foreach (var macchinina in macchinine) macchinina.Blocca();
    }

    protected override void OnMatchEnded(Side? winner)
    {
        BloccaTempo();
        macchinine[winner!.Value].Eyes.Mood = Mood.Hooray;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        macchinine[Side.Blue].CPU = Side.Blue.IsComputer;
        controller.NascondiUIPunteggio();
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        foreach (var macchinina in macchinine) macchinina.Inizializza();
        Tuba.RollOff();
    }

    protected override void OnFrame()
    {
        if (velocitaCorsa == 0) return;
        strada.Position2D -= new Vector2(0, velocitaCorsa * Clock.Delta);
        if (strada.Position.Y < -sogliaResetStrada) strada.Position2D += new Vector2(0, 2 * sogliaResetStrada);
        foreach (var ostacolo in ostacoli.Where(ostacolo => ostacolo.attivo)) Drive(ostacolo);
    }

    private void Drive(OstacoloTraffico ostacolo)
    {
        var place = ostacolo.myRigid.Position;
        if (place.Y < -sogliaResetOstacoli && !IsTaken(place.X))
        {
            ostacolo.myRigid.Position = place with { Y = posizioneCorsiaSinistra.Position.Y };
            ostacolo.GeneraOstacolo();
        }

        var next = ostacoli.Where(other => IsBehind(other, ostacolo)).MaxBy(other => other.Transform.Position.Y);
        var speed = next is null ? ostacolo.velocita : MathF.Min(ostacolo.velocita, next.velocita);
        ostacolo.myRigid.Velocity = new Vector2(0, -velocitaCorsa * speed);
    }

    /// <summary>The other is the next to be reached by a vehicle that falls back faster.</summary>
    private static bool IsBehind(OstacoloTraffico other, OstacoloTraffico vehicle)
    {
        var distance = vehicle.Transform.Position - other.Transform.Position;
        return other != vehicle && other.attivo && distance.X == 0 && distance.Y > 0
            && distance.Y < (other.Veicolo.Length + vehicle.Veicolo.Length) / 2 + LeastGap;
    }

    /// <summary>Somebody has just entered that lane.</summary>
    private bool IsTaken(float lane) => ostacoli.Any(other =>
        other.attivo && other.Transform.Position.X == lane && other.Transform.Position.Y > posizioneCorsiaSinistra.Position.Y - 2 * other.Veicolo.Length);
}
