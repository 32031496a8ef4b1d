namespace Engine;

/// <summary>How often a <see cref="Throat"/> does the same, how many seconds apart, and by how much pitch and loudness are multiplied each time.</summary>
public readonly record struct Syllables(int Count, float Gap, float Pitch = 1, float Loudness = 1);
