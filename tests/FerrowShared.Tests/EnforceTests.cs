#define DEVELOPMENT_BUILD

public sealed class EnforceTests
{
    private readonly TestWorld world = new();

    [Fact]
    public void AFailedCheckSaysWhatWasExpectedAndWhoAsked()
    {
        BotMove();
        Assert.Equal(
            [
                "Enforce failed ('True'): , caller:BotMove:389",
                "Enforce failed - '5' should be >= '0' and < '5', but isn't: place, caller:BotMove:1",
                "Enforce failed - '3' should be < '2', but isn't: , caller:BotMove:1",
                "Enforce failed: 'Hard' should equal 'Easy': , caller:BotMove:1",
                "Enforce failed: '[1, 2]' should equal '[1, 2, 3]': , caller:BotMove:1",
                "Enforce failed - collection is null/empty: , caller:BotMove:1",
            ],
            world.LoggedLines);

        static void BotMove()
        {
            Assert.False(Enforce.True(false, memberName: nameof(BotMove), lineNumber: 389));
            Assert.False(Enforce.InRange(5, 0, 5, "place", nameof(BotMove), 1));
            Assert.False(Enforce.LessThan(3, 2, () => "", nameof(BotMove), 1));
            Assert.False(Enforce.Equal(Difficulty.Hard, Difficulty.Easy, "", nameof(BotMove), 1));
            Assert.False(Enforce.SequenceEqual([1, 2], [1, 2, 3], "", nameof(BotMove), 1));
            Assert.False(Enforce.NotNullOrEmpty((int[]?)null, "", nameof(BotMove), 1));
        }
    }

    [Fact]
    public void WhatHoldsIsSilentAndBuildsNoMessage()
    {
        Assert.True(Enforce.InRange(0, 0, 5, NeverAsked));
        Assert.True(Enforce.LessThan(0u, uint.MaxValue, NeverAsked));
        Assert.True(Enforce.LessThanOrEqual(float.NaN, 1, NeverAsked));
        Assert.True(Enforce.NullOrEmpty((int[]?)null));
        Assert.Empty(world.LoggedLines);
        Assert.False(Enforce.GreaterThan(float.NaN, 0.05f));

        static string NeverAsked() => throw new InvalidOperationException();
    }

    [Fact]
    public void ADestroyedObjectIsGoneForTheEngineOnly()
    {
        var item = new SceneObject("item");
        Assert.True(Enforce.NotNullEngine(item));
        item.Destroy();
        Assert.True(Enforce.NotNull(item) && Enforce.NullEngine(item) && Enforce.NotNullBypassingEngine(item));
        Assert.False(Enforce.NotNullEngine(item));
    }

    [Fact]
    public void DataFromOutsideOnlyWarnsAndAssertionsAreForDevelopers()
    {
        Assert.False(SoftEnforce.InRange(7, 0, 5, "index", "Read", 3));
        MAssert.True(false, "board", "Move", 4);
        Assert.Equal(
            ["SoftEnforce failed - '7' should be >= '0' and < '5', but isn't: index, caller:Read:3", "MAssert failed ('True'): board, caller:Move:4"],
            world.LoggedLines);
    }
}
