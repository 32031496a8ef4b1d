/*
 * Tests values and turns each broken expectation into one log line and a false result. The public
 * checks share one shape: the condition stands left of ||, and a report method that returns false
 * stands on the right, so the line is only put together when the condition fails. The reports end
 * in Report, which takes the prefix and the way of logging from the static members of TKind;
 * Enforce is such a kind. A failed check throws nothing by itself, so a caller that must not go on
 * has to look at the result.
 */
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Corvane.FerrowShared;

/// <summary>
/// Checks for code that has to go on when an expectation is broken. Each says whether it holds; when it doesn't, it
/// logs a line that names the values and the caller. How much that weighs is up to the kind.
/// </summary>
public abstract partial class Checks<TKind> where TKind : ICheckKind
{
    /// <summary>
    /// The upper bound is excluded, which suits limits such as 1 &lt;&lt; bitCount in BitWriter:
    /// with 3 bits the range is 0 to 8, so 7 passes and 8 is reported.
    /// </summary>
    public static bool InRange<T>(
        T val, T minInclusive, T maxExclusive, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        IsInRange(val, minInclusive, maxExclusive)
        || Report($"failed - '{val}' should be >= '{minInclusive}' and < '{maxExclusive}', but isn't: {message}", memberName, lineNumber);

    /// <summary>
    /// The order comes from CompareTo, not from the &lt; operator. For floats this matters: NaN
    /// sorts below every other number, so NaN against 1 passes here although NaN &lt; 1 is false.
    /// </summary>
    public static bool LessThan<T>(
        T left, T right, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        left.CompareTo(right) < 0 || ReportOrder(left, "<", right, message, memberName, lineNumber);

    /// <summary>
    /// A left value that is a null reference throws at CompareTo before anything is logged; this
    /// holds for the other order checks too.
    /// </summary>
    public static bool GreaterThan<T>(
        T left, T right, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        left.CompareTo(right) > 0 || ReportOrder(left, ">", right, message, memberName, lineNumber);

    public static bool LessThanOrEqual<T>(
        T left, T right, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        left.CompareTo(right) <= 0 || ReportOrder(left, "<=", right, message, memberName, lineNumber);

    public static bool GreaterThanOrEqual<T>(
        T left, T right, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        left.CompareTo(right) >= 0 || ReportOrder(left, ">=", right, message, memberName, lineNumber);

    /// <summary>
    /// The actual value comes first. Swapping the two leaves the result alone for ordinary types
    /// but makes the log line blame the wrong value.
    /// </summary>
    public static bool Equal<T>(
        T actual, T expected, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        AreEqual(actual, expected)
        || Report($"failed: '{actual}' should equal '{expected}': {message}", memberName, lineNumber);

    public static bool NotEqual<T>(
        T actual, T expected, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        !AreEqual(actual, expected)
        || Report($"failed: '{actual}' should not equal '{expected}': {message}", memberName, lineNumber);

    /// <summary>
    /// Tests the reference alone, so an overloaded == of T has no say. NotNullWhen lets the
    /// compiler treat val as non-null after a true result.
    /// </summary>
    public static bool NotNull<T>(
        [NotNullWhen(true)] T? val, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : class =>
        val is not null || ReportNull(message, memberName, lineNumber);

    /// <summary>
    /// Only a nullable without a value fails; one that holds 0 or false passes.
    /// </summary>
    public static bool HasValue<T>(
        [NotNullWhen(true)] T? val, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : struct =>
        val is not null || ReportNull(message, memberName, lineNumber);

    public static bool Null<T>(
        T? val, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : class =>
        val is null || ReportNotNull(message, memberName, lineNumber);

    /// <summary>A destroyed scene object or component counts as none.</summary>
    public static bool NotNullEngine(
        [NotNullWhen(true)] object? val, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Exists(val) || ReportNull(message, memberName, lineNumber);

    /// <summary>A destroyed scene object or component counts as none.</summary>
    public static bool NullEngine(
        object? val, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        !Exists(val) || ReportNotNull(message, memberName, lineNumber);

    /// <summary>A destroyed scene object or component counts as present.</summary>
    public static bool NotNullBypassingEngine<T>(
        [NotNullWhen(true)] T? val, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : class =>
        val is not null || ReportNull(message, memberName, lineNumber);

    /// <summary>
    /// val must not be null, since Count is read at once; NullOrEmpty accepts null.
    /// </summary>
    public static bool Empty<T>(
        IReadOnlyCollection<T> val, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        val.Count == 0 || Report($"failed - collection is not empty: {message}", memberName, lineNumber);

    /// <summary>
    /// The pattern matches only a collection that is there and has items. Null does not match it,
    /// so null passes just as a count of 0 does.
    /// </summary>
    public static bool NullOrEmpty<T>(
        IReadOnlyCollection<T>? val, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        val is not { Count: > 0 } || Report($"failed - collection is not null/empty: {message}", memberName, lineNumber);

    /// <summary>
    /// Any needs at most the first item, so a long sequence is not walked through, but a lazy one
    /// may start to run. Null throws an ArgumentNullException.
    /// </summary>
    public static bool NotEmpty<T>(
        IEnumerable<T> val, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        val.Any() || Report($"failed - collection is empty: {message}", memberName, lineNumber);

    /// <summary>
    /// For null, val?.Any() yields null rather than false; comparing with true turns both into a
    /// failure.
    /// </summary>
    public static bool NotNullOrEmpty<T>(
        [NotNullWhen(true)] IEnumerable<T>? val, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        val?.Any() == true || Report($"failed - collection is null/empty: {message}", memberName, lineNumber);

    /// <summary>
    /// Has no condition and returns false each time, for branches that should not be reached.
    /// </summary>
    public static bool Fail(
        string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Report($"failed ('Fail'): {message}", memberName, lineNumber);

    /// <summary>
    /// The log shows neither the condition nor its values, so the message has to say what was
    /// expected.
    /// </summary>
    public static bool False(
        bool condition, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        !condition || Report($"failed ('False'): {message}", memberName, lineNumber);

    public static bool True(
        bool condition, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        condition || Report($"failed ('True'): {message}", memberName, lineNumber);

    /// <summary>
    /// Expected comes first here, the other way round from Equal. Items are compared in order and
    /// the lengths must match: 1, 2 against 2, 1 fails, and so does 1, 2 against 1, 2, 3.
    /// </summary>
    public static bool SequenceEqual<T>(
        IEnumerable<T> expected, IEnumerable<T> actual, string message = "",
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        expected.SequenceEqual(actual)
        || Report($"failed: '{expected.AsString2()}' should equal '{actual.AsString2()}': {message}", memberName, lineNumber);

    /// <summary>
    /// The lower bound is included and the upper one is not, so equal bounds leave a range that no
    /// value is in.
    /// </summary>
    private static bool IsInRange<T>(T val, T minInclusive, T maxExclusive) where T : IComparable<T> =>
        val.CompareTo(minInclusive) >= 0 && val.CompareTo(maxExclusive) < 0;

    /// <summary>
    /// The default comparer copes with null on either side and uses the type's own Equals. Two
    /// arrays with the same items are therefore unequal; SequenceEqual compares the items.
    /// </summary>
    private static bool AreEqual<T>(T actual, T expected) => EqualityComparer<T>.Default.Equals(actual, expected);

    /// <summary>
    /// Scene objects and components answer for themselves. Null matches neither type pattern, so it
    /// reaches the last arm and gives false without a call on a null reference.
    /// </summary>
    private static bool Exists(object? val) => val switch
    {
        SceneObject item => item.Exists(),
        Component component => component.Exists(),
        _ => val is not null,
    };

    /// <summary>
    /// The order text is only printed, so it must match the comparison the caller made. LessThan(5,
    /// 3) gives "'5' should be &lt; '3', but isn't".
    /// </summary>
    private static bool ReportOrder<T>(T left, string order, T right, string message, string memberName, int lineNumber) =>
        Report($"failed - '{left}' should be {order} '{right}', but isn't: {message}", memberName, lineNumber);

    private static bool ReportNull(string message, string memberName, int lineNumber) =>
        Report($"failed - value is null: {message}", memberName, lineNumber);

    private static bool ReportNotNull(string message, string memberName, int lineNumber) =>
        Report($"failed - value is not null: {message}", memberName, lineNumber);

    /// <summary>
    /// Returns false so that it can stand on the right of || and become the result of the check.
    /// </summary>
    private static bool Report(string what, string memberName, int lineNumber)
    {
        TKind.Write($"{TKind.Name} {what}, caller:{memberName}:{lineNumber}");
        return false;
    }
}
