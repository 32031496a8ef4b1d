namespace Engine;

public readonly record struct TimelineMarker(string Name, float Time);
