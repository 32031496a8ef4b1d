/*
 * Holds one variant number per setting in Values, where a position matches the same position in
 * ranges and -1 means unset. The constructor gathers the deprecated settings and then runs Init,
 * which loads or draws the values, saves them when loading asks for it, and applies server
 * overrides last, since these change values that must already exist. GetAbSetting reads a variant
 * and may put a replacement in place of an unset deprecated one. Saved variants are found again by
 * position alone, so new settings belong at the end of ranges and old ones must not move.
 */
namespace Corvane.FerrowShared;

/// <summary>
/// Which variant of each experiment this installation plays: drawn at the first start, then kept. Later versions, or the
/// server, can narrow an experiment down.
/// </summary>
public sealed partial class AbSettings
{
    private const int Unset = -1;
    private const int MaxVariants = 61;
    /// <summary>
    /// Widths in bits of the packed text. A variant is stored plus one, so -1 becomes 0 and 6 bits
    /// reach up to variant 62. TryUnpack and SaveValues must use the same widths, and changing them
    /// makes texts already saved unreadable.
    /// </summary>
    private const int CountWidth = 12;
    private const int ValueWidth = 6;
    private const string PackedKey = "values2";
    private const string FormerKey = "values";
    private const string InitialCountKey = "ivc";

    private readonly string key;
    private readonly string gameId;
    private readonly Model model;
    private readonly List<int> ranges;
    private readonly HashSet<int> deprecated;
    private readonly Dictionary<int, int> valuesToUseWhenDeprecated = [];
    private readonly HashSet<int> defaultToUnset;

    /// <param name="ranges">How many variants each setting has.</param>
    /// <param name="deprecated">Settings that are over.</param>
    /// <param name="deprecatedWithDefaults">Settings that are over, and how everyone who had none plays them now.</param>
    /// <param name="defaultToUnset">Settings that a first start leaves open.</param>
    public AbSettings(
        string key, string gameId, List<int> ranges, HashSet<int>? deprecated = null, Dictionary<int, int>? deprecatedWithDefaults = null,
        bool randomizeIfNothingSaved = true, string? serverOverrideString = null, HashSet<int>? defaultToUnset = null)
    {
        this.key = key;
        this.gameId = gameId;
        this.ranges = ranges;
        model = new Model(key);
        // Kept without a copy, so the indexes added below also appear in the caller's set.
        this.deprecated = deprecated ?? [];
        this.defaultToUnset = defaultToUnset ?? [];
        serverOverrides = serverOverrideString;
        foreach (var (index, replacement) in deprecatedWithDefaults ?? [])
        {
            // An index given in both stays deprecated and gets no replacement.
            if (Enforce.False(this.deprecated.Contains(index), $"Same value {index} set in both deprecated and deprecatedWithDefaults!")
                && Enforce.InRange(index, 0, ranges.Count, "deprecatedWithDefaults index out of range of ranges"))
            {
                this.deprecated.Add(index);
                valuesToUseWhenDeprecated[index] = replacement;
            }
        }

        Init(randomizeIfNothingSaved);
    }

    /// <summary>-1 where none is set.</summary>
    public List<int> Values { get; private set; } = [];

    /// <summary>This start drew the variants.</summary>
    public bool isFirstTime { get; private set; }

    /// <summary>How many settings there were at the first start.</summary>
    public int initialValueCount { get; private set; } = Unset;

    /// <summary>
    /// Set by Init; a later UpdateServerOverrides answers for itself and leaves this as it is.
    /// </summary>
    public bool ServerOverridesSucceededOnInit { get; private set; }

    public static int GetAbSetting(AbSettings? abSettings, int index) => Enforce.NotNull(abSettings) ? abSettings.GetAbSetting(index) : Unset;

    public static bool TryGetAbSetting(AbSettings? abSettings, int index, out int value) => (value = GetAbSetting(abSettings, index)) != Unset;

    /// <summary>The variant, or -1.</summary>
    public int GetAbSetting(int index)
    {
        if (!Enforce.GreaterThan(Values.Count, index)) return Unset;
        // A variant of its own wins over the replacement. The replacement goes to settings that
        // existed at the first start: with an initialValueCount of 5, unset setting 3 can get one,
        // while unset setting 7 stays -1.
        if (Values[index] != Unset || !InInitialValues(index)) return Values[index];
        return valuesToUseWhenDeprecated.GetValueOrDefault(index, Unset);
    }

    public bool TryGetAbSetting(int index, out int value) => TryGetAbSetting(this, index, out value);

    /// <summary>
    /// Just 1 counts as true, so 0 and 2 are both false; the default is for settings without a
    /// variant.
    /// </summary>
    public bool GetBoolean(int index, bool defaultIfNotSet) => TryGetAbSetting(index, out var value) ? value == 1 : defaultIfNotSet;

    /// <summary>The setting is as old as this installation, or older.</summary>
    public bool InInitialValues(int idx) => idx < initialValueCount;

    /// <summary>Adds the variants to what is reported with an event.</summary>
    public void AddToExtraInf(Dictionary<string, object> extraInf, bool isGlobal = false)
    {
        foreach (var (i, value) in Values.Index())
        {
            // Leaves out deprecated settings without a variant, but reports running ones as -1.
            // Values is read directly, so replacements are not reported.
            if (value != Unset || !deprecated.Contains(i)) extraInf[$"{(isGlobal ? "gab" : "ab_var")}_{i}"] = value;
        }
    }

    public void SaveAnyChanges()
    {
        Log.Info($"ABSettings.SaveAnyChanges() - Saving changed values: {this}");
        SaveValues();
    }

    /// <summary>As at a first start.</summary>
    public void ReRandomize()
    {
        // The former list goes too, or loading would fall back to it instead of drawing.
        foreach (var entry in (string[])[FormerKey, PackedKey, InitialCountKey]) model.Remove(entry);
        Init(randomizeIfNothingSaved: true);
    }

    public void DisableAllSettings()
    {
        Values = [.. Values.Select(_ => Unset)];
        SaveAnyChanges();
    }

    public override string ToString() => Values.AsString2();

    private void Init(bool randomizeIfNothingSaved)
    {
        using var timer = new DisposableTimer("AbSettings.Init()");
        if (LoadValues(randomizeIfNothingSaved)) SaveValues();
        Enforce.Equal(Values.Count, ranges.Count);
        ServerOverridesSucceededOnInit = ApplyAnyServerOverrides();
        Enforce.True(ServerOverridesSucceededOnInit, () => $"AbSettings - Error applying server overrides - str:{serverOverrides}");
    }

    private void DrawValues(bool randomize)
    {
        // Also lets changes for OnlyNewUsers take effect, as Concerns asks for it.
        isFirstTime = true;
        initialValueCount = ranges.Count;
        Values = [.. ranges.Select((range, i) => randomize && !deprecated.Contains(i) ? Randomness.Range(0, range) : Unset)];
        foreach (var index in defaultToUnset)
        {
            if (Enforce.InRange(index, 0, Values.Count)) Values[index] = Unset;
        }
    }

    /// <summary>True when they have to be saved.</summary>
    private bool LoadValues(bool randomizeIfNothingSaved)
    {
        var packed = model.GetString(PackedKey);
        if (packed.Length == 0) return LoadFormerValues(randomizeIfNothingSaved);
        var isDamaged = !TryUnpack(packed);
        if (isDamaged) DrawValues(randomizeIfNothingSaved);
        // Taken before new settings are appended, so that these don't count as initial ones.
        var storedCount = Values.Count;
        var hasNew = AddNewSettings() > 0;
        initialValueCount = model.GetInt(InitialCountKey, Unset);
        var isCountKnown = initialValueCount != Unset;
        if (isCountKnown) Enforce.LessThanOrEqual(initialValueCount, storedCount, "initialValueCount is larger than prevValuesCount!?");
        else initialValueCount = FindInitialValueCount(storedCount);
        return isDamaged || hasNew || !isCountKnown;
    }

    /// <summary>Nobody knows any more how many settings there were at first.</summary>
    private bool LoadFormerValues(bool randomizeIfNothingSaved)
    {
        if (model.TryGet<List<int>>(FormerKey, out var former) && former is not null)
        {
            Values = former;
            return AddNewSettings() > 0;
        }

        DrawValues(randomizeIfNothingSaved);
        return Values.Count > 0;
    }

    /// <summary>
    /// With 3 values and 5 ranges, two -1 are appended and 2 is returned. Values beyond the ranges
    /// are kept.
    /// </summary>
    private int AddNewSettings()
    {
        var number = Math.Max(0, ranges.Count - Values.Count);
        Values.AddRange(Enumerable.Repeat(Unset, number));
        return number;
    }

    /// <summary>
    /// Takes the first unset setting that is not deprecated as the first one added later, since
    /// added settings start as -1. For [2, 0, -1, -1] with 3 stored and none deprecated, the result
    /// is 2; with none unset it is the stored count.
    /// </summary>
    private int FindInitialValueCount(int storedCount)
    {
        var firstUnset = Enumerable.Range(0, Values.Count).FirstOrDefault(i => Values[i] == Unset && !deprecated.Contains(i), Values.Count);
        return Math.Min(firstUnset, storedCount);
    }

    private bool TryUnpack(string packed)
    {
        try
        {
            var reader = new Base64Reader(packed);
            // The count is read first, then the values in order, as SaveValues wrote them. Values
            // is assigned after the last read, so a failure leaves the list from before in place.
            Values = [.. Enumerable.Range(0, reader.ReadInt(CountWidth)).Select(_ => reader.ReadInt(ValueWidth) - 1)];
            return true;
        }
        catch (Exception exception) when (exception is ArgumentException or IndexOutOfRangeException)
        {
            Log.Error($"ABSettings.Init - Error reading values2 from base64String - {exception.Message}");
            Log.Exception(exception);
            return false;
        }
    }

    private void SaveValues()
    {
        // For [2, -1] this writes the count 2, then 3 and 0, which makes 24 bits.
        var writer = new Base64Writer(Values.Count + 4);
        writer.Add((uint)Values.Count, CountWidth);
        foreach (var value in Values)
        {
            Enforce.InRange(value, Unset, MaxVariants);
            writer.Add(value + 1, ValueWidth);
        }

        model.SetString(PackedKey, writer.OutputToString());
        model.SetInt(InitialCountKey, initialValueCount);
        model.Save();
    }
}
