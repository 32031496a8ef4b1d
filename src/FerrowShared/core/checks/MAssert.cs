/*
 * Gives developers the checks of Checks under the name MAssert, as calls that vanish from builds
 * that define none of the three symbols. Each method hands its values, message and caller details
 * to the private Assertion kind, which does the test and logs an error when it fails. Since the
 * arguments vanish with the call, they must have no side effects that the program needs. A failure
 * is logged and not thrown, and the result is dropped, so code that has to react to a broken
 * expectation needs a check that returns a value, such as those of Enforce.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Corvane.FerrowShared;

/// <summary>The checks of <see cref="Enforce"/> for developers: other builds leave out the calls with all their arguments.</summary>
public static partial class MAssert
{
    /// <summary>
    /// The attributes are joined by "or": defining DEBUG alone keeps the call. memberName and
    /// lineNumber are filled in at the caller and must be handed on, or the log would point at this
    /// method.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void InRange<T>(
        T val, T minInclusive, T maxExclusive, string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        Assertion.InRange(val, minInclusive, maxExclusive, message, memberName, lineNumber);

    /// <summary>
    /// An interpolated message is built before the call even if the check holds; the overload with
    /// createMessage avoids that cost.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void LessThan<T>(
        T left, T right, string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        Assertion.LessThan(left, right, message, memberName, lineNumber);

    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void GreaterThan<T>(
        T left, T right, string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        Assertion.GreaterThan(left, right, message, memberName, lineNumber);

    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void LessThanOrEqual<T>(
        T left, T right, string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        Assertion.LessThanOrEqual(left, right, message, memberName, lineNumber);

    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void GreaterThanOrEqual<T>(
        T left, T right, string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        Assertion.GreaterThanOrEqual(left, right, message, memberName, lineNumber);

    /// <summary>
    /// Uses the type's own equality, so two separate arrays with equal items fail; SequenceEqual is
    /// the one for contents.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void Equal<T>(
        T actual, T expected, string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Assertion.Equal(actual, expected, message, memberName, lineNumber);

    /// <summary>
    /// Two nulls are equal and therefore fail.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void NotEqual<T>(
        T actual, T expected, string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Assertion.NotEqual(actual, expected, message, memberName, lineNumber);

    /// <summary>
    /// Returns nothing, so the compiler does not learn that val is non-null afterwards, and in
    /// builds without the call a null goes through unnoticed.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void NotNull<T>(
        T? val, string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : class =>
        Assertion.NotNull(val, message, memberName, lineNumber);

    /// <summary>
    /// A destroyed object that is still referenced fails here but passes NullEngine.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void Null<T>(
        T? val, string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : class =>
        Assertion.Null(val, message, memberName, lineNumber);

    /// <summary>
    /// For objects other than scene objects and components this is a plain null test.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void NotNullEngine(
        object? val, string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Assertion.NotNullEngine(val, message, memberName, lineNumber);

    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void NullEngine(
        object? val, string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Assertion.NullEngine(val, message, memberName, lineNumber);

    /// <summary>
    /// For code that needs just the reference, even after the object was destroyed.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void NotNullBypassingEngine<T>(
        T? val, string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : class =>
        Assertion.NotNullBypassingEngine(val, message, memberName, lineNumber);

    /// <summary>
    /// Null is not treated as empty: reading its Count throws.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void Empty<T>(
        IReadOnlyCollection<T> val, string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Assertion.Empty(val, message, memberName, lineNumber);

    /// <summary>
    /// Null and a count of 0 both pass.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void NullOrEmpty<T>(
        IReadOnlyCollection<T>? val, string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Assertion.NullOrEmpty(val, message, memberName, lineNumber);

    /// <summary>
    /// In builds that keep the call, a lazy sequence may be started to look for a first item;
    /// elsewhere it is left untouched.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void NotEmpty<T>(
        IEnumerable<T> val, string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Assertion.NotEmpty(val, message, memberName, lineNumber);

    /// <summary>
    /// Null is reported as a failure here, whereas NotEmpty throws on it.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void NotNullOrEmpty<T>(
        IEnumerable<T>? val, string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Assertion.NotNullOrEmpty(val, message, memberName, lineNumber);

    /// <summary>
    /// Marks a branch that should not be reached. It does not end the method, so the branch still
    /// needs its own return or fallback.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void Fail(
        string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Assertion.Fail(message, memberName, lineNumber);

    /// <summary>
    /// The condition is part of the arguments, so a method called inside it does not run in builds
    /// that leave the call out.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void False(
        bool condition, string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Assertion.False(condition, message, memberName, lineNumber);

    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void True(
        bool condition, string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Assertion.True(condition, message, memberName, lineNumber);

    /// <summary>
    /// Expected comes first, unlike in Equal; the order decides which sequence the log presents as
    /// the wrong one.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void SequenceEqual<T>(
        IEnumerable<T> expected, IEnumerable<T> actual, string message = "", [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Assertion.SequenceEqual(expected, actual, message, memberName, lineNumber);

    /// <summary>
    /// A static class can neither implement an interface nor serve as a type argument, so MAssert
    /// needs this nested class to be the kind for Checks. Being private, it keeps callers from
    /// reaching the unconditional checks through it.
    /// </summary>
    private sealed class Assertion : Checks<Assertion>, ICheckKind
    {
        /// <summary>
        /// Log lines begin with MAssert, the name callers use, and not with Assertion.
        /// </summary>
        public static string Name => nameof(MAssert);

        /// <summary>
        /// Logs at the same level as Enforce, so the prefix is what tells the two apart in the log.
        /// </summary>
        public static void Write(string line) => Log.Error(line);
    }
}
