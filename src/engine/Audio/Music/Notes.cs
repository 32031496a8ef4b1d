namespace Engine;

/// <summary>Notes by name: a letter, perhaps # or b, and the octave, as in "F#4".</summary>
public static class Notes
{
    public static float Frequency(string name) => Frequency(Number(name));

    /// <summary>Frequency of a note counted in semitones, 69 being the A of 440 Hz.</summary>
    public static float Frequency(int number) => 440 * MathF.Pow(2, (number - 69) / 12f);

    public static int Number(string name) => 12 * (name[^1] - '0' + 1) + Step(name[..^1]);

    /// <summary>Semitones above C of a letter with perhaps a sign behind it.</summary>
    internal static int Step(string name)
    {
        var step = "C D EF G A B".IndexOf(name[0]);
        if (step < 0 || name.Length > 2) throw new FormatException($"{name} is no note.");
        return name.Length == 1 ? step : name[1] == '#' ? step + 1 : step - 1;
    }
}
