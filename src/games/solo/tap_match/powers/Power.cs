namespace Corvane.Lumira.TapMatch;

/// <summary>Something that helps out of trouble. How often it can still be used outlasts the program.</summary>
public abstract class Power : ModelBase
{
    public const int INITIAL_AMOUNT = 0;
    public const string INCREASED_COUNT_PREF = "increasedCount";
    public const string USED_COUNT_PREF = "usedCount";

    private static Power[]? all;

    static Power() => UserData.Reloaded += () => all = null;

    protected Power(string shortType) : base(shortType)
    {
        this.shortType = shortType;
        unlockLevelNumber = (int)Enum.Parse<TutorialLevel>(GetType().Name);
        Load();
    }

    /// <summary>Its uses have changed.</summary>
    public event Action<Power> OnSaved = delegate { };

    /// <summary>Those of any power have.</summary>
    public static event Action<Power> OnSavedAny = delegate { };

    public string shortType { get; }

    /// <summary>The level that presents it.</summary>
    public int unlockLevelNumber { get; }

    /// <summary>Uses ever gained.</summary>
    public int increasedCount { get; private set; }

    /// <summary>Uses ever spent.</summary>
    public int usedCount { get; private set; }

    public int amount => increasedCount - usedCount;

    public bool locked => TapMatchUser.instance.currentLevelNumberUncapped < unlockLevelNumber;

    protected override string storageName => "TapMatch.Power";

    public static IReadOnlyList<Power> FindAll() => all ??= [new BackPower(), new CompletePower(), new ReshufflePower()];

    public static Power FindByShortType(string shortType) =>
        FindAll().FirstOrDefault(power => power.shortType == shortType) ?? throw new InvalidOperationException($"{shortType} was not intialized!");

    /// <summary>The easier the match, the more powers begin it with at least one use. The others lose theirs.</summary>
    public static void GrantForMatch(Difficulty difficulty)
    {
        var granted = difficulty switch
        {
            Difficulty.Easy => 3,
            Difficulty.Medium => 2,
            Difficulty.Hard => 1,
            _ => 0,
        };
        foreach (var (index, power) in FindAll().Index())
        {
            if (index >= granted) power.ResetToZero();
            else if (power.amount == 0) power.Increase(1);
        }
    }

    /// <param name="free">The uses that are left stay as many.</param>
    public void Use(bool free)
    {
        if (free) increasedCount++;
        else if (amount < 1) throw new InvalidOperationException($"Not enough {shortType}: {amount}");
        usedCount++;
        Save();
    }

    public void Increase(int amount)
    {
        increasedCount += amount;
        Save();
    }

    public void ResetToZero()
    {
        increasedCount = usedCount;
        Save();
    }

    public override void Load()
    {
        base.Load();
        increasedCount = GetPrefInt(INCREASED_COUNT_PREF, INITIAL_AMOUNT);
        usedCount = GetPrefInt(USED_COUNT_PREF);
    }

    public override void Save()
    {
        SetPrefInt(INCREASED_COUNT_PREF, increasedCount);
        SetPrefInt(USED_COUNT_PREF, usedCount);
        base.Save();
        OnSaved(this);
        OnSavedAny(this);
    }
}
