namespace Corvane.Shared.Loader;

/// <summary>Marks an object that a scene keeps switched off until the <see cref="SceneLoader"/> has loaded all of it.</summary>
public sealed class ActivateOnStart : Component;
