/*
 * Translates the variant of a 14-way toast setting into a wait, a switch for the hard limit and
 * the limit itself, starting from defaults that also stand when a check fails or no variant is
 * set.
 */
namespace Corvane.FerrowShared;

/// <content>The variants of one experiment with toasts: how patient they are, and how often one may come.</content>
public sealed partial class AbSettings
{
    private const int ToastVariations = 14;

    public void GetToastVariation(int abValueIndex, int numShows, out int waitExtraNEvents, out bool applyHardLimit, out int hardLimit)
    {
        (waitExtraNEvents, applyHardLimit, hardLimit) = (0, false, 6);
        if (!Enforce.InRange(abValueIndex, 0, ranges.Count) || !Enforce.Equal(ranges[abValueIndex], ToastVariations)) return;

        var variation = GetAbSetting(abValueIndex);
        if (variation >= ToastVariations)
        {
            Enforce.Fail($"#TOAST - Unexpected abValue:{variation}");
            return;
        }

        // Variant 7 waits once numShows reaches 7; variant 13 waits from the start and has a hard
        // limit of 5.
        var waits = variation switch
        {
            6 => numShows >= 9,
            7 => numShows >= 7,
            8 => numShows >= 6,
            _ => variation is 9 or 11 or 13,
        };
        waitExtraNEvents = waits ? 1 : 0;
        applyHardLimit = variation >= 10;
        if (variation >= 12) hardLimit = 5;
    }
}
