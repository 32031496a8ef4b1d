using Corvane.Lumira.Rane;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class RaneTests
{
    /// <summary>From the red frog's first pad to the next one on its left, and away from all pads.</summary>
    private const float TowardsPad = 42;
    private const float TowardsWater = 120;

    private ControllerRane game = null!;

    [Fact]
    public void AJumpLandsOnThePadAheadAndEatsWhatIsOnItsWay()
    {
        Begin();
        var place = game.ranaRossa.Transform.Position;
        Fly(game.poolLibellule, place + new Vector3(Rotations.Direction(90 + TowardsPad) * 1.25f, 0));
        Jump(game.ranaRossa, TowardsPad);
        Assert.Equal(5, Red);
        Assert.True(game.ranaRossa.IsReady);
        Assert.NotEqual(place, game.ranaRossa.Transform.Position);
    }

    [Fact]
    public void ChancePicksBetweenTwoWhoReachAnInsectAtOnce()
    {
        Chance.PicksBetween((1L, 0L), (0L, 1L), seed =>
        {
            Begin(seed);
            game.ranaRossa.Transform.Position = new Vector3(0, -0.5f, 0);
            game.ranaBlu.Transform.Position = new Vector3(0, 0.5f, 0);
            Fly(game.poolMosche, Vector3.Zero);
            Play(0.3f);
            return (Red, LevelController.scores.Get(Player.BLUE));
        });
    }

    [Fact]
    public void ABathCostsAPointAndOneComesBackOnce()
    {
        Begin();
        LevelController.scores.Set(Player.RED, 3L);
        var home = game.ranaRossa.Transform.Position;
        Jump(game.ranaRossa, TowardsWater);
        Assert.Equal(2, Red);
        Assert.True(game.ranaRossa.isMorto);
        PlayUntil(() => game.ranaRossa.IsReady, atMost: 2);
        Assert.Equal(home, game.ranaRossa.Transform.Position);
        Play(2);
        Assert.Equal(2, Red);
    }

    [Fact]
    public void FrogsThatMeetInTheAirBothFallIntoTheWater()
    {
        Begin();
        game.ranaBlu.Transform.Position = game.ranaRossa.Transform.Position + new Vector3(0, 3, 0);
        game.ranaRossa.Transform.Angle = 0;
        game.ranaBlu.Transform.Angle = 180;
        game.ranaRossa.Salta();
        game.ranaBlu.Salta();
        Play(0.3f);
        Assert.True(game.ranaRossa.isMorto && game.ranaBlu.isMorto);
    }

    /// <summary>Those that were eaten make room for others.</summary>
    [Fact]
    public void InsectsGoOnComing()
    {
        Begin();
        for (var eaten = 0; eaten < 30; eaten++)
        {
            PlayUntil(() => Insects.Any(), atMost: 15);
            Insects.First().Active = false;
        }
    }

    private static long Red => LevelController.scores.Get(Player.RED);

    private IEnumerable<SceneObject> Insects => game.poolMosche.oggettiPool.Concat(game.poolLibellule.oggettiPool).Where(item => item.Active);

    private void Begin(int seed = 1)
    {
        game = Open<ControllerRane>("37_RANE", cpu: false, seed);
        PlayUntil(() => game.canTap);
        foreach (var insect in Insects.ToList()) insect.Active = false;
    }

    private static void Fly(PoolSystem pool, Vector3 place) => pool.Istanzia(place);

    private static void Jump(Rana frog, float angle)
    {
        frog.Transform.Angle = angle;
        frog.Salta();
        Play(frog.velocitaSalto + 0.1f);
    }
}
