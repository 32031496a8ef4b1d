public sealed class LevelPickerTests : IDisposable
{
    private readonly TestWorld world = new();
    private readonly string file = Path.GetTempFileName();

    public void Dispose() => File.Delete(file);

    [Fact]
    public void APlayerGetsLevelAfterLevelAndNeverTheSameSoon()
    {
        WriteRanges(400);
        var picker = new MazePicker(file, isLong: true);
        Assert.True(picker.LoadRanges());
        for (var i = 0; i < 250; i++) Assert.Equal($"maze {2 * i}", picker.PickNext());
        Assert.Equal([498, 496], new int?[] { picker.GetPrevLevel(), picker.GetPrevPrevLevel() });

        world.Restart();
        picker = new MazePicker(file, isLong: true);
        Assert.True(picker.LoadRanges());
        Assert.Equal(250, picker.GetLastChosenListForCurDiff().Count);
        Assert.Equal("maze 500", picker.PickNext());

        picker.ResetProgressForDiff();
        Assert.Null(new MazePicker(file, isLong: true).GetPrevLevel());
    }

    [Fact]
    public void ALongHistoryIsStoredInPiecesAndOnlyItsEndIsRead()
    {
        var picker = new MazePicker(file, isLong: true);
        for (ushort i = 0; i < 650; i++) picker.GetLastChosenListForCurDiff().Add(i);
        picker.SaveState();
        picker = new MazePicker(file, isLong: true);
        Assert.Equal((350, 300), (picker.GetLastChosenListForCurDiff().Count, picker.GetLastChosenListForCurDiff()[0]));

        picker.GetLastChosenListForCurDiff().Add(7777);
        picker.SaveState();
        var stored = new Model("maze");
        Assert.Equal(7, stored.GetInt("pc_numBuckets_Hard"));
        Assert.Equal(51, new Base64Reader(stored.GetString("pc_bucket_Hard_6")).ReadInt(12));

        stored.SetString("pc_bucket_Hard_5", "torn");
        Assert.Null(new MazePicker(file, isLong: true).GetPrevLevel());
    }

    [Fact]
    public void AShortHistoryKeepsItsNewestLevels()
    {
        var picker = new MazePicker(file, isLong: false);
        for (ushort i = 0; i < 230; i++) picker.GetLastChosenListForCurDiff().Add(i);
        picker.SaveState();
        var chosen = new MazePicker(file, isLong: false).GetLastChosenListForCurDiff();
        Assert.Equal((200, 30, 229), (chosen.Count, chosen[0], chosen[^1]));
    }

    [Fact]
    public void ATornOrShortFileIsRefused()
    {
        var picker = new MazePicker(file, isLong: false);
        WriteRanges(300);
        Assert.False(picker.LoadRanges());
        WriteRanges(400);
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..^9]);
        Assert.False(picker.LoadRanges());
        WriteRanges(400, claimed: 401);
        Assert.False(picker.LoadRanges());
        Assert.Equal(0, picker.NumLevels);
    }

    [Fact]
    public void ManyRangesAreReadPieceByPiece()
    {
        var first = Compress(writer =>
        {
            for (var i = 0; i < 600; i++)
            {
                if (i < 16) writer.Write((ushort)3);
                else writer.Write((byte)3);
                writer.Write((Half)0.5f);
            }
        });
        var second = Compress(writer =>
        {
            writer.Write((ushort)5000);
            writer.Write((Half)2);
            writer.Write((byte)4);
            writer.Write((Half)(-1));
            writer.Write((byte)5);
        });
        Write(first, second);
        var picker = new WordPicker(file);
        Assert.True(picker.LoadRangesNew());
        Assert.Equal((603, new LevelRange(1800, 300)), (picker.NumLevels, picker.GetRange(599)));
        Assert.Equal([new(5000, 2), new(5004, 1), new(5009, 0)], Enumerable.Range(600, 3).Select(index => picker.GetRange(index)));
        Assert.Equal(default, picker.GetRange(603));

        Write(first, second[..^2]);
        Assert.True(picker.LoadRangesNew());
        Assert.Equal((1800, 0), (picker.GetRange(599).pos, picker.GetRange(600).pos));
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..^1]);
        Assert.False(picker.LoadRangesNew());

        void Write(byte[] one, byte[] two)
        {
            using var writer = new BinaryWriter(File.Create(file));
            writer.Write((ushort)603);
            writer.Write((ushort)(6 + one.Length));
            writer.Write((ushort)(6 + one.Length + two.Length));
            writer.Write(one);
            writer.Write(two);
        }
    }

    private void WriteRanges(int count, int? claimed = null)
    {
        using var writer = Utils.GetBrotliCompressedWriter(file);
        writer.Write(claimed ?? count);
        for (var i = 0; i < count; i++)
        {
            writer.Write((ushort)(2 * i));
            writer.Write(i / 10f);
        }
    }

    private byte[] Compress(Action<BinaryWriter> write)
    {
        using (var writer = Utils.GetBrotliCompressedWriter(file)) write(writer);
        return File.ReadAllBytes(file);
    }

    /// <summary>Takes the easiest level that the player hasn't had.</summary>
    private sealed class MazePicker : NewLevelLoader<string>
    {
        private readonly string file;

        public MazePicker(string file, bool isLong)
            : base("maze", difficultyCurve: 1, Difficulty.Hard, doingNewWay: true, useModel: true, prevChosenSize2: isLong ? 250 : -1)
        {
            this.file = file;
            allLevels = [.. Enumerable.Range(0, 800).Select(number => $"maze {number}")];
        }

        public string PickNext()
        {
            var chosen = GetLastChosenListForCurDiff();
            var next = allRanges.First(range => !chosen.Contains(range.pos)).pos;
            chosen.Add(next);
            SaveState();
            return allLevels[next];
        }

        protected override string GetRangesFilename() => file;
    }

    private sealed class WordPicker(string file) : NewLevelLoader2<string>("words", 1, Difficulty.Easy, doingNewWay: true, useModel: true)
    {
        protected override string GetRangesFilename() => file;
    }
}
