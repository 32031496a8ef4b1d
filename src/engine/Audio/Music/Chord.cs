namespace Engine;

/// <summary>A chord by name: C, Cm, C7, Cmaj7, Cm7, C6, Csus4.</summary>
internal sealed class Chord
{
    private readonly int root;
    private readonly int[] steps;

    public Chord(string name)
    {
        var letters = name.Length > 1 && name[1] is '#' or 'b' ? 2 : 1;
        root = Notes.Step(name[..letters]);
        steps = name[letters..] switch
        {
            "" => [0, 4, 7, 12],
            "m" => [0, 3, 7, 12],
            "7" => [0, 4, 7, 10],
            "maj7" => [0, 4, 7, 11],
            "m7" => [0, 3, 7, 10],
            "6" => [0, 4, 7, 9],
            "sus4" => [0, 5, 7, 12],
            var kind => throw new FormatException($"{kind} is no kind of chord."),
        };
    }

    /// <summary>The chord's first, third, fifth or seventh note in the octave above the lowest one; 8 is the first, higher.</summary>
    public int Note(char degree, int lowest)
    {
        var step = degree switch
        {
            '1' or '8' => steps[0],
            '3' => steps[1],
            '5' => steps[2],
            '7' => steps[3],
            _ => throw new FormatException($"A chord has no note {degree}."),
        };
        var note = lowest + (root + step - lowest % 12 + 24) % 12;
        return degree == '8' ? note + 12 : note;
    }
}
