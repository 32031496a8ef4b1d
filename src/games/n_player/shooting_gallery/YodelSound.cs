namespace Corvane.NPlayers.ShootingGallery;

/// <summary>What sardines do in the mountains.</summary>
internal static class YodelSound
{
    // Resonances of the mouth.
    private const string Eh = "560/1800/2700";
    private const string Oh = "480/860/2700";
    private const string Ah = "820/1250/2700";
    private const string Ee = "330/2300/3000";
    private const string Oo = "370/800/2600";

    public static Recipe Short() => Sing((265, Eh, 0.15f), (471, Oo, 0.16f), (265, Ah, 0.16f), (528, Oo, 0.2f), (471, Oh, 0.3f));

    public static Recipe Long() =>
        Sing((265, Eh, 0.17f), (471, Oo, 0.19f), (265, Oh, 0.18f), (471, Ee, 0.28f), (265, Ah, 0.19f), (528, Oo, 0.23f), (471, Oh, 0.5f));

    /// <summary>The voice breaks from note to note.</summary>
    private static Recipe Sing(params (float Pitch, string Mouth, float Seconds)[] notes)
    {
        var moments = new List<string> { FormattableString.Invariant($"0:{notes[0].Pitch}:0:.15:{notes[0].Mouth}") };
        var time = 0f;
        foreach (var (pitch, mouth, seconds) in notes)
        {
            Add(0.04f, 0.97f, 0.75f);
            Add(0.4f * seconds, 1, 1);
            Add(seconds - 0.015f, 0.98f, 0.8f);
            time += seconds;

            void Add(float after, float height, float loudness) =>
                moments.Add(FormattableString.Invariant($"{time + after}:{height * pitch}:{loudness}:.15:{mouth}"));
        }

        moments.Add(FormattableString.Invariant($"{time + 0.12f}:{0.9f * notes[^1].Pitch}:0:.07:{notes[^1].Mouth}"));
        return new Throat(string.Join(' ', moments)) { Open = 0.69f, Brightness = 2600, Jitter = 0.012f, Roughness = 0.3f, Softness = 1.3f, Tremble = 0.08f, TrembleRate = 5.7f }
            .InRoom(0.15f, 0.3f);
    }
}
