using Corvane.Lumira.Archery;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class ArcheryTests
{
    private ControllerArchery game = null!;

    private ArcoArchery Bow => game.arcoRosso;

    private BersaglioArchery[] Hens => game.schemaAttivo!.listaBersagli;

    [Theory]
    [InlineData(1, 3)]
    [InlineData(2, 3)]
    [InlineData(3, 1)]
    public void OneArrowTakesAllHatsOfARowAlsoOnceTheMatchIsDecided(int seed, int scoreToWin)
    {
        Begin(cpu: false, seed);
        game.scoreToWin = scoreToWin;
        Shoot(Bow, Hens[1].Transform.Position2D);
        Play(0.5f);
        Assert.Equal((scoreToWin, 0), Scores);
        Assert.Equal(Hens.Length - 3, game.bersagliInCampo);
    }

    [Fact]
    public void AHatThatTwoArrowsReachAtOnceIsOnesAndChanceSaysWhose()
    {
        Chance.PicksBetween((1L, 0L), (0L, 1L), seed =>
        {
            Begin(cpu: false, seed);
            PlayUntil(() => game.arcoBlu.frecciaIncoccata is not null);
            foreach (var other in Hens[1..]) other.Owner.Active = false;
            foreach (var bow in new[] { Bow, game.arcoBlu }) bow.frecciaIncoccata!.Transform.Position = Hens[0].Transform.Position;
            Play(0.1f);
            return Scores;
        });
    }

    [Fact]
    public void LettingGoOfAnEmptyStringCostsNoArrow()
    {
        Begin(cpu: false);
        var arrows = Bow.munizioni;
        Shoot(Bow, new Vector2(0, 5));
        Assert.Null(Bow.frecciaIncoccata);
        Shoot(Bow, new Vector2(0, 5));
        Assert.Equal(arrows - 1, Bow.munizioni);
    }

    [Fact]
    public void NewHensComeWhenBothQuiversAreEmpty()
    {
        Begin(cpu: false);
        while (Bow.munizioni > 0)
        {
            ShootPastAll(game.arcoBlu);
            ShootPastAll(Bow);
        }

        PlayUntil(() => game.isCambiandoSchema, atMost: 1);
        PlayUntil(() => Bow.munizioni > 0 && Hens.All(static hen => hen.IsStanding), atMost: 1);
        Assert.Equal((0, 0), Scores);
    }

    /// <summary>Also if they had the string in hand when the last hens left.</summary>
    [Fact]
    public void KeysDrawTheStringForNewHens()
    {
        Begin(cpu: false);
        Keyboard.Press(Key.A);
        Play(0.1f);
        Keyboard.Release(Key.A);
        game.arcoRosso.SvuotaFaretra();
        game.arcoBlu.SvuotaFaretra();
        game.FrecciaLanciata();
        PlayUntil(() => game.isCambiandoSchema);
        PlayUntil(() => Bow.frecciaIncoccata is not null);
        Keyboard.Press(Key.A);
        Play(0.1f);
        Assert.True(Bow.isDitoDown);
        Keyboard.Release(Key.A);
    }

    [Theory]
    [InlineData(Side.Red)]
    [InlineData(Side.Blue)]
    public void WhoeverKeepsTheirLastArrowHasTimeForItButNotForEver(Side side)
    {
        Begin(cpu: false);
        var (keeper, other) = side == Side.Red ? (Bow, game.arcoBlu) : (game.arcoBlu, Bow);
        while (keeper.munizioni > 1) ShootPastAll(keeper);
        while (other.munizioni > 0) ShootPastAll(other);
        Play(8);
        Assert.Equal((1, 0), (keeper.munizioni, other.munizioni));
        PlayUntil(() => other.munizioni > 0, atMost: 5);
    }

    [Fact]
    public void AnArrowThatFliesAgainIsAsLargeAsBefore()
    {
        Begin(cpu: false);
        for (var shot = 0; shot < 2 * Bow.poolFrecce.oggettiPool.Count; shot++)
        {
            ShootPastAll(game.arcoBlu);
            ShootPastAll(Bow);
            PlayUntil(() => Bow.frecciaIncoccata is { transizione.isAppearing: false }, atMost: 10);
            Assert.Equal(1, Bow.frecciaIncoccata!.Transform.Scale.X, 0.01f);
        }
    }

    [Fact]
    public void AnEmptiedQuiverBringsNoMoreArrow()
    {
        Begin(cpu: false);
        Shoot(Bow, new Vector2(0, 5));
        Bow.SvuotaFaretra();
        Play(2 * Bow.secondiCooldown);
        Assert.Null(Bow.frecciaIncoccata);
    }

    [Fact]
    public void TheComputerTakesHats()
    {
        Begin(cpu: true);
        PlayUntil(() => Scores.Blue >= 5, atMost: 20);
        Assert.Equal(0, Scores.Red);
    }

    private static (long Red, long Blue) Scores => (LevelController.scores.Get(Player.RED), LevelController.scores.Get(Player.BLUE));

    private void Begin(bool cpu, int seed = 1)
    {
        game = Open<ControllerArchery>("38_ARCHERY", cpu, seed);
        PlayUntil(() => game.canTap && Bow.frecciaIncoccata is not null);
    }

    /// <summary>Flat over the grass, when an arrow is there.</summary>
    private static void ShootPastAll(ArcoArchery bow)
    {
        PlayUntil(() => bow.frecciaIncoccata is not null);
        Shoot(bow, bow.Transform.Position2D + Vector2.UnitX);
    }

    private static void Shoot(ArcoArchery bow, Vector2 target)
    {
        var middle = bow.Transform.Position2D;
        var end = middle - 1.5f * Vector2.Normalize(target - middle);
        Fingers.Press(1, Pixel(middle));
        Play(0.05f);
        Fingers.Move(1, Pixel(end));
        Play(0.4f);
        Fingers.Release(1);
        Play(0.05f);
    }

    private static Vector2 Pixel(Vector2 place) => Camera.Main!.WorldToScreen(place.ToVector3());
}
