namespace Corvane.Lumira.Topolini;

/// <summary>Marks what stuns a mouse.</summary>
public sealed class ZampaDanno : Component;
