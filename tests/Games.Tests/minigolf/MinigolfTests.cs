/// <summary>In the putts, O is one that ends in the burrow, and - is another.</summary>
public sealed class MinigolfTests
{
    /// <summary>An hour of play.</summary>
    private const int Putts = 900;
    private const float LongestPutt = 20;

    [Theory]
    [InlineData("O-O-O-O", false)]
    [InlineData("O-O-O-O-", true)]
    [InlineData("O--O----", false)]
    [InlineData("OOOOOOOO-", false)]
    [InlineData("OOOOOOOO-O", true)]
    [InlineData("--------------------", false)]
    public void WhoeverLeadsAfterFourCoursesWins(string putts, bool isOver)
    {
        var match = new MinigolfMatch();
        match.Play(putts);
        Assert.Equal(isOver, match.Game.vinto);
        Assert.Equal(putts.Count(putt => putt == 'O'), match.Game.punteggioRosso + match.Game.punteggioBlu);
    }

    [Fact]
    public void BothPuttOnEachCourseBeforeOneComesBack()
    {
        var match = new MinigolfMatch();
        var (game, first, courses) = (match.Game, match.Game.Turn, new List<int>());
        for (var course = 0; course < game.listaPiste.Length; course++)
        {
            Match.PlayUntil(() => game.canTap);
            Assert.Equal(first, game.Turn);
            courses.Add(game.pistaCorrente);
            match.Play("O");
            Match.PlayUntil(() => game.canTap);
            Assert.Equal((first.Other, courses[^1]), (game.Turn, game.pistaCorrente));
            match.Play("O");
        }

        Assert.Equal(0, courses[0]);
        Assert.Equal(game.listaPiste.Length, courses.Distinct().Count());
    }

    [Fact]
    public void AClickBesideTheBallIsNoPutt()
    {
        var match = new MinigolfMatch();
        Match.Play(0.5f);
        Match.Tap((match.Game.pallinaRigid.Position + new Vector2(0, 1.6f)).ToVector3());
        Match.Play(0.2f);
        Assert.False(match.Game.IsRolling);
    }

    /// <param name="way">How far the ball goes on meanwhile.</param>
    [Theory]
    [InlineData(0, true)]
    [InlineData(5, false)]
    public void APullThatBeginsTooEarlyCountsWhereTheBallStillLies(float way, bool counts)
    {
        var game = new MinigolfMatch().Game;
        var ball = Camera.Main!.WorldToScreen(game.pallinaRigid.Position.ToVector3());
        game.canTap = false;
        Fingers.Press(1, ball);
        Match.Play(0.05f);
        Fingers.Move(1, ball + new Vector2(0, 100));
        game.pallinaRigid.Position += new Vector2(way, 0);
        Match.Play(0.05f);
        game.canTap = true;
        Match.Play(0.05f);
        Fingers.Release(1);
        Match.Play(0.05f);
        Assert.Equal(counts, game.IsRolling);
    }

    [Theory]
    [InlineData(0.1f, 2)]
    [InlineData(3, 3)]
    [InlineData(9, 5)]
    [InlineData(0, 0)]
    public void APullHasALeastAndAGreatestStrength(float pull, float strength)
    {
        var match = new MinigolfMatch();
        var game = match.Game;
        game.Lancia(game.pallinaRigid.Position + new Vector2(pull, 0));
        Assert.Equal(-strength * game.modificatorePotenza, game.pallinaRigid.Velocity.X, 0.01f);
        Assert.Equal(pull > 0, game.IsRolling);
    }

    /// <summary>Straight on over the log, round over the bridge and off the pillow, or into the water between them.</summary>
    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(4.45f, 2, 1)]
    [InlineData(1.5f, 0, 0)]
    public void TwoWaysLeadOverTheRiver(float x, float y, int points)
    {
        foreach (var start in Enum.GetValues<Side>())
        {
            var match = new MinigolfMatch();
            var game = match.Game;
            if (game.Turn != start) match.Play("-");
            Match.PlayUntil(() => game.canTap);
            var way = Vector2.Normalize(new Vector2(x, y) - game.pallinaRigid.Position);
            game.Lancia(game.pallinaRigid.Position - 3 * way);
            Match.PlayUntil(() => !game.IsRolling);
            Assert.Equal(points, game.punteggioRosso + game.punteggioBlu);
        }
    }

    [Fact]
    public void WhatTheFrogSwallowsComesOutFast()
    {
        var match = new MinigolfMatch();
        var game = match.Game;
        game.punteggioPerVincere = int.MaxValue;
        while (!game.Course.listaOstacoli.Any(static obstacle => obstacle.Owner.GetInChildren<Corvane.Lumira.Minigolf.Mouth>() is not null)) match.Play("--");
        Match.PlayUntil(() => game.canTap);

        game.Course.StartOver();
        game.Lancia(game.pallinaRigid.Position * 1.4f);
        Match.PlayUntil(() => !game.Armadillo.Look.Active);
        Match.PlayUntil(() => game.Armadillo.Look.Active, 1);
        Match.Play(0.1f);
        Assert.True(game.IsRolling);
        Assert.True(game.pallinaRigid.Velocity.Length() > 10);
    }

    /// <summary>However long the first one takes, the second one finds mills and mouths as the first one did.</summary>
    [Fact]
    public void TheSamePuttEndsAlikeForBothSides()
    {
        var match = new MinigolfMatch();
        var game = match.Game;
        game.punteggioPerVincere = int.MaxValue;
        for (var course = 0; course < 4 * game.listaPiste.Length; course++)
        {
            var points = game.punteggioRosso + game.punteggioBlu;
            match.Putt(3);
            var afterFirst = game.punteggioRosso + game.punteggioBlu;
            match.Putt(3);
            Assert.Equal(afterFirst - points, game.punteggioRosso + game.punteggioBlu - afterFirst);
        }
    }

    [Fact]
    public void AtItsBestTheComputerHolesNearlyAlways()
    {
        var match = new MinigolfMatch(cpu: true);
        var game = match.Game;
        game.intervalloDifficoltaMedium = Vector2.One;
        game.CalcolaDifficolta();
        game.punteggioPerVincere = int.MaxValue;
        var courses = 2 * game.listaPiste.Length;
        while (game.numeroTurno < 2 * courses)
        {
            Match.PlayUntil(() => game.canTap);
            match.Play("-");
        }

        Assert.InRange(game.punteggioBlu, courses - 2, courses);
    }

    [Fact]
    public void NoPuttSticksOrLeavesTheLawn()
    {
        var match = new MinigolfMatch();
        var (game, random) = (match.Game, new Random(1));
        game.punteggioPerVincere = int.MaxValue;
        for (var putt = 0; putt < Putts; putt++)
        {
            Match.PlayUntil(() => game.canTap);
            game.Lancia(game.pallinaRigid.Position + (2 + 3 * random.NextSingle()) * Rotations.Direction(360 * random.NextSingle()));
            for (var end = Clock.Now + LongestPutt; game.IsRolling;)
            {
                Match.Play(Clock.FrameLength);
                var place = game.pallinaRigid.Position;
                Assert.True(Clock.Now < end, $"Putt {putt} never ends on course {game.pistaCorrente}.");
                Assert.True(MathF.Abs(place.X) < 5 && MathF.Abs(place.Y) < 11, $"Putt {putt} is at {place} on course {game.pistaCorrente}.");
            }
        }
    }
}
