namespace Corvane.Lumira.FlappyDunk;

/// <summary>An effect and the name by which it is asked for.</summary>
public sealed record FlappyDunkParticle(string name, Template prefab);
