/*
 * Offers developer assertions whose message comes from a delegate, and passes each on to the
 * deferred check of the same name on Assertion. Two savings add up: a build without the three
 * symbols drops the call together with its lambda, and a build with one of them runs the lambda
 * only if the check fails. The boolean result is discarded, because a conditional method has to
 * return void. Code after an assertion thus runs on whether or not it held.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Corvane.FerrowShared;

/// <content>The same assertions for messages that are costly to build: they are asked for only when one fails.</content>
public static partial class MAssert
{
    /// <summary>
    /// One of the three symbols is enough to keep a call. What counts is whether it is defined
    /// where the call is compiled, not where this class is.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void InRange<T>(
        T val, T minInclusive, T maxExclusive, Func<string> createMessage, [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        Assertion.InRange(val, minInclusive, maxExclusive, createMessage, memberName, lineNumber);

    /// <summary>
    /// Nothing the program depends on may happen inside createMessage: it runs only on failure, and
    /// only in builds that keep the call.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void LessThan<T>(
        T left, T right, Func<string> createMessage, [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        Assertion.LessThan(left, right, createMessage, memberName, lineNumber);

    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void GreaterThan<T>(
        T left, T right, Func<string> createMessage, [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        Assertion.GreaterThan(left, right, createMessage, memberName, lineNumber);

    /// <summary>
    /// Equal values pass, so the delegate stays unused for 3 against 3.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void LessThanOrEqual<T>(
        T left, T right, Func<string> createMessage, [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        Assertion.LessThanOrEqual(left, right, createMessage, memberName, lineNumber);

    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void GreaterThanOrEqual<T>(
        T left, T right, Func<string> createMessage, [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        Assertion.GreaterThanOrEqual(left, right, createMessage, memberName, lineNumber);

    /// <summary>
    /// The delegate goes on uncalled; the check in Checks decides whether to invoke it.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void Equal<T>(
        T actual, T expected, Func<string> createMessage, [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Assertion.Equal(actual, expected, createMessage, memberName, lineNumber);

    /// <summary>
    /// The delegate runs when val is null, so it should describe the place or the owner and not val
    /// itself.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void NotNull<T>(
        T? val, Func<string> createMessage, [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : class =>
        Assertion.NotNull(val, createMessage, memberName, lineNumber);

    /// <summary>
    /// The delegate runs when val is present, so it can safely name what was found.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void Null<T>(
        T? val, Func<string> createMessage, [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : class =>
        Assertion.Null(val, createMessage, memberName, lineNumber);

    /// <summary>
    /// A destroyed object also fails, so the delegate may meet a val that is not null but no longer
    /// usable.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void NotNullEngine(
        object? val, Func<string> createMessage, [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Assertion.NotNullEngine(val, createMessage, memberName, lineNumber);

    /// <summary>
    /// Null and a destroyed object both pass without a message.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void NullEngine(
        object? val, Func<string> createMessage, [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Assertion.NullEngine(val, createMessage, memberName, lineNumber);

    /// <summary>
    /// Only a null reference fails; a destroyed object passes, unlike in NotNullEngine.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void NotNullBypassingEngine<T>(
        T? val, Func<string> createMessage, [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : class =>
        Assertion.NotNullBypassingEngine(val, createMessage, memberName, lineNumber);

    /// <summary>
    /// The condition itself is not deferred: it is worked out before the call in builds that keep
    /// the call, and not at all in others.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void False(
        bool condition, Func<string> createMessage, [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Assertion.False(condition, createMessage, memberName, lineNumber);

    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void True(
        bool condition, Func<string> createMessage, [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Assertion.True(condition, createMessage, memberName, lineNumber);

    /// <summary>
    /// On failure the sequences are walked through more than once, so a lazy query repeats its work
    /// and should give the same items again.
    /// </summary>
    [Conditional("DEBUG"), Conditional("DEVELOPMENT_BUILD"), Conditional("BETA_BUILD")]
    public static void SequenceEqual<T>(
        IEnumerable<T> expected, IEnumerable<T> actual, Func<string> createMessage, [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Assertion.SequenceEqual(expected, actual, createMessage, memberName, lineNumber);
}
