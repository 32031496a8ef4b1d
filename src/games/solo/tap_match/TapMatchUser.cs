namespace Corvane.Lumira.TapMatch;

/// <summary>How far the player came.</summary>
public sealed class TapMatchUser : ModelBase
{
    public const string GAME_ID = "64_TAPMATCH";
    public const string HAS_EVER_LOST_PREF = "hasEverLost";

    /// <summary>After the last level, play goes on behind these.</summary>
    private const int LevelsNeverRepeated = 50;

    private static TapMatchUser? loaded;

    static TapMatchUser() => UserData.Reloaded += () => loaded = null;

    private TapMatchUser() => Load();

    public static TapMatchUser instance => loaded ??= new TapMatchUser();

    public bool hasEverLost { get; set; }

    /// <summary>The level to play next, however many there are; 0 before the first match.</summary>
    public int currentLevelNumberUncapped => GameUser.FindOrInitialize(GAME_ID).levelNumber;

    /// <summary>The level to play next, among those that exist.</summary>
    public int currentLevelNumberCapped
    {
        get
        {
            var number = Math.Max(currentLevelNumberUncapped, 1);
            var total = Math.Max(LevelLoader.levelConfigs.linearLevelConfigs.Count, 1);
            if (number <= total) return number;
            var first = total > LevelsNeverRepeated ? LevelsNeverRepeated + 1 : 1;
            return first + (number - first) % (total + 1 - first);
        }
    }

    public int currentChapterNumber
    {
        get
        {
            var configs = LevelLoader.levelConfigs;
            return configs.GetChapterNumber(configs.GetLevelPath(currentLevelNumberCapped));
        }
    }

    protected override string storageName => "TapMatch.TapMatchUser";

    public void IncreaseLevelNumber() => GameUser.FindOrInitialize(GAME_ID).IncreaseLevelNumber();

    public bool IsLockedChapter(int chapterNumber) => currentChapterNumber < chapterNumber;

    public override void Save()
    {
        SetPrefBool(HAS_EVER_LOST_PREF, hasEverLost);
        base.Save();
    }

    public override void Load()
    {
        base.Load();
        hasEverLost = GetPrefBool(HAS_EVER_LOST_PREF);
    }
}
