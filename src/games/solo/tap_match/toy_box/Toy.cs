namespace Corvane.Lumira.TapMatch;

/// <summary>A toy that tiles show, and where its eyes are on its picture of 100 × 100 pixels, from the middle.</summary>
/// <param name="EyeSize">An eye is half as high.</param>
/// <param name="Voice">What it sings with, and which note.</param>
internal sealed record Toy(string Name, float EyesX, float EyesY, float EyeSize, Recipe Voice);
