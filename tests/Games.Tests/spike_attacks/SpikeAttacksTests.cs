using Corvane.NPlayers.SpikeAttacks;
using static Match;

/// <summary>Dogs that stand where a test puts them, and hedgehogs that strike when it says so.</summary>
public class SpikeAttacksTests
{
    /// <summary>What an average person needs from the first warning until they run, and until they run at full speed.</summary>
    private const float Reaction = 0.45f;
    private const float Start = 0.1f;

    private ControllerSpikeAttacks game = null!;

    private PlayerSpikeAttacks Red => game.playerList[Side.Red];

    private PlayerSpikeAttacks Blue => game.playerList[Side.Blue];

    private SpikesController Spikes => game.spikes[0];

    /// <summary>Places in the way of a quill that nothing stops.</summary>
    private IEnumerable<Vector2> Exposed => game.nodeList.Where(node => Spikes.Quills.Any(quill =>
        quill.Reach > Spikes.targetSpikePos - 0.1f && MathF.Abs(Spikes.Transform.ToLocal(node.ToVector3()).X - quill.Lane) < 0.1f));

    /// <summary>Later warnings get shorter, until nobody makes it.</summary>
    [Theory]
    [InlineData(Difficolta.Easy)]
    [InlineData(Difficolta.Medium)]
    [InlineData(Difficolta.Hard)]
    public void AtFirstSafetyIsInReachFromEverywhere(Difficolta difficulty)
    {
        Open(difficulty);
        var time = game.Times.delayBetweenWarningAndAttack - Reaction - Start;
        foreach (var layout in game.obstaclesAndPlayersParents)
        {
            game.Lay(layout);
            foreach (var spikes in game.spikes)
            {
                var ways = WaysFrom(spikes.safeNodes);
                Assert.Equal(game.nodeList.Count, ways.Count);
                Assert.InRange(ways.Values.Max() / Red.Runner.TopSpeed, 0.2f, time);
            }

            // Nobody does well who stays in one place.
            Assert.All(game.nodeList, node => Assert.True(game.spikes.Count(spikes => spikes.safeNodes.Contains(node)) <= 2));
        }
    }

    [Fact]
    public void QuillsPrickWhoeverStandsInTheirWayOnceAndNobodyBehindAPresent()
    {
        Begin();
        Put(Red, Exposed.First());
        Put(Blue, Spikes.safeNodes[0]);
        Strike();
        PlayUntil(() => Red.isKnockedOut, atMost: 0.5f);
        Play(1);
        Assert.Equal((2, 3), (Red.Lives, Blue.Lives));
        PlayUntil(() => !Red.isKnockedOut, atMost: game.Times.playerKnockOutDuration);
        Assert.Equal((2, 3), (Red.Lives, Blue.Lives));
    }

    /// <summary>They stand like a fence, and then leave.</summary>
    [Fact]
    public void QuillsThatDoNotShootOutHurtNobody()
    {
        Begin();
        Put(Red, Spikes.safeNodes[0]);
        Spikes.Attack(0.2f, 0.5f, 1, () => { });
        PlayUntil(() => !Spikes.IsStriking, atMost: 0.5f);
        Put(Red, Exposed.First());
        Play(0.2f);
        Assert.True(Vector2.Distance(Exposed.First(), Red.Place) > 0.1f);
        PlayUntil(() => Spikes.isRetreating, atMost: 1);
        Put(Red, Exposed.First());
        Play(1.5f);
        Assert.Equal(3, Red.Lives);
    }

    /// <summary>
    /// Also where the same quills, which have struck before, reach the other one a moment later. Only in the same moment, both lose.
    /// </summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void TheFirstPrickThatTakesALastLifeEndsTheMatch(bool isFarther, int blueLives)
    {
        Begin();
        foreach (var player in game.playerList) game.DecreasePlayerScore(player.Side.Player, game.livesPerPlayer - 1);
        Put(Red, Spikes.safeNodes[0]);
        Put(Blue, Spikes.safeNodes[^1]);
        Strike();
        Play(1.5f);
        var near = Exposed.MinBy(Depth);
        Put(Red, near);
        Put(Blue, isFarther ? Exposed.MaxBy(Depth) : Exposed.Last(place => Depth(place) == Depth(near)));
        Strike();
        PlayUntil(() => game.gameWon, atMost: 0.5f);
        Play(game.delayBeforeGameEndsLumira + 0.1f);
        Assert.Equal((0, blueLives), (Red.Lives, Blue.Lives));
        Assert.Equal((0, blueLives), (Controller.Instance.redWinsCount, Controller.Instance.blueWinsCount));
    }

    [Fact]
    public void TheFirstWarningComesSoonAfterTheCountdownAndTimesShrinkToALimit()
    {
        Open();
        PlayUntil(() => game.inited);
        Play(1.3f);
        Assert.DoesNotContain(game.spikes, static spikes => spikes.Hedgehog.WantsHug);
        Play(0.2f);
        Assert.Single(game.spikes, static spikes => spikes.Hedgehog.WantsHug);

        var (first, times) = (game.Times, game.Times);
        PlayUntil(() => game.Times != first, atMost: 6);
        Assert.Equal(first.gameTempoIncreaseRatio * first.playerKnockOutDuration, game.Times.playerKnockOutDuration, 0.001f);
        for (var i = 0; i < first.maximumTempoIncreaseTimes + 3; i++) times = times.AfterAttack();
        Assert.Equal(MathF.Pow(first.gameTempoIncreaseRatio, first.maximumTempoIncreaseTimes), times.spikeMoveDuration / first.spikeMoveDuration, 0.001f);
    }

    /// <summary>It finds its way from wherever it strolled to, as long as there is time.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void AComputerThatNeverPanicsIsNotPrickedInTheFirstHalfMinute(int seed)
    {
        Open(cpu: true, seed: seed);
        game.difficultyInvervalMedium = Vector2.One;
        PlayUntil(() => game.inited);
        Red.Owner.Active = false;
        Play(30);
        Assert.Equal(3, Blue.Lives);
    }

    /// <summary>The shortest ways to the nearest of those places.</summary>
    private Dictionary<Vector2, float> WaysFrom(IEnumerable<Vector2> goals)
    {
        const float Step = 0.5f;
        var nodes = game.nodeList.ToHashSet();
        var ways = new Dictionary<Vector2, float>();
        var open = new PriorityQueue<Vector2, float>(goals.Select(static goal => (goal, 0f)));
        while (open.TryDequeue(out var node, out var way))
        {
            if (!ways.TryAdd(node, way)) continue;
            for (var x = -1; x <= 1; x++)
            {
                for (var y = -1; y <= 1; y++)
                {
                    var next = node + Step * new Vector2(x, y);
                    if (nodes.Contains(next)) open.Enqueue(next, way + Vector2.Distance(node, next));
                }
            }
        }

        return ways;
    }

    /// <summary>From the edge that the quills come from.</summary>
    private float Depth(Vector2 place) => MathF.Round(Spikes.Transform.ToLocal(place.ToVector3()).Y, 1);

    private void Strike() => Spikes.Attack(0.3f, 0.4f, 0.4f, () => { });

    private static void Put(PlayerSpikeAttacks dog, Vector2 place)
    {
        dog.Runner.Body.Position = place;
        dog.Runner.Body.Velocity = Vector2.Zero;
    }

    private void Open(Difficolta difficulty = Difficolta.Medium, bool cpu = false, int seed = 1)
    {
        game = Match.Open<ControllerSpikeAttacks>("97_SPIKEATTACKS", cpu, seed, difficulty: difficulty);
        PlayUntil(() => game.nodeList.Count > 0);
    }

    /// <summary>No hedgehog strikes by itself.</summary>
    private void Begin()
    {
        Open();
        game.Times = game.Times with { delayBetweenEachAttack = 1000, delayBetweenWarningAndAttack = 1000 };
        PlayUntil(() => game.inited);
    }
}
