/*
 * Lets two fish swim through the canyon and checks lives, the end of a match, steering and the
 * strength of the computer. Start has to come first in each test, since it opens the match that
 * Red, Blue and the helpers read. Swim steers a fish for one frame, and PushInto lays tagged
 * circles on fish to cause a touch at a chosen moment. The scores count lives, from five
 * downwards.
 */
using Corvane.Lumira.Sottacqua;
using static Match;

/// <summary>Dives with fish that are steered along the canyon, or left in front of what is in it.</summary>
public class SottacquaTests
{
    private const int Lives = 5;

    private ControllerSottacqua game = null!;

    private PesceSottacqua Red => game.pesceRosso;

    private PesceSottacqua Blue => game.pesceBlu;

    /// <summary>The course becomes faster and harder until its 30th second, and stays so.</summary>
    [Fact]
    public void ThereIsAlwaysAWayThroughForBothBesideEachOther()
    {
        for (var seed = 1; seed <= 40; seed++)
        {
            Start(seed: seed);
            // Fifty seconds leave twenty at full difficulty. The fish keep 0.7 above and below the
            // middle, so a way through must have room for two that are 1.4 apart.
            for (var end = Clock.Now + 50; Clock.Now < end; EngineLoop.PlayFrame())
            {
                Swim(Red, aside: 0.7f);
                Swim(Blue, aside: -0.7f);
            }

            Assert.Equal(1, game.difficoltaPercorso);
            Assert.True((game.punteggioRosso, game.punteggioBlu) == (Lives, Lives), $"Course {seed} hurt somebody.");
        }
    }

    [Fact]
    public void WhatIsTouchedForLongerCostsALifeOnlyNowAndThen()
    {
        Start();
        PushInto(PesceSottacqua.CoralTag);
        Assert.Equal((Lives - 1, Lives), (game.punteggioRosso, game.punteggioBlu));
        // Still within the time in which a hurt fish cannot be hurt again, so this touch is free.
        // After that time has been played, the next one costs a life.
        PushInto(PesceSottacqua.CoralTag);
        Assert.Equal(Lives - 1, game.punteggioRosso);
        Play(Red.durataInvicibilitaDanno);
        PushInto(PesceSottacqua.CoralTag);
        Assert.Equal(Lives - 2, game.punteggioRosso);
    }

    [Fact]
    public void WhoeverHasNoLifeLeftEndsInTheWhale()
    {
        Start();
        // One life left makes a single touch decide the match.
        game.punteggioRosso = 1;
        PushInto(PesceSottacqua.PiranhaTag);
        Assert.Equal((true, 0, Lives), (game.vinto, game.punteggioRosso, game.punteggioBlu));
        PlayUntil(() => !Red.Owner.Active, atMost: 2);
        Assert.True(Blue.Owner.Active);
    }

    [Fact]
    public void TwoWhoLoseTheirLastLifeAtOnceTieInTheWhale()
    {
        Start();
        game.punteggioRosso = game.punteggioBlu = 1;
        PushInto(PesceSottacqua.CoralTag, Red, Blue);
        Assert.Equal((true, 0, 0), (game.vinto, game.punteggioRosso, game.punteggioBlu));
        PlayUntil(() => !Red.Owner.Active && !Blue.Owner.Active, atMost: 2);
        // Leaves time for a win to be counted, which must not happen for either side.
        Play(2);
        Assert.Equal((0, 0), (Controller.Instance.redWinsCount, Controller.Instance.blueWinsCount));
    }

    [Fact]
    public void TheWhalePushesOnWhoeverDoesNothing()
    {
        Start();
        // Without the blocks nothing else can stop or hurt the fish on its way to the whale.
        game.containerBlocchi.Active = false;
        Play(10);
        Assert.Equal(game.posizioneBordoSinistro.Position.X + 2, Red.Transform.Position.X, 0.2f);
    }

    [Theory]
    [InlineData(Key.Right, 1, 0)]
    [InlineData(Key.Up, 0, 1)]
    [InlineData(Key.Down, 0, -1)]
    public void AFishSwimsWhereItsKeyPoints(Key key, int x, int y)
    {
        Start();
        var place = Blue.Transform.Position2D;
        Keyboard.Press(key);
        Play(0.5f);
        Keyboard.Release(key);
        // Measures only the way along the key's direction, so drifting to the side neither helps
        // nor harms.
        Assert.True(Vector2.Dot(Blue.Transform.Position2D - place, new Vector2(x, y)) > 1);
    }

    [Fact]
    public void AStrongerComputerIsHurtLater()
    {
        // Eight courses are added up for each difficulty, so that a single lucky one decides less.
        var times = new[] { Difficolta.Easy, Difficolta.Medium, Difficolta.Hard }.Select(difficulty => Enumerable.Range(1, 8).Sum(seed =>
        {
            Start(cpu: true, seed, difficulty);
            // Only blue's time counts, and red must not end the match early.
            Red.Owner.Active = false;
            var start = Clock.Now;
            // Ends with blue's third lost life, when the score falls from 3 to 2.
            PlayUntil(() => game.punteggioBlu < Lives - 2 || game.vinto, atMost: 300);
            return Clock.Now - start;
        })).ToList();
        // The times must already be in rising order from easy to hard. They were put in a list
        // because they are read twice here, which would otherwise play all the matches again.
        Assert.Equal(times.Order(), times);
    }

    private void Start(bool cpu = false, int seed = 1, Difficolta difficulty = Difficolta.Medium)
    {
        game = Open<ControllerSottacqua>("81_SOTTACQUA", cpu, seed, difficulty: difficulty);
        PlayUntil(() => game.canTap);
    }

    /// <summary>Steers towards the next way through, so far above its middle.</summary>
    private void Swim(PesceSottacqua fish, float aside)
    {
        var place = fish.Transform.Position2D;
        // A way through stays the target until the fish is 1.2 past it, so that it does not turn
        // off while still inside.
        var next = game.Checkpoints.Where(checkpoint => checkpoint.Position.X > place.X - 1.2f).MinBy(checkpoint => checkpoint.Position.X)!;
        var goal = new Vector2(game.containerCamera.Position.X - 1, next.Position.Y + aside);
        // Keeps up with the camera and closes the gap: 0.5 below the goal asks for 4 * 0.5 = 2
        // units per second upwards.
        var speed = new Vector2(game.velocitaMovimentoCamera, 0) + 4 * (goal - place);
        // Makes up for the drag at the wanted speed and corrects the present one, divided by what
        // a full push yields.
        var push = (fish.rigidbodyPesce.Drag * speed + 8 * (speed - fish.rigidbodyPesce.Velocity)) / fish.velocitaAccelerazione;
        // Shortens a push longer than 1 but keeps its direction; weaker ones stay as they are.
        fish.Muovi(push / MathF.Max(1, push.Length()));
    }

    /// <summary>Lays something solid on a fish for a moment, or on both.</summary>
    private void PushInto(string tag, params PesceSottacqua[] all)
    {
        // Red alone is meant when no fish is named.
        var things = (all.Length > 0 ? all : [Red]).Select(fish =>
        {
            // Half a unit to the right with a radius of 0.5, so the circle's edge runs through the
            // middle of the fish.
            var thing = game.Owner.AddItem(fish.Transform.Position.X + 0.5f, fish.Transform.Position.Y);
            thing.Tag = tag;
            thing.Add<CircleCollider2D>(circle => circle.Radius = 0.5f);
            // The list creates the things now, before time passes, and keeps them to be destroyed
            // afterwards.
            return thing;
        }).ToList();
        Play(0.1f);
        foreach (var thing in things) thing.Destroy();
    }
}
