/// <summary>Marks a static method without arguments that returns a game's <see cref="Gioco"/>: all that it takes to be in the catalogue.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CatalogueEntryAttribute : Attribute;
