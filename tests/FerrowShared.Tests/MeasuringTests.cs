public sealed class MeasuringTests
{
    [Fact]
    public void MergedMeasurementsCountAllValues()
    {
        var one = new[] { 5 }.MinMaxAvDouble();
        one.Add(new[] { 1, 9 }.MinMaxAvDouble());
        one.Add(new MinMaxAvDouble());
        Assert.Equal("[av:5.000, min:1, max:9, tot:15, n:3]", one.AsString());
        Assert.Equal(-1, new AverageFloat().Average);
        Assert.Equal(1.5, (new AvInt { total = 1, n = 1 } + new AvInt { total = 2, n = 1 }).Average);
    }

    [Fact]
    public void OnlyTheLastValuesCountInAWindow()
    {
        Assert.Equal([1, 1.5, 2.5], new double[] { 1, 2, 3 }.RollingAverage(2));
        var average = new RollingAverage(2, [10, 10]);
        Assert.Equal((10, 7), (average.Add(4), average.Average));
        Assert.Equal(-1, new LastNAverage(3).GetAverage());
    }

    [Fact]
    public void ALineCorrelatesAndAConstantDoesNot()
    {
        Assert.Equal(1, Correlate((1, 2), (2, 4), (3, 6)), 9);
        Assert.Equal(-1, Correlate((1, 3), (2, 2), (3, 1)), 9);
        Assert.Equal(0, Correlate((1, 1), (1, 2)));

        static double Correlate(params (double X, double Y)[] pairs)
        {
            var correlation = new Correlation();
            foreach (var (x, y) in pairs) correlation.Add(x, y);
            return correlation.Calculate();
        }
    }

    [Fact]
    public void ADumpCanBeSorted()
    {
        var stats = new MultiStats();
        stats.Add("b", 1);
        stats.Add("a", 2.5);
        Assert.Equal("b:av:1.000, 1 - 1, n:1, a:av:2.500, 2.500 - 2.500, n:1", stats.Dump());
        Assert.StartsWith("  a                    av:2.500", stats.Dump(eachItemOnSeparateLine: true, sorted: true));
    }

    [Fact]
    public void SuccessIsRoundedToWholePercents()
    {
        var words = new WordGameStatistics { totalSuccesses = 1, totalFails = 7, totalGuesses = 16 };
        Assert.Equal(("12%", 2, 16), (words.PercentSuccessStr, words.AverageGuesses, words.AverageGuesses2));
        Assert.Contains("succ: -1.000%", new LevelStatsResultInf().GetSummary());
    }
}
