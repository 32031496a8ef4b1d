public sealed class CollectionTests
{
    [Fact]
    public void AValueIsHeldUntilItsLastCopyLeaves()
    {
        var recent = new DequeAndSet<int>(capacity: 1);
        Assert.Equal((true, true, false), (recent.Add(4), recent.Add(5), recent.Add(4)));
        recent.RemoveFirst();
        Assert.True(recent.Contains(4) && recent.Contains(5));
        recent[0] = 6;
        Assert.Equal((false, true, 2), (recent.Contains(5), recent.Contains(6), recent.Count));
        recent.RemoveFirst();
        recent.RemoveFirst();
        Assert.False(recent.Contains(4) || recent.Contains(6));
        Assert.Empty(recent.list);
    }

    [Fact]
    public void ADequeKeepsItsOrderAtBothEnds()
    {
        var deque = new Deque<int>(2);
        for (var i = 1; i <= 5; i++)
        {
            deque.AddLast(i);
            deque.AddFirst(-i);
        }

        Assert.Equal((-5, 5), (deque.RemoveFirst(), deque.RemoveLast()));
        Assert.Equal([-4, -3, -2, -1, 1, 2, 3, 4], deque);
        Assert.Throws<ArgumentOutOfRangeException>(() => deque[8]);
    }

    [Fact]
    public void TheWindowDropsTheOldest()
    {
        var window = new RollingWindow<int>(3);
        Assert.Equal([0, 0, 0, 1, 2], new[] { 1, 2, 3, 4, 5 }.Select(window.Add));
        Assert.Equal([3, 4, 5], window.ToArray());
        var popped = 9;
        Assert.False(new RollingWindow<int>(1).Add(1, ref popped));
        Assert.Equal(9, popped);
    }

    [Theory]
    [InlineData(5, 4, 3, "c", "b")]
    [InlineData(3, 4, 5, "a", "b")]
    [InlineData(4, 3, 4, "b", "a")]
    public void TheTwoLowestStay(float a, float b, float c, string first, string second)
    {
        var lowest = new LowestTwo<string>();
        lowest.Add("a", a);
        lowest.Add("b", b);
        lowest.Add("c", c);
        Assert.Equal((first, second), (lowest.first, lowest.second));
    }

    [Fact]
    public void OnlyLoadedBucketsHaveItems()
    {
        var levels = new BucketedList<string>(nBuckets: 2, numPerBucket: 3, count: 5);
        levels.SetListForBucket(1, ["d", "e"]);
        Assert.Equal((true, false, "e"), (levels.Have(3), levels.Have(2), levels[4]));
        Assert.False(levels.TryGet(2, out _) || levels.TryGet(5, out _));
    }

    [Fact]
    public void ValuesGoByDifficulty()
    {
        var values = new ValueByDifficulty<int>(1, 2, 3);
        Assert.Equal(3, values.Get(Difficulty.Hard));
        Assert.Equal("This difficulty is not supported.", Assert.Throws<ArgumentException>(() => values.Get(Difficulty.Online)).Message);
        Assert.Equal((3, 5, 0.5f), (new RangeFloat(2, 4).Lerp(0.5f), new RangeFloat(2, 4).Lerp(1.5f), new RangeFloat().Lerp(0.5f)));
    }

    [Fact]
    public void ListsAreCutGroupedAndSearched()
    {
        List<int> list = [1, 2, 3, 4];
        list.Shuffle(new AlwaysLowest());
        Assert.Equal([2, 3, 4, 1], list);
        list.Sort(item => -item);
        Assert.Equal((4, 1), (ListExtensions.RemoveFirst(list), list.PopLast()));
        Assert.Equal([3, 2], list);
        list.Resize(8);
        list.Resize(1);
        Assert.Equal([3], list);

        Assert.Equal([3, 3, 1], Enumerable.Range(0, 7).GroupSelect(3).Select(group => group.Count()));
        Assert.Equal(("b", "a"), (new[] { "a", "b", "c" }.MaxElement(Key), new[] { "a", "b", "c" }.MinElement(Key)));
        Assert.Equal((-1, 0), (list.IndexOf(item => item == 7), Array.Empty<int>().GetRandomIndex()));
        Assert.Empty(((int[]?)null).WithoutLast());

        static int Key(string text) => text == "a" ? 2 : 5;
    }

    private sealed class AlwaysLowest : Random
    {
        public override int Next(int maxValue) => 0;
    }
}
