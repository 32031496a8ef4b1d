/// <summary>Marks an object of the red side.</summary>
public sealed class TagRosso : Component;
