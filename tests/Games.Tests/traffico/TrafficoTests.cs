using Corvane.Lumira.Traffico;
using static Match;

/// <summary>Drives on the bridge, with the traffic where a test wants it.</summary>
public class TrafficoTests
{
    private const float FarAhead = 30;

    private ControllerTraffico game = Start(cpu: false);

    private MacchininaTraffico Red => game.macchinine[Side.Red];

    private MacchininaTraffico Blue => game.macchinine[Side.Blue];

    [Fact]
    public void TheThirdHitWrecksACarAndAfterEachNothingHurtsForAWhile()
    {
        for (var hits = 1; hits <= 2; hits++)
        {
            Hit(Red);
            Hit(Red);
            Assert.Equal(hits / 2f, Red.Smoke.Damage);
            ClearRoad();
            Play(Red.tempoInvincibile);
        }

        Assert.False(game.vinto);
        Hit(Red);
        PlayUntil(() => Controller.Instance.blueWinsCount == 1, atMost: 3);
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(1)]
    public void WhoeverLeavesTheRoadHasLost(int side)
    {
        ClearRoad();
        Blue.myRigid.Position = new Vector2(side * 6, 0);
        Blue.myRigid.Velocity = new Vector2(side * 12, 0);
        PlayUntil(() => game.velocitaCorsa == 0, 1);
        PlayUntil(() => Controller.Instance.redWinsCount == 1, atMost: 3);
    }

    [Fact]
    public void ACarThatRollsOverTheEdgeAfterTheOtherOneFallsToo()
    {
        ClearRoad();
        Blue.myRigid.Position = new Vector2(6, 0);
        Blue.myRigid.Velocity = new Vector2(12, 0);
        PlayUntil(() => game.velocitaCorsa == 0, 1);
        Red.myRigid.Position = new Vector2(-6, 0);
        Red.myRigid.Velocity = new Vector2(-12, 0);
        PlayUntil(() => Red.mesh.LocalScale == Vector3.Zero, atMost: 2);
        PlayUntil(() => Controller.Instance.redWinsCount == 1, atMost: 3);
        Assert.Equal(0, Controller.Instance.blueWinsCount);
    }

    [Fact]
    public void CarsThrowEachOtherApart()
    {
        ClearRoad();
        (Red.myRigid.Position, Blue.myRigid.Position) = (new Vector2(-1.6f, 0), new Vector2(1.6f, 0));
        Red.myRigid.Velocity = new Vector2(6, 0);
        Play(0.2f);
        Assert.True(Red.myRigid.Velocity.X < 0 && Blue.myRigid.Velocity.X > 0);
    }

    /// <summary>Three beside each other would push both cars out of the window.</summary>
    [Fact]
    public void TrafficGoesOnKeepsItsDistanceAndLeavesAWay()
    {
        foreach (var car in game.macchinine) car.Owner.Active = false;
        for (var second = 0; second < 120; second++)
        {
            Play(1);
            var vehicles = game.ostacoli.Where(vehicle => vehicle.attivo);
            foreach (var lane in vehicles.GroupBy(vehicle => vehicle.Transform.Position.X))
            {
                var inOrder = lane.OrderBy(vehicle => vehicle.Transform.Position.Y).ToList();
                for (var i = 1; i < inOrder.Count; i++)
                {
                    var gap = inOrder[i].Transform.Position.Y - inOrder[i - 1].Transform.Position.Y;
                    Assert.True(gap > (inOrder[i].Veicolo.Length + inOrder[i - 1].Veicolo.Length) / 2, $"A gap of {gap} after {second} s");
                }
            }

            Assert.All(vehicles, vehicle => Assert.True(vehicles.Count(other => IsBeside(vehicle, other)) < 3, $"No way after {second} s"));
        }

        Assert.Contains(game.ostacoli, vehicle => vehicle.attivo && vehicle.Transform.Position.Y > 0);
    }

    [Fact]
    public void TheComputerFleesFromNearTraffic()
    {
        game = Start(cpu: true);
        ClearRoad();
        var vehicle = game.ostacoli[0].myRigid;
        vehicle.Position = Blue.myRigid.Position + new Vector2(-4, 4);
        Play(0.3f);
        Assert.True(Blue.myRigid.Velocity is { X: > 0.5f, Y: < -0.5f });
    }

    private static bool IsBeside(OstacoloTraffico vehicle, OstacoloTraffico other) =>
        MathF.Abs(vehicle.Transform.Position.Y - other.Transform.Position.Y) < (vehicle.Veicolo.Length + other.Veicolo.Length) / 2;

    private static ControllerTraffico Start(bool cpu)
    {
        var game = Open<ControllerTraffico>("76_TRAFFICO", cpu);
        PlayUntil(() => game.inizializzato);
        return game;
    }

    private void ClearRoad()
    {
        foreach (var vehicle in game.ostacoli) vehicle.myRigid.Position = vehicle.myRigid.Position with { Y = FarAhead };
    }

    private void Hit(MacchininaTraffico car)
    {
        ClearRoad();
        var vehicle = game.ostacoli[0].myRigid;
        car.myRigid.Position = new Vector2(vehicle.Position.X, 0);
        game.ostacoli[0].Inizializza(TipoOstacoloTraffico.Autobus);
        vehicle.Position = new Vector2(vehicle.Position.X, 8);
        Play(0.5f);
    }
}
