using Corvane.Lumira.Carrom;

/// <summary>R, B, Q and S are a red and a blue puck, the queen and the striker, in the order in which they are potted.</summary>
public sealed class CarromTests
{
    [Theory]
    [InlineData("0-0", false, 9, "")]
    [InlineData("1-0", true, 8, "R")]
    [InlineData("0-1", false, 8, "B")]
    [InlineData("0-0", false, 9, "S")]
    [InlineData("0-0", false, 9, "RS")]
    [InlineData("0-0", false, 9, "Q")]
    [InlineData("1-0", true, 7, "RQ")]
    [InlineData("2-0", false, 7, "RRRR")]
    [InlineData("1-0", true, 7, "R", "Q")]
    [InlineData("2-0", true, 6, "R", "Q", "R")]
    [InlineData("1-0", false, 8, "R", "Q", "")]
    [InlineData("2-1", true, 6, "R", "Q", "RB")]
    public void AShotDecidesScoreTurnAndWhatComesBack(string score, bool redGoesOn, int onBoard, params string[] shots)
    {
        var match = new CarromMatch();
        foreach (var shot in shots) match.Shoot(shot);
        Assert.Equal(score, match.Score);
        Assert.Equal(redGoesOn, match.Controller.isRedTurn);
        Assert.Equal(onBoard, match.Pucks.Count(puck => !puck.IsPocketed));
        Assert.False(match.IsOver);
    }

    [Theory]
    [InlineData(Side.Red, "RQ", "RRR")]
    [InlineData(Side.Blue, "BBBB")]
    [InlineData(Side.Blue, "RQ", "RRRBBBB")]
    public void WhoeverHasNoPuckLeftWins(Side winner, params string[] shots)
    {
        var match = new CarromMatch();
        foreach (var shot in shots) match.Shoot(shot);
        Assert.Equal((true, winner), (match.IsOver, match.Winner));
    }

    [Fact]
    public void HardShotsNeitherStickNorLeaveTheBoard()
    {
        var match = new CarromMatch();
        var random = new Random(1);
        for (var shots = 0; shots < 60 && !match.IsOver; shots++)
        {
            match.Controller.CurrentStriker.LaunchStriker(Rotations.Direction(360 * random.NextSingle()), 60);
            Match.Play(6);
            var pucks = match.Pucks.Where(puck => !puck.IsPocketed).ToList();
            Assert.All(pucks, puck => Assert.True(MathF.Max(MathF.Abs(puck.Place.X), MathF.Abs(puck.Place.Y)) < 9.8f, $"{puck.Place} after {shots} shots"));
            Assert.All(pucks, puck => Assert.Equal(0, puck.Speed));
            Assert.All(pucks, puck => Assert.DoesNotContain(pucks, other => other != puck && Vector2.Distance(other.Place, puck.Place) < 1.7f));
        }
    }

    [Fact]
    public void AStrikerIsPutBesideAPuckOnItsBar()
    {
        var match = new CarromMatch();
        CarromMatch.Put(match.Get(PuckType.RED_PUCK), 4, -9);
        Match.Play(0.1f);
        match.Controller._redStrikerInput.ValidatePosition(new Vector3(4.5f, 0, 0));
        Match.Play(0.3f);
        Assert.Equal(5.95f, match.Controller._redStriker.Position.X, 0.01f);
    }

    [Theory]
    [InlineData(-5, -3)]
    [InlineData(4, 0)]
    [InlineData(-7, 3)]
    public void TheComputerSendsAPuckStraightIntoAPocket(float x, float y)
    {
        var match = new CarromMatch(computerPlays: true);
        var target = match.Get(PuckType.BLUE_PUCK);
        CarromMatch.Put(target, x, y);
        LetComputerShoot(match, target);
        for (var frames = 0; frames < 180 && target.Speed < 5; frames++) Match.Play(Clock.FrameLength);
        var way = Rotations.Of(target._puckRigidbody.Velocity);
        Assert.Contains(match.Controller._carromPockets, pocket => MathF.Abs(Rotations.Difference(way, Rotations.Of(pocket.Position - new Vector2(x, y)))) < 2);
        Match.Play(2);
        Assert.True(target.IsPocketed);
    }

    /// <summary>A puck to be cut isn't hit in its middle, so another one can lie beside the way there and still be hit first.</summary>
    [Theory]
    [InlineData(0, -6, 6, 4)]
    [InlineData(5, -4, 2, -1)]
    [InlineData(-5, 1, -2, 5)]
    public void TheComputerSeesWhatLiesWhereItShoots(float x, float y, float otherX, float otherY)
    {
        var match = new CarromMatch(computerPlays: true);
        var target = match.Get(PuckType.BLUE_PUCK);
        var other = match.Get(PuckType.RED_PUCK);
        CarromMatch.Put(target, x, y);
        CarromMatch.Put(other, otherX, otherY);
        LetComputerShoot(match, target, other);
        Match.Play(4);
        Assert.True(target.IsPocketed);
    }

    /// <summary>Only these pucks are left, and it makes no mistake.</summary>
    private static void LetComputerShoot(CarromMatch match, params CarromPuck[] left)
    {
        foreach (var puck in match.Pucks.Except(left)) puck.Pocketed(Vector3.Zero);
        match.Controller.CurrentStriker.LaunchStriker(Vector2.UnitX, 1);
        Match.Play(0.8f);
        match.Controller._carromAI.UpdateDifficulty(0);
    }
}
