namespace Corvane.Lumira.TapMatch;

/// <summary>A run of levels. There is one object for each number.</summary>
public sealed class Chapter
{
    public const int CHAPTERS_COUNT = 13;

    private const int MostLevels = 100;
    private const int StarsOfLevel = 3;

    private static readonly Dictionary<int, Chapter> ByNumber = [];

    private Chapter(int number) => this.number = number;

    public static int totalLevelsCount { get; } = LevelsBefore(CHAPTERS_COUNT + 1);

    public int number { get; }
    public int levelsCount => Math.Min(MostLevels, 5 * number + 5);
    public int totalStarsAmount => StarsOfLevel * levelsCount;

    /// <summary>The number, among all levels, of its first one.</summary>
    public int firstLevelNumber => LevelsBefore(number) + 1;

    public static Chapter FindByNumber(int number)
    {
        if (!ByNumber.TryGetValue(number, out var chapter)) ByNumber[number] = chapter = new Chapter(number);
        return chapter;
    }

    private static int LevelsBefore(int number)
    {
        var count = 0;
        for (var earlier = 1; earlier < number; earlier++) count += FindByNumber(earlier).levelsCount;
        return count;
    }
}
