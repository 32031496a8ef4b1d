using Corvane.Lumira.Fishing;
using static Match;

/// <summary>Matches on a lake that is empty but for the fish that are put there.</summary>
public class FishingTests
{
    private const string Id = "86_FISHING";
    private const int Finger = 1;

    private ControllerFishing game = null!;

    private CannaDaPesca Red => game.cannaRossa;

    private CannaDaPesca Blue => game.cannaBlu;

    /// <summary>Else somebody who leaves their lure out ends the match for the other one, too.</summary>
    [Fact]
    public void FishKeepComingHoweverManyALureHoards()
    {
        Start(cpu: false);
        PutHook(Red, 0, 1);
        for (var number = 1; number <= 50; number++)
        {
            AddFish(0, 1);
            Assert.Equal(number, game.Fish.Count());
        }
    }

    [Fact]
    public void AFishFollowsTheNearerLureAndRedsWhenBothAreAsNear()
    {
        Start(cpu: false);
        PutHook(Red, -1, 0);
        PutHook(Blue, 1.2f, 0);
        var fish = AddFish(0, 0);
        Play(0.1f);
        Assert.Equal((true, Giocatore.ROSSO), (fish.isAmmaliato, fish.ammaliatore));

        PutHook(Blue, fish.Transform.Position.X, fish.Transform.Position.Y + 0.1f);
        Play(0.1f);
        Assert.Equal((true, Giocatore.BLU), (fish.isAmmaliato, fish.ammaliatore));

        fish.Transform.Position2D = Vector2.Zero;
        PutHook(Red, 0, -1);
        PutHook(Blue, 0, 1);
        Play(Clock.FrameLength);
        Assert.Equal(Giocatore.ROSSO, fish.ammaliatore);
    }

    [Fact]
    public void ASlowHandCastsOnceAndReelsWithItsNextTouch()
    {
        Start(cpu: false);
        var start = Screen.MiddleOf(Side.Red);
        Fingers.Press(Finger, start);
        for (var way = 0; way < 200; way += 4)
        {
            Fingers.Move(Finger, start + new Vector2(0, way));
            Play(Clock.FrameLength);
        }

        Play(1);
        Assert.True(Red.IsOut);
        Assert.False(Red.isRitirando);
        Fingers.Release(Finger);
        Play(0.1f);
        Fingers.Press(Finger, start);
        Play(0.1f);
        Assert.True(Red.isRitirando);
    }

    [Fact]
    public void NothingFollowsAHookInTheAir()
    {
        Start(cpu: false);
        PutHook(Red, 0, -1);
        var fish = AddFish(0, 0);
        Play(0.1f);
        Assert.True(fish.isAmmaliato);
        Red.Lancia(Vector3.UnitX);
        Play(0.1f);
        Assert.Equal((false, 0), (fish.isAmmaliato, fish.velocitaInseguimento));
        Play(0.2f);
        Assert.True(Vector2.Dot(fish.Transform.Up.ToVector2(), fish.direzioneIniziale.ToVector2()) > 0.9f);
    }

    /// <summary>An eager fish keeps up with the lure, a sleepy one doesn't.</summary>
    [Theory]
    [InlineData(false, false, 1)]
    [InlineData(true, false, 0)]
    [InlineData(true, true, 1)]
    public void HoldingBringsAnEagerFishHomeAndTugsAnyOne(bool isSleepy, bool waits, int points)
    {
        Start(cpu: false);
        PutHook(Red, 0, 1);
        var fish = AddFish(0, 2);
        if (isSleepy)
        {
            var eager = fish;
            fish = AddFish(0, 2);
            eager.Owner.Active = false;
        }

        Play(0.3f);
        for (var end = Clock.Now + 8; Red.IsOut && Clock.Now < end; Play(Clock.FrameLength))
        {
            if (waits && fish.Distance > 0.3f) Keyboard.Release(Key.Space);
            else Keyboard.Press(Key.Space);
        }

        Keyboard.Release(Key.Space);
        Play(2.5f);
        Assert.Equal(points, game.punteggioRosso);
    }

    /// <summary>They may well be in the same place.</summary>
    [Fact]
    public void FishThatLoveTheSameLureAreSeenBesideEachOther()
    {
        Start(cpu: false);
        PutHook(Red, 0, 0);
        Pesce[] fish = [AddFish(0, 1), AddFish(0, 1), AddFish(0, 1)];
        Play(2);
        Assert.Equal([1, 0, -1], fish.Select(static fish => MathF.Round(fish.Fan.Place)).Order().Reverse());
    }

    [Fact]
    public void WhateverEntersANetCountsForItAndTheSeventhFishWins()
    {
        Start(cpu: false);
        game.punteggioBlu = 6;
        AddFish(0, 6);
        Play(0.5f);
        Assert.Equal(6, game.punteggioBlu);
        PlayUntil(() => Controller.Instance.blueWinsCount == 1, atMost: 4);
    }

    [Fact]
    public void AJellyfishStopsARodForASecondAndSparesItForAnother()
    {
        Start(cpu: false);
        PutHook(Red, 0, 0);
        game.SpawnaMedusa();
        game.medusa.Transform.Position = Vector3.Zero;
        PlayUntil(() => Red.isShocking, atMost: 0.2f);
        Red.Lancia(Vector3.UnitY);
        Red.Ritira(Vector3.Zero);
        Assert.Equal((false, false), (Red.isLanciando, Red.isRitirando));

        var end = Clock.Now + 1.9f;
        PlayUntil(() => !Red.isShocking, atMost: 1.1f);
        while (Clock.Now < end)
        {
            game.medusa.Transform.Position2D = Red.amo.Transform.Position2D;
            Play(Clock.FrameLength);
            Assert.False(Red.isShocking);
        }
    }

    [Fact]
    public void AHookInTheAirFeelsNoJellyfish()
    {
        Start(cpu: false);
        Red.Lancia(Vector3.UnitY);
        Red.amo.Get<AmoCannaDaPesca>()!.Scossa();
        Assert.Equal((false, false), (Red.isShocking, Red.amo.Get<AmoCannaDaPesca>()!.immune));
    }

    [Theory]
    [InlineData(null, 0)]
    [InlineData(Key.A, -1)]
    [InlineData(Key.D, 1)]
    public void TheActionKeyCastsAheadOrAslant(Key? aside, int way)
    {
        Start(cpu: false);
        if (aside is { } key) Keyboard.Press(key);
        Keyboard.Press(Key.Space);
        Play(0.05f);
        Keyboard.Release(Key.Space);
        PlayUntil(() => Red.isLanciando, atMost: 0.2f);
        PlayUntil(() => !Red.isLanciando, atMost: 1);
        var place = Red.amo.Transform.Position2D;
        Assert.True(place.Y > -2);
        Assert.Equal(way, Math.Sign(MathF.Round(place.X)));
    }

    /// <summary>Whichever of the two keys comes first.</summary>
    [Theory]
    [InlineData(Key.W, Key.Space)]
    [InlineData(Key.Space, Key.W)]
    public void AHookThatIsOutIsCastAgainWithTheKeyAhead(Key first, Key second)
    {
        Start(cpu: false);
        PutHook(Red, 0, -3);
        Keyboard.Press(first);
        Play(0.1f);
        Assert.False(Red.isLanciando);
        Keyboard.Press(second);
        Play(1);
        Assert.True(Red.amo.Transform.Position2D.Y > 0);
    }

    [Theory]
    [InlineData(Key.Space, Key.A)]
    [InlineData(Key.Space, Key.D)]
    [InlineData(Key.Enter, Key.Left)]
    [InlineData(Key.Enter, Key.Right)]
    public void ATugAsideIsNoCast(Key reel, Key aside)
    {
        Start(cpu: false);
        Keyboard.Press(aside);
        for (var seconds = 0.05f; seconds < 0.4f; seconds += 0.05f)
        {
            PutHook(Red, 0, 0);
            PutHook(Blue, 0, 0);
            Keyboard.Press(reel);
            Play(seconds);
            Keyboard.Release(reel);
            Play(0.05f);
            Assert.False(Red.isLanciando || Blue.isLanciando, $"The hook flies after a tug of {seconds} s.");
        }
    }

    [Fact]
    public void AFlickCastsAndHoldingReels()
    {
        Start(cpu: true);
        var place = Screen.MiddleOf(Side.Red);
        Fingers.Press(Finger, place);
        Play(0.05f);
        Fingers.Move(Finger, place + new Vector2(0, 150));
        Play(0.05f);
        Fingers.Release(Finger);
        Play(1);
        Assert.True(Red.IsOut);
        var before = Red.amo.Transform.Position2D.Y;
        Fingers.Press(Finger, place);
        Play(0.5f);
        Fingers.Release(Finger);
        Play(0.5f);
        Assert.Equal(0.5f * Red.velocitaRitiro, before - Red.amo.Transform.Position2D.Y, 0.1f * Red.velocitaRitiro);
    }

    [Fact]
    public void TheComputerCastsOnlyWhileItsRivalReels()
    {
        Start(cpu: true);
        PutHook(Red, 0, 2);
        Play(4);
        Assert.False(Blue.IsOut || Blue.isLanciando);
        Keyboard.Press(Key.Space);
        PlayUntil(() => Blue.isLanciando, atMost: 1);
        Keyboard.Release(Key.Space);
    }

    private static void PutHook(CannaDaPesca rod, float x, float y) => rod.amo.Transform.Position2D = new Vector2(x, y);

    private Pesce AddFish(float x, float y)
    {
        game.SpawnaPesce();
        var fish = game.poolPesci.oggettiPool.Last(static item => item.Active).Get<Pesce>()!;
        fish.Transform.Position2D = new Vector2(x, y);
        return fish;
    }

    private void Start(bool cpu)
    {
        game = Open<ControllerFishing>(Id, cpu);
        (game.sogliaTimerPesceLimiti, game.sogliaTimerMedusaLimiti) = (new Vector2(1000), new Vector2(1000));
        PlayUntil(() => game.canTap);
        PlayUntil(() => game.sogliaTimerPesce > 100 && game.sogliaTimerMedusa > 100, atMost: 12);
        game.poolPesci.DisattivaTutti();
        game.medusa.Owner.Active = false;
        Play(0.1f);
    }
}
