using Corvane.NPlayers.Wrestle;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class WrestleTests
{
    private WrestleController game = null!;

    private static (long Red, long Blue) Scores => (LevelController.scores.Get(Player.RED), LevelController.scores.Get(Player.BLUE));

    [Fact]
    public void AWrestlerStandsAndLandsOnItsFootAfterAFlip()
    {
        Begin("Foam");
        var red = Of(Player.RED);
        Play(2);
        Assert.InRange(Lean(red), 0, 10);

        Tap(new Vector2(360, 200));
        var mostLean = 0f;
        for (var frame = 0; frame < 100; frame++)
        {
            Play(Clock.FrameLength);
            mostLean = MathF.Max(mostLean, Lean(red));
        }

        Assert.True(mostLean > 150, $"It only leant over by {mostLean} degrees.");
        Assert.True(red.myLeg.isGrounded);
        Assert.False(red.myHead.isDead);
        Play(1);
        Assert.InRange(Lean(red), 0, 20);
    }

    /// <summary>Nothing in the bodies or the motors may favour a side. Only the second leap is a little weaker.</summary>
    [Fact]
    public void WhatBothDoAtOnceIsMirrored()
    {
        Begin("Combs");
        Play(0.5f);
        WrestleController.Press(Player.BLUE);
        WrestleController.Press(Player.RED);
        var (red, blue) = (Of(Player.RED), Of(Player.BLUE));
        for (var frame = 0; frame < 20; frame++)
        {
            Play(Clock.FrameLength);
            Assert.Equal(-red.body.Position.X, blue.body.Position.X, 0.3f);
            Assert.Equal(red.body.Position.Y, blue.body.Position.Y, 0.3f);
        }
    }

    [Fact]
    public void ChancePicksWhoIsTheSecondOfTwoWhoLeapAtOnce()
    {
        Chance.PicksBetween(Player.RED, Player.BLUE, seed =>
        {
            Begin(seed: seed);
            var leaps = new Dictionary<Player, float>();
            foreach (var wrestler in Scenes.FindAll<WrestlerEntity>()) wrestler.myLeg.OnJump += impulse => leaps[wrestler.myPlayer] = impulse;
            WrestleController.Press(Player.RED);
            WrestleController.Press(Player.BLUE);
            Play(0.1f);
            return leaps.MinBy(leap => leap.Value).Key;
        });
    }

    [Fact]
    public void FourHairdosWinTheMatch()
    {
        Begin("Foam");
        for (var round = 1; round <= 4; round++)
        {
            PlayUntil(() => game.isPlayersReleased);
            Drop(Of(Player.BLUE));
            Assert.Equal((round, 0), Scores);
            if (round < 4) Assert.Equal(game.settings.slowMotionTimeScale, Clock.TimeScale);
            PlayUntil(() => round == 4 || !game.isPlayersReleased, atMost: game.settings.newRoundDelay + 0.1f);
        }

        Assert.True(game.gameWon);
    }

    [Fact]
    public void FoamAndTowelsHarmNoHairdo()
    {
        Begin("Foam");
        var head = Of(Player.RED).myHead;
        Play(0.5f);
        var foam = WrestleArenaManager.instance.currentArena!.GetAllInChildren<PlayParticleOnCollision>()[0];
        foam.Transform.Position2D = head.Transform.Position2D + new Vector2(0, 1);
        PlayUntil(() => foam.Destroyed, atMost: 1);
        Assert.False(head.isDead);
    }

    [Fact]
    public void AHeadThatIsHitLetsGoOfItsArm()
    {
        Begin("Foam");
        var red = Of(Player.RED);
        var hold = red.myHead.holdingArmHingeJoint2D = red.myHead.Owner.Add<HingeJoint2D>();
        Drop(red);
        Assert.False(hold.Enabled);
    }

    [Fact]
    public void OnlyTheFirstFingerInAHalfIsItsButton()
    {
        Begin("Foam");
        var calls = "";
        WrestleController.OnButtonPress += Press;
        WrestleController.OnButtonRelease += Release;
        Do(() => Fingers.Press(1, new Vector2(300, 200)));
        Do(() => Fingers.Press(Fingers.Mouse, new Vector2(400, 200)));
        Do(() => Fingers.Release(Fingers.Mouse));
        Do(() => Fingers.Release(1, canceled: true));
        Do(() => Fingers.Press(Fingers.Mouse, new Vector2(400, 900)));
        Do(() => Fingers.Release(Fingers.Mouse));
        WrestleController.OnButtonPress -= Press;
        WrestleController.OnButtonRelease -= Release;
        Assert.Equal("+RED -RED +BLUE -BLUE ", calls);

        void Press(Player player) => calls += $"+{player} ";
        void Release(Player player) => calls += $"-{player} ";
        static void Do(Action action)
        {
            action();
            Play(0.05f);
        }
    }

    [Fact]
    public void EveryArenaComesBeforeOneComesAgain()
    {
        Begin();
        var seen = new List<string>();
        for (var round = 0; round < game.settings.arenas.Count; round++)
        {
            seen.Add(WrestleArenaManager.instance.currentArena!.Name);
            game.StartNewRound();
        }

        Assert.Equal(seen.Count, seen.Distinct().Count());
    }

    private static WrestlerEntity Of(Player player) => Scenes.FindAll<WrestlerEntity>().Find(wrestler => wrestler.myPlayer == player)!;

    private static float Lean(WrestlerEntity wrestler) => MathF.Abs(Rotations.Difference(0, wrestler.body.Angle));

    /// <summary>Something falls on its head.</summary>
    private static void Drop(WrestlerEntity wrestler)
    {
        var weight = new SceneObject("Weight");
        weight.Transform.Position2D = wrestler.myHead.Transform.Position2D + new Vector2(0, 1.6f);
        weight.Add<CircleCollider2D>();
        weight.Add<Body2D>(body => body.Velocity = new Vector2(0, -5));
        PlayUntil(() => wrestler.myHead.isDead, atMost: 1);
        weight.Destroy();
    }

    /// <param name="arena">Where all rounds are fought.</param>
    private void Begin(string? arena = null, int seed = 1)
    {
        game = Open<WrestleController>("51_WRESTLE", cpu: false, seed);
        if (arena is not null)
        {
            var arenas = game.settings.arenas;
            var place = arenas.FindIndex(info => info.arenaPrefab.Name == arena);
            arenas[place] = arenas[place] with { forceThisLevel = true };
            game.StartNewRound();
        }

        PlayUntil(() => game.isPlayersReleased);
    }
}
