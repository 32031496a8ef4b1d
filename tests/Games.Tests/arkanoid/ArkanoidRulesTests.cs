using Corvane.NPlayers.Arkanoid;

public class ArkanoidRulesTests
{
    [Theory]
    [InlineData(80, 70)]
    [InlineData(-100, -110)]
    [InlineData(89, 74.5f)]
    [InlineData(45, 45)]
    [InlineData(180, 180)]
    public void ABallThatRunsAcrossTheFieldIsTurnedTowardsAPlayer(float before, float after)
    {
        var corrected = ArkanoidRules.CorrectBounce(Rotations.Direction(before) * 8, minimumAngle: 30, rate: 0.5f);
        Assert.InRange(Rotations.Difference(after, Rotations.Of(corrected)), -0.2f, 0.2f);
        Assert.InRange(corrected.Length(), 7.6f, 8.001f);
    }

    [Theory]
    [InlineData(49, 0)]
    [InlineData(50, 1)]
    [InlineData(79, 1)]
    [InlineData(80, 2)]
    [InlineData(99, 2)]
    public void ADrawChoosesByWeight(int draw, int chosen) => Assert.Equal(chosen, ArkanoidRules.Choose([50, 30, 20], draw));

    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(-1, 0, 180)]
    [InlineData(1, 7, 45)]
    [InlineData(-1, -7, 225)]
    public void ABallLeavesThePaddleTowardsTheOpponentAndNeverTooSteeply(float facing, float offset, float angle) =>
        Assert.Equal(angle, Rotations.Of(ArkanoidRules.Aim(facing, offset)), 3);
}
