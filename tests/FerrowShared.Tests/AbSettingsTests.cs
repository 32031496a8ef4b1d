/// <summary>
/// Tests how AbSettings draws variants, keeps them and lets the server override them. Create builds
/// settings under the same two names, so a second call in a test finds what the first one stored,
/// as after a restart. TestWorld resets the engine for each test, so its first Create starts with
/// nothing stored.
/// </summary>
public sealed class AbSettingsTests
{
    private readonly TestWorld world = new();

    [Fact]
    public void VariantsAreDrawnOnceAndKept()
    {
        var first = Create([50, 50]);
        var second = Create([50, 50, 4]);
        Assert.True(first.isFirstTime && !second.isFirstTime);
        // -1 stands for no variant: the third experiment came after the first start and is not
        // drawn by itself.
        Assert.Equal([.. first.Values, -1], second.Values);
        Assert.True(second.InInitialValues(1) && !second.InInitialValues(2));

        Assert.True(second.EnsureAbSettingSet(2));
        Assert.InRange(Create([50, 50, 4]).GetAbSetting(2), 0, 3);
    }

    [Fact]
    public void AnUpgradeWaitsForSomeSittings()
    {
        Create([2]);
        var settings = Create([2, 2]);
        foreach (var isSet in (bool[])[false, false, true])
        {
            settings.EnsureAbSettingSet(1, waitNTimesAfterUpgrade: 2);
            // The second call in a round must not count as another wait. With two waits the
            // variant appears in the third round, 182 s after the first.
            settings.EnsureAbSettingSet(1, waitNTimesAfterUpgrade: 2);
            Assert.Equal(isSet, settings.TryGetAbSetting(1, out _));
            world.Play(91);
        }
    }

    [Fact]
    public void ASettingThatIsOverHasOneAnswerForThoseWithoutAVariant()
    {
        var settings = new AbSettings("app", "g1", [3, 3], deprecated: [1], deprecatedWithDefaults: new() { [0] = 1, [1] = 1 });
        Assert.Equal([-1, -1], settings.Values);
        // Experiment 1 is listed in both and answers -1, so deprecated goes before the default;
        // experiment 0 has only its default of 1.
        Assert.Equal((1, -1), (settings.GetAbSetting(0), settings.GetAbSetting(1)));
    }

    [Fact]
    public void TheServerNarrowsExperimentsDown()
    {
        Create([9, 9, 9]);
        // Leaving out 0 to 7 of nine variants leaves 8 for experiment 0, and the range 8-8 leaves
        // 8 for experiment 1. The g2 entry and index 99 change nothing and are no failure.
        var settings = Create([9, 9, 9], "g1:a:0:x0+1+2+3+4+5+6+7, g2:A:1:v0, g1:A:1:r8-8, g1:A:2:v5, g1:A:2:e5, g1:a:99:x1");
        Assert.True(settings.ServerOverridesSucceededOnInit);
        Assert.Equal([8, 8, 5], settings.Values);

        settings.OverrideValue(2, 0);
        Assert.Equal(0, Create([9, 9, 9], "g1:A:2:v5").GetAbSetting(2) - 5);
    }

    [Theory]
    [InlineData("g1:A:0:v1,", "Enforce failed: '1' should equal '4'")]
    [InlineData("g1:A:0:v1,g1:?:0:v2", "ApplyServerOverrides(g1) - Invalid users spec of '?'")]
    [InlineData("g1:A:0:v1,g1:A:0:q2", "Invalid action of 'q'")]
    [InlineData("g1:A:0:v1,g1:A:0:v3", "Enforce failed - '3' should be >= '0' and < '3'")]
    public void ABrokenEntryStopsTheRestAndIsTriedAgain(string overrides, string complaint)
    {
        var settings = Create([3]);
        Assert.False(settings.UpdateServerOverrides(overrides));
        // The first entry holds although the next one fails. In the first case the trailing comma
        // leaves an empty entry with 1 part where 4 are needed.
        Assert.Equal(1, settings.GetAbSetting(0));
        Assert.Contains(world.LoggedLines, line => line.StartsWith(complaint, StringComparison.Ordinal));
        Assert.False(Create([3], overrides).ServerOverridesSucceededOnInit);
    }

    [Fact]
    public void VariantsOfTheFormerKindAreTakenOver()
    {
        new Model("app").Set("values", new List<int> { 2, 1 });
        var settings = Create([9, 9, 9]);
        Assert.Equal((-1, false), (settings.initialValueCount, settings.isFirstTime));
        Assert.Equal([2, 1, -1], settings.Values);
        Assert.Equal(1, settings.GetAbSetting(DayOfWeek.Monday));
    }

    [Fact]
    public void DamagedVariantsAreDrawnAnew()
    {
        Create([2]);
        new Model("app").SetString("values2", "D*");
        var settings = Create([2, 2]);
        Assert.InRange(settings.GetAbSetting(0), 0, 1);
        // The count stays 1 from the Create with one range; a first start with two ranges would
        // give 2.
        Assert.Equal((true, 1, 1), (settings.isFirstTime, settings.initialValueCount, Create([2, 2]).initialValueCount));
    }

    private static AbSettings Create(List<int> ranges, string? overrides = null) => new("app", "g1", ranges, serverOverrideString: overrides);
}
