/*
 * Holds either a value or an exception; a non-null error is what marks failure. Conversions wrap
 * either one on return, and callers test IsError or use Match before unwrapping.
 */
namespace Corvane.FerrowShared.Functional;

/// <summary>What an operation gave, or why it failed, handed on as data instead of thrown.</summary>
public readonly struct Result<T>
{
    private readonly T value;
    private readonly Exception? error;

    private Result(T value) => this.value = value;

    private Result(Exception? error)
    {
        value = default!;
        this.error = error;
    }

    public bool IsError => error is not null;

    public bool IsSuccess => !IsError;

    public Exception Error => error ?? throw new InvalidOperationException("Cannot access error on success result");

    public static implicit operator Result<T>(T value) => new(value);

    /// <summary>
    /// A null exception gives a success with the default value of T.
    /// </summary>
    public static implicit operator Result<T>(Exception? error) => new(error);

    /// <summary>
    /// Throws on failure without passing on the stored exception, which Error gives.
    /// </summary>
    public static implicit operator T(Result<T> result) =>
        result.IsError ? throw new InvalidOperationException("Cannot access value on error result") : result.value;

    public TResult Match<TResult>(Func<T, TResult> success, Func<Exception, TResult> failure) =>
        error is null ? success(value) : failure(error);
}
