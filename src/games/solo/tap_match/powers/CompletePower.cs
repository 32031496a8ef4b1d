namespace Corvane.Lumira.TapMatch;

/// <summary>Fetches what is missing for a triple, however deep it lies.</summary>
public sealed class CompletePower() : Power("complete");
