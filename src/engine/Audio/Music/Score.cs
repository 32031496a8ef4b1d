namespace Engine;

/// <summary>
/// Written bars. Bars are parted by "|"; the signs of a bar, parted by blanks, share its time evenly. "-"
/// prolongs the sign before it, "." is silence.
/// </summary>
internal sealed class Score
{
    private readonly List<(float Beat, float Beats, string Sign)> events = [];

    public Score(string text)
    {
        foreach (var bar in text.Split('|'))
        {
            var signs = bar.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            for (var i = 0; i < signs.Length; i++)
            {
                var beats = (float)Song.BeatsInBar / signs.Length;
                if (signs[i] == "-") events[^1] = events[^1] with { Beats = events[^1].Beats + beats };
                else events.Add((Beats + i * beats, beats, signs[i]));
            }

            Beats += Song.BeatsInBar;
        }
    }

    public IReadOnlyList<(float Beat, float Beats, string Sign)> Events => events;

    public int Beats { get; }

    public string SignAt(float beat)
    {
        beat %= Beats;
        return events.Last(item => item.Beat <= beat + 0.001f).Sign;
    }
}
