/// <summary>How a match went.</summary>
/// <param name="Beginner">The side that was to begin. Some games decide for themselves.</param>
/// <param name="Winner">None after a tie, or when the match was cut off.</param>
/// <param name="Seconds">From GO to the decision.</param>
/// <param name="CouldAct">The share of that time in which a person could do something that counts.</param>
internal sealed record MatchResult(Cell Cell, Side Beginner, Side? Winner, bool Ended, float Seconds, float CouldAct, int Points, int Errors);
