using Corvane.NPlayers.Find;
using static Match;

public sealed class FindTests
{
    private FindController game = null!;

    [Fact]
    public void EachRoundHasOnePairAndAllOtherGarmentsAreAlone()
    {
        Begin(cpu: false);
        for (var round = 0; round < 50; round++)
        {
            game.discManager.GenerateRound();
            var (red, blue) = (Garments(Side.Red), Garments(Side.Blue));
            Assert.Equal([game.discManager.CommonItem], red.Intersect(blue));
            Assert.Equal(15, red.Union(blue).Count());
        }
    }

    [Fact]
    public void WhoeverTapsTheTwinInTheirMachineScoresAndNewLaundryComes()
    {
        Begin(cpu: false);
        var twin = game.GetPlayerCommonItem(Side.Blue);
        Tap(twin);
        Tap(game.GetPlayerCommonItem(Side.Red));
        Assert.Equal((0, 1), Points);
        PlayUntil(() => game.CanTap(Side.Red) && game.CanTap(Side.Blue), atMost: 3);
        Assert.True(twin.Destroyed);
    }

    [Fact]
    public void AWrongTapIsTheRivalsPointAndADoubleClickOnlyOne()
    {
        Begin(cpu: false);
        var wrong = WrongItem(Side.Red);
        Tap(wrong);
        Tap(wrong);
        Tap(game.GetPlayerCommonItem(Side.Red));
        Assert.Equal((0, 1), Points);
        Play(1.5f);
        Tap(game.GetPlayerCommonItem(Side.Red));
        Assert.Equal((1, 1), Points);
    }

    [Fact]
    public void AWrongTapCanEndTheMatch()
    {
        Begin(cpu: false);
        game.AddPoints(Side.Blue, game.scoreToWin - 1);
        Tap(WrongItem(Side.Red));
        Assert.True(game.gameWon);
        Play(1.5f);
        Tap(game.GetPlayerCommonItem(Side.Red));
        Assert.Equal((0, game.scoreToWin), Points);
    }

    [Fact]
    public void TheKeysHopToTheTwinAndTakeIt()
    {
        Begin(cpu: false);
        var keys = game.Owner.GetAllInChildren<HopKeys>().First(hand => hand.Side == Side.Blue);
        var twin = game.GetPlayerCommonItem(Side.Blue).Owner;
        var random = new Random(1);
        PlayUntil(() =>
        {
            if (keys.Choice != twin) Press(random.Next(4) switch { 0 => Key.Up, 1 => Key.Down, 2 => Key.Left, _ => Key.Right });
            return keys.Choice == twin;
        });
        Press(Key.Enter);
        Assert.Equal((0, 1), Points);
    }

    [Fact]
    public void NobodyChoosesInTheComputersMachine()
    {
        Begin(cpu: true);
        Tap(game.GetPlayerCommonItem(Side.Blue));
        Tap(WrongItem(Side.Blue));
        Assert.Equal((0, 0), Points);
    }

    [Fact]
    public void TheComputerErrsButNeverTwiceAlikeAndThenGivesUp()
    {
        Begin(cpu: true, new FindBotSettings { ChoosingInterval = new Vector2(0.1f), StartMissingChance = 1, MissingChanceSubtractionLosing = Vector2.Zero });
        game.scoreToWin = 20;
        PlayUntil(() => game.GetPoints(Side.Red) == 7);
        Play(1);
        Assert.Equal((7, 0), Points);
    }

    private (int Red, int Blue) Points => (game.GetPoints(Side.Red), game.GetPoints(Side.Blue));

    private void Begin(bool cpu, FindBotSettings? bot = null)
    {
        game = Open<FindController>("99_FIND", cpu);
        if (bot is not null) game.settings = new FindSettings { BotSettingsEasy = bot, BotSettingsMedium = bot, BotSettingsHard = bot, wrongSelectionCooldown = 0.5f };
        PlayUntil(() => game.CanTap(Side.Red));
    }

    private IEnumerable<Sprite> Garments(Side side) => game.Machines[side].Disc.SpawnedFindItems.Select(item => item.SourcePrefab);

    private FindItem WrongItem(Side side) => game.Machines[side].Disc.SpawnedFindItems.First(item => item.SourcePrefab != game.discManager.CommonItem);

    private static void Tap(FindItem item) => Match.Tap(Screen.PlaceOf(item.Owner)!.Value);
}
