/*
 * Puts a cheap test in front of the checks that take a finished message, so that a check that
 * holds builds no text. When the test fails, a method calls createMessage once and hands the text
 * to its namesake that takes a string, which tests again, logs the line and returns false. The
 * values are thus compared twice on that path and have to give the same answer both times. Member
 * name and line number are passed on by hand, because otherwise the log would name the method here
 * and not its caller.
 */
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Corvane.FerrowShared;

/// <content>The same checks for messages that are costly to build: they are asked for only when a check fails.</content>
public abstract partial class Checks<TKind>
{
    /// <summary>
    /// With bounds 0 and 8, a value of 7 returns true and leaves createMessage alone; 8 fails, so
    /// the text is built and logged.
    /// </summary>
    public static bool InRange<T>(
        T val, T minInclusive, T maxExclusive, Func<string> createMessage,
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        IsInRange(val, minInclusive, maxExclusive) || InRange(val, minInclusive, maxExclusive, createMessage(), memberName, lineNumber);

    /// <summary>
    /// Equal values fail: 3 against 3 gives a CompareTo of 0, which builds the message.
    /// </summary>
    public static bool LessThan<T>(
        T left, T right, Func<string> createMessage,
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        left.CompareTo(right) < 0 || LessThan(left, right, createMessage(), memberName, lineNumber);

    public static bool GreaterThan<T>(
        T left, T right, Func<string> createMessage,
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        left.CompareTo(right) > 0 || GreaterThan(left, right, createMessage(), memberName, lineNumber);

    /// <summary>
    /// Equal values pass: 3 against 3 gives 0 and returns before the message is built.
    /// </summary>
    public static bool LessThanOrEqual<T>(
        T left, T right, Func<string> createMessage,
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        left.CompareTo(right) <= 0 || LessThanOrEqual(left, right, createMessage(), memberName, lineNumber);

    public static bool GreaterThanOrEqual<T>(
        T left, T right, Func<string> createMessage,
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : IComparable<T> =>
        left.CompareTo(right) >= 0 || GreaterThanOrEqual(left, right, createMessage(), memberName, lineNumber);

    /// <summary>
    /// The call on the right passes a string, so overload resolution picks the other Equal and this
    /// one does not call itself.
    /// </summary>
    public static bool Equal<T>(
        T actual, T expected, Func<string> createMessage,
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        AreEqual(actual, expected) || Equal(actual, expected, createMessage(), memberName, lineNumber);

    /// <summary>
    /// Two nulls count as equal, so they make createMessage run.
    /// </summary>
    public static bool NotEqual<T>(
        T actual, T expected, Func<string> createMessage,
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        !AreEqual(actual, expected) || NotEqual(actual, expected, createMessage(), memberName, lineNumber);

    /// <summary>
    /// When createMessage runs, val is null, so the delegate must not read members of val.
    /// </summary>
    public static bool NotNull<T>(
        [NotNullWhen(true)] T? val, Func<string> createMessage,
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : class =>
        val is not null || NotNull(val, createMessage(), memberName, lineNumber);

    public static bool HasValue<T>(
        [NotNullWhen(true)] T? val, Func<string> createMessage,
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : struct =>
        val is not null || HasValue(val, createMessage(), memberName, lineNumber);

    public static bool Null<T>(
        T? val, Func<string> createMessage,
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : class =>
        val is null || Null(val, createMessage(), memberName, lineNumber);

    /// <summary>
    /// Exists decides instead of a plain null test, so createMessage can also run while val still
    /// refers to a destroyed object.
    /// </summary>
    public static bool NotNullEngine(
        [NotNullWhen(true)] object? val, Func<string> createMessage,
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        Exists(val) || NotNullEngine(val, createMessage(), memberName, lineNumber);

    /// <summary>
    /// When createMessage runs, val exists, so the message may describe it.
    /// </summary>
    public static bool NullEngine(
        object? val, Func<string> createMessage,
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        !Exists(val) || NullEngine(val, createMessage(), memberName, lineNumber);

    public static bool NotNullBypassingEngine<T>(
        [NotNullWhen(true)] T? val, Func<string> createMessage,
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0)
        where T : class =>
        val is not null || NotNullBypassingEngine(val, createMessage(), memberName, lineNumber);

    /// <summary>
    /// The caller has already worked out the condition; only the text is put off.
    /// </summary>
    public static bool False(
        bool condition, Func<string> createMessage,
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        !condition || False(condition, createMessage(), memberName, lineNumber);

    public static bool True(
        bool condition, Func<string> createMessage,
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        condition || True(condition, createMessage(), memberName, lineNumber);

    /// <summary>
    /// A failure enumerates both sequences here and again in the string overload, so each must
    /// yield the same items on a second pass.
    /// </summary>
    public static bool SequenceEqual<T>(
        IEnumerable<T> expected, IEnumerable<T> actual, Func<string> createMessage,
        [CallerMemberName] string memberName = "", [CallerLineNumber] int lineNumber = 0) =>
        expected.SequenceEqual(actual) || SequenceEqual(expected, actual, createMessage(), memberName, lineNumber);
}
