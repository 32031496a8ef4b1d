/*
 * Narrows the variants a setting may take while the installation already holds one. The narrowing
 * methods check the setting with IsInUse, then ask Concerns whether this installation is meant and
 * IsLeftAlone whether its present value may stay; otherwise a new value goes through Replace to
 * OverrideValue, which stores and saves it. ranges itself is not changed, so a later check still
 * measures against the full range. True can also mean that nothing had to be done, so it doesn't
 * tell that the value changed.
 */
namespace Corvane.FerrowShared;

/// <content>
/// Changes to an experiment that runs. Each answers whether it made sense, and draws a new variant only where the old one
/// is no longer allowed.
/// </content>
public sealed partial class AbSettings
{
    private const float SecondsBetweenWaits = 90;
    private const int MaxDraws = 1000;

    /// <summary>
    /// Static, so instances share the timers, which start empty with the process, while the counts
    /// they hold back are kept in the model.
    /// </summary>
    private static readonly Dictionary<string, TimerExcludingAppPauses> timeSinceLastInc = [];

    public void OverrideValue(int index, int value)
    {
        if (!Enforce.LessThan(index, ranges.Count) || !Enforce.LessThan(index, Values.Count) || Values[index] == value) return;
        Log.Info($"ABSettings.OverrideValue() - setting value for {index} to {value}");
        // -1 passes this check, so an override can also take a variant away.
        if (!Enforce.InRange(value, Unset, ranges[index])) return;
        Values[index] = value;
        SaveAnyChanges();
    }

    /// <summary>Keeps the values below the new range.</summary>
    public void ReduceRange(int index, int newRange, UserSet users)
    {
        if (!IsInUse(index, nameof(ReduceRange))) return;
        if (!Enforce.LessThan(newRange, ranges[index], "ReduceRange - newRange should be less than existing range!")) return;
        // With 5 variants and a newRange of 3, a value of 4 is drawn again from 0 to 2, while 2
        // stays. An unset value is -1 and so stays unset.
        if (Concerns(users) && Values[index] >= newRange) Redraw(index, nameof(ReduceRange), $"outside newRange [0-{newRange})", 0, newRange);
    }

    public bool ReduceRange(int index, int newRangeMin, int newRangeMaxExclusive, UserSet users)
    {
        if (!IsInUse(index, nameof(ReduceRange))) return false;
        if (!Concerns(users)) return true;
        // With 5 variants, 0 to 5 is refused since it excludes nothing, 1 to 5 drops variant 0,
        // and 0 to 4 drops variant 4. Equal ends are refused because no value would be left to
        // draw.
        if (!Enforce.LessThanOrEqual(newRangeMaxExclusive, ranges[index], "newRangeMax should be less or equal to the existing range!")
            || !Enforce.True(newRangeMin >= 1 || newRangeMaxExclusive < ranges[index], "neither newRangeMin nor newRangeMax constricting the range!")
            || !Enforce.GreaterThanOrEqual(newRangeMin, 0, "newRangeMin should be >= 0!")
            || !Enforce.LessThan(newRangeMin, newRangeMaxExclusive, "newRangeMin should be < newRangeMax!"))
        {
            return false;
        }

        if (IsLeftAlone(index, users, value => value >= newRangeMin && value < newRangeMaxExclusive)) return true;
        Redraw(index, nameof(ReduceRange), $"outside newRange [{newRangeMin}-{newRangeMaxExclusive})", newRangeMin, newRangeMaxExclusive);
        return true;
    }

    /// <summary>
    /// The index is checked first because ranges[index] is read as an argument, before ReduceRange
    /// can do its own checks.
    /// </summary>
    public bool ReduceRangeToStartFrom(int index, int newRangeMin, UserSet users) =>
        Enforce.LessThan(index, ranges.Count, "ReduceRange - index out of bound of ranges!") && ReduceRange(index, newRangeMin, ranges[index], users);

    public bool ExcludeValue(int index, int valueToExclude, UserSet users) => ExcludeValues(index, [valueToExclude], users);

    public bool ExcludeValues(int index, int[] valuesToExclude, UserSet users)
    {
        if (!IsInUse(index, nameof(ExcludeValues))) return false;
        if (!Concerns(users)) return true;
        if (!AreVariants(index, valuesToExclude, nameof(ExcludeValues))) return false;
        if (IsLeftAlone(index, users, value => !valuesToExclude.Contains(value))) return true;

        // Draws from the full range until a value outside the list comes up. The limit ends the
        // loop when the list covers the whole range: after 1000 draws the method answers false and
        // the old value stays.
        var (draws, value) = (0, 0);
        do
        {
            if (!Enforce.LessThan(draws++, MaxDraws)) return false;
            value = Randomness.Range(0, ranges[index]);
        }
        while (valuesToExclude.Contains(value));

        Replace(index, nameof(ExcludeValues), $"was in valuesToExclude ({valuesToExclude.AsString2()})", value);
        return true;
    }

    public bool OnlyIncludeValue(int index, int valueToInclude, UserSet users) => OnlyIncludeValues(index, [valueToInclude], users);

    public bool OnlyIncludeValues(int index, int[] valuesToInclude, UserSet users)
    {
        if (!IsInUse(index, nameof(OnlyIncludeValues))) return false;
        if (!Concerns(users)) return true;
        if (!AreVariants(index, valuesToInclude, nameof(OnlyIncludeValues))) return false;
        if (IsLeftAlone(index, users, valuesToInclude.Contains)) return true;
        Replace(index, nameof(OnlyIncludeValues), $"was not in valuesToInclude ({valuesToInclude.AsString2()})", valuesToInclude.GetRandomElement());
        return true;
    }

    /// <summary>Gives a variant to whoever has none, at once or after that many sittings.</summary>
    public bool EnsureAbSettingSet(int index, int waitNTimesAfterUpgrade = 0)
    {
        if (!IsInUse(index, nameof(EnsureAbSettingSet), "A/B-Setting ")) return false;
        if (TryGetAbSetting(index, out _) || IsStillWaiting(index, waitNTimesAfterUpgrade)) return true;
        Values[index] = Randomness.Range(0, ranges[index]);
        SaveAnyChanges();
        return true;
    }

    /// <summary>
    /// Counts sittings in the model and answers true while the count is at most waits. With waits
    /// of 2, the first and second counted calls still wait and the third lets the draw happen;
    /// calls less than 90 seconds after the last counted one leave the count as it is.
    /// </summary>
    private bool IsStillWaiting(int index, int waits)
    {
        if (waits == 0) return false;
        var counter = $"timesWaited_{index}";
        var timerKey = $"{key}.{index}";
        if (!timeSinceLastInc.TryGetValue(timerKey, out var timer) || timer.Seconds >= SecondsBetweenWaits)
        {
            timeSinceLastInc[timerKey] = new TimerExcludingAppPauses();
            model.SetInt(counter, model.GetInt(counter) + 1);
        }

        return model.GetInt(counter) <= waits;
    }

    private bool IsInUse(int index, string operation, string kind = "") =>
        Enforce.False(deprecated.Contains(index), $"{operation} - {kind}index {index} already deprecated!")
        && Enforce.LessThan(index, Values.Count, $"{operation} - index out of bound of values!")
        && Enforce.LessThan(index, ranges.Count, $"{operation} - index out of bound of ranges!");

    private bool AreVariants(int index, int[] values, string operation) =>
        values.All(value => Enforce.LessThan(value, ranges[index], $"{operation} - index {index} - value should be inside the existing range!"));

    /// <summary>
    /// New users are told by isFirstTime; the other two groups both pass here and are told apart in
    /// IsLeftAlone.
    /// </summary>
    private bool Concerns(UserSet users) => users != UserSet.OnlyNewUsers || isFirstTime;

    /// <summary>
    /// An unset value gets a variant under AllUsers alone, so a setting left open at the first
    /// start stays open even for OnlyNewUsers.
    /// </summary>
    private bool IsLeftAlone(int index, UserSet users, Func<int, bool> isAllowed) =>
        Values[index] == Unset ? users != UserSet.AllUsers : isAllowed(Values[index]);

    private void Redraw(int index, string operation, string reason, int min, int maxExclusive) =>
        Replace(index, operation, reason, Randomness.Range(min, maxExclusive));

    private void Replace(int index, string operation, string reason, int value)
    {
        Log.Info($"ABSettings.{operation}() - index {index} - value ({Values[index]}) {reason}, so randomized to new value: {value}");
        OverrideValue(index, value);
    }
}
