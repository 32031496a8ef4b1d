/*
 * Lets callers name a setting by an enumeration member where the rest of the class takes a number.
 * The public methods turn the member into its number with IndexOf and hand it, with the other
 * arguments unchanged, to the overload that takes an int, so checks, drawing and saving happen
 * there. The number is the position of the setting in ranges and Values, so reordering the members
 * of such an enumeration points saved variants at other settings.
 */
using System.Globalization;

namespace Corvane.FerrowShared;

/// <content>A game that names its settings in an enumeration asks with those names.</content>
public sealed partial class AbSettings
{
    /// <summary>
    /// A null abSettings passes through to the int overload, which answers -1 after its own check.
    /// </summary>
    public static int GetAbSetting(AbSettings? abSettings, Enum setting) => GetAbSetting(abSettings, IndexOf(setting));

    public static bool TryGetAbSetting(AbSettings? abSettings, Enum setting, out int value) =>
        TryGetAbSetting(abSettings, IndexOf(setting), out value);

    public int GetAbSetting(Enum setting) => GetAbSetting(IndexOf(setting));

    public bool TryGetAbSetting(Enum setting, out int value) => TryGetAbSetting(IndexOf(setting), out value);

    public bool GetBoolean(Enum setting, bool defaultIfNotSet) => GetBoolean(IndexOf(setting), defaultIfNotSet);

    public bool InInitialValues(Enum setting) => InInitialValues(IndexOf(setting));

    public void OverrideValue(Enum setting, int value) => OverrideValue(IndexOf(setting), value);

    public void ReduceRange(Enum setting, int newRange, UserSet users) => ReduceRange(IndexOf(setting), newRange, users);

    public bool ReduceRange(Enum setting, int newRangeMin, int newRangeMaxExclusive, UserSet users) =>
        ReduceRange(IndexOf(setting), newRangeMin, newRangeMaxExclusive, users);

    public bool ReduceRangeToStartFrom(Enum setting, int newRangeMin, UserSet users) => ReduceRangeToStartFrom(IndexOf(setting), newRangeMin, users);

    public bool ExcludeValue(Enum setting, int valueToExclude, UserSet users) => ExcludeValue(IndexOf(setting), valueToExclude, users);

    public bool ExcludeValues(Enum setting, int[] valuesToExclude, UserSet users) => ExcludeValues(IndexOf(setting), valuesToExclude, users);

    public bool OnlyIncludeValue(Enum setting, int valueToInclude, UserSet users) => OnlyIncludeValue(IndexOf(setting), valueToInclude, users);

    public bool OnlyIncludeValues(Enum setting, int[] valuesToInclude, UserSet users) => OnlyIncludeValues(IndexOf(setting), valuesToInclude, users);

    public bool EnsureAbSettingSet(Enum setting, int waitNTimesAfterUpgrade = 0) => EnsureAbSettingSet(IndexOf(setting), waitNTimesAfterUpgrade);

    public void GetToastVariation(Enum setting, int numShows, out int waitExtraNEvents, out bool applyHardLimit, out int hardLimit) =>
        GetToastVariation(IndexOf(setting), numShows, out waitExtraNEvents, out applyHardLimit, out hardLimit);

    /// <summary>
    /// Uses the numeric value of the member, not its name: a third member without explicit numbers
    /// gives 2. A value that doesn't fit an int throws an OverflowException.
    /// </summary>
    private static int IndexOf(Enum setting) => Convert.ToInt32(setting, CultureInfo.InvariantCulture);
}
