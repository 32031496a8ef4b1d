using Corvane.Lumira.Cornhole;
using Corvane.Shared.NPlayers;

/// <summary>Real flicks at the real board.</summary>
public class CornholeTests
{
    private readonly ControllerCornhole game = Match.Open<ControllerCornhole>("33_CORNHOLE", cpu: false);

    [Theory]
    [InlineData(0, 3)]
    [InlineData(8, 1)]
    [InlineData(25, 0)]
    [InlineData(-25, 0)]
    [InlineData(0, 3, 250)]
    public void AFlickCountsWhereTheBagEnds(float angle, int points, float beside = 0)
    {
        var side = AwaitBag().Player;
        Drag(FlickWay(angle), frames: 12, beside);
        AwaitBag();
        Assert.Equal((points, 0), (game.GetPlayerScore(side), game.GetPlayerScore(game.CurrentPlayer)));
    }

    [Fact]
    public void TheFirstPressOfAKeyThrows()
    {
        var bag = AwaitBag();
        Match.Play(0.5f);
        Keyboard.Press(Hands.KeyOf(bag.Player.Side, HandKey.Action));
        Match.PlayUntil(() => AwaitBag() != bag, atMost: 10);
    }

    [Theory]
    [InlineData(90, 60)]
    [InlineData(-90, 60)]
    [InlineData(600, 12, 60)]
    public void ABagThatIsNotFlickedComesBackForAnotherTry(float way, int frames, int still = 0)
    {
        var bag = AwaitBag();
        Drag(new Vector2(0, way), frames, still: still);
        Match.Play(0.3f);
        Assert.Equal((bag, game.BagLaunchPoint.Position2D), (AwaitBag(), bag.Place));
    }

    [Fact]
    public void AFlickThatGoesTooFarThrowsAllTheSame()
    {
        var bag = AwaitBag();
        Drag(new Vector2(0, 450), frames: 12, still: 4);
        Assert.True(bag.Thrown);
    }

    [Theory]
    [InlineData(0, 6.5f, 4)]
    [InlineData(5.3f, 4.5f, 0)]
    public void ABagThatIsPushedOnCountsWhereItEnds(float x, float y, int points)
    {
        var pushed = AwaitBag();
        Flick(8);
        AwaitBag();
        pushed.Body.Position = new Vector2(x, y);
        pushed.Body.Velocity = x == 0 ? new Vector2(0, 4) : new Vector2(6, 0);
        Match.Play(1.5f);
        Assert.Equal(points, game.GetPlayerScore(pushed.Player));
    }

    [Fact]
    public void ALevelMatchIsATie()
    {
        for (var thrown = 0; thrown < 2 * game.numberOfBags; thrown++)
        {
            AwaitBag();
            Flick(25);
        }

        Match.PlayUntil(() => game.gameWon);
        Assert.Equal((0, 0), (game.GetPlayerScore(Player.RED), game.GetPlayerScore(Player.BLUE)));
    }

    [Fact]
    public void AllBagsComeToRestAndNoneHangsOverTheHole()
    {
        for (var thrown = 0; thrown < 2 * game.numberOfBags; thrown++)
        {
            AwaitBag();
            Flick(thrown % 4 * 1.5f + 4);
            Match.PlayUntil(() => game.ReadyBag is { IsReady: true } || game.gameWon);
            Match.Play(0.3f);
            foreach (var bag in game.LyingBags)
            {
                Assert.InRange(bag.Body.Velocity.Length(), 0, game.bagStopSpeed);
                Assert.True(Vector2.Distance(bag.Place, game._board.Hole.Middle) > game._board.Hole.CatchRadius, $"{bag.Place}");
            }
        }

        Assert.True(game.gameWon);
    }

    [Fact]
    public void TheStrongestComputerNeverErrs()
    {
        game.SetDifficulty(1);
        Assert.Equal(Vector3.Zero, game.GetAIOffset());
    }

    private CornBag AwaitBag()
    {
        Match.PlayUntil(() => game.ReadyBag is { IsReady: true });
        return game.ReadyBag!;
    }

    /// <param name="angle">Degrees to the left of the hole.</param>
    private void Flick(float angle) => Drag(FlickWay(angle), frames: 12);

    private static Vector2 FlickWay(float angle) => 280 * Rotations.Direction(90 + angle);

    /// <param name="way">In pixels.</param>
    /// <param name="beside">From the bag to the finger, too.</param>
    /// <param name="still">Frames for which the finger rests before it lets go.</param>
    private void Drag(Vector2 way, int frames, float beside = 0, int still = 0)
    {
        var start = Camera.Main!.WorldToScreen(game.BagLaunchPoint.Position) + new Vector2(beside, 0);
        for (var frame = 0; frame <= frames; frame++)
        {
            if (frame == 0) Fingers.Press(1, start);
            else Fingers.Move(1, start + way * frame / frames);
            EngineLoop.PlayFrame();
        }

        Match.Play(still * Clock.FrameLength);
        Fingers.Release(1);
        EngineLoop.PlayFrame();
    }
}
