/// <summary>Lengths along a plank, towards the cup.</summary>
/// <param name="First">The first lamp's middle.</param>
/// <param name="Gap">From one lamp to the next.</param>
internal readonly record struct PlankMeasures(float From, float To, float Height, float First, float Gap, float LampScale);
