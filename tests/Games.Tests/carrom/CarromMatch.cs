using Corvane.Lumira.Carrom;
using Corvane.Shared.NPlayers;

/// <summary>A running match without the program around it. Red begins.</summary>
internal sealed class CarromMatch : BareMatch
{
    private static readonly Vector2 Pocket = new(-9.3f, 9.3f);

    /// <param name="computerPlays">Otherwise blue only gets its turns.</param>
    public CarromMatch(bool computerPlays = false)
    {
        Controller = Open<CarromController>(CarromTemplate.Build, againstComputer: true);
        View.BeginsLater = true;
        Controller._carromAI.PlayWithInteractionButtons = !computerPlays;
        Play(0.1f);
    }

    public CarromController Controller { get; }

    public IReadOnlyList<CarromPuck> Pucks => Controller._carromPucks;

    public string Score => $"{Controller.GetPlayerScore(Player.RED)}-{Controller.GetPlayerScore(Player.BLUE)}";

    public bool IsOver => View.finished;

    public Side? Winner => View.Winner;

    /// <summary>A weak shot, during which these fall into a pocket.</summary>
    public void Shoot(string potted)
    {
        var striker = Controller.CurrentStriker;
        striker.LaunchStriker(Vector2.UnitX, 12);
        Play(0.05f);
        foreach (var name in potted)
        {
            if (name == 'S') striker._strikerRigidbody.Position = Pocket;
            else Put(Get((PuckType)"RBQ".IndexOf(name)), Pocket.X, Pocket.Y);
            Play(0.05f);
        }

        Play(2);
    }

    /// <summary>Puts a puck down somewhere else, at rest.</summary>
    public static void Put(CarromPuck puck, float x, float y) => puck._puckRigidbody.Position = new Vector2(x, y);

    /// <summary>The first puck of that kind that is not in a pocket.</summary>
    public CarromPuck Get(PuckType type) => Pucks.First(puck => puck.Type == type && !puck.IsPocketed);
}
