/*
 * Parses a text of overrides and turns its entries into calls of the narrowing methods. Init and
 * UpdateServerOverrides both lead to ApplyAnyServerOverrides, which compares the text with the one
 * last applied and passes it on to ApplyServerOverrides; that splits it, and the two Apply methods
 * read the fields and then the action of one entry. False from an entry ends the work, while true
 * goes on, also for entries that are skipped. Entries before a refused one keep their effect, as
 * nothing is rolled back.
 */
using System.Globalization;

namespace Corvane.FerrowShared;

/// <content>
/// What the server says of the experiments: "game:users:setting:action" between commas. Users are "n" (new ones), "a" (all
/// who have a variant) or "A" (all). Actions are "e" (give a variant to who has none), "r1-4" (only from 1 to 4),
/// "x0+2" (neither 0 nor 2) and "v1+3" (only 1 or 3).
/// </content>
public sealed partial class AbSettings
{
    private const string LAST_SERVER_OVERRIDES_KEY = "last_server_overrides";
    private const int MaxListedValues = 50;

    private string? serverOverrides;

    public bool UpdateServerOverrides(string newServerOverrides)
    {
        serverOverrides = newServerOverrides;
        return ApplyAnyServerOverrides();
    }

    /// <summary>Up to the first entry that makes no sense; entries for other games are passed over.</summary>
    public bool ApplyServerOverrides(string serverOverrideStr)
    {
        using var log = new PrefixedLogWithTimer($"ApplyServerOverrides({gameId})");
        log.Info($"Applying server overrides - str:{serverOverrideStr}");
        // All stops at the first false, so entries run from left to right and those after a
        // refused one are not looked at.
        return serverOverrideStr.Split(',', StringSplitOptions.TrimEntries).All(entry => Apply(log, entry, $"'{entry}' in '{serverOverrideStr}'"));
    }

    /// <summary>What was applied as a whole is not applied again.</summary>
    private bool ApplyAnyServerOverrides()
    {
        if (string.IsNullOrEmpty(serverOverrides) || serverOverrides == model.GetString(LAST_SERVER_OVERRIDES_KEY)) return true;
        if (!ApplyServerOverrides(serverOverrides)) return false;
        // Remembered after full success alone, so a text that failed halfway is tried again from
        // its first entry at the next call.
        model.SetString(LAST_SERVER_OVERRIDES_KEY, serverOverrides);
        return true;
    }

    private bool Apply(PrefixedLogWithTimer log, string entry, string place)
    {
        var fields = entry.Split(':', StringSplitOptions.TrimEntries);
        // Comes before the game check, so an entry with the wrong number of fields stops the list
        // even when it is for another game.
        if (!Enforce.Equal(fields.Length, 4, $"Invalid serverOverride line: {place}")) return false;
        if (fields[0] != gameId) return true;

        UserSet? users = fields[1] switch
        {
            "n" => UserSet.OnlyNewUsers,
            "a" => UserSet.AllUsersWithValueSet,
            "A" => UserSet.AllUsers,
            _ => null,
        };
        if (users is null) return Refuse(log, $"Invalid users spec of '{fields[1]}' in line: {place}");
        if (!TryReadNumber(fields[2], out var index)) return Refuse(log, $"Invalid index (non-int) of '{fields[2]}' in line: {place}");
        // A number past the known settings is skipped rather than refused: with 10 settings, an
        // entry for 12 does nothing and the next entry is still applied.
        if (!SoftEnforce.InRange(index, 0, ranges.Count, $"Invalid index (out of range) of '{fields[2]}' in line: {place}")) return true;
        return Apply(log, index, users.Value, fields[3], place);
    }

    private bool Apply(PrefixedLogWithTimer log, int index, UserSet users, string action, string place)
    {
        // Handled before the length check because this action is a single letter without an
        // argument.
        if (action.StartsWith('e'))
        {
            if (users == UserSet.AllUsers) return EnsureAbSettingSet(index);
            Log.Error($"EnsureAbSettingSet - index {index} - userSet value {users} doesn't make sense for this action!");
            return true;
        }

        if (!Enforce.GreaterThan(action.Length, 1, $"Invalid values (too short) of '{index}' in line: {place}")) return false;
        var argument = action[1..];
        switch (action[0])
        {
            case 'r':
                // "r1-4" gives the ends 1 and 4 and calls ReduceRange with 1 and 5, as its upper
                // end is exclusive. "r2-2" keeps just variant 2.
                var parts = argument.Split('-');
                return Enforce.Equal(parts.Length, 2, $"Invalid range values of '{argument}' in line: {place}")
                    && ReadVariants(index, parts, text => Log.Error($"Invalid value (non int) of '{text}' in line: {place}"), place) is { } ends
                    && Enforce.GreaterThanOrEqual(ends[1], ends[0], $"val2 not > val1 in line: {place}")
                    && ReduceRange(index, ends[0], ends[1] + 1, users);
            case 'x':
                return ReadVariants(log, index, argument, place) is { } excluded && ExcludeValues(index, excluded, users);
            case 'v':
                return ReadVariants(log, index, argument, place) is { } included && OnlyIncludeValues(index, included, users);
            default:
                Log.Error($"Invalid action of '{action[0]}' in line: {place}");
                return false;
        }
    }

    private int[]? ReadVariants(PrefixedLogWithTimer log, int index, string argument, string place)
    {
        var texts = argument.Split('+');
        // At most 49 values pass, and they are counted before the first is parsed.
        return Enforce.LessThan(texts.Length, MaxListedValues, $"Invalid number of values in '{argument}' in line: {place}")
            ? ReadVariants(index, texts, text => log.Error($"Invalid value (non-int) of '{text}' in line: {place}"), place)
            : null;
    }

    /// <summary>None when one of them is no variant of the setting.</summary>
    private int[]? ReadVariants(int index, string[] texts, Action<string> refuse, string place)
    {
        var values = new int[texts.Length];
        for (var i = 0; i < texts.Length; i++)
        {
            if (!TryReadNumber(texts[i], out values[i]))
            {
                refuse(texts[i]);
                return null;
            }

            if (!Enforce.InRange(values[i], 0, ranges[index], $"Invalid value (out of range) of '{texts[i]}' in line: {place}")) return null;
        }

        return values;
    }

    /// <summary>
    /// The invariant culture keeps the reading independent of the language of the device. Spaces
    /// around the number and a leading sign are accepted.
    /// </summary>
    private static bool TryReadNumber(string text, out int number) => int.TryParse(text, CultureInfo.InvariantCulture, out number);

    private static bool Refuse(PrefixedLogWithTimer log, string reason)
    {
        log.Error(reason);
        return false;
    }
}
