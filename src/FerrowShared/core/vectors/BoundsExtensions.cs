/*
 * Lets a Bounds be turned into text as a call on the value, through Utils.AsString.
 */
namespace Corvane.FerrowShared;

public static class BoundsExtensions
{
    public static string AsString(this Bounds bounds) => Utils.AsString(bounds);
}
