/// <summary>Marks an object of the blue side.</summary>
public sealed class TagBlu : Component;
