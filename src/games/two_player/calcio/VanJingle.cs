namespace Corvane.Lumira.Calcio;

/// <summary>What an ice-cream van plays, on bells that were never tuned again.</summary>
internal static class VanJingle
{
    private const float Gap = 0.17f;
    private const float OffKey = 1.03f;

    private static readonly string[] Melody = ["G5", "E5", "C5", "E5", "G5", "C6", "A5", "G5", "E5", "D5", "C5"];

    public static Recipe Play() => Recipe.Run(Gap, [.. Melody.Select(Bell)]).InRoom(0.2f);

    private static Recipe Bell(string note, int number) =>
        Instruments.Glockenspiel(Notes.Frequency(note) * (number % 3 == 1 ? OffKey : 1), 0.2f);
}
