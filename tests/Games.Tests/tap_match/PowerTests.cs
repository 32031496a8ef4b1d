using Corvane.Lumira.TapMatch;

public sealed class PowerTests
{
    private static IReadOnlyList<Power> Powers => Power.FindAll();

    [Theory]
    [InlineData(Difficulty.Easy, 1, 3, 1)]
    [InlineData(Difficulty.Medium, 1, 3, 0)]
    [InlineData(Difficulty.Hard, 1, 0, 0)]
    [InlineData(Difficulty.Online, 0, 0, 0)]
    public void AnEasierMatchGrantsMorePowers(Difficulty difficulty, int back, int complete, int reshuffle)
    {
        SetAmounts(0, 3, 0);
        Power.GrantForMatch(difficulty);
        Assert.Equal([back, complete, reshuffle], Powers.Select(power => power.amount));
    }

    [Fact]
    public void AFreeUseCostsNothingAndAnotherNeedsAUnit()
    {
        SetAmounts(1, 0, 0);
        var (power, used) = (Powers[0], Powers[0].usedCount);
        power.Use(free: true);
        Assert.Equal((1, used + 1), (power.amount, power.usedCount));
        power.Use(free: false);
        Assert.Equal("Not enough back: 0", Assert.Throws<InvalidOperationException>(() => power.Use(free: false)).Message);
        Assert.Equal(used + 2, Preferences.GetInt("TapMatch.Power.back.usedCount"));
    }

    private static void SetAmounts(params int[] amounts)
    {
        foreach (var (power, amount) in Powers.Zip(amounts))
        {
            power.ResetToZero();
            power.Increase(amount);
        }
    }
}
